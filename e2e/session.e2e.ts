import { openPhone } from './phone';

const HOME = 'ZubDashboard';

describe('session', () => {
  it('starts cold on the dashboard', async () => {
    const phone = await openPhone();
    await phone.see(HOME);
    expect(await phone.remote.calls('VelistoConfigSync.syncConfig')).toHaveLength(1);
  });
});
