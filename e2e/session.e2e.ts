/*
 * These tests follow a session through its life: cold start, sign-in, a refused number or token, a
 * lost network, a push and a merchant session that runs out. Each opens its own phone and uses the
 * remote control to bring about the trouble. Where the app may log a failed `fetchUserInfo`, the
 * test names it in `reports`, because any other console error fails the journey.
 */
import { findStore } from './findStore';
import { openPhone, type Phone } from './phone';
import { enterPasscode, SAMPLE_PASSCODE } from './steps';

const SAMPLE_NUMBER = '9876543210';
// The agent's name is there once the dashboard has loaded.
const HOME = 'Asha Nair';
const INITIATE = 'POST apis/sarnet/v2/auth/login/initiate';

const askForPasscode = async (phone: Phone) => {
  await phone.page.getByLabel('Mobile number').fill(SAMPLE_NUMBER);
  await phone.press('PROCEED');
  // The countdown to the next passcode, such as "in 00:29", shows that the first request went
  // through.
  await phone.see(/in 00:\d\d/);
};

const typePasscode = async ({ page }: Phone) => {
  // Typed keys go to whatever has the focus, so the first visible box has to take it before
  // typing.
  await page.getByRole('textbox').filter({ visible: true }).first().focus();
  await page.keyboard.type(SAMPLE_PASSCODE);
};

describe('session', () => {
  it('starts cold on the dashboard, where the back key closes the app', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    expect(await phone.remote.calls('VelistoConfigSync.syncConfig')).toHaveLength(1);
    await phone.remote.pressBack();
    expect(await phone.remote.timesClosed()).toBe(1);
    // The closed app is opened again and has to come back to the dashboard.
    await phone.press('Open Zub');
    await phone.see(HOME);
  });

  it('signs in with the passcode that was sent last', async () => {
    const phone = await openPhone({ signedOut: true, reports: [/fetchUserInfo/] });
    // The page's clock is replaced before the countdown starts, so that the test can move it
    // forward.
    await phone.page.clock.install();
    await askForPasscode(phone);
    // Half a minute and a second pass at once, enough for the resend button to appear.
    await phone.page.clock.runFor(31000);
    await phone.press('Resend OTP');
    await phone.page.clock.runFor(1000);
    // One request came from PROCEED and one from the resend.
    expect(await phone.remote.requests(INITIATE)).toHaveLength(2);

    await typePasscode(phone);
    await phone.press('VERIFY');
    await phone.page.clock.runFor(3000);
    await phone.see(HOME);
  });

  it('says why a number is refused, above the keyboard of a small phone', async () => {
    const phone = await openPhone({ signedOut: true, reports: [/fetchUserInfo/] });
    await phone.page.setViewportSize({ width: 320, height: 318 });
    await phone.remote.fail(INITIATE, 400, 'X', 'This number is not registered. Please ask your manager');
    await phone.page.getByLabel('Mobile number').fill(SAMPLE_NUMBER);
    await phone.press('PROCEED');
    const reason = await phone.page.getByRole('alert').boundingBox();
    const button = await phone.page.getByRole('button', { name: 'PROCEED' }).boundingBox();
    // The reason has to end where the button starts, or higher: y 180 and height 40 make 220,
    // which passes for a button at 230. A missing reason gives NaN and fails.
    expect((reason?.y ?? Number.NaN) + (reason?.height ?? 0)).toBeLessThanOrEqual(button?.y ?? 0);
  });

  it('asks to sign in again when the token is refused', async () => {
    const phone = await openPhone({ reports: [/fetchUserInfo/] });
    await phone.see(HOME);
    await phone.remote.signOut();
    // The running app keeps its screen; the restart is where it meets the refusal and drops the
    // stored session.
    await phone.restart();
    await phone.see('Sign In to ZUB');
    expect(await phone.remote.stored('SESSION_INFO_NEW')).toBeNull();
  });

  it('covers everything while there is no network', async () => {
    const phone = await openPhone({ reports: [/fetchUserInfo/] });
    await phone.see(HOME);
    await phone.remote.setOnline(false);
    await phone.see('No network found');
    // The back key must not lift the cover.
    await phone.remote.pressBack();
    await phone.see('No network found');
    await phone.remote.setOnline(true);
    await phone.dontSee('No network found');
    await phone.see(HOME);
  });

  it('opens the screen that a push names, and the way back', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    await phone.remote.push({ key: 'HelpOptions' });
    await phone.see('Help Options');
    await phone.remote.pressBack();
    await phone.see(HOME);
  });

  it('renews an expired merchant session with a new passcode', async () => {
    const phone = await openPhone();
    await findStore(phone, '9900034567', 'Chai Katta');
    await phone.press(/^PROCEED$/);
    await phone.see('GENERATE PASSCODE');
    // The session is cut to three seconds, and the app picks that up on its return. The countdown
    // shows something like "00:02" before it expires.
    await phone.remote.startMerchantSession(3000);
    await phone.remote.leaveAndReturn();
    await phone.see(/^00:0\d$/);
    await phone.see('Session Expired');
    await phone.press(/^REGENERATE PASSCODE$/);
    await enterPasscode(phone);
    await phone.dontSee('Session Expired');
    // The new session has just under fifteen minutes left, such as "14:58".
    await phone.see(/^14:/);
    await phone.see('Manage QR Codes');
  });
});
