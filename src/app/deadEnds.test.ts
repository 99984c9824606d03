/*
 * Leads the agent into screens that something else has opened or closed, such as a hurdle, a push
 * or a scan without a result, and checks that there is a way on or back. `start` plays the
 * lead-in, and the test then compares the open routes with those it noted before or expects by
 * name. Answers of the backend are replaced before the event that makes the app ask for them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { opens, scans, taps } from '../../test/badDays/moves';
import { inTurn, type Move, type Road } from '../../test/badDays/Road';
import { scansWith } from '../../test/badDays/speakerRoads';
import { pressAny, walk } from '../../test/badDays/walk';
import { openRouteNames } from '../../test/renderScreen';
import { pressBack, settle, topRouteName } from '../../test/steps';
import { entityOf } from '../../test/tasks';
import { ROUTERS } from '../constants/ROUTERS';
import { NavigationHelper } from '../routing/NavigationHelper';

jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());

const start = (road: Partial<Road>) => walk({ steps: [], success: '', ...road }, 0);

it.each<[string, Road['as']]>([
  [ROUTERS.TaskSearch, undefined],
  [ROUTERS.FseDetails, 'Manager'],
])('a course hurdle over the tabs of %s closes onto the same tab, and is resumed once', async (route, as) => {
  await start({ as, leadIn: [opens(route)] });
  const before = [openRouteNames(), NavigationHelper.getTopRoute()];
  remote.answer('GET apis/sarnet/v1/sarnetLms/userCourse/userTrelvinCourse', {
    success: true,
    data: { userKycCourseStatus: 'ASSIGNED', userMandatoryDueCourseCount: 0, userCourses: [] },
  });
  await settle(() => remote.raiseHurdle('zubAgentCourseStatusRestrictionsKey', 'W1', false));
  const reminder = screen.getByText('Course Reminder');
  // Both close requests go to the same element within one `settle`, as when the back key is
  // pressed twice quickly. The hurdle must still be resumed once, with W1.
  await settle(() => {
    fireEvent(reminder, 'requestClose');
    fireEvent(reminder, 'requestClose');
  });
  expect([openRouteNames(), NavigationHelper.getTopRoute()]).toEqual(before);
  expect(remote.calls('Hurdle.resumeHurdle')).toEqual([['W1']]);
});

it('a new agent whose wait a push has closed still gets the next step', async () => {
  const JOURNEY = 'GET apis/sarnet/v1/workflow/journey/ONBOARDING';
  await start({ as: 'New agent' });
  // An answer without a next step keeps the new agent on the waiting screen.
  remote.answer(JOURNEY, { success: true, data: {} });
  await settle(() => NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard));
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.JourneyWaitingModal]);
  // The real answer is put back before the push closes the waiting screen, so whatever asks next
  // gets the next step.
  await settle(() => {
    remote.restore(JOURNEY);
    remote.push({ key: ROUTERS.ZubDashboard });
  });
  expect(topRouteName()).toBe(ROUTERS.EmailVerification);
});

it('a device flow that a push has opened is left for the work beneath it', async () => {
  await start({ leadIn: [opens(ROUTERS.HelpOptions)] });
  // Noted before the push, with the help page on top. Leaving the device flow must give back
  // exactly these routes and not go to the dashboard.
  const covered = openRouteNames();
  await settle(() => remote.push({ key: ROUTERS.PosCancelScanQR }));
  await inTurn(
    taps('SCAN DEVICE QR'),
    scans('Card machine in a store'),
    taps('Reasons for pickup', 'Shop closed', 'SAVE', 'CONTINUE'),
    taps('Screen: Minor damage', 'Body: No damage', 'CONTINUE'),
  )();
  await pressAny(/^CONTINUE$/);
  expect(topRouteName()).toBe(ROUTERS.PosCancelVerifyNumber);
  await pressBack();
  await taps('Yes, leave')();
  expect(openRouteNames()).toEqual(covered);
});

it("a speaker task's store without an order leads on to the ordering, and back to the task", async () => {
  const keepOneTask: Move = async () => {
    const { tasks } = remote.world();
    // Changes the array in place, so whoever holds it sees the change. The arguments are worked
    // out before `splice` removes anything, so the filter still reads the full list.
    tasks.splice(
      0,
      tasks.length,
      ...tasks.filter((task) => task.description === 'Offer the merchant a speaker'),
    );
  };
  await start({
    switches: ['Speaker by order'],
    leadIn: [
      keepOneTask,
      opens(ROUTERS.TaskList, () => ({ entityMeta: entityOf(STORES.chai) })),
      taps(/Go To\s+Task/, 'PLACE SPEAKER'),
      scansWith('SCAN', 'Store without a device'),
    ],
  });
  expect(topRouteName()).toBe(ROUTERS.SbOCEmptyOrder);
  // Presses back until the task's steps are on top, at most five times, so that a missing page
  // makes the test fail instead of running forever.
  for (let press = 0; press < 5 && topRouteName() !== ROUTERS.TaskSteps; press += 1) await pressBack();
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.TaskList, ROUTERS.TaskSteps]);
});
