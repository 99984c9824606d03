/*
 * Drives the upload screen through its controller against a simulated backend, and judges it by
 * the requests sent, the toasts and the routes left open. Each test opens a store whose state
 * provides the photos and journey that it needs, then uploads, deletes, proceeds or goes back.
 * Requests can be made to fail, wait or give a fixed answer, which is how the overlapping and
 * failing cases are reached.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { closeErrorModal } from '../../../../test/errorModal';
import { openStore, pressLabelled, storeAt } from '../../../../test/openStore';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press, settle, topRoute, topRouteName } from '../../../../test/steps';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { MerchantContext } from '../../../context/MerchantContext';
import { readList } from '../../../utils/read';
import { storeImageTransfromer } from '../data/storeImageRecords';
import { ImageUploadController } from '../shared/ImageUploadController';
import { ImageUploadsCategoryTypes } from './ImageUploadsCategoryTypes';

const MAP = 'GET apis/merchant-onboarding/v2/fos-app/DocumentCategoryToDocumentTypeMap/:id';
const LIST = 'GET apis/merchant-onboarding/v2/fos-app/image-list/:id';
const UPLOAD = 'POST apis/merchant-onboarding/v1/workflow/image/upload';
const COMPLETE = 'POST apis/merchant-onboarding/v1/workflow/workflowStep/complete';

beforeEach(() => jest.useFakeTimers());

const images = () => ImageUploadController.getInstance();

/**
 * The screen is first rendered without a category, which raises an error modal. Once that is
 * closed, the step is opened through the controller, so it arrives with the parameters that the
 * app itself would pass.
 */
const start = async (storeId: string, open: () => void, from: string = ROUTERS.ReviewDetails) => {
  const store = await openStore(storeId);
  await renderScreen({
    route: ROUTERS.ImageUploadCategoryTypes,
    screen: ImageUploadsCategoryTypes,
    beneath: [from],
    params: { categoryEnum: '' },
  });
  await closeErrorModal();
  await act(async () => open());
  await settle();
  return store;
};

/**
 * The fallback is for a button that has gone: when one "Upload" is left, index 1 finds nothing and
 * the remaining button is pressed. With several left and none at the index, getByText throws.
 */
const upload = async (row: number) => {
  await act(async () => fireEvent.press(screen.getAllByText('Upload')[row] ?? screen.getByText('Upload')));
  await settle();
};

const proceed = async () => {
  fireEvent.press(screen.getByText('PROCEED'));
  await settle();
};

test('both steps stay with their store when another becomes current, and end on a hub that loads again', async () => {
  const { merchantId, storeId } = await start(storeAt('CREATED'), () =>
    images().navigateToBrandingImageUpload(true),
  );
  expect(screen.getByText('PROCEED')).toBeDisabled();
  // Switches both the current merchant context and the shared image context while the step is
  // open. The requests below must still carry the ids of the store that it was opened for.
  MerchantContext.setStoreId(STORES.chai);
  images().setStoreDetails({ merchantId: MERCHANTS.chai, storeId: STORES.chai });
  await upload(0);
  await upload(1);
  await proceed();
  // This upload belongs to the second step, which the completion of the first has opened.
  await upload(0);
  await proceed();

  expect(remote.requests(UPLOAD).map(({ form }) => [form.storeId, form.type])).toEqual([
    [storeId, 'EXTERIOR_PHOTOS'],
    [storeId, 'INTERIOR_PHOTOS'],
    [storeId, 'SHOP_SIGNAGE_PHOTOS'],
  ]);
  // Completions come in the order of the steps. The first lists its two photos; the second must
  // have exactly the four fields below, so no photo list.
  const [brand, proof] = remote.requests(COMPLETE);
  expect(brand?.record).toMatchObject({ mailboxPollTimeout: 300000 });
  expect(readList(brand?.body, 'workflowMeta.uploadedImageDataList')).toHaveLength(2);
  expect(proof?.body).toEqual({
    entityId: `${merchantId}_${storeId}`,
    entityType: 'MERCHANT',
    workflowType: 'ONBOARDING_IMAGE_UPLOAD',
    stepName: 'BusinessProofImageUploadWorkflowInitStep',
  });
  // The refresh parameter is what makes the hub load again; the upload screens themselves are gone
  // from the stack.
  expect(openRoutes()).toEqual([{ name: ROUTERS.ReviewDetails, params: { refresh: expect.any(String) } }]);
  expect(remote.world().merchant(merchantId).stage).toBe('BRANDING_ADDED');
});

// The journey is already completed, so the read on opening leads nowhere and the screen waits for
// "PROCEED". The hub is told through the handler and gets no refresh parameter.
test('a completed journey stays open for a review, and tells the hub', async () => {
  const postAssistedReviewHandler = jest.fn();
  const review = { isAssistedReview: true, assistedReviewStage: 'BRANDING_ADDED', postAssistedReviewHandler };
  await start(storeAt('MAPPED'), () => images().navigateToBrandingImageUpload(true, false, review));
  await proceed();
  expect(postAssistedReviewHandler).toHaveBeenCalledWith(true, 'BRANDING_ADDED');
  expect(openRoutes()).toEqual([{ name: ROUTERS.ReviewDetails }]);
});

// The journey was past this step from the start, so its place can't prove that the failed request
// got through. Both presses must therefore send a completion, and the handler must stay silent.
test('in a review of complete photos, a completion that has not got through is no success', async () => {
  const postAssistedReviewHandler = jest.fn();
  const review = { isAssistedReview: true, assistedReviewStage: 'BRANDING_ADDED', postAssistedReviewHandler };
  await start(storeAt('MAPPED'), () => images().navigateToBrandingImageUpload(true, false, review));
  remote.failEmpty(COMPLETE, 504);
  await proceed();
  await proceed();
  expect(remote.requests(COMPLETE)).toHaveLength(2);
  expect(postAssistedReviewHandler).not.toHaveBeenCalled();
});

