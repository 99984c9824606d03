/*
 * Shows an entity's name, genre and attributes, with up to two tiles for its store page and for
 * directions. Everything is derived from entityMeta on each render, and no state is kept. The
 * tiles describe their work as EntityButton values, the same shape that TaskStepsDataProvider
 * handles for other actions, and a press hands that value to onPressAction, which posts the event
 * and carries it out.
 */
import { Fragment } from 'react';
import styled from 'styled-components/native';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRow } from '../../../uikit/layout/FlexLayouts';
import {
  H12AccentBoldText,
  H12GreyText,
  H14GreyText,
  H16PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { Dot, TightRow, WrappingRow } from '../cards/cardStyles';
import type { EntityButton } from '../data/TaskStepsDataProvider';
import { TaskStepsDataProvider } from '../data/TaskStepsDataProvider';
import { ACTION } from '../shared/taskEnums';
import type { EntityMeta, TaskAttribute } from '../shared/taskRecords';
import { EntityTaskTexts } from './EntityTaskTexts';

const Block = styled.View`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
  elevation: 1;
`;

/**
 * Lets a long value shrink and wrap, while the text next to it keeps its width.
 */
const Fact = styled(H12GreyText)`
  flex-shrink: 1;
`;

const Square = styled(Dot)`
  border-radius: 0;
`;

const Tiles = styled(FlexRow)`
  gap: ${Spacing.S12}px;
  margin-top: ${Spacing.S8}px;
`;

/**
 * The flex makes a single tile fill the row and two share it equally.
 */
const Tile = styled(DebouncedTouchable)`
  flex: 1;
  align-items: center;
  gap: ${Spacing.S2}px;
  padding: ${Spacing.S8}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

/**
 * The separator stands before each attribute but the first, so three attributes get two. Value and
 * text together form the key, so a pair should occur only once in the list.
 */
const EntityAttributes = ({ attributes = [] }: { attributes?: readonly TaskAttribute[] }) => (
  <WrappingRow>
    {attributes.map(({ value, displayText }, index) => (
      <Fragment key={`${value} ${displayText}`}>
        {index > 0 ? <Square /> : null}
        <TightRow>
          <Fact>{value}</Fact>
          <H12GreyText>{displayText}</H12GreyText>
        </TightRow>
      </Fragment>
    ))}
  </WrappingRow>
);

interface CtaProps {
  /** Off, the tile is greyed; what a press then does is the action's matter. */
  condition: boolean;
  svg: SvgDrawing;
  buttonValue: string;
  /**
   * Handed over unchanged on a press, whatever condition says.
   */
  button: EntityButton;
}

/**
 * A provider made for each press is enough, as it holds no state between presses.
 */
const TaskEntityDetailsCTA = ({ condition, svg, buttonValue, button }: CtaProps) => {
  const { color } = useThemeInComp().theme;
  const Label = condition ? H12AccentBoldText : H12GreyText;
  return (
    <Tile onPress={() => new TaskStepsDataProvider().onPressAction(button)}>
      <SvgIcon svg={svg} fill={condition ? color.main.secondary : color.icon.disabled} />
      <Label>{buttonValue}</Label>
    </Tile>
  );
};

/** Name and facts of an entity, and the ways to its page and its place. */
export const EntityDetails = ({ entityMeta }: { entityMeta: EntityMeta }) => {
  const { name, genre, attributes, merchantId, storeId, location, phoneNumber } = entityMeta;
  // The store page is found by both ids, so one alone gives no tile.
  const isStore = Boolean(merchantId && storeId);
  // A phone number alone also brings up the tile, but greyed. Without a location its press ends at
  // the check in onPressAction, before an event is posted.
  const hasDirections = Boolean(location?.lat || phoneNumber);
  // The params carry the ids themselves, not names of fields to be looked up.
  const storeDetails: EntityButton = {
    action: {
      id: ACTION.SCREEN_NAV,
      meta: { buttonText: 'Open Store Details', key: ROUTERS.StoreDetail, params: { storeId, merchantId } },
    },
    entityMeta,
    eventName: AnalyticsEvents.ENTITY_LISTING_STORE_DETAILS_PAGE,
  };
  // The location is passed as a task as well because performStepAction opens the map at the task's
  // place; without it the map would get none. Spreading a missing location into params just gives
  // an empty object.
  const directions: EntityButton = {
    action: {
      id: ACTION.DIRECTION,
      meta: { key: 'location', buttonText: 'Get Direction', params: { ...location } },
    },
    entityMeta,
    task: { location },
    eventName: AnalyticsEvents.ENTITY_LISTING_GET_DIRECTION,
  };
  // The row of tiles is left out when it would be empty, since its top margin and the gap of the
  // block would still take up space.
  return (
    <Block>
      {name ? <H16PrimaryBoldText>{name}</H16PrimaryBoldText> : null}
      {genre ? <H14GreyText>{genre}</H14GreyText> : null}
      <EntityAttributes attributes={attributes} />
      {isStore || hasDirections ? (
        <Tiles>
          {isStore ? (
            <TaskEntityDetailsCTA
              condition
              svg={IconRegistry.ShopPlaceHolder}
              buttonValue={EntityTaskTexts.StoreDetails}
              button={storeDetails}
            />
          ) : null}
          {hasDirections ? (
            <TaskEntityDetailsCTA
              condition={Boolean(location?.lat && location.lon)}
              svg={IconRegistry.DirectionArrow}
              buttonValue="Directions"
              button={directions}
            />
          ) : null}
        </Tiles>
      ) : null}
    </Block>
  );
};
