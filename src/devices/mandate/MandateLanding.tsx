/*
 * Shows the autopay information page and carries its own params on to the QR code page. The
 * provider made here serves only for its moves; the store is filled later, when the setup page
 * calls beginSetup.
 */
import { useDataProvider } from '../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../components/hooks/useScreenTransition';
import { StepLayoutWrapper } from '../../components/steps/StepLayoutWrapper';
import { WebPage } from '../../components/web/WebPage';
import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { ROUTERS } from '../../constants/ROUTERS';
import { textSetting } from '../shared/deviceRequests';
import { TQ_WORK_FLOWS } from '../speaker/shared/constants/SbFlowConstants';
import type { MandateParams } from './MandateDataStore';
import { MandateSetupDataProvider } from './MandateSetupDataProvider';
import { UpiMandateConstants } from './UpiMandateConstants';

/**
 * False claims nothing, so by React Native's convention the back key passes to the next handler.
 */
const leaveToOthers = () => false;

/** Tells the merchant about autopay, on the web page that the settings name. */
export const MandateLanding = ({ deviceId = '', merchantInfo, parentScreen }: MandateParams) => {
  const { moves } = useDataProvider((life) => new MandateSetupDataProvider(life));
  useScreenTransition({ workFlowType: TQ_WORK_FLOWS.MAPPING });
  const proceed = () => {
    // A second tap after the push finds this page covered and is dropped, so the setup page is not
    // opened twice.
    if (!moves.life.isOnTop) return;
    moves.push(ROUTERS.MandateSetupInit, 'onButtonClick', {
      deviceId,
      merchantInfo: { merchantId: merchantInfo?.merchantId ?? '' },
      parentScreen,
    });
  };
  return (
    <StepLayoutWrapper
      {...UpiMandateConstants.UPI_MANDATE_STEPS.MandateLanding}
      hideStepTitle
      backHandler={leaveToOthers}
      buttonOnClick={proceed}
    >
      <WebPage uri={textSetting(GeneralConfigKeys.UPI_MANDATE_INFO_LINK)} />
    </StepLayoutWrapper>
  );
};
