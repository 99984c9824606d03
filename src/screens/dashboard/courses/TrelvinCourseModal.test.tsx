/*
 * Covers the mandatory course pop-up from both sides: the check that opens it over a form, and the
 * open screen that closes itself or is dismissed. The tests set the counts the course module
 * reports, then look at the open routes and the posted events. The dismissal flag and the config
 * live outside the screens, so they are reset by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { refusedEvents } from '../../../../test/events';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { topRoute, topRouteName } from '../../../../test/steps';
import { TrelvinConfig } from '../../../config/families/TrelvinConfig';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { TrelvinCourseModal } from './TrelvinCourseModal';
import { TrelvinDataProviderImpl } from './TrelvinDataProviderImpl';

const FORM = 'AddMerchant';
const route = 'TrelvinCourseModal';
/**
 * One of three pending courses is mandatory and the counts are fresh, which is enough to open the
 * pop-up. Each test changes only the field it is about.
 */
const counts = { allPendingCourseCount: 3, mandatoryPendingCourseCount: 1, isFromCache: false };

const answerCounts = (change: object) =>
  remote.answerCall('Trelvin.getTrainingStatus', async () => ({ ...counts, ...change }));
/**
 * Without a setTrelvinConfig callback the provider does not subscribe to the config, so this runs
 * the check alone.
 */
const check = () => act(() => new TrelvinDataProviderImpl({}, new ScreenLife()).checkTrelvinMandate());
const openForm = () => renderScreen({ route: FORM, screen: () => null, beneath: ['ZubDashboard'] });
/**
 * The form lies directly beneath, so a pop-up that goes back once too often shows up as a missing
 * form in the list of routes.
 */
const openPopup = () =>
  renderScreen({
    route,
    screen: TrelvinCourseModal,
    params: { isMandatory: true, mandatoryCourseCount: 1, totalCourseCount: 3 },
    beneath: ['ZubDashboard', FORM],
  });
const letBeClosed = (allowMandatoryPopupDismiss: boolean) =>
  TrelvinConfig.clazz
    .getInstance()
    .Config.setTo({ trelvinMandatePopup: { allowMandatoryPopupDismiss, notes: ['Ask your lead'] } });

// A dismissal outlasts the screen it was made on, and checks after it would return before
// counting.
beforeEach(() => new TrelvinDataProviderImpl({}, new ScreenLife()).setShowModalForCurrentSession(true));

test.each<[string, object, boolean]>([
  ['a mandatory course is pending', {}, true],
  ['only optional ones are', { mandatoryPendingCourseCount: 0 }, false],
  ['the module does not tell', { mandatoryPendingCourseCount: null }, false],
  ['the module has the counts from its cache', { isFromCache: true }, false],
])('%s: the pop-up opens %#', async (_case, change, isOpen) => {
  answerCounts(change);
  await openForm();
  await check();
  // A null count is treated as 0, and cached counts never reach the decision, so neither opens the
  // pop-up.
  expect(openRouteNames().includes(route)).toBe(isOpen);
  if (isOpen) {
    expect(topRoute()?.params).toEqual({
      isMandatory: true,
      mandatoryCourseCount: 1,
      totalCourseCount: 3,
    });
  }
  // Cached counts make the provider drop the token, so that the next count signs on anew; the
  // other cases keep it.
  expect(remote.events('TRELVIN_TOKEN_CLEAR')).toHaveLength('isFromCache' in change ? 1 : 0);
  expect(refusedEvents()).toEqual([]);
});

test('holds the agent until the course is done, then closes itself and nothing beneath', async () => {
  answerCounts({});
  await openPopup();
  // This is the back key: the event climbs from the text to the modal's onRequestClose, which does
  // nothing while closing is not allowed.
  await act(async () => fireEvent(screen.getByText('START NOW'), 'requestClose'));
  screen.getByText('START NOW');
  screen.getByText('Please complete the pending course assigned to you.');
  expect(screen.queryByLabelText('Close')).toBeNull();

  // Back from the course, twice in a row: both counts come in while the pop-up is open.
  answerCounts({ mandatoryPendingCourseCount: 0 });
  // Two returns start two counts, and both report 0. The first closes the pop-up; the second finds
  // it no longer on top and must leave the form alone.
  await act(async () => {
    remote.leaveAndReturn();
    remote.leaveAndReturn();
  });
  expect(openRouteNames()).toEqual(['ZubDashboard', FORM]);
  expect(remote.events('TRELVIN_MANDATE_POPUP_AUTO_CLOSE')).toHaveLength(1);
});

test.each<[string, object]>([
  ['cached', { mandatoryPendingCourseCount: 0, isFromCache: true }],
  ['missing', { mandatoryPendingCourseCount: undefined }],
])('a %s count does not free the agent', async (_case, change) => {
  // Neither change says that 0 courses are left: a cached 0 is not passed on, and an undefined
  // count is not taken for 0.
  answerCounts(change);
  await openPopup();
  expect(topRouteName()).toBe(route);
});

test('a dismissal holds for the session, also against a count that was under way', async () => {
  await letBeClosed(true);
  answerCounts({});
  await openPopup();
  screen.getByText('Ask your lead');

  let finishCount: (status: object) => void = () => {};
  // Keeps the count open until finishCount is called, so that the dismissal can be placed in
  // between.
  remote.answerCall('Trelvin.getTrainingStatus', () => new Promise((resolve) => (finishCount = resolve)));
  // Starts while the pop-up may still be shown, so it passes the first look at the flag. Only the
  // second look, after the count, can stop it.
  const lateCheck = new TrelvinDataProviderImpl({}, new ScreenLife()).checkTrelvinMandate();
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  await act(async () => {
    finishCount(counts);
    await lateCheck;
  });
  expect(openRouteNames()).toEqual(['ZubDashboard', FORM]);
  expect(remote.events('TRELVIN_MANDATE_POPUP_CLOSE_CLICKED')).toHaveLength(1);

  // After the dismissal a new check ends before it asks the module, so the number of count events
  // stays the same.
  const counted = remote.events('TRELVIN_PENDING_COURSES').length;
  await check();
  expect(remote.events('TRELVIN_PENDING_COURSES')).toHaveLength(counted);
  // The config instance is shared, so the permission to close is taken back for what runs next.
  await letBeClosed(false);
});
