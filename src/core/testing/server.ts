/*
 * Replaces the global fetch with one that looks up its answer by path and notes what was asked.
 * The list is returned at once and fills as requests arrive, so a test reads it after the calls it
 * checks. A path without an answer gets a 404.
 */
import { settings } from '@/platform/settings';

type Answer =
  { status?: number; body?: unknown; headers?: Record<string, string> } | 'no answer' | 'never ends';

/** A server for a test: what it answers to each path, and what it was asked. */
export function answerWith(answers: Record<string, Answer>) {
  const requests: { path: string; method: string; headers: Headers; body: Promise<string> }[] = [];
  globalThis.fetch = async (input, init) => {
    const request = new Request(input as string, init);
    // Calls to the collector get an empty 200 and stay out of the list, so they do not disturb its
    // count.
    if (request.url.startsWith(settings.collectorUrl)) return new Response();
    const path = request.url.replace(settings.apiUrl, '');
    requests.push({ path, method: request.method, headers: request.headers, body: request.clone().text() });
    const answer = answers[path] ?? { status: 404 };
    if (answer === 'no answer') throw new TypeError('Network request failed');
    if (answer === 'never ends') {
      // Settles only when the caller aborts, with the reason of the abort.
      return new Promise((_, reject) => {
        request.signal.addEventListener('abort', () => reject(request.signal.reason));
      });
    }
    const { status = 200, body, headers } = answer;
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status, headers });
  };
  return requests;
}

export const envelope = <Data>(data: Data) => ({ success: true, time: '2025-03-05T14:07:09Z', data });
