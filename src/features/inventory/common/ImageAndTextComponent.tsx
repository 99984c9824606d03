/*
 * Draws a centred column of picture, title, message and button, in which each part is optional.
 * `InventoryNotice` fills in the inventory's error picture and the RETRY text, then spreads the
 * caller's props over them, so a caller can replace either.
 */
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { ImageComponent } from '../../../uikit/images/KefImage';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { H14GreyText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { InventoryConstants } from '../InventoryConstants';
import { InventoryStrings } from '../InventoryStrings';

const Column = styled(Page)`
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S24}px;
`;

const Title = styled(H20PrimaryBoldText)`
  text-align: center;
`;

const Message = styled(H14GreyText)`
  text-align: center;
`;

interface ImageAndTextProps {
  /**
   * For `InventoryNotice`, leaving it out keeps the error picture, while an explicit undefined
   * overrides that default and shows none.
   */
  url?: string;
  title?: string;
  message?: string;
  /**
   * Its presence decides whether there is a button at all. It is called without the press event,
   * so a function with optional parameters can be given as it is.
   */
  retryBtn?: () => void;
  /**
   * Has no effect without `retryBtn`.
   */
  btnText?: string;
}

/**
 * A part that is missing or an empty string renders null, so the column's `gap` leaves no hole
 * where it would have been.
 */
export const ImageAndTextComponent = ({ url, title, message, retryBtn, btnText = '' }: ImageAndTextProps) => (
  <ErrorBoundary>
    <Column>
      {url ? <ImageComponent url={url} width={280} height={120} /> : null}
      {title ? <Title>{title}</Title> : null}
      {message ? <Message>{message}</Message> : null}
      {retryBtn ? (
        <Button type={ButtonTypes.primary} text={btnText} width={160} onPress={() => retryBtn()} />
      ) : null}
    </Column>
  </ErrorBoundary>
);

/** The inventory's error and empty views: its picture, and RETRY where there is something to try again. */
export const InventoryNotice = (props: ImageAndTextProps) => (
  <ImageAndTextComponent
    url={InventoryConstants.ERROR_IMAGE_URL}
    btnText={InventoryStrings.BOTTON_TEXT.RETRY}
    {...props}
  />
);
