/*
 * Lets the agent pick a rental plan for the scanned store and go on to the address step. The
 * provider loads the plans when the screen opens and keeps them, the choice and the loading flag
 * in one observable state. A pick in `PlanField` goes through `choosePlan` into that state and
 * comes back as the selected plan. The continue button hands the choice on, together with the
 * terminal id and the phone number.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H16AccentBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../../utils/useObservable';
import { PlanForm, StoreLines } from '../../../shared/plan/deviceFields';
import { PlanField } from '../../../shared/plan/PlanField';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosPlanDetailsDataProvider } from './PosPlanDetailsDataProvider';

/**
 * The params may be missing and then default to empty strings. An empty QR code or shop name keeps
 * the continue button disabled, whereas an empty terminal id or phone number does not.
 */
interface PosPlanDetailsProps extends ScreenProps {
  merchantQRCode?: string;
  /** The shop's name. */
  merchantLocation?: string;
  terminalId?: string;
  phoneNumber?: string;
}

const RateCardRow = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 48px;
`;

/** Step 2: the plan on which the merchant rents the machine. */
export const PosPlanDetails = ({
  route,
  merchantQRCode = '',
  merchantLocation = '',
  terminalId = '',
  phoneNumber = '',
}: PosPlanDetailsProps) => {
  const { theme } = useThemeInComp();
  const provider = useDataProvider((life) => new PosPlanDetailsDataProvider(life));
  // What is left in `choice` is the plan id, the suggestion id and the vendor, and all of it is
  // passed to the address step. A new field in the state would travel along unless it is taken out
  // here.
  const { plans, isLoading, ...choice } = useObservable(provider.state);
  useScreenTransition(provider.screenFields(route.params));
  useOnOpen(provider.fetchInitialData);
  return (
    <DeviceStep
      texts={PosFlowConstants.POS_STEPS.POSPlanDetails}
      onPress={() =>
        provider.open(ROUTERS.PosAddressDetails, 'buttonOnClick', { terminalId, phoneNumber, ...choice })
      }
      isBusy={isLoading}
      isDisabled={![provider.merchantId, merchantQRCode, merchantLocation, choice.rentalPlan].every(Boolean)}
    >
      <PlanForm>
        <StoreLines qrCodeId={merchantQRCode} shopName={merchantLocation} />
        <PlanField
          plans={plans}
          selected={choice.rentalPlan}
          onSubmit={provider.choosePlan}
          header={PosFlowConstants.SELECT_POS_PLAN_HEADER}
          validityLine={(validity) => validity && `${validity} Validity`}
          hidesEmptyColumns
          tone="secondary"
        />
        <RateCardRow onPress={provider.showRateCard}>
          <H16AccentBoldText>{PosFlowConstants.SHOW_RATE_CARD}</H16AccentBoldText>
          <SvgIcon svg={IconRegistry.KeyBoardArrowRight} fill={theme.color.main.secondary} />
        </RateCardRow>
      </PlanForm>
    </DeviceStep>
  );
};
