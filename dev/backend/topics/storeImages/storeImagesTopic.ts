/*
 * Plays the server side of taking shop photos and having them reviewed. An upload adds a document,
 * documentTypeMap tells whether more photos are needed, and completeStep closes the step, after
 * which the journey answer names the next one or reports completion. Finished steps and armed
 * mishaps are kept per world, next to the verdicts and image attributes that the review functions
 * change. The switches under "outside" arm a mishap that the next matching request uses up.
 */
import { ownEntry } from '../../../../src/utils/object';
import { readText } from '../../../../src/utils/read';
import { failure, notFound, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest, Topic } from '../../types';
import type { Store } from '../../world/merchants';
import { sampleStores } from '../../world/sampleMerchants';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { addDocument, advanceStage, documentsOf } from '../onboarding/records';
import { approvalOptions } from './approvalOptions';
import { completeVerification, recordVerdict } from './photoReview';
import { imageAttributesOf, PHOTO_CATEGORIES, storePhotosOf } from './storePhotos';

/**
 * The limit holds per document type within a store, and rejected photos do not count towards it.
 */
const MOST_PHOTOS_OF_A_TYPE = 3;

const ONBOARDING_JOURNEY = 'ONBOARDING_IMAGE_UPLOAD';
const BRAND_STEP = 'BrandImageUploadWorkflowInitStep';
const PROOF_STEP = 'BusinessProofImageUploadWorkflowInitStep';

/**
 * Maps an upload step to the category whose status it resets. Two step names lead to
 * BUSINESS_PROOF, and a step that is not listed changes no status.
 */
const CATEGORY_OF_STEP: Record<string, string> = {
  [BRAND_STEP]: 'BRAND_IMAGE',
  [PROOF_STEP]: 'BUSINESS_PROOF',
  BusinessProofImageUpload: 'BUSINESS_PROOF',
  SaleabilityImageUpload: 'EDC',
};

/**
 * The order matters, as nextStepOf offers the first step that is not done. Workflows other than
 * the onboarding consist of the brand step alone.
 */
const stepsOf = (workflowType: string): string[] =>
  workflowType === ONBOARDING_JOURNEY ? [BRAND_STEP, PROOF_STEP] : [BRAND_STEP];

/** "store/workflow/step". The sample stores that start with photos have their onboarding's steps behind them. */
const doneSteps = state(
  (world) =>
    new Set(
      sampleStores()
        .filter(({ storeId }) => documentsOf(world).some(({ id }) => id.endsWith(`-${storeId}0`)))
        .flatMap(({ storeId }) =>
          stepsOf(ONBOARDING_JOURNEY).map((step) => `${storeId}/${ONBOARDING_JOURNEY}/${step}`),
        ),
    ),
);

/** What the service's photo verification is going to find. */
const mishaps = state(() => new Set<'upload' | 'completion'>());

/**
 * The store id is the second part of an entity id joined by underscores: 'M1_S1' gives 'S1'.
 */
const storeOfEntity = (world: World, entityId = ''): Store => world.store(entityId.split('_')[1]);

/**
 * Undefined means that the whole workflow is done. The key must be built just as in completeStep
 * and doneSteps, or finished steps would be offered again.
 */
const nextStepOf = (world: World, { storeId }: Store, workflowType: string): string | undefined =>
  stepsOf(workflowType).find((step) => !doneSteps(world).has(`${storeId}/${workflowType}/${step}`));

function documentTypeMap(world: World, store: Store, category: string): ServerAnswer {
  const rules = ownEntry(PHOTO_CATEGORIES, category);
  if (!rules) return notFound('Category');
  // Leaving out rejected photos makes room for new ones and stops them from satisfying a required
  // type.
  const photos = storePhotosOf(world, store, category).filter(({ imageState }) => imageState !== 'REJECTED');
  const countOf = (documentType: string) => photos.filter(({ type }) => type === documentType).length;
  // A count of 0 is falsy, so every(countOf) demands at least one photo of each type. Two exterior
  // photos and no interior one block BRAND_IMAGE, while a single CATALOG photo is enough for
  // BUSINESS_PROOF. With three photos of a type, its upload is closed.
  return ok({
    documentTypeImageDetails: rules.types.map((documentType) => ({
      documentType,
      allowImageUpload: countOf(documentType) < MOST_PHOTOS_OF_A_TYPE,
    })),
    allowProceed: rules.needsEach ? rules.types.every(countOf) : photos.length > 0,
  });
}

