/*
 * Draws the fields of a plan step other than the plan: the scanned store, the choice of variant
 * and of language, and a reminder sheet. Nothing here keeps state of its own. The current choice
 * and the sheet's visibility come in as props, and a submit or press goes back through a callback,
 * so the caller has to pass the new value down before the screen changes. Both choices open the
 * same drop-down, but only the variant's rows are drawn as outlined boxes.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { ModalWrapper } from '../../../components/modals/ModalWrapper';
import { CustomDropDown } from '../../../components/pickers/CustomDropDown';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { Headline } from '../../../components/steps/outcomeStyles';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { KefImage } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H16PrimaryBoldText, H16PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import {
  MAP_DEVICE_LABEL,
  MERCHANT_QR_CODE_LABEL,
  SELECT_LANGUAGE_LABEL,
  SELECT_TONQUIL_VERSION,
  SELECT_VARIANT,
} from '../constants/deviceFlowTexts';
import type { DeviceLanguage, DeviceVariant } from './DevicePlan';
import type { Tone } from './PlanField';
import { ChoiceBox } from './PlanField';
/* What a plan step shows beside the plan itself. */

/** Holds the step's fields. */
export const PlanForm = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 20, padding: 16, paddingTop: 0 },
})``;

/** The scanned store, at the head of the form. */
export const StoreLines = ({ qrCodeId, shopName }: { qrCodeId: string; shopName: string }) => (
  <>
    <View>
      <H12GreyText>{MERCHANT_QR_CODE_LABEL}</H12GreyText>
      <H16PrimaryText>{qrCodeId}</H16PrimaryText>
    </View>
    <View>
      <H12GreyText>{MAP_DEVICE_LABEL}</H12GreyText>
      <H16PrimaryText>{shopName}</H16PrimaryText>
    </View>
  </>
);

/**
 * Takes its outline and tint from ChoiceBox, so $isMarked and $tone work here as they do in a plan
 * row; the styles below only lay the texts and the picture side by side.
 */
const VariantBox = styled(ChoiceBox)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 12px;
`;

const Feature = styled(FlexRowAlignCenter)`
  gap: 6px;
  margin-top: 6px;
`;

/**
 * Takes the width that the tick leaves, so a long feature wraps inside the row instead of running
 * under the picture.
 */
const FeatureText = styled(H12GreyText)`
  flex: 1;
`;

const Picture = KefImage``;

/**
 * A component and not a constant element, because the theme's colour comes from a hook that has to
 * run during a render.
 */
const FeatureTick = () => (
  <SvgIcon
    svg={IconRegistry.CheckCircleFilled}
    width={16}
    height={16}
    fill={useThemeInComp().theme.color.tag.success}
  />
);

/**
 * The feature's text is its React key, so the features of one variant must differ from each other.
 */
export const renderSbVariantDropdownItem = (
  variant: DeviceVariant,
  isMarked: boolean,
  picture?: string,
  tone?: Tone,
): ReactNode => (
  <VariantBox $isMarked={isMarked} $tone={tone}>
    <Flex1>
      <H16PrimaryBoldText>{variant.displayName}</H16PrimaryBoldText>
      {variant.features.map((feature) => (
        <Feature key={feature}>
          <FeatureTick />
          <FeatureText>{feature}</FeatureText>
        </Feature>
      ))}
    </Flex1>
    <Picture source={{ uri: picture }} width={100} height={100} />
  </VariantBox>
);

interface VariantFieldProps {
  variants: readonly DeviceVariant[];
  selected: string;
  /**
   * Called with the variant's id for each row as it is drawn, so it should be cheap; undefined is
   * passed on as the picture's uri.
   */
  pictureOf: (variantId: string) => string | undefined;
  /** Not told of a submit with nothing marked. */
  onSubmit: (variantId: string) => void;
  /** The colour of the marked row. */
  tone?: Tone;
}

/**
 * The submitted id is checked before onSubmit runs, so the caller never receives an empty one and
 * keeps its earlier choice.
 */
export const VariantField = ({ variants, selected, pictureOf, onSubmit, tone }: VariantFieldProps) => (
  <CustomDropDown
    label={SELECT_VARIANT}
    dropDownHeader={SELECT_TONQUIL_VERSION}
    submitButtonText="SELECT DEVICE TYPE"
    items={variants}
    selectedValue={selected}
    renderItemRow={(variant, isMarked) =>
      renderSbVariantDropdownItem(variant, isMarked, pictureOf(variant.value), tone)
    }
    handleSubmit={(variantId) => variantId && onSubmit(variantId)}
  />
);

/**
 * Generic so that a caller whose languages carry more fields gets its own type back in onSubmit,
 * not just a DeviceLanguage.
 */
interface LanguageFieldProps<Language> {
  /**
   * The drop-down knows a language by its value, not its id, so values must be unique: of two
   * entries with the same value, the first is submitted whichever was marked. An entry with an
   * empty id draws no row content.
   */
  languages: readonly Language[];
  selected: Language | undefined;
  /**
   * Gets undefined when the submitted name matches no language, so the caller must cope with a
   * cleared choice.
   */
  onSubmit: (language: Language | undefined) => void;
}

/** The language of the speaker's announcements. */
export const LanguageField = <Language extends DeviceLanguage>({
  languages,
  selected,
  onSubmit,
}: LanguageFieldProps<Language>) => (
  <CustomDropDown
    label={SELECT_LANGUAGE_LABEL}
    submitButtonText={AppConstants.BUTTON_CONFIRM}
    items={languages}
    selectedValue={selected?.value}
    renderItem={({ id, language, value }) =>
      id ? (
        <>
          <H16PrimaryText>{language}</H16PrimaryText>
          <H12GreyText>{value}</H12GreyText>
        </>
      ) : null
    }
    handleSubmit={(name) => onSubmit(languages.find(({ value }) => value === name))}
  />
);

const ReminderSheet = styled(SheetPanel)`
  gap: 16px;
  padding: 24px 16px 16px;
`;

interface NfcPopupProps {
  /**
   * Stays with the caller: the button only calls onProceed, which has to lead to false here for
   * the sheet to go.
   */
  isVisible: boolean;
  text: string;
  picture: string;
  onProceed: () => void;
}

/** Reminds the agent to deploy the device; only its button closes it. */
export const NfcPopup = ({ isVisible, text, picture, onProceed }: NfcPopupProps) => (
  <ModalWrapper isVisible={isVisible}>
    <ReminderSheet>
      <Headline role="heading">{text}</Headline>
      <Picture source={{ uri: picture }} height={191} style={{ width: '100%' }} />
      <Button type={ButtonTypes.primary} text={AppConstants.PROCEED_BUTTON} onPress={onProceed} />
    </ReminderSheet>
  </ModalWrapper>
);
