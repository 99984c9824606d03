/*
 * Frames the list of pending merchants with a title bar and handles the way back, while loading
 * and resuming are left to the list itself.
 */
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { useAppDispatch } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { clearMerchantDetails } from '../shared/actions/currentMerchantSetters';
import { PendingMerchantList } from '../shared/PendingMerchantList';
/** The merchants that the agent has left half onboarded. */
export const PendingOnboarding = () => {
  const dispatch = useAppDispatch();
  // Clears the current merchant before going back, so that one resumed from this list doesn't
  // remain current on the screen beneath.
  useOnTopBackHandler(() => {
    dispatch(clearMerchantDetails());
    NavigationHelper.goBack();
  });
  return (
    <Page>
      <RootAppBar title={AppConstants.PENDING_ONBOARDING_HEADER} hideClose />
      <PendingMerchantList />
    </Page>
  );
};
