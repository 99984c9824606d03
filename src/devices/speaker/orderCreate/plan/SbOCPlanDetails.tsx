/*
 * Lets the agent choose variant, language and plan for the scanned store, and sends the choice on.
 * The variants are fetched when the screen opens; each later field appears when the provider's
 * state has entries for it, and every choice goes back to the provider, which updates that state.
 * The button starts selectPlan, and stays busy while offers load, a language is being saved or the
 * order proceeds.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { useObservable } from '../../../../utils/useObservable';
import { LanguageField, PlanForm, StoreLines, VariantField } from '../../../shared/plan/deviceFields';
import { PlanField } from '../../../shared/plan/PlanField';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { NfcReminder } from '../../core/NfcReminder';
import { DAZEZADI_ORDER_CREATE_STEPS } from '../../core/SbFlowSteps';
import { useSbImages } from '../../core/sbImages';
import { SB_DEFAULT_VARIANT } from '../../shared/constants/SbFlowConstants';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbOCPlanDetailsDataProviderrImpl } from './SbOCPlanDetailsDataProviderrImpl';

/** Step 2: which speaker the merchant orders, in which language, on which plan. */
export const SbOCPlanDetails = () => {
  const provider = useDataProvider((life) => new SbOCPlanDetailsDataProviderrImpl(life));
  const state = useObservable(provider.state);
  const { variants, variant, languages, language, plans, planId } = state;
  const { merchantQRCode = '', merchantLocation = '' } = provider.controller.getQRDetails();
  const imageOf = useSbImages();
  useScreenTransition(provider.screenFields(ROUTERS.SbOCPlanDetails));
  useOnOpen(provider.fetchVariants);

  // The field knows a variant by its title, while pictures go by type, so the title is looked up
  // first. A title not in the list, or a variant without a type, gets the default picture.
  const pictureOf = (title: string) =>
    imageOf(
      SB_IMAGE_TYPE.HERO,
      variants.find(({ value }) => value === title)?.deviceBaseVariantType ?? SB_DEFAULT_VARIANT,
    );
  // An empty text counts as missing. A new variant empties planId, so the button locks until a
  // plan of that variant is chosen; an unchosen language alone doesn't lock it.
  const isComplete = [provider.merchantId, merchantQRCode, merchantLocation, planId, variant].every(Boolean);
  return (
    <DeviceStep
      texts={DAZEZADI_ORDER_CREATE_STEPS.DazezadiOrderCreatePlanDetails}
      onPress={provider.selectPlan}
      isBusy={state.isLoading || state.isSavingLanguage || state.isProceeding}
      isDisabled={!isComplete || state.lacksLanguage}
    >
      <PlanForm>
        <StoreLines qrCodeId={merchantQRCode} shopName={merchantLocation} />
        <VariantField
          variants={variants}
          selected={variant}
          pictureOf={pictureOf}
          onSubmit={provider.updateVariant}
          tone="secondary"
        />
        {languages.length > 0 ? (
          <LanguageField languages={languages} selected={language} onSubmit={provider.onLanguageSelect} />
        ) : null}
        {plans.length > 0 ? (
          <PlanField plans={plans} selected={planId} onSubmit={provider.choosePlan} tone="secondary" />
        ) : null}
      </PlanForm>
      <NfcReminder />
    </DeviceStep>
  );
};
