import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { InputForwardRef } from '../../../../components/inputs/InputForwardRef';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H24PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../../utils/useObservable';
import { RenderDocumentFields } from '../../shared/documentFields';
import { KYC_OPTIONS_TYPES } from '../../shared/kycConstants';
import type { NumberEntryProvider } from './NumberEntryProvider';

const Form = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px ${Spacing.S24}px;
`;

const HolderName = styled(H24PrimaryBoldText)`
  color: ${Color.StatusHeader.regular};
`;

/** The scrolling part of a number entry, under the name that the documents must bear. */
export const NumberForm = ({
  provider,
  children,
}: {
  provider: NumberEntryProvider;
  children: ReactNode;
}) => {
  const { accountHolderName } = provider.merchant;
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Form>
        {accountHolderName ? (
          <H24PrimaryBoldText>
            {AppConstants.CBS_NAME_TITLE}
            <HolderName>{accountHolderName}</HolderName>
          </H24PrimaryBoldText>
        ) : null}
        {children}
      </Form>
    </ScrollView>
  );
};

interface NumberFieldProps {
  provider: NumberEntryProvider;
  label: string;
  hint?: string;
  maxLength?: number;
  isLocked?: boolean;
}

export const NumberField = ({ provider, label, hint, maxLength, isLocked }: NumberFieldProps) => {
  const { idNumber, error } = useObservable(provider.state);
  return (
    <InputForwardRef
      fieldName={label}
      title={hint}
      value={idNumber}
      error={error}
      maxLength={maxLength}
      editable={isLocked}
      autoCapitalize="characters"
      autoCorrect={false}
      handleChange={(text) => provider.onChangeText('idNumber', text)}
      onFocus={provider.clearError}
      onBlur={provider.handleValidation}
    />
  );
};

export const PanHolderFields = ({ provider }: { provider: NumberEntryProvider }) => (
  <RenderDocumentFields
    selectedType={KYC_OPTIONS_TYPES.CAPTURE_PAN}
    values={useObservable(provider.state)}
    onChangeText={provider.onChangeText}
  />
);

const Option = styled.View`
  margin-top: ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const TickRow = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  min-height: ${Spacing.S56}px;
`;

const Caption = styled(Body.L().Bold)<{ $isDisabled: boolean }>`
  flex: 1;
  color: ${({ $isDisabled }) => ($isDisabled ? Color.Text.disabled : Color.Text.dark)};
`;

const Note = styled(Body.M().Regular)<{ $isDisabled: boolean }>`
  color: ${({ $isDisabled }) => ($isDisabled ? Color.Text.disabled : Color.Text.medium)};
`;

interface MissingDocumentOptionProps {
  caption: string;
  note?: string;
  isTicked: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** The box by which the agent says that the merchant lacks the document. */
export const MissingDocumentOption = ({
  caption,
  note,
  isTicked,
  disabled = false,
  onToggle,
}: MissingDocumentOptionProps) => (
  <Option>
    <TickRow accessibilityRole="checkbox" aria-checked={isTicked} disabled={disabled} onPress={onToggle}>
      <Caption $isDisabled={disabled}>{caption}</Caption>
      <SvgIcon
        svg={isTicked ? IconRegistry.RectangularCheckedBlue : IconRegistry.RectangularUnchecked}
        width={22}
        height={22}
      />
    </TickRow>
    {note ? <Note $isDisabled={disabled}>{note}</Note> : null}
  </Option>
);
