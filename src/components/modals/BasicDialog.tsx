import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Loader } from '../../uikit/status/Loader';
import { Heading } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { KefPressable } from '../../uikit/touchables/KefPressable';
import { ScreenModal } from './ScreenModal';

export interface BasicDialogProps {
  heading?: string;
  primaryMsg?: string;
  primaryMsgColor?: string;
  primaryBtnTxt?: string;
  onPimaryBtnClick?: () => void;
  /** Without a label there is no second button. */
  secondaryBtnTxt?: string;
  onSecondaryBtnClick?: () => void;
  /** "left"; anything else centres the upper part. */
  contentAlignment?: string;
  /** "above-heading" or "below-heading"; anywhere else the children are left out. */
  childrenPosition?: string;
  /** Something is running: a spinner stands in place of the buttons. */
  showLoader?: boolean;
  children?: ReactNode;
}

interface Aligned {
  $isLeft: boolean;
}

const Backdrop = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${Spacing.S16}px ${Spacing.XXL}px;
  background-color: ${({ theme }) => theme.modalBackdrop};
`;

const Card = styled.View`
  max-height: 100%;
  border-radius: 8px;
  overflow: hidden;
  background-color: ${Color.Background.lite};
`;

const Content = styled.ScrollView.attrs<Aligned>(({ theme, $isLeft }) => ({
  contentContainerStyle: { padding: theme.spacingL, alignItems: $isLeft ? 'flex-start' : 'center' },
}))`
  flex-grow: 0;
  flex-shrink: 1;
`;

const Title = styled(Heading.H3().Bold)<Aligned>`
  margin-bottom: ${Spacing.L}px;
  color: ${Color.Text.dark};
  text-align: ${({ $isLeft }) => ($isLeft ? 'left' : 'center')};
`;

const Message = styled(Heading.H5().Regular)<Aligned & { $color: string | undefined }>`
  color: ${({ $color, theme }) => $color || theme.color.text.dark};
  text-align: ${({ $isLeft }) => ($isLeft ? 'left' : 'center')};
`;

const ButtonRow = styled.View`
  flex-direction: row;
  border-top-width: ${({ theme }) => theme.n1}px;
  border-top-color: ${Color.Separator.medium};
`;

const DialogAction = KefPressable<{ $isSecond?: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  min-height: ${Spacing.S48}px;
  padding: ${Spacing.S8}px;
  border-left-width: ${({ $isSecond, theme }) => ($isSecond ? theme.n1 : 0)}px;
  border-left-color: ${Color.Separator.medium};
`;

const Label = styled(Heading.H4().Bold)`
  color: ${Color.Text.secondary};
  text-align: center;
`;

/** The app's centred dialog. Only its buttons act: the back key neither closes it nor reaches the screen below. */
export const BasicDialog = ({
  heading,
  primaryMsg,
  primaryMsgColor,
  primaryBtnTxt,
  onPimaryBtnClick,
  secondaryBtnTxt,
  onSecondaryBtnClick,
  contentAlignment = 'left',
  childrenPosition = 'below-heading',
  showLoader = false,
  children,
}: BasicDialogProps) => {
  const { theme } = useThemeInComp();
  const isLeft = contentAlignment === 'left';
  return (
    <ScreenModal transparent animationType="none">
      <Backdrop>
        <Card>
          <Content $isLeft={isLeft}>
            {childrenPosition === 'above-heading' ? children : null}
            {heading ? (
              <Title $isLeft={isLeft} role="heading">
                {heading}
              </Title>
            ) : null}
            {primaryMsg ? (
              <Message $isLeft={isLeft} $color={primaryMsgColor}>
                {primaryMsg}
              </Message>
            ) : null}
            {childrenPosition === 'below-heading' ? children : null}
          </Content>
          <ButtonRow>
            {showLoader ? (
              <Loader padding={theme.spacingM} />
            ) : (
              <>
                <DialogAction onPress={onPimaryBtnClick}>
                  <Label>{primaryBtnTxt}</Label>
                </DialogAction>
                {secondaryBtnTxt ? (
                  <DialogAction $isSecond onPress={onSecondaryBtnClick}>
                    <Label>{secondaryBtnTxt}</Label>
                  </DialogAction>
                ) : null}
              </>
            )}
          </ButtonRow>
        </Card>
      </Backdrop>
    </ScreenModal>
  );
};
