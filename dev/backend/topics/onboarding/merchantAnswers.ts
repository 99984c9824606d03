/*
 * Takes a merchant from the phone check through creation, verification and activation, and answers
 * the lists and counts that an agent sees. Everything works on the world's merchant records, and
 * the stage field decides which step may follow. The steps in between, such as bank account, KYC
 * and photos, move the same field from their own modules. merchantRecord gathers what all of them
 * have left behind into one answer.
 */
import dayjs from 'dayjs';
import { readFlag, readRecord } from '../../../../src/utils/read';
import { formatTextToTitleCase } from '../../../../src/utils/text';
import { failure, field, numberField, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest, Service } from '../../types';
import { categoryPath } from '../../world/categories';
import type { Merchant } from '../../world/merchants';
import { MERCHANTS } from '../../world/sampleMerchants';
import type { World } from '../../world/World';
import { linkedAccountsOf } from './bankAnswers';
import {
  addStore,
  advanceStage,
  kycOf,
  qrRecordsOf,
  readAddress,
  readCategoryId,
  readPlace,
  storeRecord,
} from './records';

/**
 * The flags name the optional parts that the caller wants. A request with a storeId gets the
 * stores by default, but a flag in its body goes first.
 */
function merchantRecord(world: World, merchant: Merchant, flags: unknown): object {
  // The first store counts as the main one: its place is laid over the merchant's address, and
  // with no store the address stands alone.
  const stores = world.storesOf(merchant.merchantId);
  // The codes themselves are sent only on request, but their number is part of every record.
  const qrCodes = qrRecordsOf(world, stores);
  const kyc = kycOf(world, merchant);
  // The path runs from the super category down. If it is shorter than three, the missing levels
  // are undefined and so are their ids and names below.
  const [superCategory, category, subCategory] = categoryPath(merchant.categoryId).map((node) => ({
    ...node,
    // The rate card and an order's task page show these as they come.
    value: formatTextToTitleCase(node.value),
  }));
  // Each key is also the name of its flag: the last line of the record keeps only those entries
  // whose flag is set. A new optional part therefore needs no more than an entry here.
  const optional = {
    stores: stores.map(storeRecord),
    qrCodes,
    bankAccount: merchant.bankAccount,
    // This one's KYC begins with its business type, not with a bank account.
    impsAllowed: merchant.merchantId !== MERCHANTS.greenLeaf,
    manualKycSubmitted: kyc.manualKycSubmitted,
  };
  return {
    merchantId: merchant.merchantId,
    merchantType: merchant.kycState === 'VERIFIED' ? 'OFFLINE_UNORGANISED' : 'P2P_MERCHANT',
    merchantName: merchant.name,
    cbsName: merchant.bankAccount?.accountHolderName,
    businessName: merchant.ownerName,
    derivedBusinessSize: 'SMALL',
    phoneNumber: merchant.phoneNumber,
    email: merchant.email,
    superCategoryId: superCategory?.categoryNodeId,
    categoryId: category?.categoryNodeId,
    subCategoryId: subCategory?.categoryNodeId,
    superCategory: superCategory?.value,
    category: category?.value,
    subCategory: subCategory?.value,
    address: { ...merchant.address, ...stores[0]?.place },
    // At this tier a speaker's deployment begins with a reminder.
    censusTier: merchant.merchantId === MERCHANTS.noor ? 'TIER4' : 'TIER1',
    onboardingStage: merchant.stage,
    kycState: merchant.kycState,
    qrCodeCount: qrCodes.length,
    idAttempted: kyc.history.length > 0,
    panVerified: kyc.panVerified,
    poakycRequired: merchant.stage === 'ACTIVE',
    pobkycCollectionRequired: merchant.stage === 'ACTIVE',
    nonPanConsent: kyc.consents.has('FORM_60'),
    pobSelfDeclarationConsent: kyc.consents.has('POB_SELF_DECLARATION'),
    kycWorkflowError: merchant.stage === 'DROPPED' ? { code: 'INVALID_KYC' } : undefined,
    ...Object.fromEntries(Object.entries(optional).filter(([name]) => readFlag(flags, name))),
  };
}

