/*
 * Drives the onboarding screens through their labels and texts against a simulated server, and
 * checks the requests, the open routes and the shared context. Many cases hold one answer back,
 * let the user go on, then release it, to prove that a late answer does no harm. The order matters
 * there: the hold has to be set before the step that sends the request.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { closeErrorModal, shownErrorModal } from '../../../../test/errorModal';
import { refusedEvents } from '../../../../test/events';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { letTimePass, press, topRoute, topRouteName } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getObjectValue } from '../../../utils/object';
import { AgentOnboardingLeadGenContext } from './AgentOnboardingLeadGenContext';
import { AgentOnboardingAddress } from './address/AgentOnboardingAddress';
import { AgentOnboardingLeadGen } from './details/AgentOnboardingLeadGen';
import { AgentOnboardingSector } from './sector/AgentOnboardingSector';
import { AgentOnboardingLeadGenSuccess } from './success/AgentOnboardingLeadGenSuccess';

const ONBOARDING = 'apis/sarnet/v1/onboarding';
const ELIGIBILITY = `GET ${ONBOARDING}/check/eligibility/:phoneNumber`;
const CREATE = `POST ${ONBOARDING}/profile/create`;
const PIN = 'GET apis/merchant-onboarding/v3/fos-app/address/pin';
const TO_SECTOR = 'PROCEED TO ADD SECTOR';
const SUBMIT = 'SUBMIT ADDRESS';

/**
 * Hands the text straight to the change handler, whereas paste goes through a simulated user
 * action and returns what the entry then holds.
 */
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const blur = (label: string) => act(async () => fireEvent(screen.getByLabelText(label), 'blur'));
const paste = async (label: string, text: string) => {
  await userEvent.paste(screen.getByLabelText(label), text);
  return screen.getByLabelText(label).props.value;
};
const isEnabled = (button: string) => !screen.getByLabelText(button).props.accessibilityState.disabled;
/**
 * Builds a PIN code answer with one record per locality, all in the same district.
 */
const places = (district: string, ...localities: string[]) => ({
  pincodeDetails: localities.map((locality) => ({ district, state: 'Karnataka', locality })),
});

