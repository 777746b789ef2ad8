import { after, before, beforeEach } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { type Services, startServices } from '../services/server';
import { launchBrowser } from './browser';

type LogEntry = {
  kind: 'request' | 'event';
  method: string;
  path: string;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: whatever the application sent
  body: any;
  sink: string;
  name: string;
  params?: Record<string, unknown>;
};

const STORED_STATE = 'mmkv.default\\persist:root';

/** The application with services of its own, for one file of tests. Every test begins with fresh services. */
export function prepareApplication() {
  let services: Services;
  let browser: Browser;

  before(async () => {
    services = await startServices({ port: 0, stateDir: 'memory', siteDir: 'dist' });
    browser = await launchBrowser();
  });
  beforeEach(async () => {
    // A page left open would go on reporting into the next test's log.
    await Promise.all(browser.contexts().map((context) => context.close()));
    await control('POST', 'reset');
  });
  after(async () => {
    await browser?.close();
    await services?.close();
  });

  async function control(method: string, call: string, body?: unknown) {
    const response = await fetch(`${services.url}/control/${call}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok)
      throw new Error(`${method} /control/${call}: ${response.status} ${await response.text()}`);
    const text = await response.text();
    return text ? JSON.parse(text) : undefined;
  }

  /** A phone of its own: nothing stored, nobody signed in. */
  async function openAsNewUser(path = '/', options: BrowserContextOptions = {}): Promise<Page> {
    const context = await browser.newContext({
      viewport: { width: 393, height: 852 },
      locale: 'en-US',
      // The packaged browser gives none by itself.
      permissions: ['camera'],
      ...options,
    });
    context.setDefaultTimeout(20_000);
    const page = await context.newPage();
    await page.goto(services.url + path);
    return page;
  }

  /** A phone whose owner has been through onboarding. */
  async function openAsUser(
    path = '/',
    options: BrowserContextOptions = {},
    slices: Record<string, unknown> = {},
  ): Promise<Page> {
    const analytics = {
      onboardingComplete: true,
      runCount: 1,
      customFirstOpen: false,
      udlFoundedOnDeepLink: { status: 'NOT_FOUND', amount: 0 },
      udlFoundedOnInstallConversionData: { status: 'NOT_FOUND', amount: 0 },
    };
    return openWithState(path, { analytics, ...slices }, options);
  }

  /** A phone on which an earlier version, or another day, left this state. */
  async function openWithState(
    path: string,
    slices: Record<string, unknown>,
    { version = 7, ...options }: BrowserContextOptions & { version?: number } = {},
  ): Promise<Page> {
    // The tutorial would lie over home.
    const tutorial = { tutorialState: 'completed', hasSeenTutorialOverlay: true };
    const stored = Object.entries({ tutorial, ...slices, _persist: { version, rehydrated: true } });
    const value = JSON.stringify(
      Object.fromEntries(stored.map(([key, slice]) => [key, JSON.stringify(slice)])),
    );
    return openAsNewUser(path, {
      ...options,
      storageState: {
        cookies: [],
        origins: [{ origin: services.url, localStorage: [{ name: STORED_STATE, value }] }],
      },
    });
  }

  const log = (): Promise<LogEntry[]> => control('GET', 'log');

  const events = async (sink: string) =>
    (await log()).filter((entry) => entry.kind === 'event' && entry.sink === sink);

  const requests = async (path: string) =>
    (await log()).filter((entry) => entry.kind === 'request' && entry.path.startsWith(path));

  async function waitForEntries(find: () => Promise<LogEntry[]>, count: number, what: string) {
    const deadline = Date.now() + 20_000;
    while (Date.now() < deadline) {
      const found = await find();
      if (found.length >= count) return found;
      await setTimeout(50);
    }
    throw new Error(`No ${count} × ${what}`);
  }

  /** Events arrive a moment after they happened. */
  const waitForEvent = (sink: string, name: string, count = 1) =>
    waitForEntries(
      async () => (await events(sink)).filter((event) => event.name === name),
      count,
      `"${name}" from ${sink}`,
    );

  const waitForRequest = (path: string, count = 1) => waitForEntries(() => requests(path), count, path);

  return {
    openAsNewUser,
    openAsUser,
    openWithState,
    log,
    /** What one device service was told, oldest first. */
    events,
    waitForEvent,
    requests,
    waitForRequest,
    answer: (...answers: object[]) => control('POST', 'answers', answers),
    configure: (values: Record<string, string>) => control('PUT', 'remote-config', values),
    setDevice: (device: object) => control('PUT', 'device', device),
    state: () => control('GET', 'state'),
  };
}
