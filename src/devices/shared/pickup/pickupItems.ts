import { readFlag, readList, readText } from '../../../utils/read';

/** A row of the checklist. Rows of one type are ticked together. */
export interface PickupItem {
  itemType: string;
  isRequired: boolean;
  /** Only of an accessory: the item that it belongs to. */
  itemParent?: string;
}

export interface PayloadItem {
  itemType: string;
  accessories: { accessoryType: string }[];
}

/** Each item of an answer's data, followed by its accessories. */
export const getFlatItems = (data: unknown): PickupItem[] =>
  readList(data, 'items').flatMap((item) => {
    const itemType = readText(item, 'itemType');
    return [
      { itemType, isRequired: readFlag(item, 'isRequired') },
      ...readList(item, 'accessories').map((accessory) => ({
        itemType: readText(accessory, 'accessoryType'),
        isRequired: readFlag(accessory, 'isRequired'),
        itemParent: itemType,
      })),
    ];
  });

/** The ticked rows in the order of ticking. An accessory brings its item along, ticked or not. */
export const getPayloadItems = ({
  items,
  itemsSelected,
}: {
  items: readonly PickupItem[];
  itemsSelected: readonly string[];
}): PayloadItem[] => {
  const groups = new Map<string, PayloadItem>();
  for (const type of itemsSelected) {
    const row = items.find(({ itemType }) => itemType === type);
    if (!row) continue;
    const itemType = row.itemParent || type;
    const group = groups.get(itemType) ?? { itemType, accessories: [] };
    if (row.itemParent) group.accessories.push({ accessoryType: type });
    groups.set(itemType, group);
  }
  return [...groups.values()];
};
