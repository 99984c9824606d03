/*
 * Answers which categories a merchant can have and to which store a scanned sticker belongs. The
 * category tree is served one level at a time: first the roots, then a node with its direct
 * children. A sticker leads to its store, and the store to its merchant.
 */
import { failure, notFound, ok } from '../../answers';
import type { ServerAnswer, Topic } from '../../types';
import { type CategoryNode, categoryPath, categoryTree } from '../../world/categories';
import { stickerText } from '../../world/merchants';
import { STICKERS } from '../../world/sampleMerchants';
import type { World } from '../../world/World';

/**
 * A node holds its whole subtree, so it is cut down to id and name before it is sent.
 */
const withoutChildren = ({ categoryNodeId, value }: CategoryNode): object => ({ categoryNodeId, value });

function qrCodeMapping(world: World, qrCodeId: string | undefined): ServerAnswer {
  const code = world.qrCodes.find((sticker) => sticker.qrCodeId === qrCodeId);
  // Asked before the mapping, so a disabled sticker is reported as disabled even if it has no
  // store.
  if (code?.isEnabled === false) {
    return failure(400, 'DISABLED_QR_CODE', 'This QR code has been disabled');
  }
  // A code that is not known at all gets the same answer as a sticker without a store.
  if (!code?.storeId) {
    return failure(400, 'UNMAPPED_QR_CODE', 'This QR code is not mapped to a merchant');
  }
  // The sticker holds only the ids of store and terminal; the merchant comes from the store.
  const { merchantId, storeId, name } = world.store(code.storeId);
  return ok({
    qrCodeId,
    mapping: {
      merchantId,
      storeId,
      terminalId: code.terminalId,
      store: { displayName: name },
      merchant: { phoneNumber: world.merchant(merchantId).phoneNumber },
    },
  });
}

/** What every flow asks about merchants: their categories, and whose a sticker is. */
export const merchantsTopic: Topic = {
  answers: (world) => ({
    'GET apis/merchant-onboarding/v3/fos-app/categoryTree/superCategories': () =>
      ok(categoryTree.map(withoutChildren)),
    'GET apis/merchant-onboarding/v3/fos-app/categoryTree/node/:nodeId': ({ params }) => {
      // The path ends with the node asked for. An empty path gives undefined, which is answered as
      // not found.
      const node = categoryPath(params.nodeId).at(-1);
      return node
        ? ok({ ...withoutChildren(node), children: node.children.map(withoutChildren) })
        : notFound('Category');
    },
    'GET apis/merchant-onboarding/v3/fos-app/qrcodes/:code': ({ params }) =>
      qrCodeMapping(world, params.code),
  }),
  codes: {
    'Stores and stickers': {
      'Store with a speaker': stickerText(STICKERS.lakshmi),
      'Store with two speakers': stickerText(STICKERS.noor),
      'Store with a card machine': stickerText(STICKERS.balaji),
      'Store without a device': stickerText(STICKERS.chai),
      'Store with pending KYC': stickerText(STICKERS.greenLeaf),
      'Store far away': stickerText(STICKERS.lakshmiFar),
      'Unused sticker': stickerText(STICKERS.unused),
      'Second unused sticker': stickerText(STICKERS.secondUnused),
      'Disabled sticker': stickerText(STICKERS.disabled),
    },
  },
};