function completeStep(world: World, request: ServerRequest): ServerAnswer {
  const store = storeOfEntity(world, textField(request, 'entityId'));
  const workflowType = textField(request, 'workflowType');
  const stepName = textField(request, 'stepName');
  // Reviews and uploads complete their steps through the same request. The review is tried first,
  // so it neither uses up an armed mishap nor marks an upload step as done.
  if (completeVerification(world, store, workflowType)) return ok({ retryRequired: false });
  // Set.delete returns true only if the entry was there, so the mishap strikes once. Returning
  // here leaves the step open, and the journey offers it again.
  if (mishaps(world).delete('completion')) return ok({ retryRequired: true });

  doneSteps(world).add(`${store.storeId}/${workflowType}/${stepName}`);
  const category = ownEntry(PHOTO_CATEGORIES, ownEntry(CATEGORY_OF_STEP, stepName) ?? '');
  // New photos need a new review, so this also overwrites an earlier VERIFIED or REJECTED.
  if (category) imageAttributesOf(world, store.storeId)[category.title] = 'PENDING';
  // The step has to be in doneSteps before this test. After the brand step alone, nextStepOf still
  // returns the proof step and the merchant's stage stays as it is.
  if (workflowType === ONBOARDING_JOURNEY && !nextStepOf(world, store, workflowType)) {
    advanceStage(world.merchant(store.merchantId), ['CREATED', 'DROPPED'], 'BRANDING_ADDED');
  }
  return ok({ retryRequired: false });
}

/** A store's photos by category, the journeys in which they are taken, and their review. */
export const storeImagesTopic: Topic = {
  answers: (world) => ({
    'GET apis/merchant-onboarding/v2/fos-app/DocumentCategoryToDocumentTypeMap/:merchantId': ({ query }) =>
      documentTypeMap(world, world.store(query.storeId), query.category ?? ''),

    'GET apis/merchant-onboarding/v2/fos-app/image-list/:merchantId': ({ query }) =>
      ok(storePhotosOf(world, world.store(query.storeId), query.category ?? '')),

    'POST apis/merchant-onboarding/v1/workflow/image/upload': ({ form }) => {
      // The refusal comes before addDocument, so a refused photo leaves no document behind.
      if (mishaps(world).delete('upload'))
        return failure(400, 'BRAND_IMAGE_VALIDATION_ERROR', 'No shop is in the photo');
      // The answer is a list, although one request adds one document.
      return ok([
        addDocument(world, world.store(form.storeId), readText(form, 'category'), readText(form, 'type')).id,
      ]);
    },

    'POST apis/merchant-onboarding/v1/workflow/workflowStep/complete': (request) =>
      completeStep(world, request),

    'PUT apis/merchant-onboarding/v1/workflow/imageStatus/change': (request) => recordVerdict(world, request),

    'PUT apis/merchant-onboarding/v3/fos-app/documents/image-status': (request) =>
      recordVerdict(world, request),

    'GET apis/merchant-onboarding/v1/workflow/journey/:entityId/:workflowType': ({ params }) => {
      // Asking does not move the journey on; it advances when completeStep records a step.
      const stepName = nextStepOf(world, storeOfEntity(world, params.entityId), params.workflowType ?? '');
      return ok(
        stepName
          ? { status: 'IN_PROGRESS', nextWorkflowTemplateStep: { stepName } }
          : { status: 'COMPLETED' },
      );
    },
  }),

  settings: { StoreServiceConfig: { approvalOptions } },

  switches: {
    'Photo review card by card': { StoreImageConfig: { killSwitchNewImageApprovalFlow: true } },
    'Older shop-photo page in the service menu': { StoreImageConfig: { killSwitchNewImageUploadFlow: true } },
  },

  outside: {
    'The next shop photo fails its verification': (world) => {
      // The mishaps form a set, so arming the same one twice before an upload still refuses just
      // one.
      mishaps(world).add('upload');
      return 'The next upload of a shop photo will be refused.';
    },
    'The next set of shop photos must be retaken': (world) => {
      mishaps(world).add('completion');
      return 'The next "PROCEED" on a photo step will ask for new photos.';
    },
  },
};
