/*
 * Checks that an answer's items become flat checklist rows, and that ticked types are grouped back
 * into items with their accessories.
 */
import { getFlatItems, getPayloadItems } from './pickupItems';

/**
 * The extra `weight` must not reach the rows, as only the known fields are read.
 */
const items = getFlatItems({
  items: [
    { itemType: 'DEVICE', isRequired: true, accessories: [{ accessoryType: 'CHARGER', isRequired: false }] },
    { itemType: 'SIM', isRequired: true, weight: 1 },
  ],
});

it('lists each item before its accessories', () => {
  expect(items).toEqual([
    { itemType: 'DEVICE', isRequired: true },
    { itemType: 'CHARGER', isRequired: false, itemParent: 'DEVICE' },
    { itemType: 'SIM', isRequired: true },
  ]);
  expect(getFlatItems(undefined)).toEqual([]);
});

const SIM = { itemType: 'SIM', accessories: [] };

// In the first case CHARGER brings along its unticked DEVICE; in the last, BOX matches no row and
// is dropped.
it.each([
  [
    ['CHARGER', 'SIM'],
    [{ itemType: 'DEVICE', accessories: [{ accessoryType: 'CHARGER' }] }, SIM],
  ],
  [
    ['SIM', 'DEVICE'],
    [SIM, { itemType: 'DEVICE', accessories: [] }],
  ],
  [['BOX'], []],
])('sends %j in the order of ticking', (itemsSelected, payload) => {
  expect(getPayloadItems({ items, itemsSelected })).toEqual(payload);
});
