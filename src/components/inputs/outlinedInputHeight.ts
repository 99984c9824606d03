import { ScaledSizes } from '../../uikit/tokens/ScaledSizes';

interface BoxInputs {
  multiline: boolean;
  height: number;
  textSize: number;
}

/** Height of the box around an entry whose text is `contentHeight` high. */
export const getFinalHeight = (contentHeight: number, { multiline, height, textSize }: BoxInputs): number =>
  multiline
    ? Math.max(contentHeight + ScaledSizes.n28, ScaledSizes.n100)
    : contentHeight + height - textSize - ScaledSizes.n6;
