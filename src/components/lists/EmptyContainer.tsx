/*
 * Takes the place of a list's rows when there are none. By default a picture stands above a
 * message in a medium tone; with `horizontal` the picture goes and the message turns larger, bold
 * and dark.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Illustration } from '../images/Illustration';

/**
 * Grows with `flex: 1` to the room its parent offers, so the content is centred only as far as the
 * parent has height.
 */
const Fill = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${Color.Background.lite};
`;

const Picture = styled(Illustration)`
  width: 100%;
  height: 130px;
  margin-bottom: 16px;
`;

const Message = styled(Body.L().Regular)`
  padding: 0 16px;
  font-size: 16px;
  color: ${Color.Text.medium};
  text-align: center;
`;

const LargeMessage = styled(Body.XL().Bold)`
  padding: 0 16px;
  font-size: 20px;
  color: ${Color.Text.dark};
  text-align: center;
`;

export interface EmptyContainerProps {
  /**
   * Left out, it still renders the text element, only with nothing in it.
   */
  message?: string;
  /** In a strip of cards there is no room for a picture. */
  horizontal?: boolean;
}

/** What a list without items shows. */
export const EmptyContainer = ({ message, horizontal = false }: EmptyContainerProps) => (
  <Fill>
    {horizontal ? (
      <LargeMessage>{message}</LargeMessage>
    ) : (
      <>
        <Picture url={AppConstants.IMAGE_URL.NO_SERVICE_MERCHANT} drawing={IconRegistry.ShopPlaceHolder} />
        <Message>{message}</Message>
      </>
    )}
  </Fill>
);
