import styled from 'styled-components/native';
import { EdgeComponent } from '../../../components/layout/EdgeComponent';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H14PrimaryText,
  H16PrimaryBoldText,
  H16PrimaryText,
} from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { convertPaiseToRupees } from '../../../utils/amount';
import { readText } from '../../../utils/read';
import type { FeePlan } from './FeePlan';

const Frame = styled(OpacityTouchable)<{ $isSelected: boolean; $hasTag: boolean }>`
  gap: 4px;
  padding: ${({ $hasTag }) => ($hasTag ? 32 : 16)}px 16px 16px;
  border-radius: 12px;
  border-width: 1px;
  border-color: ${({ $isSelected, theme }) => ($isSelected ? theme.color.main.secondary : theme.color.separator.medium)};
  background-color: ${({ $isSelected, theme }) => theme.color.background[$isSelected ? 'secondaryTint' : 'lite']};
`;

const Head = styled(FlexRowAlignCenter)`
  gap: 8px;
  margin-bottom: 4px;
`;

const Title = styled(H16PrimaryText)`
  flex: 1;
`;

const OldPrice = styled(H14PrimaryText)`
  color: ${Color.Text.disabled};
  text-decoration-line: line-through;
`;

export interface FeeCardTexts {
  /** Unless the fee has its own. */
  title: string;
  offerTag: string;
  offerColor: string;
  description: readonly string[];
}

interface FeeCardProps {
  plan: FeePlan;
  texts: FeeCardTexts;
  isSelected: boolean;
  /** Without it the card cannot be pressed. */
  onPress?: () => void;
}

export const FeeCard = ({ plan: { fee }, texts, isSelected, onPress }: FeeCardProps) => {
  const isOffer = fee?.initialFeeAmount !== fee?.finalFeeAmount;
  return (
    <Frame
      $isSelected={isSelected}
      $hasTag={isOffer}
      accessibilityRole={onPress ? 'radio' : 'none'}
      aria-checked={onPress && isSelected}
      disabled={!onPress}
      onPress={onPress}
    >
      {isOffer ? (
        <EdgeComponent edgeTitle={texts.offerTag} edgeColor={texts.offerColor} topLeftBorderRadius={11} />
      ) : null}
      <Head>
        <Title>{readText(fee, 'pricingPlanTitle') || texts.title}</Title>
        <H16PrimaryBoldText>{`₹${convertPaiseToRupees(fee?.finalFeeAmount)}`}</H16PrimaryBoldText>
        {isOffer ? <OldPrice>{`₹${convertPaiseToRupees(fee?.initialFeeAmount)}`}</OldPrice> : null}
      </Head>
      {texts.description.map((line) => (
        <H12GreyText key={line}>{`• ${line}`}</H12GreyText>
      ))}
    </Frame>
  );
};
