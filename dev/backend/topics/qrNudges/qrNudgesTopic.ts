import { ok } from '../../answers';
import type { Topic } from '../../types';

const nudgingOn = { killSwitchEnabled: false, shouldCallApi: true };

/** Every store should have a stand and a sticker; the codes that it has count as the stand first. */
export const qrNudgesTopic: Topic = {
  answers: (world) => ({
    'GET apis/vesko/v1/qr/nudges': ({ query }) => {
      const present = world.qrCodes.filter(({ storeId }) => storeId === query.storeId).length;
      const missing = ['REGULAR_STAND', 'REGULAR_STICKER'].slice(present);
      return ok({
        totalQrNudges: missing.length,
        nudgesCountByType: Object.fromEntries(missing.map((type) => [type, 1])),
      });
    },
  }),
  switches: {
    'QR nudges': { storeQrConfig: { qrNudgingOnboardingFlow: nudgingOn, qrNudgingServicingFlow: nudgingOn } },
  },
};
