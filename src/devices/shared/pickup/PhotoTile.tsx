import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { KefImage } from '../../../uikit/images/KefImage';
import { Loader } from '../../../uikit/status/Loader';
import { H12PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { ImageSlot } from './imageCategories';

const Frame = styled.View<{ $isSelected: boolean }>`
  overflow: hidden;
  border-width: 1px;
  border-style: dashed;
  border-radius: 8px;
  border-color: ${({ $isSelected, theme }) => ($isSelected ? theme.color.main.secondary : theme.color.main.medium)};
`;

const Area = styled(OpacityTouchable)<{ $height: number }>`
  min-height: ${({ $height }) => $height}px;
  align-items: center;
  justify-content: center;
  gap: 4px;
`;

const Photo = KefImage``;

const Caption = styled(H12PrimaryBoldText)<{ $isSelected: boolean }>`
  padding: 8px 4px;
  text-align: center;
  color: ${({ $isSelected, theme }) => ($isSelected ? theme.color.main.secondary : theme.color.text.medium)};
`;

interface PhotoTileProps {
  slot: ImageSlot;
  /** What a screen reader calls the slot. */
  name: string;
  height: number;
  /** Under the empty slot. */
  caption?: string;
  isSelected: boolean;
  isUploading: boolean;
  isLocked: boolean;
  onCapture: () => void;
  onRemove: () => void;
  /** In the empty slot. */
  children: ReactNode;
}

/** One slot: its photo with "REMOVE", or the area that opens the camera. */
export const PhotoTile = ({
  slot,
  name,
  height,
  caption,
  isSelected,
  isUploading,
  isLocked,
  onCapture,
  onRemove,
  children,
}: PhotoTileProps) =>
  slot.referenceId ? (
    <>
      <Frame $isSelected={isSelected}>
        <Photo
          source={{ uri: `${AppConstants.FILE_PATH}${slot.imagePath}` }}
          height={height}
          aria-label={name}
        />
      </Frame>
      <OpacityTouchable aria-label={`${AppConstants.REMOVE} ${name}`} onPress={onRemove}>
        <Caption $isSelected>{AppConstants.REMOVE}</Caption>
      </OpacityTouchable>
    </>
  ) : (
    <>
      <Frame $isSelected={isSelected}>
        <Area
          $height={height}
          aria-label={`Add ${name}`}
          disabled={isLocked || isUploading}
          onPress={onCapture}
        >
          {isUploading ? <Loader zeroPadding /> : children}
        </Area>
      </Frame>
      {caption ? <Caption $isSelected={isSelected}>{caption}</Caption> : null}
    </>
  );
