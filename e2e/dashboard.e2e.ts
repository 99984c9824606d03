/*
 * Checks what the dashboard puts in front of the agent: the question about live tracking, a
 * mandatory course, and the drawer. Each journey opens a phone of its own. The later two deliver
 * their config only once the dashboard is up, so the app has to take it in while it is running.
 */
import { openPhone } from './phone';

const HOME = 'Asha Nair';
const CONSENT = 'Allow Location Access';

describe('dashboard', () => {
  it('asks once for consent to live tracking', async () => {
    // With nothing in `kept`, the phone starts without a stored consent, so the question comes up.
    const phone = await openPhone({ kept: {} });
    await phone.see(CONSENT);
    // Back must not get round the question: it is still there afterwards.
    await phone.remote.pressBack();
    await phone.see(CONSENT);
    await phone.press(/^I agree$/);
    await phone.dontSee(CONSENT);
    expect(await phone.remote.calls('LocationTracking.startAgentLocationTracking')).toHaveLength(1);

    // The consent has to outlive a restart. Waiting for the dashboard and the scorecard first
    // keeps the check for absence from passing before the page has loaded.
    await phone.restart();
    await phone.see(HOME);
    await phone.see('Scorecard');
    await phone.dontSee(CONSENT);
  });

  it('stops for a mandatory course that came up meanwhile, until it is done', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    await phone.remote.deliverConfig('Trelvin', {
      trelvinCourseListing: { trelvinCourseListingFeatureFlag: false },
      trelvinMandatePopup: { killSwitchPopup: false },
    });
    // Replaces the answer of the native call inside the page. The count is handed over as an
    // argument, because the function runs in the browser and can't see the test's variables.
    const pending = (count: number) =>
      phone.page.evaluate((mandatoryPendingCourseCount) => {
        (globalThis as never as { remote: { answerCall: (...args: unknown[]) => void } }).remote.answerCall(
          'Trelvin.getTrainingStatus',
          async () => ({ mandatoryPendingCourseCount, allPendingCourseCount: 2 }),
        );
      }, count);

    await phone.press('Inventory');
    await phone.see('Complete your inventory audit');
    await pending(1);
    // The count is read again when the agent comes back to the app, so each change through
    // `pending` is followed by leaving and returning.
    await phone.remote.leaveAndReturn();
    await phone.see('Mandatory Course Pending');
    await pending(0);
    await phone.remote.leaveAndReturn();
    await phone.dontSee('Mandatory Course Pending');
    await phone.see('Complete your inventory audit');
    await phone.remote.pressBack();
    await phone.see(HOME);
  });

  it('leads from the drawer to a screen and back', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    await phone.remote.deliverConfig('RnAppPrefs', {
      showHamburgerMenu: true,
      hamburgerMenuItems: [{ title: 'Support', iconSource: 'Help', show: true, route: 'HelpOptions' }],
    });
    await phone.press('Menu');
    await phone.press('Support');
    await phone.see('Help Options');
    await phone.remote.pressBack();
    await phone.dontSee('Help Options');
    // The drawer slides out while the screen opens: it must not lie over the dashboard now.
    await phone.press('Scan QR');
    await phone.see('Camera');
  });
});
