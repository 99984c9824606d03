/*
 * Styles for the scanner's overlay: light text on a dark backdrop, and a light block at the bottom
 * for buttons and a message.
 */
import styled from 'styled-components/native';
import { H14WhiteText, H16WhiteBoldText } from '../../uikit/text/TextVariants';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { PixelCalculator } from '../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../uikit/tokens/Spacing';
import { getMessageBgColor, getMessageColor } from './messageColors';

/**
 * Slightly see-through, so it relies on the modal around it being transparent.
 */
export const Backdrop = styled.View`
  flex: 1;
  background-color: rgba(0, 0, 0, 0.92);
`;

export const HeadingBlock = styled.View`
  align-items: center;
  padding: ${Spacing.S16}px;
`;

export const HeadingText = styled(H16WhiteBoldText)`
  text-align: center;
`;

export const SubHeadingText = styled(H14WhiteText)`
  text-align: center;
  padding-top: ${Spacing.S4}px;
`;

/**
 * The height is fixed, so the block takes the same room whether or not a message is shown, and the
 * camera area keeps its size.
 */
export const ActionBlock = styled.View`
  height: ${PixelCalculator.getSize(210)}px;
  justify-content: center;
  align-items: center;
  padding: ${Spacing.S16}px;
  gap: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

/**
 * The `$` prefix keeps the prop for styling only; styled-components doesn't pass it on to the
 * native text.
 */
export const MessageText = styled(Body.M().Regular)<{ $messageType: string | undefined }>`
  align-self: stretch;
  text-align: center;
  padding: ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${({ $messageType }) => getMessageBgColor($messageType)};
  color: ${({ $messageType }) => getMessageColor($messageType)};
`;
