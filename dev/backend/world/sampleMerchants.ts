import { onboardingStages } from '../../../src/constants/tables/onboardingStages';
import type { Merchant, QrCode, Stage, Store } from './merchants';
import { AGENT } from './people';
import { type Address, addressIn, near, type Place } from './places';
import { sampleSectors, sectorAt } from './sectors';

const DAY = 86_400_000;

/** Stores that tests and journeys name. */
export const STORES = {
  /** A few steps from where the phone is at first; has a speaker. */
  lakshmi: 'MS2301150001',
  /** The same merchant's second store, over two kilometres away in another sector. */
  lakshmiFar: 'MS2304020007',
  /** Has a card machine. */
  balaji: 'MS2302280014',
  /** Has no device. */
  chai: 'MS2305110032',
  /** Has two speakers. */
  noor: 'MS2307090008',
  /** Has a card machine; its merchant's KYC is pending. */
  greenLeaf: 'MS2309210021',
};

/** Their merchants. */
export const MERCHANTS = {
  lakshmi: 'M2301150001',
  balaji: 'M2302280014',
  chai: 'M2305110032',
  noor: 'M2307090008',
  greenLeaf: 'M2309210021',
};

/** Active, and its phone number is 9741000001. */
export const STORE_WITHOUT_PHOTOS = { merchantId: 'M2406010001', storeId: 'MS2406010001' };

/** The sticker on each one's wall, and those that are on none. */
export const STICKERS = {
  lakshmi: 'Q100200300',
  lakshmiFar: 'Q100200301',
  balaji: 'Q100200302',
  chai: 'Q100200303',
  noor: 'Q100200304',
  greenLeaf: 'Q100200305',
  unused: 'Q900000001',
  secondUnused: 'Q900000002',
  disabled: 'Q900000009',
};

/** A store and, where it is its merchant's first, that merchant. */
interface Shop {
  merchantId: string;
  storeId: string;
  name: string;
  ownerName: string;
  phoneNumber: string;
  categoryId: string;
  address: Address;
  place: Place;
  stage: Stage;
}

type Owner = Pick<Shop, 'merchantId' | 'ownerName' | 'phoneNumber' | 'categoryId' | 'stage'>;

const owner = (merchantId: string, ownerName: string, phoneNumber: string, categoryId: string): Owner => ({
  merchantId,
  ownerName,
  phoneNumber,
  categoryId,
  stage: 'ACTIVE',
});

function namedShops(): Shop[] {
  const lakshmi = owner(MERCHANTS.lakshmi, 'Lakshmi Devi', '9845012345', 'C111');
  return [
    {
      ...lakshmi,
      storeId: STORES.lakshmi,
      name: 'Lakshmi Provision Store',
      address: addressIn('Koramangala', '560095', '14', '5th Block Market'),
      place: near(12, -8),
    },
    {
      ...lakshmi,
      storeId: STORES.lakshmiFar,
      name: 'Lakshmi Provision Store HSR',
      address: addressIn('HSR Layout', '560102', '3', '27th Main'),
      place: near(-1900, 1400),
    },
    {
      ...owner(MERCHANTS.balaji, 'Srinivas Murthy', '9886023456', 'C21'),
      storeId: STORES.balaji,
      name: 'Sri Balaji Medicals',
      address: addressIn('Koramangala', '560034', '221', '80 Feet Road'),
      place: near(-22, 25),
    },
    {
      ...owner(MERCHANTS.chai, 'Ganesh Pawar', '9900034567', 'C13'),
      storeId: STORES.chai,
      name: 'Chai Katta',
      address: addressIn('Koramangala', '560095', 'Stall 2', 'College Road'),
      place: near(20, 30),
    },
    {
      ...owner(MERCHANTS.noor, 'Noor Ahmed', '9731045678', 'C31'),
      storeId: STORES.noor,
      name: 'Noor Tailors and Textiles',
      address: addressIn('Koramangala', '560095', '9', '6th Cross'),
      place: near(35, -25),
    },
    {
      ...owner(MERCHANTS.greenLeaf, 'Kavitha Raj', '9008056789', 'C12'),
      storeId: STORES.greenLeaf,
      name: 'Green Leaf Vegetables',
      address: addressIn('Koramangala', '560034', '48', '1st Cross'),
      place: near(-30, -32),
    },
  ];
}