/**
 * What the rows call updatedAt is the time of creation, by which listUnfinished sorts them too.
 */
const listRow = ({ merchantId, name, stage, phoneNumber, createdAt }: Merchant) => ({
  merchantId,
  name,
  onboardingStage: stage,
  phoneNumber,
  updatedAt: createdAt,
});

function createMerchant(world: World, request: ServerRequest): ServerAnswer {
  const phoneNumber = textField(request, 'phoneNumber');
  // The token stands for a verified passcode. Both refusals come before an id is drawn or a store
  // added, so a failed try leaves nothing behind.
  if (!request.merchantToken) return failure(400, 'SMS_VERIFICATION_EXPIRED', 'No passcode was verified');
  // Compared with all merchants, whatever their agent or stage, so a dropped merchant still holds
  // its number.
  if (world.merchants.some((known) => known.phoneNumber === phoneNumber)) {
    return failure(400, 'DUPLICATE_PHONE_NUMBER_VALIDATION_ERROR', 'The number is taken');
  }
  // A new merchant has neither account nor KYC state. The agent who asks becomes its owner in the
  // lists and counts below.
  const merchant: Merchant = {
    merchantId: world.nextId('M250000'),
    name: textField(request, 'merchantName'),
    ownerName: textField(request, 'businessName'),
    phoneNumber,
    email: textField(request, 'email'),
    stage: 'CREATED',
    categoryId: readCategoryId(request.body),
    address: readAddress(field(request, 'address')),
    bankAccount: null,
    kycState: null,
    agentId: request.agentId,
    createdAt: Date.now(),
  };
  // The first store takes over the merchant's name and address, so the two agree from the start.
  const { storeId } = addStore(world, merchant, merchant.name, field(request, 'address'));
  world.merchants.push(merchant);
  return ok({ merchantId: merchant.merchantId, storeId });
}

function listUnfinished(world: World, request: ServerRequest): ServerAnswer {
  // The body may name another agent; otherwise the list is that of the agent who asks.
  const agentId = textField(request, 'agentId') || request.agentId;
  const pageSize = numberField(request, 'pageSize', 15);
  // Page 1 starts at row 0 and page 2, with the default size, at row 15.
  const first = (numberField(request, 'pageNo', 1) - 1) * pageSize;
  // filter returns a new array, so the sort does not reorder the world's own list. The total below
  // counts these rows before they are cut to a page.
  const rows = world.merchants
    .filter((merchant) => merchant.agentId === agentId && merchant.stage !== 'ACTIVE')
    .sort((a, b) => b.createdAt - a.createdAt);
  return ok({ response: rows.slice(first, first + pageSize).map(listRow), total: rows.length });
}

function countMerchants(world: World, { agentId, query }: ServerRequest): ServerAnswer {
  // The stage is the present one, while the periods go by the date of creation: a merchant created
  // last month and activated today counts for last month.
  const merchants = world.merchants.filter(
    (merchant) => merchant.agentId === agentId && merchant.stage === query.stage,
  );
  // Compares calendar units, not spans of time: just after midnight the count for today starts
  // again. Going back a month from 31 March lands on the last day of February, so the month before
  // is still the right one.
  const createdIn = (unit: 'day' | 'month', ago = 0) =>
    merchants.filter(({ createdAt }) => dayjs().subtract(ago, unit).isSame(createdAt, unit)).length;
  return ok({ today: createdIn('day'), currentMonth: createdIn('month'), lastMonth: createdIn('month', 1) });
}

