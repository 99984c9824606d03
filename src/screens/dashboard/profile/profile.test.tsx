/*
 * Checks the dashboard's profile card and the drawer against a remote-controlled host and service.
 * Signing in fills the shared user context, which the components read while rendering, so it has
 * to come before the render.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { topRouteName } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { DrawerMenu } from './DrawerMenu';
import { RenderProfile } from './RenderProfile';

/**
 * A given userId overrides 'AG1'; without a second argument the agent has no permissions.
 */
const signIn = (agent: object, permissions: string[] = []) => {
  UserContext.getInstance().setUserInfo({ userId: 'AG1', ...agent });
  UserContext.getInstance().setRolePermissions(permissions);
};

test('the card bears an agent of whom little is known', async () => {
  // The missing name and the empty phone number fall back to their labels, and 'never' is no date.
  signIn({ phoneNumber: '', lastActiveDate: 'never', userKycdetails: { kycStatus: 'PENDING' } });
  await renderScreen(<RenderProfile />);
  for (const text of ['Name', 'Phone No.', 'N/A']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.queryByText('KYC Verified')).toBeNull();
  // Without the image-status permission the fixed portrait is shown, so nothing is requested.
  expect(remote.requests()).toEqual([]);
});

test('the card tells what it knows', async () => {
  signIn(
    {
      name: 'Asha',
      phoneNumber: '98',
      lastActiveDate: '2024-02-01T09:05:00',
      shortNote: 'Visit the market',
      userKycdetails: { kycStatus: 'COMPLETED' },
    },
    ['getImageStatus'],
  );
  // An answer without a photo makes the status NOT_UPLOAD, which brings the upload banner.
  remote.answer('GET apis/sarnet/v1/profile/image/status/:id', { success: false, data: {} });
  await renderScreen(<RenderProfile />);
  for (const text of [
    'Asha',
    '98',
    'February 1, 2024 9:05 AM',
    'Visit the market',
    'KYC Verified',
    /^Upload your photo/,
  ]) {
    expect(screen.getByText(text)).toBeTruthy();
  }
});

describe('the drawer', () => {
  const onClose = jest.fn();
  const menuItems = [
    { title: 'Help', subTitle: 'Ask us', show: true, route: 'HelpOptions', event: 'HELP_ROW' },
    { title: 'Team', show: true, permission: 'team', route: 'FseDetails' },
    { title: 'Hidden', show: false, route: 'Sos' },
    { title: 'Text', show: 'true', route: 'Sos' },
  ];
  const open = (referralCodeShareText = '') =>
    renderScreen(
      <DrawerMenu
        isVisible
        onClose={onClose}
        menuItems={menuItems}
        showReferralCode
        referralCodeShareText={referralCodeShareText}
      />,
    );

  test('shows the rows that are for this agent; one closes the drawer, then opens its screen', async () => {
    signIn({ name: 'Asha' });
    await open();
    // Team lacks its permission, Hidden is switched off, and Text carries 'true' as a string,
    // which does not count as a flag.
    expect(['Help', 'Team', 'Hidden', 'Text'].filter((title) => screen.queryByText(title))).toEqual(['Help']);
    expect(screen.getByText('App version 3.4.9 | b12')).toBeTruthy();

    // Fails if the event is posted before the drawer is told to close.
    onClose.mockImplementation(() => expect(remote.events('HELP_ROW')).toEqual([]));
    fireEvent.press(screen.getByText('Help'));
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(remote.events('HELP_ROW')).toHaveLength(1);
    expect(topRouteName()).toBe('TestedScreen');
    // This frame callback is queued after the row's own, so the push has run when it resolves.
    await act(async () => new Promise(requestAnimationFrame));
    expect(topRouteName()).toBe('HelpOptions');
  });

  // A plain replacement string would read $& as the matched text and put the placeholder back,
  // followed by 1. The second placeholder stays, because a string pattern replaces the first
  // match; an empty share text leaves the bare code.
  test.each([
    ['Join with <referralCode>, not <referralCode>', 'Join with $&1, not <referralCode>'],
    ['', '$&1'],
  ])('puts the referral code literally into the first place of "%s"', async (text, shared) => {
    signIn({ referralCode: '$&1' });
    await open(text);
    fireEvent.press(screen.getByLabelText('Share referral code'));
    expect(remote.sharedTexts()).toEqual([shared]);
  });

  test('does without the bundle version', async () => {
    // The rejection is swallowed, so the version line appears without its bundle part.
    remote.answerCall('InAppConfigBridge.getBundleConfigVersion', () => Promise.reject(new Error('host')));
    await open();
    expect(screen.getByText('App version 3.4.9')).toBeTruthy();
  });
});
