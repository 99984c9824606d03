/*
 * Lets the agent choose variant, language and plan, and opens the registration with them. The
 * provider holds the choices and lists; this component renders its state and passes on the shop's
 * details from the route. Variants are requested when the screen opens, and the language and plan
 * fields appear once the choice of a variant has brought their lists. The button unlocks when the
 * whole choice is complete.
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
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { useSbImages } from '../../core/sbImages';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbPlanDetailsDataProvider } from './SbPlanDetailsDataProvider';

/**
 * The props come with the route and default to empty texts, so a missing one shows up as an
 * incomplete form and not as undefined.
 */
interface SbPlanDetailsProps {
  merchantQRCode?: string;
  /** The shop's name. */
  merchantLocation?: string;
  terminalId?: string;
  phoneNumber?: string;
}

/** Step 2: which speaker, in which language, on which plan. */
export const SbPlanDetails = ({
  merchantQRCode = '',
  merchantLocation = '',
  terminalId = '',
  phoneNumber = '',
}: SbPlanDetailsProps) => {
  // merchantId is not a prop: the provider has it from the store scan.
  const provider = useDataProvider((life) => new SbPlanDetailsDataProvider(life));
  const { variants, variant, languages, language, plans, planId, isLoading, isRegistering } = useObservable(
    provider.state,
  );
  const imageOf = useSbImages();
  // The stored registration is still an earlier one.
  const { registrationId: _earlier, ...screenFields } = provider.screenFields(ROUTERS.SbPlanDetails);
  useScreenTransition(screenFields);
  useOnOpen(provider.fetchVariants);

  // One empty value is enough to disable the button: with a variant and a language but planId '',
  // isComplete is false. terminalId and phoneNumber are not required here, though both go along
  // with the press.
  const isComplete = [
    provider.merchantId,
    merchantQRCode,
    merchantLocation,
    planId,
    variant,
    language?.id,
  ].every(Boolean);
  return (
    <DeviceStep
      texts={DAZEZADI_STEPS.DazezadiPlanDetails}
      onPress={() => provider.handleButtonClick({ terminalId, phoneNumber })}
      isBusy={isLoading || isRegistering}
      isDisabled={!isComplete}
    >
      <PlanForm>
        <StoreLines qrCodeId={merchantQRCode} shopName={merchantLocation} />
        <VariantField
          variants={variants}
          selected={variant}
          pictureOf={(id) => imageOf(SB_IMAGE_TYPE.HERO, id)}
          onSubmit={provider.updateVariant}
        />
        {languages.length > 0 ? (
          <LanguageField languages={languages} selected={language} onSubmit={provider.chooseLanguage} />
        ) : null}
        {plans.length > 0 ? (
          <PlanField plans={plans} selected={planId} onSubmit={provider.choosePlan} />
        ) : null}
      </PlanForm>
      <NfcReminder />
    </DeviceStep>
  );
};
