/*
 * Assembles the default QR settings from the cards and counts in qrNudges.
 */
import {
  defaultOnboardingStatResponse,
  defaultServicingStatResponse,
  ONBOARDING_BOTTOM_NUDGE,
  QR_TYPE,
  SERVICING_BOTTOM_NUDGE,
} from './qrNudges';

/**
 * Both flows have the same shape and flags but take their nudge and counts from separate
 * constants.
 */
export const QRDefaultConfig = {
  config: {
    qrNudgingOnboardingFlow: {
      killSwitchEnabled: true,
      shouldCallApi: false,
      bottomNudge: ONBOARDING_BOTTOM_NUDGE,
      defaultTypes: defaultOnboardingStatResponse,
    },
    qrNudgingServicingFlow: {
      killSwitchEnabled: true,
      shouldCallApi: false,
      bottomNudge: SERVICING_BOTTOM_NUDGE,
      defaultTypes: defaultServicingStatResponse,
    },
    storeQrTypesMapping: QR_TYPE,
  },
};
