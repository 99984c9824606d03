/*
 * Walks through photo approval from the list of categories over the document types to the verdict
 * on a photo, with the real screens and a simulated service. The tests tap texts as an agent
 * would, while the remote control makes requests fail, wait or lose their answer. They check what
 * is sent, which screen is on top and which toasts appear, above all where a load or a verdict
 * goes wrong.
 */
import { act, screen } from '@testing-library/react-native';
import { approvalOptions } from '../../../../dev/backend/topics/storeImages/approvalOptions';
import { AGENT } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import { closeErrorModal } from '../../../../test/errorModal';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { nth, settle, tap, topRouteName } from '../../../../test/steps';
import { sampleIds, startAsAgent, storeSettings } from '../../../../test/storeSteps';
import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import { reloadOpenLists } from '../../../routing/followUp';
import { readList, readText } from '../../../utils/read';
import { ImageApprovalCategories } from '../categories/ImageApprovalCategories';
import { ImageApprovalsController } from '../shared/ImageApprovalsController';
import { ImageApprovalsCategoryTypes } from './documentTypes/ImageApprovalsCategoryTypes';
import { ImageApproval } from './verdict/ImageApproval';

const LIST = 'GET apis/merchant-onboarding/v2/fos-app/image-list/:id';
const VERDICT = 'PUT apis/merchant-onboarding/v1/workflow/imageStatus/change';
const COMPLETE = 'POST apis/merchant-onboarding/v1/workflow/workflowStep/complete';
const chai = sampleIds('chai');
const controller = () => ImageApprovalsController.getInstance();

// Set before anything renders, so timers that the screens start are fake ones.
beforeEach(() => jest.useFakeTimers());

/**
 * The store has to be in the shared controller before the first screen renders. The other two
 * screens are registered as well, so taps can really lead from one to the next.
 */
const start = async (store: object = chai, meta: unknown = approvalOptions[0]) => {
  controller().setStoreDetails(store);
  await renderScreen({
    route: ROUTERS.ImageApprovalCategories,
    screen: ImageApprovalCategories,
    beneath: [ROUTERS.StoreDetail],
    params: { title: 'Photo Approval', meta },
    others: {
      [ROUTERS.ImageApprovalsCategoryTypes]: ImageApprovalsCategoryTypes,
      [ROUTERS.ImageApproval]: ImageApproval,
    },
  });
  await settle();
};

/**
 * The score of 82 is what the evaluation shows as "82 / 100", and the ids 1, 2 and 3 are expected
 * back in the verdict's idfySelectionConfig.
 */
const analysed = (mccMatched: boolean) => ({
  ...chai,
  storeImageAdditionalAttributes: {
    idfyShopImageAnalysisResponse: {
      confidenceScore: 82,
      mccMatched,
      superCategoryId: 1,
      categoryId: 2,
      subCategoryId: 3,
    },
  },
});

test.each([false, true])(
  'a verified category shows its status; all stays with its store (v2: %s)',
  async (storeDetailsv2Enabled) => {
    storeSettings(StoreConfig.clazz.getInstance(), { storeDetailsv2Enabled });
    await start();
    for (const text of ['OQC', 'Image 1', 'APPROVE', 'Name matches', 'SUBMIT']) {
      // Before every tap the shared controller is pointed at another store. The requests below
      // must still carry the ids of the store the screens were opened with.
      controller().setStoreDetails(sampleIds('noor'));
      await tap(text);
    }
    // Only "Name matches" was tapped, so cbsNameCheck is true and the other two checks are sent as
    // false.
    expect(remote.lastRequest(VERDICT)?.body).toEqual({
      ...chai,
      documentType: 'SHOP_DOCUMENT_PHOTOS',
      workflowType: 'BUSINESS_PROOF_IMAGE_VERIFICATION',
      stepName: 'ImageVerificationStep',
      imageId: `document-${chai.storeId}4`,
      sectorId: '',
      stageUpdate: true,
      displayState: 'APPROVED',
      reason: [],
      imageReviewDetailMeta: {
        businessProofImageReviewDetail: {
          merchantAddressCheck: false,
          cbsNameCheck: true,
          mobileNumberCheck: false,
        },
      },
    });
    expect(screen.getByText(/^Approved: /)).toBeOnTheScreen();

    await tap('DONE');
    // Photos are sent along only for the two upload workflows, and this step is a verification.
    expect(remote.lastRequest(COMPLETE)?.body).not.toHaveProperty('workflowMeta');
    expect(screen.getByText('Verified')).toBeOnTheScreen();
    await act(async () => remote.pressBack());
    // Going back hands the screen beneath an isRefresh param, as a photo has been judged since it
    // was opened.
    expect(openRoutes()).toEqual([{ name: ROUTERS.StoreDetail, params: { isRefresh: expect.any(String) } }]);
  },
);

