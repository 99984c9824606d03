/*
 * Opens the course listing with different server answers and opening params, and checks which view
 * appears, which display state is reported and whether the agent can leave. Leaving is tried
 * through the visible buttons and through the back key, since both must follow the same rule.
 * Further tests cover the return to a held-back request, failed loads and answers that arrive out
 * of order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { refusedEvents } from '../../../../test/events';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TrelvinListingContainer } from './TrelvinListingContainer';

const LISTING = 'GET apis/sarnet/v1/sarnetLms/userCourse/userTrelvinCourse';
/**
 * Route and workflow id are both needed to resume; one test removes the id to see the plain way
 * back. As showPopupIfOptional is not set, the reminder is on by default.
 */
const hurdle = { fromHurdle: true, hurdleInvokeRoute: 'AddMerchant', hurdleWorkflowId: 'W1' };
/**
 * Mandatory but with 5 days left, so by itself it does not hold the agent: the listing's due count
 * decides that.
 */
const course = {
  courseId: 'C1',
  courseName: 'Speaker set-up',
  mandatory: true,
  mandatoryDays: 5,
  moduleId: 'M1',
  broadcastId: 'B1',
};

/**
 * Passing null leaves the server as the test has prepared it, for example failing or holding its
 * answer.
 */
const open = async (listing: object | null, params: object) => {
  if (listing) {
    // By default courses are assigned and 0 are due, so the agent may leave unless a test's
    // listing overrides this.
    const data = { userKycCourseStatus: 'ASSIGNED', userMandatoryDueCourseCount: 0, ...listing };
    remote.answer(LISTING, { success: true, data });
  }
  await renderScreen({
    route: 'TrelvinCourseListingModal',
    screen: TrelvinListingContainer,
    params,
    beneath: ['ZubDashboard', 'AddMerchant'],
  });
};
const isOpen = () => openRoutes().some(({ name }) => name === 'TrelvinCourseListingModal');
/** An open modal takes the back key. */
const pressBackOn = (text: string) => act(async () => fireEvent(screen.getByText(text), 'requestClose'));

test('from a hurdle with nothing due: reminder, full list and back, then the hurdle goes on', async () => {
  await open({ userCourses: [course] }, hurdle);
  screen.getByText('Course Reminder');
  // A second hurdle finds this very screen on top, and names it as the one to return to.
  const route = 'TrelvinCourseListingModal';
  // The open screen receives new params with W2 and itself as the route to return to. The provider
  // must go on using those it was created with.
  await act(async () =>
    NavigationHelper.navigate(route, { ...hurdle, hurdleInvokeRoute: route, hurdleWorkflowId: 'W2' }),
  );
  fireEvent.press(screen.getByText('SEE ALL COURSES'));
  screen.getByText('View all available courses for you');
  // Here Back only hides the full list and uncovers the reminder; the screen stays open.
  fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.queryByText('View all available courses for you')).toBeNull();

  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  // W1 shows that the first hurdle is resumed. Taking W2 would have named the closing screen as
  // the place to return to.
  expect(remote.calls('Hurdle.resumeHurdle')).toEqual([['W1']]);
  expect(openRouteNames()).toEqual(['ZubDashboard', 'AddMerchant']);
  expect(remote.events('TRELVIN_LISTING_SCREEN_CLOSE')).toEqual([
    expect.objectContaining({ data: expect.objectContaining({ fromHurdle: true, workflowId: 'W1' }) }),
  ]);
});

// Each row gives a name, changes to the listing, the opening params, a text that must be visible,
// the reported display state and whether the agent can leave. The last three rows hold the agent,
// each for another reason: a due count of 1, a due count of null, and the status UNKNOWN, which
// holds even though the due count is 0.
test.each<[string, object, object, string, string, boolean]>([
  [
    'the tile opens the full list',
    { userCourses: [course] },
    { showPopupIfOptional: false },
    'Speaker set-up',
    'COURSE_LIST',
    true,
  ],
  [
    'no course at all',
    { userCourses: [] },
    { showPopupIfOptional: false },
    'You are all caught up!',
    'NO_COURSES',
    true,
  ],
  [
    'a hurdle without a workflow to resume',
    { userCourses: [course] },
    { ...hurdle, hurdleWorkflowId: undefined, showPopupIfOptional: false },
    'Speaker set-up',
    'COURSE_LIST',
    true,
  ],
  [
    'a mandatory course is due',
    { userCourses: [{ ...course, mandatoryDays: 0 }], userMandatoryDueCourseCount: 1 },
    hurdle,
    'Due now',
    'COURSE_LIST',
    false,
  ],
  [
    'it is not told what is due',
    { userCourses: [course], userMandatoryDueCourseCount: null },
    hurdle,
    'Due in 5 days',
    'COURSE_LIST',
    false,
  ],
  [
    'no course assigned yet',
    { userKycCourseStatus: 'UNKNOWN' },
    hurdle,
    'You cannot access ZUB app yet',
    'COURSE_UNASSIGNED',
    false,
  ],
])('%s', async (_case, listing, params, text, displayState, canLeave) => {
  await open(listing, params);
  expect(refusedEvents()).toEqual([]);
  screen.getByText(text);
  expect(remote.events('TRELVIN_LISTING_COURSE_API').at(-1)?.data).toMatchObject({
    success: true,
    displayState,
  });
  // The button and the back key are checked separately, because the key reaches the close handler
  // whether or not a button is drawn.
  expect(screen.queryByLabelText('Back') !== null).toBe(canLeave);
  await pressBackOn(text);
  expect(isOpen()).toBe(!canLeave);
  // No row resumes a hurdle: those that can leave did not come from one or lack its workflow id.
  expect(remote.calls('Hurdle.resumeHurdle')).toEqual([]);
});

test('a failed load can be tried again; a course opens in the course module', async () => {
  remote.failEmpty(LISTING);
  await open(null, { showPopupIfOptional: false });
  screen.getByText('Error Occurred');
  // This listing has no userKycCourseStatus. Only the value UNKNOWN blocks, so a missing status
  // still shows the courses.
  remote.answer(LISTING, { success: true, data: { userMandatoryDueCourseCount: 0, userCourses: [course] } });
  await press('RETRY');
  await press('START COURSE');
  expect(remote.calls('Trelvin.openTrainingCourse')).toEqual([['course-token', 'M1', 'B1']]);
});

test.each<[string, object, boolean]>([
  ['the tile', { showPopupIfOptional: false }, true],
  ['a hurdle', hurdle, false],
])(
  'courses that cannot be loaded let an agent go who came from %s: %j, %s',
  async (_way, params, canLeave) => {
    remote.failEmpty(LISTING);
    await open(null, params);
    await pressBackOn('Error Occurred');
    // Without any listing the way in decides: from the tile the agent may go back, from a hurdle
    // they stay.
    expect(isOpen()).toBe(!canLeave);
  },
);

test('an answer from before the course was done does not hold the agent', async () => {
  // Holds back the answer to the first load, so that the second load can finish before it.
  const before = remote.hold(LISTING);
  await open(null, { showPopupIfOptional: false });
  remote.answer(LISTING, { success: true, data: { userMandatoryDueCourseCount: 0, userCourses: [] } });
  await act(async () => remote.leaveAndReturn());
  // The late answer reports 1 due course. Had it been applied, the Back button would be gone.
  await act(async () => before.answer({ success: true, data: { userMandatoryDueCourseCount: 1 } }));
  screen.getByLabelText('Back');
});
