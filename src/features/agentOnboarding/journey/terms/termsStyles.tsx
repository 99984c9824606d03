import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';

const TICK_SIZE = 18;

export const Box = styled.View`
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
  overflow: hidden;
`;

export const DocumentBox = styled(Box)`
  flex: 1;
`;

export const DocumentName = styled(H14PrimaryBoldText)`
  padding: ${Spacing.S12}px;
`;

export const AgreeRow = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  min-height: ${Spacing.S48}px;
  padding: ${Spacing.S12}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

export const AgreeText = styled(H14PrimaryText)`
  flex: 1;
`;

export const FooterRow = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S16}px;
`;

export const Track = styled.View`
  height: ${Spacing.S4}px;
  margin-bottom: ${Spacing.S4}px;
  background-color: ${Color.Separator.medium};
`;

export const Fill = styled.View`
  height: 100%;
  background-color: ${Color.Tag.success};
`;

export const DocumentRow = styled(FlexRowAlignCenter)<{ $isFirst: boolean }>`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S12}px;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-top-color: ${Color.Separator.medium};
`;

export const ViewLink = styled(OpacityTouchable)`
  align-self: flex-start;
  padding: ${Spacing.S4}px 0;
`;

export const TickBox = ({ isTicked }: { isTicked: boolean }) => (
  <SvgIcon
    svg={isTicked ? IconRegistry.RectangularCheckedGreen : IconRegistry.RectangularUnchecked}
    width={TICK_SIZE}
    height={TICK_SIZE}
  />
);
