/*
 * Draws one uploaded photo as a row: a thumbnail with a status badge, the texts, an optional
 * control and a note. The thumbnail opens the full preview by itself, whatever ctaAction says,
 * while the control or the text area reports through onCTAPress. Keeping the two side by side
 * means that neither touch target lies inside the other.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { KefImage } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H14PrimaryText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { ownEntry } from '../../../utils/object';
import { RightArrow, StatusNote, StatusRow, StatusSubtitle } from './statusParts';

const Frame = styled.View`
  padding: ${Spacing.S12}px ${Spacing.S16}px;
`;

const Thumbnail = KefImage`
  width: 40px;
  height: 40px;
  border-radius: ${Spacing.S4}px;
`;

/**
 * Hangs 4px over the thumbnail's lower right corner; the negative offsets do that.
 */
const Badge = styled.View`
  position: absolute;
  right: -4px;
  bottom: -4px;
`;

/**
 * Maps a photo's state to an icon name. The const assertion keeps the names literal, so
 * IconRegistry[badge] is checked by the compiler.
 */
const BADGES = { PENDING: 'ImagePending', APPROVED: 'ImageApproved', REJECTED: 'ImageRejected' } as const;

/**
 * The badge is only a picture, so the status is also put into the spoken label, as in "Image 1,
 * pending".
 */
const ImageStatus = ({ url, imageStatus, title }: { url: string; imageStatus: string; title: string }) => {
  // A state without an entry simply gets no badge; the photo is still shown and can still be
  // opened.
  const badge = ownEntry(BADGES, imageStatus);
  return (
    <DebouncedTouchable
      aria-label={`${title}, ${imageStatus.toLowerCase()}`}
      onPress={() => NavigationHelper.navigate(ROUTERS.ImagePreviewModal, { url })}
    >
      <Thumbnail source={{ uri: url }} width={40} height={40} />
      {badge ? (
        <Badge>
          <SvgIcon svg={IconRegistry[badge]} width={16} height={16} />
        </Badge>
      ) : null}
    </DebouncedTouchable>
  );
};

interface ImageUploadItemStatusProps {
  title: string;
  subtitle: string;
  url: string;
  imageStatus: string;
  notes?: string;
  /**
   * 'none' and a missing value draw the same plain row.
   */
  ctaAction?: 'navigate' | 'delete' | 'none';
  /**
   * Belongs to the bin with 'delete' and to the whole text area with 'navigate'.
   */
  onCTAPress?: () => void;
}

/** The row of one uploaded photo. */
export const ImageUploadItemStatus = ({
  title,
  subtitle,
  url,
  imageStatus,
  notes,
  ctaAction,
  onCTAPress,
}: ImageUploadItemStatusProps) => {
  // The hitSlop widens the 24px bin by 12px on each side, which makes a target of 48px.
  const details = (
    <StatusRow>
      <Flex1>
        <H14PrimaryText>{title}</H14PrimaryText>
        <StatusSubtitle numberOfLines={2} ellipsizeMode="tail">
          {subtitle}
        </StatusSubtitle>
      </Flex1>
      {ctaAction === 'delete' ? (
        <DebouncedTouchable aria-label={`Delete ${title}`} hitSlop={12} onPress={onCTAPress}>
          <SvgIcon svg={IconRegistry.ImageDelete} width={24} height={24} />
        </DebouncedTouchable>
      ) : null}
      {ctaAction === 'navigate' ? <RightArrow /> : null}
    </StatusRow>
  );
  return (
    <Frame>
      <StatusRow>
        <ImageStatus url={url} imageStatus={imageStatus} title={title} />
        <Flex1>
          {ctaAction === 'navigate' ? (
            <DebouncedTouchable onPress={onCTAPress}>{details}</DebouncedTouchable>
          ) : (
            details
          )}
        </Flex1>
      </StatusRow>
      <StatusNote notes={notes} />
    </Frame>
  );
};
