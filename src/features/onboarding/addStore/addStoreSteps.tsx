/*
 * Turns onboarding pages into the steps of adding a further store by giving each page a handler
 * for its finishing press. Control runs from the address form, which creates the store, over
 * photos and stickers to the competition's QR codes, and then out of the flow. The store's ids
 * reach the photo step as route params; that step makes the store current, and the last one reads
 * the ids from the loaded store details.
 */
import type { ComponentType, ReactNode } from 'react';
import { useLayoutEffect } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { showLongToast } from '../../../host/toast';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { readText } from '../../../utils/read';
import type { AddAddressParams } from '../address/AddAddressProvider';
import { makeStoreCurrent } from '../shared/actions/currentMerchantSetters';
import { updatePageType } from '../shared/actions/qrListActions';
import { getStoreAssignedQRsDetails } from '../shared/actions/storeActions';
import { ADD_STORE_STEPS, addStoreWithStep, STORE_CREATED } from '../shared/addStoreWithStep';
import { useCurrentMerchant } from '../storeReaders';
import type { AddStoreSource, StoreIds } from './NewStoreProvider';
import { NewStoreProvider } from './NewStoreProvider';

/* Each step of a further store is a screen of the onboarding in add-store mode, told what follows it. */

const { MAP_STORE_QR, ADD_STORE_COMPETITION_QR } = AppConstants.STORE_ATTRIBUTE;

/**
 * The literal true makes every wrapper pass the flag, so the compiler rejects one that forgets it.
 */
type StepScreen<Handlers> = (props: Handlers & { addStoreFlow: true }) => ReactNode;

/**
 * The route's params go both to the form and to the provider, which reads from them the flow that
 * analytics is told of.
 */
export const withAddressForm = (Screen: ComponentType<AddAddressParams>) => (params: AddStoreSource) => {
  const dispatch = useAppDispatch();
  // The provider remembers which store it has created. It has to outlive a render, or the next
  // press would start without that knowledge.
  const provider = useDataProvider((life) => new NewStoreProvider(life, dispatch, params));
  return <Screen {...params} addStoreFlow submitStoreDetails={provider.submitStoreDetails} />;
};

export const withBrandImages =
  (Screen: StepScreen<{ currentStoreId: string; merchantId: string; submitStoreImages: () => void }>) =>
  (params: Partial<StoreIds>) => {
    const dispatch = useAppDispatch();
    const life = useScreenLife();
    const [, run] = useOneAtATime();
    const current = useCurrentMerchant();
    // The params win; a missing or empty id falls back to the current merchant's, because || skips
    // empty text.
    const storeId = readText(params, 'storeId') || current.currentStoreId;
    const merchantId = readText(params, 'merchantId') || current.merchantId;

    // Before the page's own effects, which read both.
    useLayoutEffect(() => {
      dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.BRANDING));
      // Without an id the current store is left as it is.
      if (storeId) dispatch(makeStoreCurrent(storeId));
    }, [dispatch, storeId]);

    // The read may end after the agent has moved to another screen, and then it must not navigate
    // from there.
    const goOn = (success: boolean) => {
      if (success && life.isOnTop) addStoreWithStep(MAP_STORE_QR);
    };
    // The next step opens from the read's callback, so a failed read leaves the photos open for
    // another press.
    const submit = () => void run(() => dispatch(getStoreAssignedQRsDetails(storeId, merchantId, goOn)));
    return (
      <Screen
        {...params}
        addStoreFlow
        currentStoreId={storeId}
        merchantId={merchantId}
        submitStoreImages={submit}
      />
    );
  };

/**
 * Nothing is sent or awaited here, so the press itself opens the next step.
 */
export const withStoreQR = (Screen: StepScreen<{ submitAddedQR: () => void }>) => (params: object) => (
  <Screen {...params} addStoreFlow submitAddedQR={() => addStoreWithStep(ADD_STORE_COMPETITION_QR)} />
);

export const withCompetitionQR =
  (Screen: StepScreen<{ submitAddedCompetitionQR: () => void }>) => (params: object) => {
    const life = useScreenLife();
    const store = useAppSelector((state) => state.storeDetails.storeDetails);
    const finish = () => {
      // Taken from the loaded details, as this step gets no ids of its own through its params.
      const merchantInfo = { storeId: readText(store, 'storeId'), merchantId: readText(store, 'merchantId') };
      showLongToast(STORE_CREATED);
      // The flow lists the steps to be closed on the way, so that back from the store's page does
      // not lead into a finished form.
      wayOut(life, ROUTERS.StoreDetail, { params: { merchantInfo }, reload: true, flow: ADD_STORE_STEPS });
    };
    return <Screen {...params} addStoreFlow submitAddedCompetitionQR={finish} />;
  };