// No answer arrives, yet the photo shows the wanted status afterwards. The screen therefore closes
// as after a success, without a second request and without a toast.
test('a verdict whose answer was lost counts, once the photo shows it', async () => {
  await start();
  await tap('OQC');
  remote.loseAnswer(VERDICT);
  await tap('Image 1', 'APPROVE', 'Name matches', 'SUBMIT');
  expect(topRouteName()).toBe(ROUTERS.ImageApprovalsCategoryTypes);
  expect(remote.requests(VERDICT)).toHaveLength(1);
  expect(remote.toasts()).toEqual([]);
});

// The counterpart of the test above: the first rejection already gave the photo its status, so
// that status cannot prove that the second one was taken. The screen stays and the error is shown.
test('a failed second rejection is no success, though the photo is rejected already', async () => {
  await start();
  await tap('OQC');
  await tap('Image 1', 'REJECT', 'Blurred photo', 'SUBMIT');
  remote.fail(VERDICT);
  await tap('Image 1', 'REJECT', 'Another shop', 'SUBMIT');
  expect(topRouteName()).toBe(ROUTERS.ImageApproval);
  expect(remote.toasts()).toEqual(['It did not work']);
});

test('an analysis asks for an evaluation, and one that matches leaves only the rejection', async () => {
  await start(analysed(true));
  await tap('QC');
  // No evaluation has been picked yet, so this tap only brings the toast. APPROVE is disabled
  // because the analysis says that the category matches.
  await tap(nth('Image 1', 0), 'REJECT');
  expect(remote.toasts()).toEqual(['Please Select Evaluation either Agent or IDFY']);
  expect(screen.getByText('APPROVE')).toBeDisabled();
  // Tapping the score picks IDFY as the evaluation. The reasons are tapped with "Another shop"
  // first but sent with BLURRED_IMAGE first, so their order does not follow the taps.
  await tap('82 / 100', 'REJECT', 'Another shop', 'Blurred photo', 'SUBMIT');
  expect(remote.lastRequest(VERDICT)?.body).toMatchObject({
    reason: ['BLURRED_IMAGE', 'INCORRECT_LOCATION'],
    selectEvalution: 'IDFY',
    idfySelectionConfig: { superCategoryId: 1, categoryId: 2, subCategoryId: 3 },
  });
});

test('the chips wait for the answer, and only a verdict that was taken leads to the next photo', async () => {
  await start();
  // Holding the answer back keeps the verdict under way while the chips are checked.
  const verdict = remote.hold(VERDICT);
  const approve = ['APPROVE', 'Clear photo', 'SUBMIT'];
  await tap('QC');
  await tap(nth('Image 2', 0), ...approve);
  expect(screen.getByText('REJECT')).toBeDisabled();
  expect(screen.getByText('APPROVE')).toBeDisabled();
  // The service answers but declines. Its message becomes the toast and the same photo stays open.
  verdict.answer({ success: false, message: 'Not now' });
  await settle();
  expect(remote.toasts()).toEqual(['Not now']);
  remote.restore(VERDICT);
  // The chips are tapped twice over: the first round repeats the declined verdict, and the second
  // falls on the photo that follows.
  await tap(...approve, ...approve);
  // The first id appears twice, for the declined and the accepted verdict; the third shows that
  // only the accepted one moved on, here into the next document type.
  const ids = [`shop-${chai.storeId}3`, `shop-${chai.storeId}3`, `interior-${chai.storeId}0`];
  expect(remote.requests(VERDICT).map(({ body }) => readText(body, 'imageId'))).toEqual(ids);
});

