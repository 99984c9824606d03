/*
 * Renders the two closing screens of the KYC flow, both through one component that differs only in
 * route name, params and text. The params reach the screen-event hook whole, while their idType
 * alone picks the address-proof wording. From either screen the redirect goes to ServiceOptions.
 */
import { SuccessScreen } from '../../../components/steps/SuccessScreen';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { useKycScreenEvents } from './useKycScreenEvents';

/**
 * An id type without an entry here falls back to the general address-proof text in verifiedTextOf,
 * so a new type needs a line only if it has wording of its own.
 */
const VERIFIED_TEXTS: Record<string, string> = {
  [AppConstants.GST_CERTIFICATE]: AppConstants.GST_CERTIFICATE_VERIFIED,
  [AppConstants.VOTER_ID]: AppConstants.VOTER_ID_VERIFIED,
  [AppConstants.DRIVING_LICENCE]: AppConstants.DRIVING_LICENCE_VERIFIED,
};

export const verifiedTextOf = (idType: string): string =>
  ownEntry(VERIFIED_TEXTS, idType) ?? AppConstants.ADDRESS_PROOF_VERIFIED;

export const POB_COLLECTED = 'PoB Documents collected successfully.';

const KycSuccess = ({ screenName, params, text }: { screenName: string; params: object; text: string }) => {
  useKycScreenEvents(screenName, params);
  return (
    <SuccessScreen
      successText={text}
      redirectMessage="Proceeding to Service Options"
      redirectRoute={ROUTERS.ServiceOptions}
    />
  );
};

export const SuccessPOA = (params: { idType?: unknown }) => (
  <KycSuccess
    screenName={ROUTERS.SuccessPOA}
    params={params}
    text={verifiedTextOf(readText(params, 'idType'))}
  />
);

export const SuccessPOB = (params: object) => (
  <KycSuccess screenName={ROUTERS.SuccessPOB} params={params} text={POB_COLLECTED} />
);
