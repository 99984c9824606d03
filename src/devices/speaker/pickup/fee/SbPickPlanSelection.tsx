/*
 * Lets the agent choose a cancellation plan and confirm it, or keep the device and go back. The
 * provider loads the plans when the screen opens and publishes them through its state; the shared
 * fee step draws them and hands the chosen plan back to planSelectionConfirm.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useObservable } from '../../../../utils/useObservable';
import type { FeeCardTexts } from '../../../shared/fee/FeeCard';
import { FeeStep } from '../../../shared/fee/FeeStep';
import {
  SB_REVERSE_PICK_PLAN_SELECTION,
  SB_RVP_CANCELLATION_PLAN_OFFER_TEXT,
  SB_RVP_CANCELLATION_PLAN_TITLE,
} from '../../shared/constants/SbServiceTexts';
import { SbPickPlanSelectionDataProvider } from './SbPickPlanSelectionDataProvider';

const TEXTS = SB_REVERSE_PICK_PLAN_SELECTION;

/**
 * One set of texts serves all plans, as textsOf ignores which plan it is asked about.
 */
const CARD: FeeCardTexts = {
  title: SB_RVP_CANCELLATION_PLAN_TITLE,
  offerTag: SB_RVP_CANCELLATION_PLAN_OFFER_TEXT,
  offerColor: '#EC407A',
  description: TEXTS.planMeta,
};

/** The platform path's cancellation fee. The host asks for the merchant's code when the fee is confirmed. */
export const SbPickPlanSelection = () => {
  // Loading the plans and confirming one are separate flags in the state, but the fee step gets
  // them joined as one busy flag.
  const provider = useDataProvider((life) => new SbPickPlanSelectionDataProvider(life));
  const { plans, isLoading, isConfirming } = useObservable(provider.state);
  useOnOpen(provider.fetchPlans);
  return (
    <FeeStep
      headerTitle={TEXTS.requestOtp}
      stepTitle={TEXTS.reviewCancellationFeeMsg}
      plans={plans}
      textsOf={() => CARD}
      isLoading={isLoading || isConfirming}
      keepText={TEXTS.keepDeviceBtnTxt}
      onKeep={provider.navigateBack}
      confirmText={TEXTS.confirmBtnTxt}
      onConfirm={provider.planSelectionConfirm}
    />
  );
};
