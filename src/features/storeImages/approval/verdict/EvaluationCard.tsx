import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import type { SvgDrawing } from '../../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRow, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import type { Fact } from './photoFacts';

const Card = styled(OpacityTouchable)`
  padding-bottom: ${Spacing.S8}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
  overflow: hidden;
`;

const Header = styled(FlexRowAlignCenter)<{ $isSelected: boolean }>`
  min-height: ${Spacing.S48}px;
  margin-bottom: ${Spacing.S8}px;
  padding: 0 ${Spacing.S12}px;
  background-color: ${({ $isSelected }) => ($isSelected ? Color.Background.secondaryTint : Color.Background.mediumLite)};
`;

const Title = styled(H14PrimaryBoldText)`
  flex: 1;
`;

const FactRow = styled(FlexRow)`
  padding: ${Spacing.S4}px ${Spacing.S12}px;
`;

const Key = styled(H14GreyText)`
  flex: 4;
`;

const Value = styled(H14PrimaryText)`
  flex: 6;
`;

const Score = styled(H14PrimaryBoldText)`
  flex: 6;
  color: ${Color.Main.primary};
`;

/** A key that brings its own colon gets no second one. */
const withColon = (key: string): string => (key.endsWith(': ') ? key : `${key}: `);

interface EvaluationCardProps {
  title: string;
  icon?: SvgDrawing;
  facts: readonly Fact[];
  startsWithScore?: boolean;
  /** There is another card to choose. */
  hasRadio: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/** The facts on which a verdict can rest. */
export const EvaluationCard = ({
  title,
  icon,
  facts,
  startsWithScore,
  hasRadio,
  isSelected,
  onPress,
}: EvaluationCardProps) => {
  const { theme } = useThemeInComp();
  return (
    <Card {...(hasRadio && { accessibilityRole: 'radio', 'aria-checked': isSelected })} onPress={onPress}>
      <Header $isSelected={isSelected}>
        <SvgIcon svg={icon} />
        <Title>{title}</Title>
        {hasRadio ? (
          <SvgIcon
            svg={isSelected ? IconRegistry.RadioChecked : IconRegistry.Radio}
            fill={theme.color.icon.secondary}
          />
        ) : null}
      </Header>
      {facts.map(([key, value], place) => (
        <FactRow key={key}>
          <Key>{withColon(key)}</Key>
          {startsWithScore && place === 0 ? <Score>{value}</Score> : <Value>{value}</Value>}
        </FactRow>
      ))}
    </Card>
  );
};