// Fake timers let a test decide when time passes; the real ones come back after each test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('details', () => {
  const open = () =>
    renderScreen({
      route: 'AgentOnboardingLeadGen',
      screen: AgentOnboardingLeadGen,
      beneath: ['ZubDashboard'],
    });
  // The role comes first because the number entry is disabled without one. The tenth digit of the
  // number sends the eligibility request by itself, without a blur.
  const fill = async (role = 'Team Lead') => {
    await press(role);
    await press('Graduate');
    await type('Enter Agent Name', 'Lata Rao');
    await type('Enter Mobile Number', '9000012345');
  };

  // The first number's check is held while a second number is entered and refused. The late
  // success belongs to 9000012345, so it must neither clear the error nor enable the button for
  // 9000012346.
  test('PROCEED waits for the test of the number that stands there', async () => {
    await open();
    const first = remote.hold(ELIGIBILITY);
    await fill();
    expect(isEnabled(TO_SECTOR)).toBe(false);
    remote.answer(ELIGIBILITY, { success: false });
    await type('Enter Mobile Number', '9000012346');
    await act(async () => first.answer({ success: true }));
    screen.getByText('Something went wrong. Please try again');
    expect(isEnabled(TO_SECTOR)).toBe(false);
  });

  test('a repeated test on blur does not lock the button, and the name is tested on the press', async () => {
    await open();
    await fill();
    // This answer never comes, so the number's earlier success has to carry the rest of the test.
    remote.hold(ELIGIBILITY);
    await blur('Enter Mobile Number');
    await type('Enter Agent Name', '   ');
    expect(isEnabled(TO_SECTOR)).toBe(false);
    // The pattern is not tested while typing, so the button can be pressed and the error appears
    // only then.
    await type('Enter Agent Name', 'R2 D2');
    await press(TO_SECTOR);
    screen.getByText('Enter a valid name');
    expect(topRouteName()).toBe('AgentOnboardingLeadGen');
  });

  // The two requests carry the same number, first with the role AGENT and then with TL. toEqual
  // ignores keys that are undefined, so the expected details simply have no managerId.
  test("another role drops the earlier role's manager and tests the number again", async () => {
    await open();
    await fill('Field Agent');
    await press('Manager Name');
    await press('Meera Kulkarni');
    await press('Team Lead');
    expect(remote.requests(ELIGIBILITY).map(({ query }) => query.roleSelected)).toEqual(['AGENT', 'TL']);
    await press(TO_SECTOR);
    expect(AgentOnboardingLeadGenContext.getInstance().getAgentDetails()).toEqual({
      name: 'Lata Rao',
      phoneNumber: '9000012345',
      agentType: 'TL',
      educationQualification: 'GRADUATE',
    });
  });

  // The id 7 must stay a number in the context and become '7' in the event.
  test("a manager's numeric id goes to the service as it came, and into the events as text", async () => {
    remote.answer(`GET ${ONBOARDING}/fetch/eligible/managers`, {
      success: true,
      data: [{ agentId: 7, name: 'Meera' }],
    });
    await open();
    await fill('Field Agent');
    await press('Manager Name');
    await press('Meera');
    await press(TO_SECTOR);
    expect(AgentOnboardingLeadGenContext.getInstance().getAgentDetails().managerId).toBe(7);
    expect(remote.events('PROCEED_TO_ADD_SECTOR_CLICK')).toMatchObject([
      { data: { selectedManagerId: '7' } },
    ]);
    expect(refusedEvents()).toEqual([]);
  });

  // The pasted text has 11 characters for 10 digits. Were it cut to the maximum length before the
  // blank is removed, the last digit would be lost.
  test('a number that is pasted with a blank keeps all its digits', async () => {
    await open();
    await press('Field Agent');
    expect(await paste('Enter Mobile Number', '98765 43210')).toBe('9876543210');
    await press('Manager Name');
    expect(await paste('Search by phone number', '98765 00002')).toBe('9876500002');
  });

  // Submitting and then leaving the entry must send one request, not two. The result replaces the
  // eligible managers, so Vikram Rao is gone until the list has been closed and opened again.
  test('submit and blur are one search, and the back key brings the eligible managers back', async () => {
    await open();
    await press('Field Agent');
    await press('Manager Name');
    await type('Search by phone number', '9876500002');
    await act(async () => fireEvent(screen.getByLabelText('Search by phone number'), 'submitEditing'));
    await blur('Search by phone number');
    expect(remote.requests(`GET ${ONBOARDING}/isEligible/manager`)).toHaveLength(1);
    expect(screen.queryByText('Vikram Rao')).toBeNull();
    // The event climbs from the text to the nearest ancestor that handles requestClose, which
    // stands in for the back key.
    await act(async () => fireEvent(screen.getByText('Meera Kulkarni'), 'requestClose'));
    await press('Manager Name');
    screen.getByText('Vikram Rao');
  });

  // Failed roles take the form away and leave the modal above the dashboard; failed managers leave
  // the form open beneath the modal.
  test.each([
    [`GET ${ONBOARDING}/list/roles`, ['ZubDashboard', 'ErrorModal']],
    [`GET ${ONBOARDING}/fetch/eligible/managers`, ['ZubDashboard', 'AgentOnboardingLeadGen', 'ErrorModal']],
  ])('a failure of %s', async (path, routes) => {
    remote.fail(path);
    await open();
    // When the roles fail there is none to press; in the other case this press is what loads the
    // managers.
    if (screen.queryByText('Field Agent')) await press('Field Agent');
    expect(openRouteNames()).toEqual(routes);
  });
});

test('a sector that comes back twice stands once, and only its search closes', async () => {
  await renderScreen({ route: 'AgentOnboardingSector', screen: AgentOnboardingSector });
  await press('Search Sector ID');
  // The search screen receives its callback as a route parameter, so the test can call it twice,
  // as a double press would.
  const onSectorSelect = getObjectValue(topRoute()?.params, 'onSectorSelect') as (ids: string[]) => void;
  await act(async () => onSectorSelect(['BLRKOR05']));
  await act(async () => onSectorSelect(['BLRKOR05']));
  expect(openRouteNames()).toEqual(['AgentOnboardingSector']);
  expect(screen.getAllByText('BLRKOR05')).toHaveLength(1);
});

