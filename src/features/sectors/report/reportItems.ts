/*
 * Turns the loosely typed records of the report into what the screen draws: list keys, filter
 * groups and map markers. The functions keep no state and take fields through the `read` helpers
 * instead of relying on a fixed shape. `isCompetitor` separates the two kinds of item, and so
 * decides which id goes into the key and where the position is found.
 */
import type { FilterGroup } from '../../../components/filter/filterTypes';
import type { MapMarker } from '../../../components/map/mapContent';
import { imageUrl } from '../../../constants/deploymentSettings';
import { latLng } from '../../../utils/coordinates';
import { convertFiltersToIconMap, ownEntry } from '../../../utils/object';
import { readFlag, readList, readShown, readText } from '../../../utils/read';
import { readShopPosition } from '../scan/noCompetitionSurvey';
import { readMerchantItem } from '../shared/merchantRow/merchantItem';

export const UNTAGGED = 'UNTAGGED';

/** Another provider's payment point, as against one of our own stores. */
export const isCompetitor = (item: unknown): boolean =>
  ['TAGGED', UNTAGGED].includes(readText(item, 'filterValue'));

/** Items may lack every id, so their place is part of the key. */
export const merchantListKeyExtractor = (item: unknown, index: number): string => {
  // A competitor is told apart by its payment address, a store by merchant and store id together,
  // so that two stores of one merchant differ.
  const id = isCompetitor(item)
    ? readText(item, 'vpa')
    : readText(item, 'merchantId') + readText(item, 'storeId');
  return `${id}-${readShown(item, 'createdAt')}-${index}`;
};

/**
 * Categories and options keep the order in which they came. An empty colour code is passed on as
 * undefined.
 */
export const readReportFilters = (filterOptions: readonly unknown[]): FilterGroup[] =>
  filterOptions.map((category) => ({
    key: readText(category, 'key'),
    displayText: readText(category, 'displayText'),
    multipleSelect: readFlag(category, 'multipleSelect'),
    options: readList(category, 'options').map((option) => ({
      key: readText(option, 'key'),
      displayText: readText(option, 'displayText'),
      colourCode: readText(option, 'colourCode') || undefined,
    })),
  }));

/** A marker for each item with a position, with the picture of the filter option that it matched. */
export const reportMarkers = (
  items: readonly unknown[],
  filterOptions: readonly unknown[],
  reportFilter: string,
): MapMarker[] => {
  // Icons are narrowed to the chosen category first, then looked up by the item's `filterValue`.
  // An item with SILVER gets the picture of that option, or the flag if the option has none.
  const icons = ownEntry(convertFiltersToIconMap(filterOptions), reportFilter);
  // An item without a usable position yields an empty list, which `flatMap` drops. Three items,
  // one of them without a place, give two markers, so marker and row indexes may differ.
  return items.flatMap((item) => {
    const { lat, lon } = readMerchantItem(item).location;
    // A competitor's record is passed as it is, while a store's `lat` and `lon` are first renamed
    // to the form that the reader expects.
    const place = readShopPosition(isCompetitor(item) ? item : { latitude: lat, longitude: lon });
    const icon = ownEntry(icons, readText(item, 'filterValue'));
    return place
      ? {
          latLng: latLng(place.latitude, place.longitude),
          icon: typeof icon === 'string' ? icon : imageUrl('/images/zub/map/flag.png'),
        }
      : [];
  });
};
