import styled from 'styled-components/native';
import { ModalWrapper } from '../../../../components/modals/ModalWrapper';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { AppConstants } from '../../../../constants/AppConstants';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readText } from '../../../../utils/read';
import { asHandler } from '../../shared/asHandler';
import { useSlideOut } from '../useSlideOut';

interface ButtonRecord {
  actionText?: string;
  action?: () => void;
}

interface ErrorModalProps {
  heading?: string;
  body?: string;
  /** The single button, which shows when neither footer button has a text. */
  actionText?: string;
  /** Runs before the sheet closes: the step back takes away a screen that it opens. */
  action?: () => void;
  primaryBTN?: ButtonRecord;
  secondaryBTN?: ButtonRecord;
  /** Whether the back key and a tap outside close the sheet; the cross always does. */
  isCancellable?: boolean;
  /** Runs after every close, with the screen beneath in front again. */
  onClose?: () => void;
}

/** The buttons are fixed to the lower edge, over this padding. */
const Sheet = styled(SheetPanel)`
  padding-bottom: 72px;
`;

const Message = styled.ScrollView`
  flex-grow: 0;
  flex-shrink: 1;
  padding: 0 ${Spacing.S16}px;
`;

const MessageText = styled(Body.L().Regular)`
  padding-bottom: ${Spacing.S16}px;
  color: ${Color.Text.medium};
`;

/** The sheet by which flows report a failure or ask for a decision. */
export const ErrorModal = (props: ErrorModalProps) => {
  const { action, primaryBTN, secondaryBTN, isCancellable = true, onClose } = props;
  const { isVisible, close } = useSlideOut(asHandler(onClose));
  const primaryText = readText(primaryBTN, 'actionText');
  const secondaryText = readText(secondaryBTN, 'actionText');

  const closeAfter = (run: (() => void) | undefined) => () => {
    asHandler(run)();
    close();
  };

  return (
    <ModalWrapper isVisible={isVisible} onClose={isCancellable ? close : undefined}>
      <Sheet>
        <SheetHeader title={readText(props, 'heading')} onClose={close} />
        <Message>
          <MessageText>{readText(props, 'body')}</MessageText>
        </Message>
        {primaryText || secondaryText ? (
          <FooterButton
            leftButtonTitle={secondaryText}
            leftButtonPress={closeAfter(secondaryBTN?.action)}
            rightButtonTitle={primaryText}
            rightButtonPress={closeAfter(primaryBTN?.action)}
          />
        ) : (
          <Button submit={closeAfter(action)}>{readText(props, 'actionText', AppConstants.BUTTON_OK)}</Button>
        )}
      </Sheet>
    </ModalWrapper>
  );
};