// The second argument marks an added store, which changes where a finished journey leads.
test('an added store goes on to its sticker', async () => {
  await start(STORES.chai, () => images().navigateToBrandingImageUpload(true, true), ROUTERS.AddStoreDetails);
  await proceed();
  expect(topRouteName()).toBe(ROUTERS.AddStoreQR);
});

test('without the list of photos the button only loads again', async () => {
  remote.fail(LIST);
  await start(STORES.chai, () => images().navigateToBrandingImageUpload());
  // The photo list fails for the step's single load, which gives one toast.
  expect(remote.toasts()).toHaveLength(1);
  remote.restore(LIST);
  await proceed();
  // The press found a list missing, so it reloaded the photos and sent no completion.
  expect(remote.requests(COMPLETE)).toEqual([]);
  expect(screen.getAllByText('Image 1')).toHaveLength(2);
});

test('the screen stays busy until the list after a deletion has come; an approved photo has no bin', async () => {
  await start(STORES.lakshmi, () => images().navigateToBrandingImageUpload());
  expect(screen.getAllByLabelText(/^Delete/)).toHaveLength(2);
  // Held only after the first load, so it is the reload following the deletion that waits.
  const list = remote.hold(LIST);
  await pressLabelled('Delete Image 2');
  await settle();
  // The deletion itself has been answered by now; only the pending list keeps the button disabled.
  expect(screen.getByText('PROCEED')).toBeDisabled();
  list.answer();
  await settle();
  expect(screen.getByText('PROCEED')).toBeEnabled();
  expect(screen.getAllByLabelText(/^Delete/)).toHaveLength(1);
});

test('a photo that fails its verification leads to the examples; any other failure is a toast', async () => {
  await start(storeAt('CREATED'), () => images().navigateToBrandingImageUpload());
  // A cancelled camera gives no photo, so nothing is sent.
  remote.nextPicture('cancel');
  await upload(0);
  expect(remote.requests(UPLOAD)).toEqual([]);
  remote.fail(UPLOAD, 400, 'TOO_LARGE', 'The file is too large');
  await upload(0);
  // The only toast so far, which also shows that the cancelled camera gave none. This code isn't
  // among those for photo verification, so the service's message is shown.
  expect(remote.toasts()).toEqual(['The file is too large']);
  remote.restore(UPLOAD);
  remote.happen('The next shop photo fails its verification');
  await upload(0);
  // Pressing this opens the examples above the upload screen, closes the dialog and reloads the
  // rows.
  await press('RETAKE PHOTOS');
  await settle();
  expect(topRoute()).toMatchObject({
    name: ROUTERS.ImageUploadExamples,
    params: { examples: [{}, {}] },
  });
});

test('back is refused while the step is completed, and the service can ask for new photos', async () => {
  await start(STORES.chai, () => images().navigateToBrandingImageUpload());
  // Keeps the completion unanswered, so that the back press falls within the time in which back is
  // held.
  const completion = remote.hold(COMPLETE);
  await proceed();
  await act(async () => remote.pressBack());
  expect(remote.toasts()).toEqual([AppConstants.QC_AND_OQC.BACK_HANDLER_MSG]);
  // The completion succeeds and yet asks for new photos, so the dialog opens and no next step
  // follows.
  completion.answer({ success: true, data: { retryRequired: true } });
  await screen.findByText('Photo Verification Failed');
});

// The success field decides, not the HTTP status: the message is shown and the screen stays open.
test('a completion that is refused with status 200 is told and leads nowhere', async () => {
  await start(STORES.chai, () => images().navigateToBrandingImageUpload());
  remote.answer(COMPLETE, { success: false, message: 'Not now' });
  await proceed();
  expect(remote.toasts()).toEqual(['Not now']);
  expect(topRouteName()).toBe(ROUTERS.ImageUploadCategoryTypes);
});

// This store has no photos yet, so back opens the warning, and only its button leaves the screen.
test('leaving without a photo asks first', async () => {
  await start(storeAt('CREATED'), () => images().navigateToBrandingImageUpload());
  await act(async () => remote.pressBack());
  await press('GO BACK');
  expect(openRouteNames()).toEqual([ROUTERS.ReviewDetails]);
});

// Three first images across two categories show that the rows of both are kept side by side.
test('the preview shows both categories and changes nothing', async () => {
  await start(STORES.chai, () => images().navigateToImagePreview());
  expect(screen.getAllByText('Image 1')).toHaveLength(3);
  expect(screen.getAllByText('Upload')[0]).toBeDisabled();
  expect(screen.queryByText('PROCEED')).toBeNull();
  expect(screen.queryByLabelText(/^Delete/)).toBeNull();
});

// The request fails for both categories, yet closing one modal is enough to get back to the hub.
test('without the document types one error shows, and closing it leaves', async () => {
  remote.fail(MAP);
  await start(STORES.chai, () => images().navigateToImagePreview());
  await closeErrorModal();
  expect(openRouteNames()).toEqual([ROUTERS.ReviewDetails]);
});

// The separator stays when both of its sides are empty, and missing notes become an empty text.
test('a photo without uploader or date shows neither', () => {
  expect(storeImageTransfromer([{ imageState: 'REJECTED' }])).toMatchObject([{ subtitle: ' | ', notes: '' }]);
});
