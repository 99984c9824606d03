import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import type { FooterButtonProps } from '../../../uikit/buttons/FooterButton';
import { FooterButton } from '../../../uikit/buttons/FooterButton';
import type { FullWidthButtonProps } from '../../../uikit/buttons/FullWidthButton';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { Spacing } from '../../../uikit/tokens/Spacing';

/** Room for a bar that lies over the lower edge of the screen. */
const BarSpace = styled.View`
  height: ${Spacing.S56}px;
`;

/** The submit bar, "PROCEED" unless told otherwise. What stands above it ends at its upper edge. */
export const ProceedBar = ({ children = AppConstants.BUTTON_PROCEED, ...button }: FullWidthButtonProps) => (
  <>
    <BarSpace />
    <Button {...button}>{children}</Button>
  </>
);

export const FooterBar = (props: FooterButtonProps) => (
  <>
    <BarSpace />
    <FooterButton {...props} />
  </>
);
