/*
 * Keeps the photos and documents of stores in the world's one document list, which every answer
 * here reads or changes. Uploads add a record and may move the merchant's stage, a deletion takes
 * one out, and the summary and lists filter by store. A download is answered with a picture made
 * for the document's address.
 */
import { deploymentSettings } from '../../../../src/constants/deploymentSettings';
import { readText } from '../../../../src/utils/read';
import { notFound, ok } from '../../answers';
import { pictureFor } from '../../pictures';
import type { Service } from '../../types';
import { addDocument, advanceStage, documentsOf } from './records';

/**
 * The summary has a key for each of these, false when the store has no such document; other
 * categories are not in it.
 */
const SUMMED_UP = ['QR_CODE', 'ID_PROOF', 'BRAND_IMAGE', 'BUSINESS_DOCUMENT'];

/** A store's photos and documents. The last of the shop photos, and a photo of the sticker, move the stage. */
export const documentAnswers: Service = (world) => {
  const documentsIn = (storeId: unknown) =>
    documentsOf(world).filter((document) => document.storeId === storeId);
  return {
    'GET apis/merchant-onboarding/v3/fos-app/documents/summary/:merchantId': ({ query }) =>
      ok(
        Object.fromEntries(
          SUMMED_UP.map((kind) => [
            kind,
            documentsIn(query.storeId).some(({ category }) => category === kind),
          ]),
        ),
      ),
    'GET apis/merchant-onboarding/v3/fos-app/documents/list-document/:merchantId': ({ query, queryLists }) =>
      ok(documentsIn(query.storeId).filter(({ category }) => queryLists.category?.includes(category))),
    'GET apis/merchant-onboarding/v3/fos-app/images': () => ok(documentsOf(world)),
    'POST apis/merchant-onboarding/v3/fos-app/documents/upload': ({ form }) => {
      const merchant = world.merchant(form.merchantId);
      const { id, category } = addDocument(
        world,
        world.store(form.storeId),
        readText(form, 'category'),
        readText(form, 'type'),
      );
      // A sticker's photo moves the stage whether or not the form asks for it. For other
      // categories the form has to say so with the text 'true', as with the last shop photo.
      if (category === 'QR_CODE') {
        advanceStage(merchant, ['MAPPED'], 'QR_DOC_ADDED');
      } else if (form.stageUpdate === 'true') {
        // DROPPED is among the stages to leave, so new shop photos bring a dropped merchant back
        // into onboarding.
        advanceStage(merchant, ['CREATED', 'DROPPED'], 'BRANDING_ADDED');
      }
      return ok([id]);
    },
    'DELETE apis/merchant-onboarding/v3/fos-app/documents/:docId': ({ params }) => {
      // findIndex gives -1 for an unknown id. Without the check below, splice would count from the
      // end and remove the last document.
      const place = documentsOf(world).findIndex(({ id }) => id === params.docId);
      if (place < 0) return notFound('Document');
      documentsOf(world).splice(place, 1);
      return ok();
    },
    'GET apis/merchant-onboarding/v3/fos-app/documents/download/:docId': ({ params }) => ({
      status: 200,
      body: pictureFor(`${deploymentSettings.DOCSTORE_HOST.stage}/${params.docId}`),
    }),
  };
};
