/** Where a sheet rests: fully shown, or with only a strip of it in view. */
export type SheetSide = 'up' | 'down';

export interface SheetGeometry {
  /** Distance of the sheet's top edge from the top of the frame, at each resting side. */
  up: number;
  down: number;
  /** A longer drag than this moves the sheet to its other side. */
  threshold: number;
  /** How far the sheet can be pulled above its upper position. */
  overshoot: number;
}

interface SheetInputs {
  frameHeight: number;
  containerHeight: number;
  offset: number;
  downDisplay?: number;
}

export const sheetGeometry = ({
  frameHeight,
  containerHeight,
  offset,
  downDisplay,
}: SheetInputs): SheetGeometry => {
  const up = frameHeight - (containerHeight + offset);
  return {
    up,
    down: up + (downDisplay || containerHeight / 2),
    threshold: containerHeight / 11,
    overshoot: Math.sqrt(frameHeight),
  };
};

/** The top edge while a finger has moved by `dy`: it follows, but rises above the upper position only slowly. */
export const draggedTop = (side: SheetSide, dy: number, geometry: SheetGeometry): number => {
  const followed = geometry[side] + dy;
  return followed > geometry.up
    ? followed
    : geometry.up - Math.min(Math.sqrt(Math.max(0, -dy)), geometry.overshoot);
};

/** The side where the sheet comes to rest when it is let go after a travel of `dy`. */
export const sideAfterDrag = (side: SheetSide, dy: number, { threshold }: SheetGeometry): SheetSide => {
  if (side === 'up' && dy > threshold) {
    return 'down';
  }
  return side === 'down' && dy < -threshold ? 'up' : side;
};
