/*
 * Lets the agent pick the merchant's business type and starts either the KYC or the proof of
 * business with it. The choices come from configuration, the pick lives in local state, and
 * proceeding writes it to the store before the next screen opens. The props decide which flow
 * follows and where it returns to, with a fallback that depends on whether the merchant is active.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { postEvent } from '../../../../analytics/postEvent';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { RadioList } from '../../../../components/pickers/RadioList';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { dismissKeyboard } from '../../../../host/keyboard';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import { useAppDispatch } from '../../../../store/storeHooks';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText } from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readFlag, readText } from '../../../../utils/read';
import {
  loadMigrationStep,
  loadSelectedBusinessType,
} from '../../../onboarding/shared/actions/merchantKycActions';
import { hasIdsOrLeaves, useMerchantFacts } from '../../merchantFacts';
import { ProceedBar } from '../../parts/ProceedBar';
import { readChoices } from '../kycFlow';
import { useKycScreenEvents } from '../useKycScreenEvents';

const Intro = styled(H14GreyText)`
  padding: ${Spacing.S16}px;
  font-size: 15px;
`;

export interface BusinessTypeListProps {
  /** Where the flow returns to. */
  parentScreen?: unknown;
  /**
   * Makes PoBDocCollection the next screen in place of AddKycDetails.
   */
  isPoBFlow?: unknown;
}

export const BusinessTypeList = (props: BusinessTypeListProps) => {
  const life = useScreenLife();
  const dispatch = useAppDispatch();
  // The initializer function runs on the first render only, so the configuration is not read again
  // on each selection.
  const [businessTypes] = useState(() => readChoices(GeneralConfigKeys.BUSINESS_TYPE_LIST));
  // Empty means that nothing is chosen yet, which keeps the proceed button disabled.
  const [businessType, setBusinessType] = useState('');
  const { merchantId, storeId, onboardingStage, isActive, merchantType, nonPanConsent, idAttempted } =
    useMerchantFacts();
  // An explicit prop wins. Without it an active merchant returns to ServiceOptions and one still
  // in onboarding to ReviewDetails.
  const parentScreen =
    readText(props, 'parentScreen') || (isActive ? ROUTERS.ServiceOptions : ROUTERS.ReviewDetails);
  useOnOpen(() => hasIdsOrLeaves(life, merchantId));
  useKycScreenEvents(ROUTERS.BusinessTypeList, props, { merchantId, storeId, onboardingStage });

  const proceed = () => {
    dispatch(loadSelectedBusinessType(businessType));
    // Both dispatches come before the push so that the next screen finds them in the store.
    // Outside a proof of business, KycDocumentList offers its skip button only while this step is
    // the stored one.
    dispatch(loadMigrationStep(AppConstants.KYC));
    postEvent(AnalyticsEvents.KYC_BUSINESS_TYPE, { bulk: false, eventData: { merchantType, businessType } });
    if (readFlag(props, 'isPoBFlow')) NavigationHelper.push(ROUTERS.PoBDocCollection, { parentScreen });
    else NavigationHelper.push(ROUTERS.AddKycDetails, { parentScreen, nonPanConsent, idAttempted });
  };

  const goBack = () => {
    dismissKeyboard();
    // ServiceOptions is passed as undefined, which leaves the destination to wayOut. Any other
    // parent is named: an onboarding merchant opened without the prop goes to ReviewDetails, with
    // reload set.
    wayOut(life, parentScreen === ROUTERS.ServiceOptions ? undefined : parentScreen, { reload: true });
  };

  return (
    <TitledPage title="Choose Business Type" onBack={goBack}>
      <Intro>{AppConstants.BUSINESS_TYPE_SUBTEXT}</Intro>
      <Flex1>
        <RadioList data={businessTypes} selectedKey={businessType} onSelect={setBusinessType} />
      </Flex1>
      <ProceedBar buttonDisabled={!businessType} submit={proceed} />
    </TitledPage>
  );
};
