/*
 * Answers for sectors, shop categories, QR codes and help requests, and takes in the merchant
 * passcode routes. Most answers are computed from the seed data; just the SOS ticket draws a new
 * id from the world.
 */
import { failure, notFound, ok } from '../answers';
import { type CategoryNode, categoryTree } from '../seed/categories';
import { merchants } from '../seed/merchants';
import { HOME } from '../seed/places';
import type { Service } from '../server';
import { merchantPasscode } from './merchantPasscode';

const sectors = [
  {
    sectorId: 'BLR-KORAMANGALA-05',
    totalNumberOfMerchantInSector: 212,
    dailyActiveMerchant: 148,
    monthlyActiveMerchant: 190,
  },
];

/** About four kilometres either way. */
const SECTOR_SIZE = 0.035;

export const merchantOnboarding: Service = (world) => ({
  ...merchantPasscode(world),
  'GET apis/merchant-onboarding/v1/users/validate/sector': ({ query }) => {
    // Both distances must be under the limit, so the sector is a square round `HOME`. A latitude
    // of 12.96 is 0.0248 away and inside; 12.98 is 0.0448 away and outside. A missing coordinate
    // becomes NaN, fails the comparison and counts as outside.
    const isInside =
      Math.abs(Number(query.latitude) - HOME.latitude) < SECTOR_SIZE &&
      Math.abs(Number(query.longitude) - HOME.longitude) < SECTOR_SIZE;
    // Being outside is an answer, not an error, hence status 200.
    return isInside ? ok() : { status: 200, body: { success: false } };
  },
  'GET apis/merchant-onboarding/v3/fos-app/merchant/sector': () => ok(sectors),
  'GET apis/merchant-onboarding/v3/fos-app/categoryTree/superCategories': () =>
    ok(categoryTree.map(withoutChildren)),
  'GET apis/merchant-onboarding/v3/fos-app/categoryTree/node/:nodeId': ({ params }) => {
    const node = findNode(categoryTree, params.nodeId);
    // Sends one level of children without their own, so the caller asks again for each node it
    // opens.
    return node
      ? ok({ ...withoutChildren(node), children: node.children.map(withoutChildren) })
      : notFound('Category');
  },
  'GET apis/merchant-onboarding/v3/fos-app/qrcodes/:code': ({ params }) => qrCodeMapping(params.code),
  'GET apis/merchant-onboarding/v1/agent/ticket/hash': ({ agentId }) => ok({ hashedId: `hash-${agentId}` }),
  'POST apis/merchant-onboarding/v1/fos-app/helpdesk/sos': () => ok({ ticketId: world.nextId('SOS-') }),
});

/** The one payment code that is on a shop's wall: that of the first merchant's first store. */
const MAPPED_QR_CODE = 'Q100200300';

function qrCodeMapping(code: string | undefined) {
  const [merchant] = merchants;
  const [store] = merchant?.stores ?? [];
  // The check of merchant and store covers empty seed lists, for which every code is unmapped.
  if (code !== MAPPED_QR_CODE || !merchant || !store) {
    return failure(400, 'UNMAPPED_QR_CODE', 'This QR code is not mapped to a merchant');
  }
  return ok({
    qrCodeId: code,
    mapping: {
      merchantId: merchant.merchantId,
      storeId: store.storeId,
      store: { displayName: store.name },
      merchant: { phoneNumber: merchant.phoneNumber },
    },
  });
}

const withoutChildren = ({ categoryNodeId, value }: CategoryNode): object => ({ categoryNodeId, value });

/**
 * Searches depth first: a node is compared before its children, and a whole branch is finished
 * before the next sibling. The first match ends the search at every level.
 */
function findNode(nodes: CategoryNode[], nodeId: string | undefined): CategoryNode | undefined {
  for (const node of nodes) {
    const found = node.categoryNodeId === nodeId ? node : findNode(node.children, nodeId);
    if (found) {
      return found;
    }
  }
  return undefined;
}
