/*
 * Shows an error as a centred column of optional parts, with an optional button in a footer below
 * it. Texts and callbacks come from the caller, and the component keeps no state of its own. The
 * title and message are also joined into one string for the announcement hook, so that string
 * follows what is shown.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Button, type ButtonType, ButtonTypes } from '../buttons/Button';
import { ButtonTypesEnum, FullWidthFooterButton } from '../buttons/FullWidthFooterButton';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { ImageComponent } from '../images/KefImage';
import { KitIcons } from '../images/KitIcons';
import { SvgIcon } from '../images/SvgIcon';
import { Heading } from '../text/textStyles';
import { useThemeInComp } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { initialWindowWidth } from '../tokens/PixelCalculator';
import { Spacing } from '../tokens/Spacing';
import { KefPressable } from '../touchables/KefPressable';

/**
 * A missing or null width becomes the initial window width, and a missing or null height that
 * width less 150.
 */
export interface ErrorImage {
  image: string;
  width?: number | null;
  height?: number | null;
}

/**
 * Null counts as absent throughout. The retry button needs both `buttonText` and `onRetry`, and
 * the footer both its text and its callback; with one half alone, or an empty text, nothing is
 * drawn.
 */
export interface ErrorComponentProps {
  errorImage?: ErrorImage | null;
  /**
   * Drawn as given, between the image and the title; its content is not part of the announcement.
   */
  errComponent?: ReactNode;
  errorText?: string | null;
  extraMsg?: string | null;
  buttonText?: string | null;
  onRetry?: (() => void) | null;
  /**
   * Applies to the retry button only; the footer button is always the secondary type.
   */
  buttonType?: ButtonType;
  /**
   * Only null or a missing value falls back to the theme's size, here and for the height; a zero
   * is passed on.
   */
  buttonWidth?: number | null;
  buttonHeight?: number | null;
  onBackButton?: (() => void) | null;
  footerButtonText?: string | null;
  footerButtonCallback?: (() => void) | null;
}

/**
 * Takes the free height, which leaves the footer button, its sibling, at the bottom edge.
 */
const ErrorColumn = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${Spacing.S8}px;
  gap: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const Title = styled(Heading.H3().Bold)`
  text-align: center;
  color: ${Color.Text.dark};
  padding: 0 ${Spacing.S16}px;
`;

const Message = styled(Heading.H4().Regular)`
  text-align: center;
  color: ${Color.Text.medium};
  padding: 0 ${Spacing.S16}px;
`;

const BackIcon = KefPressable`
  padding: ${Spacing.S4}px;
`;

/** The standard error view; each of its parts shows only when the caller supplies what it needs. */
export const ErrorComponent = ({
  errorImage,
  errComponent,
  errorText,
  extraMsg,
  buttonText,
  onRetry,
  buttonType = ButtonTypes.default,
  buttonWidth,
  buttonHeight,
  onBackButton,
  footerButtonText,
  footerButtonCallback,
}: ErrorComponentProps) => {
  const { theme } = useThemeInComp();
  // Empty parts are dropped before joining, so a title alone gets no trailing separator: "Failed"
  // and "Try later" give "Failed. Try later", "Failed" alone stays "Failed".
  useAnnouncement([errorText, extraMsg].filter(Boolean).join('. '));
  return (
    <>
      <ErrorColumn>
        {errorImage ? (
          <ImageComponent
            url={errorImage.image}
            width={errorImage.width ?? initialWindowWidth()}
            height={errorImage.height ?? initialWindowWidth() - 150}
          />
        ) : null}
        {errComponent}
        {errorText ? <Title role="heading">{errorText}</Title> : null}
        {extraMsg ? <Message>{extraMsg}</Message> : null}
        {buttonText && onRetry ? (
          <Button
            type={buttonType}
            text={buttonText}
            onPress={onRetry}
            width={buttonWidth ?? theme.n250}
            height={buttonHeight ?? theme.n48}
          />
        ) : null}
        {onBackButton ? (
          <BackIcon aria-label="Back" onPress={onBackButton}>
            <SvgIcon svg={KitIcons.icons.backButton} fill={theme.color.icon.dark} />
          </BackIcon>
        ) : null}
      </ErrorColumn>
      {footerButtonText && footerButtonCallback ? (
        <FullWidthFooterButton
          type={ButtonTypesEnum.SECONDARY}
          buttonTitle={footerButtonText}
          buttonPress={footerButtonCallback}
        />
      ) : null}
    </>
  );
};
