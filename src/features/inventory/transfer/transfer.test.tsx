import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ASSETS, maskedAssetId } from '../../../../dev/backend/topics/inventory/assets';
import { TRANSFERS } from '../../../../dev/backend/topics/inventory/transfers';
import { AGENT } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import {
  followLink,
  listLength,
  openInventory,
  PELMGARD,
  REFUSED,
  reachListEnd,
  typeIn,
} from '../../../../test/inventoryFlow';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, tapLabel, topRouteName } from '../../../../test/steps';
import { readNumber } from '../../../utils/read';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const call = (step: string) => `POST ${PELMGARD}/v1/zub/transfer/${step}`;
const PENDING = `GET ${PELMGARD}/v1/zub/transfer/fetch/pending`;
const LOOK_UP = `POST ${PELMGARD}/v2/inventory/getAssetDetailByQr`;
const WAIT = 'Request is already in process';
const GIVER = 'AG2303010101';

describe('receiving devices', () => {
  const scan = (text: string) => act(async () => void remote.scan(text));

  const openScanner = async () => {
    await openInventory('ReceiveInventory');
    await typeIn('9876500101');
    await tap('PROCEED', 'Tonquil');
    await settle(() => fireEvent.press(screen.getAllByText('PROCEED').at(-1)));
  };

  const openReview = async () => {
    await openScanner();
    await scan(ASSETS.colleaguesSpeaker);
    await tap('PROCEED');
  };

  test('a wrong or unknown number leads no further', async () => {
    await openInventory('ReceiveInventory');
    await typeIn('4876500101');
    await tap('PROCEED');
    screen.getByText('Enter a valid phone number');
    await typeIn('9000000000');
    await tap('PROCEED');
    expect([remote.toasts(), topRouteName()]).toEqual([['Agent not found.'], 'ReceiveInventory']);
  });

  test('without a connection, no agent or device is called unknown', async () => {
    const SENTENCE = 'Internal server error. Please try again.';
    const AGENT_BY_PHONE = 'GET apis/sarnet/v1/user';
    remote.failEmpty(AGENT_BY_PHONE, 780);
    await openInventory('ReceiveInventory');
    await typeIn('9876500101');
    await tap('PROCEED');
    expect(remote.toasts()).toEqual([SENTENCE]);

    remote.restore(AGENT_BY_PHONE);
    await tap('PROCEED', 'Tonquil');
    await settle(() => fireEvent.press(screen.getAllByText('PROCEED').at(-1)));
    remote.failEmpty(LOOK_UP, 780);
    await scan(ASSETS.colleaguesSpeaker);
    expect(remote.toasts().at(-1)).toBe('Something went wrong. Please try again');
    remote.restore(LOOK_UP);
    remote.failEmpty(call('add-asset'), 780);
    await scan(ASSETS.colleaguesSpeaker);
    screen.getByText('Something went wrong. Please try again');
  });

  test('a number that is pasted with a blank keeps all its digits', async () => {
    await openInventory('ReceiveInventory');
    await userEvent.paste(screen.getByDisplayValue(''), '98765 00101');
    screen.getByDisplayValue('9876500101');
  });

  test('the agent of a number that was corrected meanwhile is not taken', async () => {
    const agent = remote.hold('GET apis/sarnet/v1/user');
    await openInventory('ReceiveInventory');
    await typeIn('9876500101');
    await tap('PROCEED');
    await typeIn('9876500102');
    await settle(() => agent.answer());
    expect(topRouteName()).toBe('ReceiveInventory');
  });

  test.each([
    [REFUSED, 'Not today'],
    [{ success: true, response: {} }, 'Request not created'],
  ])('an opening answered with %j has failed', async (body, message) => {
    remote.answer(call('init'), body);
    await openScanner();
    screen.getByText(message);
    remote.restore(call('init'));
    await tap('RETRY');
    screen.getByText('ENTER ID MANUALLY');
    expect(['FAILURE', 'SUCCESS'].map((end) => remote.events(`TRANSFER_INIT_${end}`).length)).toEqual([1, 1]);
  });

  test('one device is added at a time, and each banner has its own second', async () => {
    const add = remote.hold(call('add-asset'));
    await openScanner();
    await scan(ASSETS.colleaguesSpeaker.toLowerCase());
    await scan(ASSETS.colleaguesOtherSpeaker);
    await tap('PROCEED');
    await act(async () => add.answer());
    screen.getByText('Successfully scanned');
    expect(remote.requests(call('add-asset')).map(({ body }) => body)).toEqual([
      {
        assetIds: [ASSETS.colleaguesSpeaker],
        assetType: 'TONQUIL',
        transferRequestType: 'FOS_TRANSFER',
        fromEntityId: GIVER,
        fromEntityType: 'FOS_AGENT',
        toEntityId: AGENT,
        toEntityType: 'FOS_AGENT',
        transferRequestId: expect.stringMatching(/^TR7/),
      },
    ]);

    await letTimePass(600);
    await scan(ASSETS.colleaguesCardMachine);
    await letTimePass(900);
    screen.getByText('Error: Incorrect inventory ID');
    await letTimePass(100);
    expect(screen.queryByText('Error: Incorrect inventory ID')).toBeNull();
  });

  test('a look-up that names no device adds nothing', async () => {
    remote.answer(LOOK_UP, { success: true, data: {} });
    await openScanner();
    await scan('anything');
    expect([remote.toasts(), remote.requests(call('add-asset'))]).toEqual([['No device found'], []]);
  });

  test('the form keeps a refused id, and hands an added one back to the same request', async () => {
    await openScanner();
    await tap('ENTER ID MANUALLY');
    await typeIn(ASSETS.colleaguesCardMachine);
    await tap('ADD');
    screen.getByText('Something went wrong. Please try again.');
    await tap('OK');
    screen.getByDisplayValue(ASSETS.colleaguesCardMachine);
    await typeIn(ASSETS.colleaguesSpeaker);
    await tap('ADD', 'PROCEED');
    screen.getByText('1 items added');
    expect(remote.requests(call('init'))).toHaveLength(1);
  });

  test('the back key leaves the form only once its add is answered', async () => {
    const add = remote.hold(call('add-asset'));
    await openScanner();
    await tap('ENTER ID MANUALLY');
    await typeIn(ASSETS.colleaguesCardMachine);
    await tap('ADD');
    await pressBack();
    expect(topRouteName()).toBe('ReceiveInventoryForm');
    await settle(() => add.answer());
    screen.getByText('Something went wrong. Please try again.');
    await tap('OK');
    await pressBack();
    expect(topRouteName()).toBe('RecieveInventoryScan');
  });

  test.each([true, false])(
    'a submission whose answer has got lost is found (by the next press: %s)',
    async (isLate) => {
      remote.loseAnswer(call('submit'));
      await openReview();
      if (isLate) {
        remote.failEmpty(PENDING, 780);
        await tap('REQUEST TRANSFER', 'OK');
        remote.restore(PENDING);
      }
      await tap('REQUEST TRANSFER');
      screen.getByText('Please ask Arjun Reddy to approve the transfer request');
    },
  );

  test('an add that takes longer than ten seconds is told on the scanner, and in the review', async () => {
    const add = remote.hold(call('add-asset'));
    await openScanner();
    await tap('ENTER ID MANUALLY');
    await typeIn(ASSETS.colleaguesSpeaker);
    await tap('ADD');
    await letTimePass(10_000);
    await pressBack();
    await tap('PROCEED');
    screen.getByText('0 items added');
    await settle(() => add.answer());
    await letTimePass(1000);
    expect(remote.toasts()).toEqual(['Successfully scanned']);
    screen.getByText('1 items added');
  });

  test('a refused removal or submission leaves the review as it is', async () => {
    remote.answer(call('remove-asset'), REFUSED);
    remote.answer(call('submit'), REFUSED);
    await openReview();
    await tapLabel(`Remove ${maskedAssetId(ASSETS.colleaguesSpeaker)}`);
    await tap('YES, REMOVE');
    expect(remote.toasts()).toEqual(['Not today']);
    await tap('REQUEST TRANSFER');
    expect(openRouteNames().slice(-2)).toEqual(['ReviewInventory', 'ErrorModal']);
  });

  test.each([
    ['key', pressBack, 'Not today', REFUSED],
    ['arrow', () => tapLabel('Back'), 'Please ask Arjun Reddy to approve the transfer request', undefined],
  ])(
    'the back %s waits ten seconds for a submission, whose outcome follows',
    async (_name, goBack, text, answer) => {
      const submit = remote.hold(call('submit'));
      await openReview();
      await tap('REQUEST TRANSFER');
      await goBack();
      expect(topRouteName()).toBe('ReviewInventory');
      await letTimePass(8000);
      await goBack();
      if (answer) await settle(() => submit.answer(answer));
      else await settle(() => submit.answer());
      expect([remote.toasts(), topRouteName()]).toEqual([[WAIT, text], 'ReceiveInventory']);
    },
  );

  test('a request is submitted once, and its result waits for the agent’s return', async () => {
    const submit = remote.hold(call('submit'));
    await openReview();
    await tap('REQUEST TRANSFER', 'REQUEST TRANSFER');
    await followLink('RequestSentList');
    await settle(() => submit.answer());
    expect(topRouteName()).toBe('RequestSentList');
    await pressBack();
    screen.getByText('Please ask Arjun Reddy to approve the transfer request');
    expect(remote.requests(call('submit')).map(({ body }) => body)).toEqual([
      { transferRequestId: expect.any(String), approverId: AGENT },
    ]);
  });
});

