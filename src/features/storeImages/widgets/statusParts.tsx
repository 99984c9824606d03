import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

export const Separator = styled.View<{ height?: number; backgroundColor?: string }>`
  height: ${({ height, theme }) => height ?? theme.n8}px;
  background-color: ${({ backgroundColor, theme }) => backgroundColor ?? theme.color.background.medium};
`;

const Pill = styled.View<{ $color?: string }>`
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  background-color: ${({ $color }) => $color ?? 'transparent'};
`;

const PillText = styled(Body.S().Bold)<{ $color?: string }>`
  color: ${({ $color }) => $color ?? Color.Text.lite};
`;

interface LabelProps {
  text?: string;
  labelColor?: string;
  textColor?: string;
}

export const Label = ({ text = '', labelColor, textColor }: LabelProps) => (
  <Pill $color={labelColor}>
    <PillText $color={textColor}>{text}</PillText>
  </Pill>
);

export const StatusRow = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
`;

export const StatusSubtitle = styled(Body.S().Regular)`
  margin-top: ${Spacing.S2}px;
  color: ${Color.Text.medium};
`;

const NoteBox = styled(FlexRowAlignCenter)<{ $isInfo: boolean }>`
  gap: ${Spacing.S8}px;
  margin-top: ${Spacing.S8}px;
  padding: ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${({ $isInfo }) => ($isInfo ? Color.Background.secondaryTint : Color.Background.primaryTint)};
`;

const Note = styled(Body.S().Regular)`
  flex: 1;
`;

/** The tinted box under a row; nothing without a text. */
export const StatusNote = ({ notes, info }: { notes?: string; info?: string }) =>
  notes || info ? (
    <NoteBox $isInfo={Boolean(info)}>
      {info ? <SvgIcon svg={IconRegistry.ImageInfo} width={16} height={16} /> : null}
      <Note>{notes || info}</Note>
    </NoteBox>
  ) : null;

export const RightArrow = () => <SvgIcon svg={IconRegistry.ArrowRightGrey} width={24} height={24} />;
