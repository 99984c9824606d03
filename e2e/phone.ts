import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import type { remote as RemoteControl } from '../dev/host/remoteControl';
import { toldSecrets } from './toldSecrets';

type Remote = {
  [Name in keyof typeof RemoteControl]: (typeof RemoteControl)[Name] extends (
    ...args: infer Args
  ) => infer Answer
    ? (...args: Args) => Promise<Answer>
    : never;
};

export interface Phone {
  page: Page;
  /** The page's remote control: the same calls as in tests, each one awaited. See also `ONCE_AWAITED`. */
  remote: Remote;
  see: (text: string | RegExp) => Promise<void>;
  /** Waits until the text is gone. */
  dontSee: (text: string | RegExp) => Promise<void>;
  /** Presses what a screen reader calls so, else the text itself. */
  press: (text: string | RegExp) => Promise<void>;
  /** Starts the app anew on the same phone. */
  restart: () => Promise<void>;
}

interface Start {
  launchPayload?: string;
  signedOut?: boolean;
  /** The sample agent, unless this names another. */
  as?: Parameters<typeof RemoteControl.signInAs>[0];
  /** Labels of the sample backend's switches that are on from the start. */
  switches?: string[];
  /** What the phone kept from earlier; an agent has agreed to live tracking long ago. */
  kept?: Record<string, unknown>;
  /** Failures that the app has to report on this journey; any other one fails it. */
  reports?: RegExp[];
}

const AGREED_TO_TRACKING = { LOCATION_TRACTING_CONSENT: 'true' };

let browser: Browser | undefined;
const faults: string[] = [];
const remotes: Remote[] = [];

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    // Chromium can't shut itself in when the superuser runs it.
    chromiumSandbox: process.getuid?.() !== 0,
  });
});

afterAll(async () => {
  await browser?.close();
});

async function findToldSecrets(remote: Remote): Promise<void> {
  const told = [await remote.events(), await remote.calls('ExceptionLogger.captureException')];
  for (const secret of toldSecrets(await remote.requests(), told))
    faults.push(`An event or report holds "${secret}"`);
}

afterEach(async () => {
  // A page that a failed journey has left broken cannot be asked.
  await Promise.allSettled(remotes.splice(0).map(findToldSecrets));
  await Promise.all(browser?.contexts().map((phone) => phone.close()) ?? []);
  expect(faults.splice(0)).toEqual([]);
});

/**
 * A button takes a further tap within a second for a double tap, and a journey is quicker than any agent. Nothing on
 * the screen tells when that second is over, so a button that was just tapped is waited for by the clock.
 */
export async function tapCalmly(target: Locator): Promise<void> {
  await target.evaluate((element) => {
    const tappedAt = Number(element.closest('[data-tapped-at]')?.getAttribute('data-tapped-at') ?? -Infinity);
    return new Promise((resolve) => setTimeout(resolve, Math.max(0, tappedAt + 1050 - Date.now())));
  });
  await target.click();
}

const noteTaps = () =>
  addEventListener(
    'click',
    ({ target }) => {
      const button = target instanceof Element ? target.closest('[role="button"], [tabindex="0"]') : null;
      // Noted once the tap is handled: the button's own second begins somewhere on the way.
      const note = () => button?.setAttribute('data-tapped-at', `${Date.now()}`);
      note();
      setTimeout(note);
    },
    true,
  );

/** A screen shows that it waits before its request has left. So these are repeated until something was waiting. */
const ONCE_AWAITED = ['happen', 'endPolls', 'scanCode', 'scan'];

type Call = readonly [method: string, args: unknown[], mayBeEarly: boolean];

/** Runs in the page. */
const callRemote = ([method, args, mayBeEarly]: Call) => {
  const { remote } = globalThis as unknown as { remote: Record<string, (...all: unknown[]) => unknown> };
  try {
    return remote[method]?.(...args);
  } catch (error) {
    if (mayBeEarly && String(error).includes('Nothing is waiting')) return false;
    throw error;
  }
};

/** Opens the app on a fresh phone of 360 x 800. Errors in its console fail the journey, and so does a secret in an event. */
export const openPhone = async ({
  launchPayload,
  signedOut,
  as,
  switches = [],
  kept = AGREED_TO_TRACKING,
  reports = [],
}: Start = {}): Promise<Phone> => {
  if (!browser) throw new Error('The browser has not started');
  const context = await browser.newContext({ viewport: { width: 360, height: 800 } });
  const page = await context.newPage();
  page.setDefaultTimeout(20000);
  page.on('pageerror', (error) => faults.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    const text = message.text();
    if (message.type() === 'error' && !reports.some((report) => report.test(text))) faults.push(text);
  });
  await context.addInitScript((texts) => {
    // Only a fresh phone is filled: what the app stores later outlives a restart. Pages in frames have no part in it.
    if (window !== top || localStorage.length > 0) return;
    for (const [key, value] of Object.entries(texts)) {
      localStorage.setItem(`zub/@global/${key}`, JSON.stringify(value));
    }
  }, kept);
  await context.addInitScript(noteTaps);
  const query = new URLSearchParams();
  if (launchPayload) query.set('payload', launchPayload);
  if (signedOut) query.set('signedOut', '1');
  if (as) query.set('as', as);
  for (const label of switches) query.append('switch', label);
  const address = `${process.env.APP_URL}/phone.html?${query}`;
  await page.goto(address);

  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
  /** A failed step leaves a picture of the phone. */
  const step = async <Result>(action: Promise<Result>): Promise<Result> => {
    try {
      return await action;
    } catch (error) {
      const path = `build/e2e/${expect.getState().currentTestName?.replace(/\W+/g, '-')}.png`;
      await page.screenshot({ path });
      throw new Error(`${String(error)}\nThe phone then: ${path}`);
    }
  };
  const remote = new Proxy({} as Remote, {
    get:
      (_target, name: string) =>
      (...args: unknown[]) =>
        ONCE_AWAITED.includes(name)
          ? step(page.waitForFunction(callRemote, [name, args, true] as Call)).then((said) =>
              said.jsonValue(),
            )
          : page.evaluate(callRemote, [name, args, false] as Call),
  });
  remotes.push(remote);
  return {
    page,
    remote,
    see: (text) => step(visible(text).waitFor()),
    dontSee: (text) => step(visible(text).waitFor({ state: 'hidden' })),
    press: (text) =>
      step(tapCalmly(page.getByLabel(text).filter({ visible: true }).or(visible(text)).first())),
    restart: async () => {
      await page.reload();
    },
  };
};
