/*
 * Draws a heading over a grid of tiles, four along the main axis, and hands the pressed tile back
 * to its caller. `withDivider` wraps the section, which adds the bands and makes it span the
 * screen by default.
 */
import styled from 'styled-components/native';
import { CardTitle } from '../../../../components/layout/CardTitle';
import { findIcon } from '../../../../constants/IconRegistry';
import { GridView } from '../../../../uikit/layout/GridView';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { AvatarTitle } from '../../common/AvatarTitle';
import { Padded } from '../../common/pageSpacing';
import { withDivider } from './Divider';
import type { DynamicIconItem } from './WidgetRendererHelper';

/**
 * The side padding of S8, taken twice, corresponds to the n16 given to the grid as `totalMargin`;
 * change the two together.
 */
const Grid = styled.View`
  padding: 0 ${Spacing.S8}px ${Spacing.S16}px;
`;

interface DynamicSectionProps {
  heading: string;
  data: readonly DynamicIconItem[];
  /**
   * Gets the whole tile, since the press needs its id, event type, payload and route and not just
   * what is drawn.
   */
  onTilePress: (tile: DynamicIconItem) => void;
}

const TileSection = ({ heading, data, onTilePress }: DynamicSectionProps) => {
  const { theme } = useThemeInComp();
  // Without tiles the heading goes too, so no title stands over an empty grid.
  if (data.length === 0) return null;

  return (
    <>
      <Padded>
        <CardTitle title={heading} />
      </Padded>
      <Grid>
        <GridView
          items={data}
          mainAxisItems={4}
          columnGap={theme.n8}
          rowGap={theme.n16}
          totalMargin={theme.n16}
          renderItem={(tile) => (
            <AvatarTitle
              iconTitle={tile.text}
              iconSourceURL={tile.imageURL}
              svgIcon={findIcon(tile.svgIconName)}
              tag={tile.tag}
              onPress={() => onTilePress(tile)}
            />
          )}
        />
      </Grid>
    </>
  );
};

/** A titled grid of tiles, all of it from the remote settings. */
export const DynamicSection = withDivider(TileSection);
