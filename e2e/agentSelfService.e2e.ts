/*
 * Tests what agents do for themselves: holding and attending a gate meeting, sending in an ID
 * photo and verifying their identity. Each case opens its own phone and waits for the dashboard
 * first. The later two change the backend's answers and then push a message to the dashboard, so
 * that it shows the new demand.
 */
import { readText } from '../src/utils/read';
import { openPhone } from './phone';

const HOME = 'Asha Nair';

describe('agent self-service', () => {
  it('leads a gate meeting and attends it', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    await phone.press('Gate Meeting');
    await phone.press('CREATE MEETING');
    // Matches 02:00 to 02:58 and not 02:59, so the countdown has to be seen running.
    await phone.see(/Time remaining: 02:([0-4]\d|5[0-8])/);
    // The meeting's code is taken from the event the app sent on starting it; scanning it below
    // makes the same agent attend that meeting.
    const [started] = await phone.remote.events('START_GATE_MEETING_ATTEMPTED');
    await phone.remote.pressBack();

    await phone.press('Gate Meeting');
    await phone.press('JOIN MEETING');
    await phone.see('Scan Meeting QR');
    await phone.remote.scan(readText(started, 'data.meetingIntent'));
    await phone.see('Your attendance is marked present');
    await phone.remote.pressBack();
    await phone.see(HOME);
  });

  it('takes the ID photo from the camera to the manager', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    // The answer must be in place before the push, or the dashboard would refresh with the old
    // photo status.
    await phone.remote.answer('GET apis/sarnet/v1/profile/image/status/:id', { success: false });
    await phone.remote.push({ key: 'ZubDashboard', params: { meta: '{"refreshToken":"1"}' } });
    await phone.see(/^Upload your photo/);
    await phone.press('Your ID photo');
    await phone.press('TAKE PHOTO');
    await phone.press('CONFIRM');
    await phone.see('Under Verification');
    await phone.press('GOT IT!');
    await phone.see(HOME);
    await phone.remote.pressBack();
    // Going back must not lead to the finished photo screen again.
    await phone.dontSee('Under Verification');
  });

  it('lets an agent who must verify themselves try again after a failure', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    const userKycdetails = { kycRequired: true, kycRecommended: true, kycStatus: 'PENDING' };
    await phone.remote.answer('GET apis/sarnet/v1/user/:id/profile', {
      success: true,
      data: { userId: 'AG2207190001', userKycdetails },
    });
    // The start of the check fails with a message of its own, which has to reach the screen and
    // then go away by itself.
    await phone.remote.fail('GET apis/sarnet/v1/user/kyc/init', 400, 'X', 'Not possible now');
    await phone.remote.push({ key: 'ZubDashboard', params: { meta: '{"refreshToken":"1"}' } });
    await phone.press('Complete KYC');
    await phone.see('Not possible now');
    await phone.dontSee('Not possible now');

    await phone.remote.answer('GET apis/sarnet/v1/user/kyc/init', {
      success: true,
      data: { kycInitiationRequired: true, workflowId: 'W1' },
    });
    await phone.press('Complete KYC');
    // With the usual profile back, verification is no longer demanded and the dashboard can
    // appear.
    await phone.remote.restore('GET apis/sarnet/v1/user/:id/profile');
    await phone.see(HOME);
    // Exactly one call: the failed attempt must not have started the native verification.
    expect(await phone.remote.calls('ZorvaneVerified.startKyc')).toHaveLength(1);
  });
});
