/*
 * Lets the agent pick a new business type, shop category and sub-category for one merchant. The
 * merchant and its stored choice are kept from the first render; the loading of the lists and the
 * pickers then both report through the same callback, which merges their fields into the choice.
 * The button opens up once the choice is whole and differs from the stored one. Saving sends the
 * whole merchant record with the chosen ids laid over it, and only a successful answer updates the
 * app's store, shows the toast and leads away from the screen.
 */
import { useCallback, useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { Page } from '../../../components/layout/Page';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { AppConstants } from '../../../constants/AppConstants';
import { dismissKeyboard } from '../../../host/keyboard';
import { showShortToast } from '../../../host/toast';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { followUp } from '../../../routing/followUp';
import { wayOut } from '../../../routing/wayOut';
import type { RootState } from '../../../store/rootReducer';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { Loader } from '../../../uikit/status/Loader';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { deepCompareObjects } from '../../../utils/object';
import { clearCategoryDetails } from '../../onboarding/shared/actions/categoryActions';
import { updateCurrentMerchantDetails } from '../../onboarding/shared/actions/currentMerchantActions';
import { loadCurrentMerchantDetails } from '../../onboarding/shared/actions/currentMerchantSetters';
import { CategoryPickers } from '../../onboarding/shared/categories/CategoryPickers';
import type { CategoryChoice, OnCategoryChange } from '../../onboarding/shared/categories/categoryChoice';
import {
  categoryNamesOf,
  loadCategoryLists,
  storedCategoryChoice,
} from '../../onboarding/shared/categories/categoryChoice';

const Pickers = styled.View`
  padding: 0 ${Spacing.S16}px;
`;

/** The nodes' ids under the names of the merchant record. A level without a choice is absent. */
const chosenIds = (choice: CategoryChoice) => ({
  superCategory: choice.superCategoryId || undefined,
  category: (choice.category && choice.categoryId) || undefined,
  subCategory: (choice.subCategory && choice.subCategoryId) || undefined,
});

/** A list is also empty after a failed load: the choice is whole only where the tree is known to end. */
const isWhole = (choice: CategoryChoice, lists: RootState['categories']): boolean => {
  // An id alone does not count for the two lower levels: chosenIds drops it when choice.category
  // or choice.subCategory is falsy.
  const { superCategory, category, subCategory } = chosenIds(choice);
  const reachesTheEnd =
    choice.subCategory === null || (subCategory !== undefined && lists.subCategory.length > 0);
  // A category must be chosen exactly when its list has entries. For a business type without
  // categories, the id is undefined and the list empty, so false === false passes, and subCategory
  // must then be null. Only null passes without a sub-category list; undefined or an empty string
  // does not.
  return (
    superCategory !== undefined && (category !== undefined) === lists.category.length > 0 && reachesTheEnd
  );
};

/** Changes the business type, shop category and sub-category of the merchant that is current as the screen opens. */
export const CategoryUpdate = () => {
  const dispatch = useAppDispatch();
  const life = useScreenLife();
  const lists = useAppSelector((state) => state.categories);
  const isLoading = useIsRequestRunning();
  // useState keeps the value of the first render, so a later change of the current merchant does
  // not switch the one being edited.
  const [merchant] = useState(useAppSelector((state) => state.currentMerchantDetails));
  const [stored] = useState(() => storedCategoryChoice(merchant));
  const [choice, setChoice] = useState(stored);
  const [isSaving, runOnce] = useOneAtATime();

  // Merging into the last choice keeps fields from two calls that arrive before a render. The
  // empty dependency list keeps the callback's identity, which the effect below depends on.
  const change: OnCategoryChange = useCallback((fields) => setChoice((last) => ({ ...last, ...fields })), []);
  useEffect(() => {
    dispatch(loadCategoryLists(stored, change));
    return () => dispatch(clearCategoryDetails());
  }, [dispatch, stored, change]);

  const leave = () => {
    // A save can be answered when another screen is already in front, and that screen's keyboard
    // must stay open.
    if (life.isOnTop) dismissKeyboard();
    wayOut(life);
  };
  useOnTopBackHandler(leave);

  // The order of the spreads matters. chosenIds has all three keys even where the value is
  // undefined, so an old sub-category of the merchant is overwritten and does not survive under a
  // new category that has none.
  const submitDetails = () => {
    // The service takes the whole merchant.
    const record = { ...merchant.merchantDetails, ...chosenIds(choice) };
    const names = { ...merchant.categoryDetails, ...categoryNamesOf(choice) };
    return dispatch(
      updateCurrentMerchantDetails(record, merchant.merchantId, () => {
        dispatch(loadCurrentMerchantDetails(record, names));
        showShortToast(AppConstants.SERVICE_FLOW_CHANGES_SUCCESS);
        followUp(life, leave, '');
      }),
    );
  };
  // Ids are compared, not whole choices: picking another category and then the stored one again
  // disables the button once more.
  const submitButtonDisabled =
    !isWhole(choice, lists) || deepCompareObjects(chosenIds(choice), chosenIds(stored));

  return (
    <Page>
      <RootAppBar title="Update Category" onBackPress={leave} onClosePress={leave} />
      {isLoading || isSaving ? (
        <Loader />
      ) : (
        <>
          <KefScrollView>
            <Pickers>
              <CategoryPickers choice={choice} onChange={change} />
            </Pickers>
          </KefScrollView>
          <FullWidthFooterButton
            buttonTitle={AppConstants.BUTTON_PROCEED}
            disabled={submitButtonDisabled}
            buttonPress={() => void runOnce(submitDetails)}
          />
        </>
      )}
    </Page>
  );
};
