/*
 * Draws the choice of document type for both the ordinary KYC and the proof of business.
 * KycDocumentList takes its choices, selection and actions from a KycDocumentListProvider, and
 * adds what depends on the flow: the footer, a notice about a failed name check, and an optional
 * consent row. MerchantKycDoclist is the plain screen around it, while a caller with a
 * self-declaration passes the three consent props.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { Banner } from '../../../../components/layout/Banner';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { RadioList } from '../../../../components/pickers/RadioList';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { useAppSelector, useIsRequestRunning } from '../../../../store/storeHooks';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { FooterBar, ProceedBar } from '../../parts/ProceedBar';
import { stepBack } from '../kycFlow';
import { screenFieldsOf, useKycScreenEvents } from '../useKycScreenEvents';
import type { KycDocumentListParams } from './KycDocumentListProvider';
import { KycDocumentListProvider } from './KycDocumentListProvider';

const { ID_PROOF, TAKE_A_PHOTO } = AppConstants;

const Mismatch = styled.View`
  background-color: ${Color.Separator.lite};
`;

const Title = styled(Body.L().Bold)`
  padding: ${Spacing.S16}px;
`;

/**
 * Shown above the list when the params bring a holder's name, to tell the agent why documents are
 * needed.
 */
const NameMismatch = ({ accountHolderName }: { accountHolderName: string }) => {
  const { theme } = useThemeInComp();
  return (
    <Mismatch>
      <Banner heading={`${AppConstants.ACCOUNT_HOLDER_NAME}: ${accountHolderName}`} />
      <Banner
        svg={IconRegistry.Failed}
        heading="Couldn't verify the account details"
        headingStyle={{ color: theme.color.tag.error, fontSize: theme.n16, fontWeight: 'bold' }}
        subHeading="Please upload additional documents to proceed."
      />
    </Mismatch>
  );
};

interface KycDocumentListProps {
  params: KycDocumentListParams;
  /** The self-declaration is ticked, and takes the place of a photo. */
  noPOBKYCEnabled?: boolean;
  /**
   * Replaces the camera as the button's action while noPOBKYCEnabled is set, so the two belong
   * together.
   */
  processForMerchantConsent?: () => void;
  /**
   * Drawn between the list and the footer, in either flow; leaving it out draws nothing.
   */
  renderNoPOBConsent?: () => ReactNode;
}

export const KycDocumentList = ({
  params,
  noPOBKYCEnabled,
  processForMerchantConsent,
  renderNoPOBConsent,
}: KycDocumentListProps) => {
  const provider = useDataProvider((life) => new KycDocumentListProvider(life, params));
  const { selectedDocType } = useObservable(provider.state);
  // Skipping is tied to the stored migration step, which BusinessTypeList sets to KYC. At any
  // other step the footer has no left button.
  const canSkip = useAppSelector((state) => state.merchantKyc.migrationStep === AppConstants.KYC);
  const isRequestRunning = useIsRequestRunning();
  // An empty result hides the mismatch notice.
  const accountHolderName = readText(params, 'accountHolderName');
  useKycScreenEvents(ROUTERS.MerchantKycDoclist, params, screenFieldsOf(provider.merchant));
  useOnOpen(provider.open);

  // In a proof of business either a ticked declaration or a selected type enables the button, and
  // the tick wins when both are there. With the tick set and no type, !true && !'' is false, so
  // the button is enabled and runs the consent. The ordinary KYC knows no declaration and needs a
  // type before a photo can be taken.
  const footer = provider.isPoBFlow ? (
    <ProceedBar
      buttonDisabled={!noPOBKYCEnabled && !selectedDocType}
      submit={noPOBKYCEnabled ? processForMerchantConsent : provider.openCamera}
    />
  ) : (
    <FooterBar
      leftButtonTitle={canSkip ? AppConstants.SKIP : undefined}
      leftButtonPress={provider.skip}
      rightButtonTitle={TAKE_A_PHOTO}
      rightButtonDisabled={!selectedDocType}
      rightButtonPress={provider.openCamera}
      hasRoundedCorners={canSkip}
    />
  );

  // The loader takes the place of list and footer while a request runs, so no second photo can be
  // started from here. The selection survives this because it lives in the provider's state and
  // not in the list.
  return (
    <TitledPage title={ID_PROOF.BRANDING_SELECT_PROOF} onBack={stepBack}>
      {isRequestRunning ? (
        <Loader />
      ) : (
        <>
          {accountHolderName ? <NameMismatch accountHolderName={accountHolderName} /> : null}
          <Title>{ID_PROOF.BRANDING_SELECT_PROOF}</Title>
          <Flex1>
            <RadioList
              data={provider.kycDocsList}
              initialNumToRender={20}
              selectedKey={selectedDocType}
              onSelect={provider.select}
            />
          </Flex1>
          {renderNoPOBConsent?.()}
          {footer}
        </>
      )}
    </TitledPage>
  );
};

/**
 * The screen's own props serve as the params; with no consent props, the photo is the only way to
 * proceed.
 */
export const MerchantKycDoclist = (params: KycDocumentListParams) => <KycDocumentList params={params} />;
