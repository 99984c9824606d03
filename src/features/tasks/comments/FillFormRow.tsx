/*
 * Draws a bordered box with an icon, a title and a text button on one line, and an optional
 * subtitle centred below. It keeps no state and decides nothing: the texts and the press handler
 * come from the caller, as `TaskCommentsScreen` does for its form banner.
 */
import styled from 'styled-components/native';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H12GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { AccentText, TightRow } from '../cards/cardStyles';

const Box = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

/**
 * Takes the width left over by icon and button, which pushes the button to the right edge and
 * makes a long title wrap.
 */
const Title = styled(H14PrimaryBoldText)`
  flex: 1;
`;

const Subtitle = styled(H12GreyText)`
  text-align: center;
`;

interface FillFormRowProps {
  svgIcon: SvgDrawing;
  title: string;
  /**
   * An empty string leaves the line out altogether, and with it the gap above.
   */
  subtitle: string;
  buttonText: string;
  onButtonPress: () => void;
}

/** Leads to a form that a colleague has filled. */
export const FillFormRow = ({ svgIcon, title, subtitle, buttonText, onButtonPress }: FillFormRowProps) => (
  <Box>
    <TightRow>
      <SvgIcon svg={svgIcon} />
      <Title>{title}</Title>
      <DebouncedTouchable onPress={onButtonPress}>
        <AccentText>{buttonText}</AccentText>
      </DebouncedTouchable>
    </TightRow>
    {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
  </Box>
);
