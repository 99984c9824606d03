import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { PillComponent } from '../text/PillComponent';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';
import { DefaultImageType } from './DefaultImage';
import { KefImage } from './KefImage';
import { type SvgDrawing, SvgIcon } from './SvgIcon';

/** Shape of an avatar's remote picture. */
export const AvatarType = {
  CIRCULAR: 'CIRCULAR',
  DEFAULT: 'DEFAULT',
} as const;

export type AvatarShape = (typeof AvatarType)[keyof typeof AvatarType];

export interface ImageAvatarProps {
  size: number;
  imageUrl?: string;
  svgIcon?: SvgDrawing;
  svgIconColor?: string;
  type?: AvatarShape;
  SupportiveAvatar?: ReactNode;
  tag?: string;
}

const AvatarBox = styled.View<{ $size: number }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
`;

const Picture = KefImage``;

const Badge = styled.View`
  position: absolute;
  right: ${({ theme }) => -theme.n8}px;
  bottom: 0;
  padding: ${Spacing.S2}px;
  border-width: ${Spacing.S2}px;
  border-color: ${Color.Background.lite};
  background-color: ${Color.Background.lite};
  border-radius: ${({ theme }) => theme.n50}px;
`;

const TagBox = styled.View<{ $size: number }>`
  position: absolute;
  top: ${({ theme }) => -theme.n2}px;
  right: ${({ $size }) => -$size / 3}px;
`;

/** A picture with an optional badge at its lower right and a tag at its upper right. */
export const ImageAvatar = ({
  size,
  imageUrl,
  svgIcon,
  svgIconColor,
  type = AvatarType.DEFAULT,
  SupportiveAvatar,
  tag,
}: ImageAvatarProps) => (
  <AvatarBox $size={size}>
    {svgIcon ? (
      <SvgIcon svg={svgIcon} fill={svgIconColor} width={size} height={size} />
    ) : (
      <Picture
        source={{ uri: imageUrl }}
        width={size}
        height={size}
        style={{ borderRadius: type === AvatarType.CIRCULAR ? size / 2 : 0 }}
        backgroundSrcType={DefaultImageType.ICON}
      />
    )}
    {SupportiveAvatar ? <Badge>{SupportiveAvatar}</Badge> : null}
    {tag ? (
      <TagBox $size={size}>
        <PillComponent type={tag} />
      </TagBox>
    ) : null}
  </AvatarBox>
);
