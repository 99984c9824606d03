import { type Key, memo, type ReactElement } from 'react';
import { type FlexStyle, View } from 'react-native';
import styled from 'styled-components/native';
import { isRecord } from '../../utils/object';
import { initialWindowWidth } from '../tokens/PixelCalculator';

export interface GridViewProps<Item> {
  items?: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** Cells per line. */
  mainAxisItems?: number;
  rowGap?: number;
  columnGap?: number;
  /** What the caller keeps free beside the grid, margins and inner spacing together. */
  totalMargin?: number;
  gridDirection?: FlexStyle['flexDirection'];
}

/** The phone adds up a line in single precision: cells that fill it exactly may spill into the next one. */
const ROUNDING_MARGIN = 0.01;

const GridBox = styled.View<{
  $direction: string | undefined;
  $rowGap: number;
  $columnGap: number;
}>`
  flex-direction: ${({ $direction }) => $direction};
  flex-wrap: wrap;
  row-gap: ${({ $rowGap }) => $rowGap}px;
  column-gap: ${({ $columnGap }) => $columnGap}px;
`;

const keyOf = (item: unknown, index: number): Key => {
  const key = isRecord(item) ? (item.id ?? item.key) : undefined;
  return typeof key === 'string' || typeof key === 'number' ? key : index;
};

const Grid = <Item,>({
  items = [],
  renderItem,
  mainAxisItems = 3,
  rowGap = 0,
  columnGap = 0,
  totalMargin = 0,
  gridDirection = 'row',
}: GridViewProps<Item>) => {
  const free = initialWindowWidth() - (totalMargin + columnGap * (mainAxisItems - 1));
  const flexBasis = free / mainAxisItems - ROUNDING_MARGIN;
  return (
    <GridBox $direction={gridDirection} $rowGap={rowGap} $columnGap={columnGap}>
      {items.map((item, index) => (
        <View key={keyOf(item, index)} style={{ flexBasis }}>
          {renderItem(item, index)}
        </View>
      ))}
    </GridBox>
  );
};

/** A wrapping grid whose cells share the window's width. */
// memo forgets that the component is generic.
export const GridView = memo(Grid) as typeof Grid;
