import styled from 'styled-components/native';
import { Button, ButtonTypes } from '../buttons/Button';
import type { SvgDrawing } from '../images/SvgIcon';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';
import { Body } from './textStyles';

export interface NoteTextProps {
  title: string;
  text?: string;
  CTAText?: string;
  /** An icon wins over the text. */
  CTAIcon?: SvgDrawing;
  CTAOnPress?: () => void;
  CTAColor?: string;
  CTAIconSize?: number;
  bottomRounded?: boolean;
  border?: boolean;
  bgColor?: string;
}

const body = Body.S();

const Strip = styled.View<{ $bottomRadius: number; $hasBorder: boolean; $color: string | undefined }>`
  flex-direction: row;
  padding: ${Spacing.S12}px ${Spacing.S12}px ${Spacing.S12}px 0;
  border-bottom-left-radius: ${({ $bottomRadius }) => $bottomRadius}px;
  border-bottom-right-radius: ${({ $bottomRadius }) => $bottomRadius}px;
  border-top-width: ${({ $hasBorder }) => ($hasBorder ? 1 : 0)}px;
  border-top-color: ${Color.Separator.medium};
  background-color: ${({ $color }) => $color ?? Color.Background.lite};
`;

const AccentBar = styled.View`
  height: 100%;
  border-width: ${Spacing.XS}px;
  border-left-width: 0;
  border-color: ${Color.Tag.alert};
  border-top-right-radius: 2px;
  border-bottom-right-radius: 2px;
`;

const TextBlock = styled.View`
  flex: 1;
  justify-content: center;
  padding-left: ${Spacing.S16}px;
`;

const Note = styled(body.Regular)`
  color: ${Color.Text.medium};
`;

const Lead = styled(body.Bold)`
  color: ${Color.Tag.alert};
`;

const ActionSlot = styled.View`
  align-self: flex-end;
`;

/** A highlighted note with an optional action. */
export const NoteText = ({
  title,
  text = '',
  CTAText,
  CTAIcon,
  CTAOnPress,
  CTAColor,
  CTAIconSize,
  bottomRounded = false,
  border = true,
  bgColor,
}: NoteTextProps) => {
  const note = `  ${text}`;
  return (
    <Strip $bottomRadius={bottomRounded ? 8 : 0} $hasBorder={border} $color={bgColor}>
      <AccentBar />
      <TextBlock>
        <Note>
          <Lead>{title}</Lead>
          {note}
        </Note>
      </TextBlock>
      {CTAOnPress && (CTAIcon || CTAText) ? (
        <ActionSlot>
          {CTAIcon ? (
            <Button
              type={ButtonTypes.image}
              svgIcon={CTAIcon}
              svgIconColor={CTAColor}
              svgIconSize={CTAIconSize}
              accessibilityLabel={CTAText ?? title}
              onPress={CTAOnPress}
            />
          ) : (
            <Button type={ButtonTypes.link} text={CTAText} onPress={CTAOnPress} />
          )}
        </ActionSlot>
      ) : null}
    </Strip>
  );
};