describe('address', () => {
  const open = () =>
    renderScreen({
      route: 'AgentOnboardingAddress',
      screen: AgentOnboardingAddress,
      beneath: ['ZubDashboard'],
    });
  const fill = async () => {
    // The context is shared by all the tests, and an address left there by an earlier one would
    // reappear in the form.
    AgentOnboardingLeadGenContext.getInstance().setAgentAddress({});
    remote.answer(PIN, places('Bengaluru', 'Adugodi', 'Ejipura'));
    await open();
    await type('Flat, Floor, House No, Apartment', '4');
    await type('Area, Street, Sector, Village', 'Main Road');
    await type('Landmark', 'Temple');
    await type('Pincode', '560034');
  };

  test('a PIN code that is pasted with a blank keeps all its digits', async () => {
    await open();
    expect(await paste('Pincode', '560 034')).toBe('560034');
  });

  // The lookup for 570001 is answered after the one for 576104, so Udupi must stay and Mysuru be
  // ignored.
  test('only the current PIN code counts, and SUBMIT waits for it', async () => {
    await fill();
    const slow = remote.hold(PIN);
    await type('Pincode', '570001');
    expect(isEnabled(SUBMIT)).toBe(false);
    remote.answer(PIN, places('Udupi', 'Manipal'));
    await type('Pincode', '576104');
    await act(async () => slow.answer(places('Mysuru', 'Palace')));
    screen.getByText('Udupi');
    expect(isEnabled(SUBMIT)).toBe(true);
  });

  test('the chosen locality outlives a repeated lookup, and the form a refused creation', async () => {
    await fill();
    await press('Adugodi');
    // Capitals find "Ejipura", so the search ignores case.
    await type('Search', 'EJI');
    await press('Ejipura');
    // Leaving the entry looks the PIN code up again, which must not reset the chosen locality to
    // none.
    await blur('Pincode');
    const creation = remote.hold(CREATE);
    await press(SUBMIT);
    // The back key is pressed while the creation is under way, and the form must still be there to
    // submit once the refusal is closed.
    await act(async () => remote.pressBack());
    await act(async () => creation.answer({ success: false, message: 'Not today' }));
    expect(shownErrorModal()).toMatchObject({ body: 'Not today' });
    await closeErrorModal();
    remote.answer(CREATE, { success: true });
    await letTimePass(1500);
    await press(SUBMIT);
    const address = {
      building: '4',
      street: 'Main Road',
      landmark: 'Temple',
      pinCode: '560034',
      locality: 'Ejipura',
    };
    expect(remote.lastRequest(CREATE)?.body).toMatchObject({
      userCreationRequestByManager: { address: [{ ...address, city: 'Bengaluru', state: 'Karnataka' }] },
      workflowType: 'ONBOARDING',
    });
    expect(topRouteName()).toBe('AgentOnboardingLeadGenSuccess');
  });

  // The request arrives but its answer does not. The success screen must open after a single
  // request, without a second creation.
  test('a creation whose answer was lost counts, since the number is taken now', async () => {
    await fill();
    AgentOnboardingLeadGenContext.getInstance().setAgentDetails({
      name: 'Lata Rao',
      phoneNumber: '9000012345',
      agentType: 'AGENT',
    });
    remote.loseAnswer(CREATE);
    await press(SUBMIT);
    await letTimePass(0);
    expect(topRouteName()).toBe('AgentOnboardingLeadGenSuccess');
    expect(remote.requests(CREATE)).toHaveLength(1);
  });

  // Typing sends no blur, so the faulty landmark is first noticed on the press, and no creation
  // may be sent.
  test('a line that never lost the focus is tested on the press', async () => {
    await fill();
    await type('Landmark', 'Temple!');
    await press(SUBMIT);
    screen.getByText('Enter a valid address');
    expect(remote.requests(CREATE)).toEqual([]);
  });

  // The held lookup is never answered. The street returns from the context, while the district can
  // only come from a new request made by the reopened form.
  test('a form left during its lookup asks again when it comes back', async () => {
    await fill();
    remote.hold(PIN);
    await type('Pincode', '576104');
    await act(async () => remote.pressBack());
    remote.answer(PIN, places('Udupi', 'Manipal'));
    await act(async () => NavigationHelper.push('AgentOnboardingAddress'));
    screen.getByDisplayValue('Main Road');
    screen.getByText('Udupi');
  });
});

// One press must remove all three form screens beneath, not just the topmost, and end on the
// dashboard.
test('the back key of the success screen never returns to the filled form', async () => {
  await renderScreen({
    route: 'AgentOnboardingLeadGenSuccess',
    screen: AgentOnboardingLeadGenSuccess,
    beneath: ['ZubDashboard', 'AgentOnboardingLeadGen', 'AgentOnboardingSector', 'AgentOnboardingAddress'],
  });
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});
