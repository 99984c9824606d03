/*
 * Tests the dashboard header and its bell against a simulated host, which records calls and events
 * and can send events of its own. The header tests press buttons and look at the route, the store
 * and the analytics. The bell tests change the host's unread number, emit the inbox event and read
 * the badge, so they cover the whole way from host to screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { topRoute, topRouteName } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { AppStore } from '../../../store/AppStore';
import { NotificationWidget } from './NotificationWidget';
import { RenderHeader } from './RenderHeader';

test('search opens once, however often it is pressed', async () => {
  await renderScreen(<RenderHeader showDrawer={false} showHelpSection={false} showPNWidget={false} />);
  const search = screen.getByLabelText('Search merchants');
  // Both presses fall into one `act`, so the second comes before the screen has settled after the
  // first.
  await act(async () => {
    fireEvent.press(search);
    fireEvent.press(search);
  });
  expect(topRoute()).toEqual({ name: 'MerchantSearch', params: { parentScreen: 'MerchantListing' } });
  expect(AppStore.getState().modal.openSearch).toBe(true);
  expect(remote.events('DASHBOARD_SEARCH_SELECTED')).toHaveLength(1);
  expect(screen.queryByLabelText('Menu')).toBeNull();
  expect(screen.queryByLabelText('Help')).toBeNull();
});

test('nothing answers while the screen loads', async () => {
  const act1 = jest.fn();
  await renderScreen(
    <RenderHeader
      showDrawer
      showHelpSection
      showPNWidget={false}
      actionsDisabled
      onOpenDrawer={act1}
      openQRScanner={act1}
    />,
  );
  // The loop covers the buttons that `actionsDisabled` reaches; one mock stands for both
  // callbacks, so a single check covers menu and scanner.
  for (const label of ['Menu', 'Help', 'Scan QR', 'Search merchants']) {
    fireEvent.press(screen.getByLabelText(label));
  }
  expect(act1).not.toHaveBeenCalled();
  expect(topRouteName()).toBe('TestedScreen');
});

describe('the bell', () => {
  let unread = 0;
  // Sets the number first and then emits the event, because the widget reads the count anew in
  // answer to it.
  const receive = (count: number) => {
    unread = count;
    return act(async () => remote.emit('INBOX_TOOLBAR_EVENT'));
  };

  // The agent id is required: without one the provider returns before it asks the host for a
  // count.
  beforeEach(() => {
    UserContext.getInstance().setUserInfo({ userId: 'AG1' });
    unread = 0;
    remote.answerCall('PnInboxToolbar.getUnReadCount', async () => unread);
  });

  test('counts what is unread, also for a dashboard that is built anew', async () => {
    unread = 5;
    const first = await renderScreen(<NotificationWidget />);
    expect(screen.getByText('5')).toBeTruthy();
    expect(remote.calls('PnInboxToolbar.getUnReadCount')[0]).toEqual(['AG1']);
    await receive(120);
    expect(screen.getByText('120')).toBeTruthy();
    first.unmount();
    expect(remote.calls('PnInboxToolbar.cancel')).toHaveLength(1);

    await renderScreen(<NotificationWidget />);
    // Counted after the second mount, so that only the reads caused by the next event are
    // compared.
    const before = remote.calls('PnInboxToolbar.getUnReadCount').length;
    await receive(7);
    expect(screen.getByText('7')).toBeTruthy();
    // One more read, not two: the unmounted widget no longer listens.
    expect(remote.calls('PnInboxToolbar.getUnReadCount')).toHaveLength(before + 1);
    await receive(0);
    expect(screen.queryByText('0')).toBeNull();
  });

  test('keeps its number when it cannot be read, and opens the inbox', async () => {
    unread = 3;
    await renderScreen(<NotificationWidget />);
    // From here each read fails, so the 9 sent next never arrives and the 3 must stay.
    remote.answerCall('PnInboxToolbar.getUnReadCount', () => Promise.reject(new Error('host')));
    await receive(9);
    expect(screen.getByText('3')).toBeTruthy();
    await act(async () => fireEvent.press(screen.getByLabelText('Routes_ZubBtn')));
    expect(topRouteName()).toBe('PersistentNotification');
  });
});