/** A merchant from the phone check to activation. */
export const merchantAnswers: Service = (world) => ({
  'POST apis/merchant-onboarding/v3/fos-app/merchants/phone': (request) => {
    // A number that nobody has is a normal answer with merchantExists false, not a failure.
    const known = world.merchants.find(
      ({ phoneNumber }) => phoneNumber === textField(request, 'phoneNumber'),
    );
    return ok(
      known
        ? {
            merchantExists: true,
            merchantId: known.merchantId,
            active: known.stage === 'ACTIVE',
            createdAt: known.createdAt,
          }
        : { merchantExists: false },
    );
  },
  'POST apis/merchant-onboarding/v3/fos-app/merchants': (request) => createMerchant(world, request),
  'POST apis/merchant-onboarding/v3/fos-app/merchant/listing': (request) => listUnfinished(world, request),
  'GET apis/merchant-onboarding/v3/fos-app/merchants': ({ agentId }) =>
    ok(world.merchants.filter((merchant) => merchant.agentId === agentId).map(listRow)),
  'GET apis/merchant-onboarding/v3/fos-app/merchants/count': (request) => countMerchants(world, request),
  'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/drop': ({ params }) => {
    // Set directly, so a merchant can be dropped from any stage, an active one included.
    world.merchant(params.merchantId).stage = 'DROPPED';
    return ok();
  },
  'POST apis/merchant-onboarding/v2/merchants/:merchantId': ({ params, query, body }) =>
    // The device flows name a store and no flags; they read the stores too.
    ok(
      merchantRecord(world, world.merchant(params.merchantId), {
        stores: Boolean(query.storeId),
        ...readRecord(body, ''),
      }),
    ),
  'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId': (request) => {
    const merchant = world.merchant(request.params.merchantId);
    // An empty field means no change, here and in the three lines below, so a request can send
    // just what is new. It also means that a value cannot be cleared this way.
    merchant.name = textField(request, 'merchantName') || merchant.name;
    merchant.ownerName = textField(request, 'businessName') || merchant.ownerName;
    merchant.email = textField(request, 'email') || merchant.email;
    merchant.categoryId = readCategoryId(request.body) || merchant.categoryId;
    // All stores of a merchant share its category, so they are brought in line after every update.
    for (const store of world.storesOf(merchant.merchantId)) store.categoryId = merchant.categoryId;
    return ok();
  },
  'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/address': ({ params, body }) => {
    const address = readAddress(body);
    world.merchant(params.merchantId).address = address;
    // Only the first store moves along with the merchant. Without a store the values go to an
    // empty object that is thrown away.
    Object.assign(world.storesOf(params.merchantId)[0] ?? {}, { address, place: readPlace(body) });
    return ok();
  },
  'POST apis/merchant-onboarding/v1/zv/workflow/fos/init': (request) => {
    const merchant = world.merchant(field(request, 'merchantId'));
    advanceStage(merchant, ['BRANDING_ADDED'], 'VERIFICATION_INITIATED');
    // The stage is read after the attempt to advance, so the app learns where the merchant really
    // stands.
    return ok({ verificationId: world.nextId('verification-'), onboardingStage: merchant.stage });
  },
  // The outcome of a verification has been checked by the time that the agent asks.
  'GET apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/stage': ({ params }) => {
    const merchant = world.merchant(params.merchantId);
    // The question itself makes the last move: receiveVerification leaves the stage at RECEIVED,
    // and the first request after it answers PROCESSED.
    advanceStage(merchant, ['VERIFICATION_CALLBACK_RECEIVED'], 'VERIFICATION_CALLBACK_PROCESSED');
    return ok({ onboardingStage: merchant.stage });
  },
  'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/:storeId/activate': ({ params }) => {
    const merchant = world.merchant(params.merchantId);
    // Needs exactly this stage, which the photo of the sticker brings about. A second activation
    // is refused too, as the merchant is ACTIVE by then.
    if (merchant.stage !== 'QR_DOC_ADDED') return failure(400, 'DOC_MISSING', 'A step is missing');
    merchant.stage = 'ACTIVE';
    return ok({ message: `${merchant.name} can now take payments` });
  },
});

/** The host's verification of a merchant has ended, and has told the service of the identity and the account. */
export function receiveVerification(world: World, merchantId: string): void {
  const merchant = world.merchants.find((known) => known.merchantId === merchantId);
  // An unknown merchant ends here quietly, and so does a repeated call, since the first one has
  // moved the stage on.
  if (merchant?.stage !== 'VERIFICATION_INITIATED') return;
  merchant.stage = 'VERIFICATION_CALLBACK_RECEIVED';
  merchant.kycState = 'VERIFIED';
  // An account that is already set is kept. Otherwise the first linked one is used, the account at
  // Sample Bank.
  merchant.bankAccount ??= linkedAccountsOf(merchant)[0] ?? null;
}
