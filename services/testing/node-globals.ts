import { readFileSync } from 'node:fs';

/**
 * The unit tests run in a React Native surrounding whose preset replaces fetch, URL and more by a phone's. The
 * services run in Node, so their tests take its own back; any function of Node leads to where they still stand.
 */
const node = readFileSync.constructor('return globalThis')() as typeof globalThis;

const NAMES = [
  'AbortController',
  'AbortSignal',
  'Blob',
  'DOMException',
  'File',
  'FormData',
  'Headers',
  'ReadableStream',
  'Request',
  'Response',
  'TextDecoder',
  'TextEncoder',
  'URL',
  'URLSearchParams',
  'fetch',
  'navigator',
  'structuredClone',
] as const;

for (const name of NAMES) {
  Object.defineProperty(globalThis, name, { value: node[name], configurable: true, writable: true });
}
