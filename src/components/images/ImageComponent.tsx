import { PixelCalculator } from '../../uikit/PixelCalculator';
import { KefImage } from './KefImage';

export interface ImageComponentProps {
  /** Layout units before scaling. */
  width: number;
  height: number;
  url?: string;
}

const Picture = KefImage``;

/** A remote picture at a size that is scaled to the window. */
export const ImageComponent = ({ width, height, url }: ImageComponentProps) => (
  <Picture
    width={PixelCalculator.getSize(width)}
    height={PixelCalculator.getSize(height)}
    source={{ uri: url }}
  />
);
