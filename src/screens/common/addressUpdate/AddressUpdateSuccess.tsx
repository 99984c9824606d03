/*
 * Shows a centred picture, title and message above a footer line, and after a delay sends the
 * agent to the route that the caller names. The timing is left to useMoveOnAfter, which gets the
 * delay and a callback that navigates with the caller's params. Without a route there is no
 * callback, and the screen stays until the agent leaves it.
 */
import styled from 'styled-components/native';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { useMoveOnAfter } from '../../../components/hooks/useMoveOnAfter';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { type SvgDrawing, SvgIcon } from '../../../uikit/images/SvgIcon';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { PixelCalculator } from '../../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../../uikit/tokens/Spacing';

export interface AddressUpdateSuccessProps {
  /**
   * When it is left out no space is held for it, and the texts are centred on their own.
   */
  svgImage?: SvgDrawing;
  title?: string | null;
  message?: string | null;
  footerText?: string;
  /** Milliseconds from the first showing to the redirect. */
  delay?: number;
  redirectRoute?: string;
  /**
   * Handed to the route as they are; without redirectRoute they have no effect.
   */
  params?: Record<string, unknown>;
}

const Content = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${Color.Background.lite};
`;

const Title = styled(Heading.H3().Bold)`
  text-align: center;
  margin-top: ${Spacing.S8}px;
`;

const Message = styled(Heading.H5().Regular)`
  text-align: center;
  color: ${Color.Text.medium};
  padding: 0 ${Spacing.S24}px ${Spacing.S24}px;
`;

/**
 * The fixed height keeps the content above in its place whether or not there is a footer text.
 */
const Footer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-around;
  height: 72px;
  padding: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const FooterText = styled(Heading.H6().Regular)`
  text-align: center;
  color: ${Color.Text.medium};
`;

/** Confirms a saved address and then moves on to the route that the caller names. */
export const AddressUpdateSuccess = ({
  svgImage,
  title,
  message,
  footerText,
  delay = 2000,
  redirectRoute,
  params,
}: AddressUpdateSuccessProps) => {
  useBackHandler();
  // The callback can run after the agent has gone back, so it must not depend on this screen still
  // being mounted; it uses only the props it closed over.
  useMoveOnAfter(delay, redirectRoute ? () => NavigationHelper.navigate(redirectRoute, params) : undefined);

  const imageSize = PixelCalculator.getSize(150);
  return (
    <ErrorBoundary>
      <Content>
        {svgImage ? <SvgIcon svg={svgImage} width={imageSize} height={imageSize} /> : null}
        <Title role="heading">{title ?? ''}</Title>
        <Message>{message ?? ''}</Message>
      </Content>
      <Footer>
        <FooterText>{footerText}</FooterText>
      </Footer>
    </ErrorBoundary>
  );
};
