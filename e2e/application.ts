import { after, afterEach, before, beforeEach } from 'node:test';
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

/** What takes longer has failed, also on a slow machine. A server that a test needs silent must outlast it. */
export const LONGEST_WAIT = 120_000;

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
  afterEach(async ({ name, error }: { name: string; error?: Error }) => {
    const page = browser.contexts().at(-1)?.pages().at(-1);
    if (!error || !page) return;
    const picture = `.cache/failed-tests/${name.replace(/\W+/g, '-')}.png`;
    await page.screenshot({ path: picture });
    // Printed with the error.
    Object.assign(error.cause as Error, { picture });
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
    context.setDefaultTimeout(LONGEST_WAIT);
    const page = await context.newPage();
    const rate = Number(process.env.SLOWDOWN ?? 1);
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate });
    await page.goto(services.url + path);
    return page;
  }

  /** A phone whose owner has been through onboarding, and is asked for no more stars. */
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
    const review = { hasEngagedCustomReview: true };
    return openWithState(path, { analytics, review, ...slices }, options);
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
    const deadline = Date.now() + LONGEST_WAIT;
    let found = await find();
    while (found.length < count) {
      if (Date.now() > deadline) throw new Error(`${found.length} × ${what} in place of ${count}`);
      await setTimeout(50);
      found = await find();
    }
    return found;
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
