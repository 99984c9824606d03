/*
 * Draws the row that heads a category or a document type: icon, title, optional status label, a
 * call to action and an optional note. The action name alone decides what the right-hand side
 * shows and whether the press belongs to that control or to the whole row. The row keeps no state
 * and reports presses through onCTAPress.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { ownEntry } from '../../../utils/object';
import { Label, RightArrow, StatusNote, StatusRow, StatusSubtitle } from './statusParts';

const Frame = styled.View`
  padding: ${Spacing.S16}px;
`;

/**
 * The keys are action names; an action listed here is drawn as a text link.
 */
const LINKS = { example: 'See Examples', view: AppConstants.VIEW_BUTTON };

const CallToAction = ({ action, onPress }: { action: string; onPress?: () => void }) => {
  const link = ownEntry(LINKS, action);
  if (link) {
    return (
      <DebouncedTouchable onPress={onPress}>
        <H12AccentBoldText>{link}</H12AccentBoldText>
      </DebouncedTouchable>
    );
  }
  // Both actions draw the same button, so it stays in place and is merely disabled when uploading
  // is not possible.
  if (action === 'upload' || action === 'uploadDisable') {
    return (
      <Button
        type={ButtonTypes.primary}
        text="Upload"
        height={28}
        disabled={action !== 'upload'}
        onPress={onPress}
      />
    );
  }
  // The arrow takes no onPress, because with "navigate" the row around it handles the press. An
  // empty action draws nothing.
  return action === 'navigate' ? <RightArrow /> : null;
};

const StatusLabel = ({ status }: { status: string }) => {
  const { tag } = useThemeInComp().theme.color;
  // Only an exact match gets the success colours; any other status that is shown gets the error
  // colours.
  const isVerified = status === AppConstants.VERIFIED;
  // Shows a status in capitals as a word: 'REJECTED' becomes 'R' plus 'ejected'.
  return (
    <Label
      text={status.charAt(0).toUpperCase() + status.slice(1).toLowerCase()}
      labelColor={isVerified ? tag.bgSuccess : tag.bgError}
      textColor={isVerified ? tag.success : tag.error}
    />
  );
};

interface ImageCategoryStatusProps {
  title: string;
  subtitle: string;
  status?: string;
  notes?: string;
  /**
   * Gives the note its info tint and icon. If notes is set as well, the box shows the text of
   * notes but keeps the info look.
   */
  info?: string;
  /** With "navigate" the whole row is the control. */
  ctaAction?: 'upload' | 'uploadDisable' | 'navigate' | 'example' | 'view' | '';
  onCTAPress?: () => void;
  hideUploadIconLeft?: boolean;
  /**
   * Independent of hideUploadIconLeft: unless that is set, this icon follows the upload icon
   * instead of replacing it.
   */
  leftIcon?: ReactNode;
}

/** The row of a category or a document type. */
export const ImageCategoryStatus = ({
  title,
  subtitle,
  status,
  notes,
  info,
  ctaAction = '',
  onCTAPress,
  hideUploadIconLeft = false,
  leftIcon,
}: ImageCategoryStatusProps) => {
  const content = (
    <Frame>
      <StatusRow>
        {hideUploadIconLeft ? null : <SvgIcon svg={IconRegistry.ImageUpload} width={24} height={24} />}
        {leftIcon}
        <Flex1>
          <H14PrimaryBoldText>{title}</H14PrimaryBoldText>
          {subtitle ? <StatusSubtitle>{subtitle}</StatusSubtitle> : null}
        </Flex1>
        {status ? <StatusLabel status={status} /> : null}
        <CallToAction action={ctaAction} onPress={onCTAPress} />
      </StatusRow>
      <StatusNote notes={notes} info={info} />
    </Frame>
  );
  // Not a disabled touchable: a screen reader would call the button inside it disabled too.
  return ctaAction === 'navigate' ? (
    <DebouncedTouchable onPress={onCTAPress}>{content}</DebouncedTouchable>
  ) : (
    content
  );
};