test('the photos stay when they cannot be read anew after a verdict that the agent has not waited for', async () => {
  await start();
  await tap('OQC');
  // Every request made so far is set to fail, so whichever of them the reload repeats gets no
  // data.
  for (const { method, path } of remote.requests()) remote.fail(`${method} ${path}`);
  await settle(reloadOpenLists);
  await settle();
  expect(topRouteName()).toBe(ROUTERS.ImageApprovalsCategoryTypes);
  // The provider had its photo list already, so the failed reload changes nothing and raises no
  // error that leads away.
  expect(screen.getByText('Image 1')).toBeOnTheScreen();
});

test('without the list no photo is called missing, and "DONE" only loads again', async () => {
  remote.fail(LIST);
  // BRAND_IMAGE_UPLOAD is one of the workflows whose completion carries the photos, which the last
  // part of this test relies on.
  await start(chai, {
    categories: [{ category: 'OQC', categoryENUM: 'BUSINESS_PROOF', workFlowType: 'BRAND_IMAGE_UPLOAD' }],
  });
  await tap('OQC');
  expect(remote.toasts()).toHaveLength(1);
  expect(screen.queryByText('No image uploaded')).toBeNull();
  remote.restore(LIST);
  // hasImageList is still false after the failure, so the button loads again and must not complete
  // a step whose photos nobody has seen.
  await tap('DONE');
  expect(remote.requests(COMPLETE)).toEqual([]);
  // With the list there, the two document types without a photo are named as such.
  expect(screen.getAllByText('No image uploaded')).toHaveLength(2);

  // A failing completion keeps the screen open, while its request can still be inspected: it holds
  // the one photo that exists, under its document type.
  remote.fail(COMPLETE);
  await tap('DONE');
  expect(readList(remote.lastRequest(COMPLETE)?.body, 'workflowMeta.uploadedImageDataList')).toEqual([
    { imageId: `document-${chai.storeId}4`, documentType: 'SHOP_DOCUMENT_PHOTOS' },
  ]);
  expect(topRouteName()).toBe(ROUTERS.ImageApprovalsCategoryTypes);
});

// Both cases end before the photos are asked for, since the photo list is requested only after the
// document types have come.
test.each([
  ['an unknown category', 'GONE'],
  ['a category without its code', undefined],
])('%s shows an error that leads back to the list', async (_case, categoryENUM) => {
  await start(chai, { categories: [{ category: 'QC', categoryENUM }] });
  await tap('QC');
  await closeErrorModal();
  expect(topRouteName()).toBe(ROUTERS.ImageApprovalCategories);
  expect(remote.requests(LIST)).toEqual([]);
});

// An empty store has no ids to ask with, so the very first screen shows the error and closes
// before any request.
test('without a store nothing is asked', async () => {
  await start({});
  await closeErrorModal();
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
  expect(remote.requests()).toEqual([]);
});

// The photo can be deleted only in the first row, where it belongs to the signed-in agent and is
// not approved. The second row fails on the state, the third on the owner.
test.each([
  [{ agentId: AGENT }, true],
  [{ agentId: AGENT, storeImageState: 'APPROVED' }, false],
  [{ agentId: 'OTHER' }, false],
])('a photo with %j offers "DELETE": %s', async (fields, isOffered) => {
  // The agent has to be signed in before the screens open, as the photo's agentId is compared with
  // theirs.
  await startAsAgent();
  remote.answer(LIST, { success: true, data: [{ id: 'own', type: 'SHOP_DOCUMENT_PHOTOS', ...fields }] });
  await start();
  await tap('OQC', 'Image 1');
  expect(screen.queryByText('DELETE') !== null).toBe(isOffered);
});