describe('the lists of requests', () => {
  test('the history asks for a failed page again, and ends at its total', async () => {
    await openInventory('ReceiveRequestTab');
    remote.fail(call('fetch'));
    await reachListEnd();
    remote.restore(call('fetch'));
    for (let round = 0; round < 3; round += 1) await reachListEnd();
    expect(
      remote
        .requests(call('fetch'))
        .map(({ body }) => `${readNumber(body, 'offset')}-${readNumber(body, 'size')}`),
    ).toEqual(['0-10', '11-20', '11-20', '21-30']);
    expect(listLength()).toBe(remote.world().people.length - 1);
  });

  test.each([
    ['ReceiveRequestTab', call('fetch')],
    ['RequestSentList', PENDING],
  ])('a refused %s is not an empty one', async (route, request) => {
    remote.answer(request, REFUSED);
    await openInventory(route);
    screen.getByText('Unable to fetch requests. Try again later.');
  });
});

describe('a received request', () => {
  const open = () =>
    openInventory('TransferRequestDetails', {
      requestId: TRANSFERS.fromTeamLead,
      requestType: 'receivedTransferRequests',
    });
  const consent = () => tapLabel('I consent to give the above mentioned items to the requestor.');

  test('is not accepted when the service refuses with status 200', async () => {
    remote.answer(call('approve'), REFUSED);
    await open();
    await consent();
    await tap('ACCEPT');
    expect([remote.toasts(), topRouteName()]).toEqual([['Not today'], 'TransferRequestDetails']);
    expect(remote.events('APPROVE_REQUEST_FAILURE')).toHaveLength(1);
  });

  test.each([
    ['approve', 'ACCEPT', 'FullScreenMessage'],
    ['reject', 'REJECT', 'InventoryDashboard'],
  ])('whose %s is done is not called failed, though the answer has got lost', async (step, button, route) => {
    remote.loseAnswer(call(step));
    await open();
    await consent();
    await tap(button);
    expect([topRouteName(), remote.toasts()]).toEqual([route, []]);
  });

  test('is accepted once, and the late answer replaces no other screen', async () => {
    const approve = remote.hold(call('approve'));
    await open();
    await consent();
    await tap('ACCEPT', 'ACCEPT', 'REJECT');
    await pressBack();
    expect(topRouteName()).toBe('TransferRequestDetails');
    await letTimePass(8000);
    await pressBack();
    await settle(() => approve.answer());
    expect(openRouteNames()).toEqual([START]);
    expect(remote.toasts()).toEqual([WAIT, 'Inventory transfer successful!']);
    expect(['approve', 'reject'].map((step) => remote.requests(call(step)).length)).toEqual([1, 0]);
  });

  test('that is rejected as the agent goes back leaves the list', async () => {
    const reject = remote.hold(call('reject'));
    await openInventory('ReceiveRequestTab', { requestType: 'receivedTransferRequests' });
    await tap('Meera Kulkarni', 'REJECT');
    await pressBack();
    screen.getByText('Meera Kulkarni');
    await settle(() => reject.answer());
    await letTimePass(1000);
    expect(remote.toasts()).toEqual(['Changes have been saved']);
    expect(screen.queryByText('Meera Kulkarni')).toBeNull();
  });

  test('that is rejected is not offered again, neither from the dashboard nor on the way back', async () => {
    await openInventory('InventoryDashboard');
    await tap('Requests Received', 'Meera Kulkarni', 'REJECT', 'Requests Received');
    screen.getByText('Vikram Rao');
    expect(screen.queryByText('Meera Kulkarni')).toBeNull();
    await pressBack();
    await pressBack();
    expect(openRouteNames()).toEqual([START, 'InventoryDashboard', 'ReceiveRequestTab']);
    expect(screen.queryByText('Meera Kulkarni')).toBeNull();
  });

  test('whose answer holds no record is not shown as one for no devices', async () => {
    remote.answer(`GET ${PELMGARD}/v1/zub/transfer/fetch/:id`, { success: true, response: null });
    await open();
    screen.getByText('Something went wrong');
  });

  test('gives way to another that a link names, without its consent', async () => {
    await open();
    await consent();
    await followLink('TransferRequestDetails', { requestId: TRANSFERS.fromManager });
    screen.getByText('Vikram Rao');
    await tap('ACCEPT');
    expect(remote.requests(call('approve'))).toEqual([]);

    await tap('REJECT');
    expect(remote.lastRequest(call('reject'))?.body).toEqual({ transferRequestId: TRANSFERS.fromManager });
    expect(openRouteNames()).toEqual([START, 'InventoryDashboard']);
  });

  test('has an id that cannot change the path', async () => {
    await openInventory('TransferRequestDetails', { requestId: 'a/b?c' });
    expect(remote.lastRequest()?.path).toBe(`${PELMGARD}/v1/zub/transfer/fetch/a%2Fb%3Fc`);
    screen.getByText('Something went wrong');
  });
});
