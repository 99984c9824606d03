/*
 * Provides the two sheets that interrupt the photo journey: one asks for new photos after a failed
 * verification, the other asks for confirmation before going back. Both are built on one sheet
 * that ignores close requests, so the user has to choose one of the controls drawn in it. They
 * keep no open or closed state: the owner mounts them, and its callbacks must unmount them.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { SheetBackdrop } from '../../../components/sheets/SheetBackdrop';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { FlexRowAlignCenter, FlexStyles } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText } from '../../../uikit/text/TextVariants';
import { Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { ImageUploadTexts } from './uploadStep';

/**
 * Caps the sheet's height; longer content scrolls inside it.
 */
const Panel = styled(SheetPanel)`
  max-height: 60%;
`;

const Content = styled.View`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
`;

const Failure = styled(Heading.H3().Bold)`
  color: ${Color.Tag.error};
`;

const Buttons = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
`;

/**
 * Does nothing on purpose. As onRequestClose it swallows the Android back button, which would
 * otherwise be a way round the choice.
 */
const stay = (): void => {};

/** Only its own controls close it. */
const FirmSheet = ({ children }: { children: ReactNode }) => (
  <ScreenModal transparent animationType="slide" onRequestClose={stay}>
    <SheetBackdrop>
      <Panel>
        <ScrollView>{children}</ScrollView>
      </Panel>
    </SheetBackdrop>
  </ScreenModal>
);

interface ImageUploadRetryModalProps {
  title?: string;
  /**
   * The default replaces only an undefined message; an empty one is kept and leaves the paragraph
   * out.
   */
  message?: string;
  ctaText?: string;
  /**
   * The button does nothing else, so this callback must also take the sheet away.
   */
  ctaAction?: () => void;
}

export const ImageUploadRetryModal = ({
  title = ImageUploadTexts.PHOTO_VERIFICATION_FAILED,
  message = ImageUploadTexts.DEFAULT_MESSAGE,
  ctaText = ImageUploadTexts.RETAKE_PHOTOS,
  ctaAction,
}: ImageUploadRetryModalProps) => (
  <FirmSheet>
    <Content>
      <Failure role="alert">{title}</Failure>
      {message ? <H14GreyText>{message}</H14GreyText> : null}
      <Button type={ButtonTypes.primary} text={ctaText} width="100%" height={48} onPress={ctaAction} />
    </Content>
  </FirmSheet>
);

interface ImageUploadWarningModalProps {
  /**
   * Serves both the header's close control and "UPLOAD IMAGES", since both mean staying on the
   * step.
   */
  onClose?: () => void;
  /**
   * Runs when the user confirms leaving without uploading.
   */
  onGoBack?: () => void;
}

export const ImageUploadWarningModal = ({ onClose = stay, onGoBack }: ImageUploadWarningModalProps) => (
  <FirmSheet>
    <SheetHeader title={ImageUploadTexts.WARNING_HEADER} onClose={onClose} />
    <Content>
      <H14GreyText>{ImageUploadTexts.WARNING}</H14GreyText>
      <Buttons>
        <Button
          type={ButtonTypes.link}
          text={ImageUploadTexts.GO_BACK}
          style={FlexStyles.flex1}
          onPress={onGoBack}
        />
        <Button
          type={ButtonTypes.primary}
          text={ImageUploadTexts.UPLOAD_IMAGES}
          height={48}
          style={FlexStyles.flex1}
          onPress={onClose}
        />
      </Buttons>
    </Content>
  </FirmSheet>
);