const families = [
  'Anand',
  'Bharat',
  'Ganga',
  'Janata',
  'Kaveri',
  'Maruti',
  'Nandi',
  'Sagar',
  'Udaya',
  'Vijaya',
];
const trades = [
  ['Stores', 'C111'],
  ['Pharma', 'C21'],
  ['Tea Point', 'C13'],
  ['Garments', 'C32'],
  ['Mobile Repairs', 'C41'],
  ['Fruits', 'C12'],
  ['Salon', 'C42'],
] as const;

/** Shops that fill lists and maps: each number gives another name, on a spiral round the market. */
function numberedShop(number: number, stage: Stage, metres: number): Shop {
  const family = families[number % families.length];
  const [trade, categoryId] = trades[number % trades.length] ?? trades[0];
  const digits = String(number).padStart(4, '0');
  return {
    merchantId: `M240601${digits}`,
    storeId: `MS240601${digits}`,
    name: `${family} ${trade}`,
    ownerName: `${family} Kumar`,
    phoneNumber: `974100${digits}`,
    categoryId,
    address: addressIn('Koramangala', '560095', String(number), `${4 + (number % 7)}th Cross`),
    place: near(metres * Math.cos(number * 2.4), metres * Math.sin(number * 2.4)),
    stage,
  };
}

const stages = Object.values(onboardingStages.MO_STAGES_MAP);
export const hasReached = (stage: Stage, step: Stage): boolean =>
  stages.indexOf(stage) >= stages.indexOf(step);

/** The named shops, 45 more active ones, and close by an unfinished one for each other stage, a second for the first. */
const shops = (): Shop[] => [
  ...namedShops(),
  ...Array.from({ length: 45 }, (_, index) => numberedShop(index + 1, 'ACTIVE', 150 + index * 20)),
  ...[...stages.filter((stage) => stage !== 'ACTIVE'), 'CREATED' as const].map((stage, index) =>
    numberedShop(index + 46, stage, 15 + index * 2),
  ),
];

function kycStateOf({ merchantId, stage }: Shop): Merchant['kycState'] {
  if (stage === 'DROPPED') {
    return 'REJECTED';
  }
  if (hasReached(stage, 'ACTIVE') && merchantId !== MERCHANTS.greenLeaf) {
    return 'VERIFIED';
  }
  return hasReached(stage, 'VERIFICATION_INITIATED') ? 'PENDING' : null;
}

export const sampleMerchants = (): Merchant[] =>
  shops()
    .filter((shop, index, all) => all.findIndex((first) => first.merchantId === shop.merchantId) === index)
    .map((shop, index) => ({
      merchantId: shop.merchantId,
      name: shop.name,
      ownerName: shop.ownerName,
      phoneNumber: shop.phoneNumber,
      email: '',
      stage: shop.stage,
      categoryId: shop.categoryId,
      address: shop.address,
      bankAccount: hasReached(shop.stage, 'ID_PROOF_ADDED')
        ? {
            accountId: `A${shop.merchantId}`,
            accountNo: `50${shop.phoneNumber}`,
            ifsc: 'SMPL0001234',
            accountHolderName: shop.ownerName,
          }
        : null,
      kycState: kycStateOf(shop),
      agentId: AGENT,
      createdAt: Date.now() - (shop.stage === 'ACTIVE' ? 400 - index * 7 : 1 + (index % 9)) * DAY,
    }));

export const sampleStores = (): Store[] => {
  const sectors = sampleSectors();
  return shops().map(({ storeId, merchantId, name, categoryId, address, place }) => ({
    storeId,
    merchantId,
    name,
    categoryId,
    address,
    place,
    sectorId: sectorAt(sectors, place)?.sectorId ?? '',
  }));
};

const looseSticker = (qrCodeId: string, isEnabled = true): QrCode => ({
  qrCodeId,
  storeId: null,
  terminalId: null,
  receivers: [],
  isEnabled,
});

/** One sticker for each store that has come that far, counted up from the first one's. */
export const sampleQrCodes = (): QrCode[] => [
  ...shops()
    .filter(({ stage }) => hasReached(stage, 'MAPPED'))
    .map(({ storeId, phoneNumber }, index) => ({
      qrCodeId: `Q${100200300 + index}`,
      storeId,
      terminalId: `T${100200300 + index}`,
      receivers: [phoneNumber],
      isEnabled: true,
    })),
  looseSticker(STICKERS.unused),
  looseSticker(STICKERS.secondUnused),
  looseSticker(STICKERS.disabled, false),
];
