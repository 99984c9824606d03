import { useState } from 'react';
import styled from 'styled-components/native';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import { CollectionFrameworkIcons } from '../../shared/CollectionFrameworkIcons';
import { LocaleCase, translate } from '../../shared/texts/translate';
import type { PaymentOptionItem } from './PaymentOptionsProviderImpl';

const Card = styled.View`
  margin: ${Spacing.S16}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
  overflow: hidden;
`;

const Row = KefPressable<{ $isFirst: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-top-color: ${Color.Separator.medium};
`;

const Title = Body.L().Bold;

const Description = styled(Body.S().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Text.medium};
`;

const RadioButton = ({ checked = false }: { checked?: boolean }) => {
  const { icon } = useThemeInComp().theme.color;
  const { RadioButtonChecked, RadioButtonUnchecked } = CollectionFrameworkIcons;
  return (
    <SvgIcon
      svg={checked ? RadioButtonChecked : RadioButtonUnchecked}
      fill={checked ? icon.secondary : icon.medium}
    />
  );
};

interface PaymentOptionProps {
  data: PaymentOptionItem;
  selected: boolean;
  isFirst: boolean;
  onPaymentOptionSelected: (item: PaymentOptionItem) => void;
}

const PaymentOption = ({ data, selected, isFirst, onPaymentOptionSelected }: PaymentOptionProps) => (
  <Row role="radio" aria-checked={selected} $isFirst={isFirst} onPress={() => onPaymentOptionSelected(data)}>
    <SvgIcon svg={data.icon} fill={data.iconColor} width={32} height={32} />
    <Flex1>
      <Title>{translate(data.title)}</Title>
      <Description>{translate(data.description)}</Description>
    </Flex1>
    <RadioButton checked={selected} />
  </Row>
);

export interface PaymentOptionsListProps {
  paymentOptions: readonly PaymentOptionItem[];
  handleProceedToPayment: (item: PaymentOptionItem) => void;
}

export const PaymentOptions = ({ paymentOptions, handleProceedToPayment }: PaymentOptionsListProps) => {
  const [selected, setSelected] = useState<PaymentOptionItem>();
  return (
    <>
      <KefScrollView>
        <Card>
          {paymentOptions.map((item, index) => (
            <PaymentOption
              key={item.id}
              data={item}
              selected={item.id === selected?.id}
              isFirst={index === 0}
              onPaymentOptionSelected={setSelected}
            />
          ))}
        </Card>
      </KefScrollView>
      <FullWidthFooterButton
        buttonTitle={translate('button.proceed_to_pay', LocaleCase.UPPER)}
        disabled={!selected}
        buttonPress={() => selected && handleProceedToPayment(selected)}
      />
    </>
  );
};
