/*
 * Shows the outcome of a flow as a full screen with a picture, a title and a message, and leads
 * the agent on. The OK button and the back key run the same `leave`, which hands `wayOut` the
 * target route, its params and the list of finished screens. `resultLeadingTo` builds the props
 * for such a screen and adds a fresh `refresh` date, so two results that lead to the same route
 * still differ in their params.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { FooterButton } from '../../../uikit/buttons/FooterButton';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { H14GreyText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { PixelCalculator } from '../../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { ROUTE_KEYS } from '../InventoryRouteKeys';
import { InventoryStrings } from '../InventoryStrings';

/**
 * The bottom padding is larger than the others because the `FooterButton` lies over the page and
 * would otherwise cover the end of a long message.
 */
const Column = styled(Page)`
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S24}px ${Spacing.S24}px ${Spacing.S80}px;
`;

const Title = styled(H20PrimaryBoldText)`
  text-align: center;
`;

const Message = styled(H14GreyText)`
  text-align: center;
`;

/** They have done their work by now, and close with this screen also when a link opened them without the dashboard. */
const FINISHED_SCREENS = [
  ROUTE_KEYS.ScanDeviceQR,
  ROUTE_KEYS.DeviceIDForm,
  ROUTE_KEYS.FoundDevice,
  ROUTE_KEYS.ReceiveInventory,
];

export interface FullScreenMessageProps {
  svgImage: SvgDrawing;
  fillColor?: string;
  title?: string;
  message?: string;
  /** Where OK and the back key lead, with `params`. */
  redirectRoute: string;
  /**
   * Handed to `wayOut` together with `redirectRoute`; this screen doesn't read them itself.
   */
  params?: object;
}

export const FullScreenMessage = ({
  svgImage,
  fillColor,
  title,
  message,
  redirectRoute,
  params,
}: FullScreenMessageProps) => {
  const life = useScreenLife();
  // `void` drops whatever `wayOut` returns, so neither the button nor the back handler gets a
  // value from it.
  const leave = () => void wayOut(life, redirectRoute, { params, flow: FINISHED_SCREENS });
  const size = PixelCalculator.getSize(150);
  useOnTopBackHandler(leave);

  return (
    <ErrorBoundary>
      <Column>
        <SvgIcon svg={svgImage} width={size} height={size} fill={fillColor} />
        <Title role="heading">{title}</Title>
        <Message>{message}</Message>
      </Column>
      <FooterButton rightButtonTitle={InventoryStrings.BOTTON_TEXT.OK} rightButtonPress={leave} />
    </ErrorBoundary>
  );
};

/** The params of a result screen that leads back to a screen which then loads again. */
export const resultLeadingTo = (
  redirectRoute: string,
  result: Omit<FullScreenMessageProps, 'redirectRoute' | 'params'>,
): FullScreenMessageProps => ({ ...result, redirectRoute, params: { refresh: new Date() } });
