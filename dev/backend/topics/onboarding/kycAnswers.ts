/*
 * Moves a merchant's identity check forward, by a number that is checked at once or by documents
 * that wait for the back office. Both ways put an entry at the front of the KYC history and lead
 * to the ID_PROOF_ADDED stage. rejectManualKyc undoes the waiting state, so a merchant can submit
 * again. Consents are kept in the same KYC record.
 */
import { failure, field, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest, Service } from '../../types';
import type { Merchant, Stage } from '../../world/merchants';
import type { World } from '../../world/World';
import { advanceStage, documentsOf, kycOf } from './records';

/** Any other well-formed number is verified. */
export const KYC_NUMBERS = { unverified: 'UNVER1234U', nameMismatch: 'MISMA1234M' };

function checkNumber(world: World, request: ServerRequest): ServerAnswer {
  const merchant = world.merchant(field(request, 'merchantId'));
  const idNumber = textField(request, 'idNumber');
  // Matches the number inside a longer one too, as a GSTIN contains a PAN. It returns before
  // anything is written, so a mismatch leaves no history.
  if (idNumber.includes(KYC_NUMBERS.nameMismatch)) {
    return failure(400, 'NAME_MISMATCH', 'The names differ', { accountHolderName: merchant.ownerName });
  }
  const verified = !idNumber.includes(KYC_NUMBERS.unverified);
  const kyc = kycOf(world, merchant);
  // Requests name the kind of number in one of two fields; idType goes first.
  const kycIdType = textField(request, 'idType') || textField(request, 'migrationStep');
  kyc.history.unshift({
    date: Date.now(),
    kycDocList: [{ kycIdType, kycState: verified ? 'VERIFIED' : 'PENDING', images: [] }],
  });
  // A number that is not verified is kept in the history as PENDING, but the merchant's KYC state
  // and stage stay. The answer is still a success, with verified set to false.
  if (verified) {
    kyc.panVerified = true;
    merchant.kycState = 'VERIFIED';
    advanceStage(merchant, BEFORE_ID_PROOF, 'ID_PROOF_ADDED');
  }
  return ok({ verified, accountName: merchant.ownerName });
}

/**
 * The stages from which an identity proof moves a merchant on, whether by number or by documents.
 */
const BEFORE_ID_PROOF: Stage[] = [
  'ACCOUNT_LINKED',
  'PENNY_INIT',
  'PAN_CAPTURED',
  'GST_CAPTURED',
  'AUTO_KYC_SUBMITTED',
];

function submitManually(world: World, merchant: Merchant): ServerAnswer {
  const kyc = kycOf(world, merchant);
  // Taken by merchant, not by store, so the proofs of all the merchant's stores are submitted
  // together.
  const proofs = documentsOf(world).filter(
    ({ merchantId, category }) => merchantId === merchant.merchantId && category === 'ID_PROOF',
  );
  kyc.manualKycSubmitted = 'MANUAL_KYC_SUBMITTED';
  // A merchant who is already verified is not set back by handing in more documents.
  if (merchant.kycState !== 'VERIFIED') merchant.kycState = 'UPLOADED';
  // One entry for the whole submission, with a row and a single image for each proof; without
  // proofs its list is empty.
  kyc.history.unshift({
    date: Date.now(),
    kycDocList: proofs.map(({ type, id }) => ({ kycIdType: type, kycState: 'PENDING', images: [id] })),
  });
  advanceStage(merchant, BEFORE_ID_PROOF, 'ID_PROOF_ADDED');
  return ok();
}

/** The back office sends all waiting documents back, so that they can be submitted again. */
export function rejectManualKyc(world: World): string | undefined {
  const waiting = world.merchants.filter((merchant) => kycOf(world, merchant).manualKycSubmitted);
  for (const merchant of waiting) {
    const kyc = kycOf(world, merchant);
    // Takes the merchant off the waiting list, so a second call finds nothing until something is
    // submitted again.
    kyc.manualKycSubmitted = null;
    if (merchant.kycState !== 'VERIFIED') merchant.kycState = 'REJECTED';
    for (const document of kyc.history[0]?.kycDocList ?? []) {
      document.kycState = 'REJECTED';
      document.rejectReason = 'The photo is not readable';
    }
  }
  // Undefined means that no documents were waiting.
  return waiting.length > 0 ? 'The documents are sent back.' : undefined;
}

export const kycAnswers: Service = (world) => ({
  'POST apis/merchant-onboarding/v1/merchant/kyc': (request) => checkNumber(world, request),
  'POST apis/merchant-onboarding/v1/merchant/kyc/consent': ({ query }) => {
    const { consents } = kycOf(world, world.merchant(query.merchantId));
    const consentDoc = query.kycConsentDoc ?? '';
    // Only FORM_60 is refused the second time. The consents are a set, so repeating another one
    // succeeds and changes nothing.
    if (consentDoc === 'FORM_60' && consents.has(consentDoc))
      return failure(400, 'FORM60_CONSENT_ALREADY_TAKEN', 'The merchant has consented already');
    consents.add(consentDoc);
    return ok();
  },
  'POST apis/merchant-onboarding/v3/fos-app/merchant/kyc/history': (request) =>
    ok({ data: kycOf(world, world.merchant(field(request, 'merchantId'))).history }),
  'POST apis/merchant-onboarding/v3/fos-app/merchant/p2p/kyc/manualVerification': (request) =>
    submitManually(world, world.merchant(field(request, 'merchantId'))),
});
