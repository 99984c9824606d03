/*
 * Merges the answers of six sibling modules into a single topic and adds what they cannot answer
 * by request: an outside event that rejects KYC documents, a hook for verification, and two
 * switches that carry config values.
 */
import type { Topic } from '../../types';
import { bankAnswers } from './bankAnswers';
import { documentAnswers } from './documentAnswers';
import { kycAnswers, rejectManualKyc } from './kycAnswers';
import { merchantAnswers, receiveVerification } from './merchantAnswers';
import { stickerAnswers } from './stickerAnswers';
import { storeAnswers } from './storeAnswers';

/** Signing a merchant up, and what is kept of it: stores, documents, stickers, KYC and bank accounts. */
export const onboardingTopic: Topic = {
  // The spreads share one object, so a route key that appears in two modules would be answered by
  // the later spread alone.
  answers: (world) => ({
    ...merchantAnswers(world),
    ...storeAnswers(world),
    ...documentAnswers(world),
    ...stickerAnswers(world),
    ...kycAnswers(world),
    ...bankAnswers(world),
  }),
  outside: { 'The KYC documents are rejected': rejectManualKyc },
  onVerified: receiveVerification,
  switches: {
    'Older shop-photo page in onboarding': { StoreImageConfig: { killSwitchNewOnboardingFlow: true } },
    'Insurance reminder before activation': { MerchantOnboardingConfig: { insurancePopUp: { show: true } } },
  },
};
