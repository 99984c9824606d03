/*
 * Describes the shops of the sample world, each merchant with a phone number and one or more
 * stores. Tasks are made from every store, and the onboarding service reads the first merchant for
 * its QR code, so changes here show in both.
 */
import { near, type Place } from './places';

export interface Store {
  storeId: string;
  name: string;
  category: string;
  address: string;
  place: Place;
}

/**
 * The phone number belongs to the merchant; tasks for all of their stores carry the same one.
 */
export interface Merchant {
  merchantId: string;
  name: string;
  phoneNumber: string;
  stores: Store[];
}

/**
 * The order matters: a merchant's index decides which kinds of task their stores get, and the
 * first store of the first merchant is the one behind the mapped QR code. Store ids must be
 * unique, since task ids are built from them. Places are metres from `HOME`: `near(120, -80)`
 * gives 12.936278, 77.623763.
 */
export const merchants: Merchant[] = [
  {
    merchantId: 'M2301150001',
    name: 'Lakshmi Provision Store',
    phoneNumber: '9845012345',
    stores: [
      {
        storeId: 'MS2301150001',
        name: 'Lakshmi Provision Store',
        category: 'Grocery',
        address: '14, 5th Block Market, Koramangala, Bengaluru 560095',
        place: near(120, -80),
      },
      {
        storeId: 'MS2304020007',
        name: 'Lakshmi Provision Store, HSR',
        category: 'Grocery',
        address: '3, 27th Main, HSR Layout, Bengaluru 560102',
        place: near(-1900, 1400),
      },
    ],
  },
  {
    merchantId: 'M2302280014',
    name: 'Sri Balaji Medicals',
    phoneNumber: '9886023456',
    stores: [
      {
        storeId: 'MS2302280014',
        name: 'Sri Balaji Medicals',
        category: 'Pharmacy',
        address: '80 Feet Road, Koramangala, Bengaluru 560034',
        place: near(-260, 310),
      },
    ],
  },
  {
    merchantId: 'M2305110032',
    name: 'Chai Katta',
    phoneNumber: '9900034567',
    stores: [
      {
        storeId: 'MS2305110032',
        name: 'Chai Katta',
        category: 'Tea stall',
        address: 'Opp. Jyoti Nivas College, Koramangala, Bengaluru 560095',
        place: near(45, 190),
      },
    ],
  },
  {
    merchantId: 'M2307090008',
    name: 'Noor Tailors and Textiles',
    phoneNumber: '9731045678',
    stores: [
      {
        storeId: 'MS2307090008',
        name: 'Noor Tailors and Textiles',
        category: 'Clothing',
        address: '6th Cross, Ejipura, Bengaluru 560047',
        place: near(640, 420),
      },
    ],
  },
  {
    merchantId: 'M2309210021',
    name: 'Green Leaf Vegetables',
    phoneNumber: '9008056789',
    stores: [
      {
        storeId: 'MS2309210021',
        name: 'Green Leaf Vegetables',
        category: 'Fruits and vegetables',
        address: '1st Cross, Venkatapura, Bengaluru 560034',
        place: near(-410, -350),
      },
    ],
  },
];
