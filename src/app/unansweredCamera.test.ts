import { screen } from '@testing-library/react-native';
import type { Stage } from '../../dev/backend/world/merchants';
import { remote } from '../../dev/host/remoteControl';
import { opensHubAt } from '../../test/badDays/merchantMoves';
import { opens, taps } from '../../test/badDays/moves';
import { inTurn, type Move } from '../../test/badDays/Road';
import { walk } from '../../test/badDays/walk';
import { merchantAt } from '../../test/onboarding';
import { pressBack, settle } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { ROUTERS } from '../constants/ROUTERS';

jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Photos are taken only when the test says so, in any order or never. */
const slowCamera = () => {
  // One resolver per request, in the order of asking: index 0 answers the first page that asked,
  // index 1 the second.
  const pending: ((blurry: boolean) => void)[] = [];
  remote.answerCall(
    'FILE_PICKER.pick',
    () =>
      new Promise((resolve) => {
        const path = `/photo${pending.length}.jpg`;
        pending.push((blurry) => resolve([{ path, type: 'image/jpeg', fileName: path, blurry }]));
      }),
  );
  // An index that was never asked for does nothing, so a wrong number shows up only as a missing
  // upload.
  return (index: number, isBlurred = false) => settle(() => pending[index]?.(isBlurred));
};

const uploads = () => remote.requests().flatMap(({ file, form }) => (file ? [form.merchantId] : []));

const start = () => walk({ leadIn: [], steps: [], success: '' }, 0);
const asksForShopPhoto = inTurn(
  opens(ROUTERS.BrandingDocList),
  taps('Shop Images: Interior', 'TAKE A PHOTO'),
);

test.each<[string, Stage, Move, boolean]>([
  ["a sticker's photo", 'MAPPED', taps('PROCEED TO QR DOCUMENTATION', 'Take a photo'), false],
  [
    "a document's photo",
    'PENNY_INIT',
    inTurn(opens(ROUTERS.MerchantKycDoclist), taps('Trade License', 'TAKE A PHOTO')),
    true,
  ],
  ['a shop photo', 'ID_PROOF_ADDED', asksForShopPhoto, false],
])(
  '%s that never came leaves the camera to the next page, and counts no more',
  async (_what, stage, asks, isBlurred) => {
    await start();
    const arrives = slowCamera();
    // Going back leaves request 0 open with its page gone; the next page's request becomes number
    // 1.
    await inTurn(opensHubAt(stage), asks, pressBack)();
    await inTurn(opensHubAt('CREATED'), asksForShopPhoto)();
    await arrives(0, isBlurred);
    expect(uploads()).toEqual([]);
    expect(screen.queryByText('Image Upload Error')).toBeNull();
    await arrives(1);
    expect(uploads()).toEqual([merchantAt('CREATED').merchantId]);
  },
);

test("a notification's page has the camera too, and the covered photo still counts on the return", async () => {
  await start();
  const arrives = slowCamera();
  await inTurn(opensHubAt('CREATED'), asksForShopPhoto)();
  await settle(() => remote.push({ key: 'store', params: sampleIds('noor') }));
  await asksForShopPhoto();
  await arrives(1);
  const { merchantId } = sampleIds('noor');
  expect(uploads()).toEqual([merchantId]);
  await arrives(0);
  // Photo 0 belongs to the covered page and waits: its upload follows only after the return, so
  // the ids end up in reverse order of asking.
  expect(uploads()).toEqual([merchantId]);
  await pressBack();
  expect(uploads()).toEqual([merchantId, merchantAt('CREATED').merchantId]);
});
