/*
 * Draws the menu of services for one store and keeps its service rows locked until a session runs
 * or the passcode may be bypassed. ServiceOptions remounts ServiceMenu when the given store ids
 * change, and ServiceMenu creates a provider that holds the ids and runs the requests and the
 * passcode steps. The provider publishes its state as an observable, which the menu turns into a
 * loader or a ServiceList. Presses on services travel back to the provider as titles.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useReloadAfterChange } from '../../../components/hooks/useReloadAfterChange';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { ListFooterLoader } from '../../../components/lists/ListFooterLoader';
import { GPSError } from '../../../components/modals/GPSError';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { refresh } from '../../../navigation/navigationActions';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { useIsTimerRunning } from '../../../session/useIsTimerRunning';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Loader } from '../../../uikit/status/Loader';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { OTPVerification } from '../../merchantPasscode/shared/OTPVerification';
import type { MerchantRecord } from '../../onboarding/shared/actions/getMerchantDetails';
import { categoryLineOf } from '../readFields';
import { mayBypassPasscode } from '../requestMerchantPasscode';
import { entityIdOf, readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import { BorderLessButton } from '../shared/StoreDetailsStyledViews';
import { storeNameOf } from '../storeNameOf';
import { onResubmitKYCSelected } from './openService';
import type { ServiceMenuState } from './ServiceOptionDataProvider';
import { ServiceOptionDataProvider } from './ServiceOptionDataProvider';
import { MerchantDetailsHeader, ServiceOptionHeader, ServiceOptionItem } from './ServiceOptionRows';
import { hasQrBypass, ServiceOptionTexts, serviceRows } from './serviceRows';

const T = ServiceOptionTexts;

/** Floats over the rows, which stay in reach. */
const BusySign = styled.View`
  position: absolute;
  top: 50%;
  align-self: center;
  pointer-events: none;
`;

interface ServiceListProps {
  provider: ServiceOptionDataProvider;
  state: ServiceMenuState;
  merchant: MerchantRecord;
  /**
   * Reaches the service rows alone; the headers above them take presses without it.
   */
  isLocked: boolean;
}

/**
 * The QR header appears only with the bypass and goes straight to serviceFlow. The address header
 * has two roles: after a failed eligibility request its press repeats that request, otherwise it
 * opens the address service. A row is keyed by its title and hands the same title back, so titles
 * have to be unique.
 */
const ServiceList = ({ provider, state, merchant, isLocked }: ServiceListProps) => {
  // Looked up by the provider's store id, so that a record left behind by another store does not
  // lend its name to this one.
  const storeName = useAppSelector((root) => storeNameOf(root, provider.ids.storeId));
  return (
    <ScrollView>
      <MerchantDetailsHeader
        storeName={storeName}
        category={categoryLineOf(merchant.categoryDetails)}
        merchantID={`${merchant.merchantId} | ${provider.phoneNumber}`}
      />
      {hasQrBypass() ? (
        <ServiceOptionHeader
          title={T.MANAGE_QR_CODES}
          icon={IconRegistry.ManageQrCodes}
          onPress={() => provider.serviceFlow(T.MANAGE_QR_CODES)}
        />
      ) : null}
      <ServiceOptionHeader
        title={state.addressEligibilityError ? T.CHECK_ELIGIBILITY : T.MANAGE_ADDRESS}
        icon={IconRegistry.ManageAddress}
        onPress={() =>
          state.addressEligibilityError
            ? void provider.checkEligibility()
            : provider.handleServiceOptionClick(T.MANAGE_ADDRESS)
        }
      />
      <ServiceOptionHeader
        title={T.MANAGE_STORE_DETAILS}
        desc={mayBypassPasscode() ? '' : T.GENERATE_PASSCODE_DESC}
      />
      {serviceRows(merchant, state.kycUpgradeInfo).map((row) => (
        <ServiceOptionItem
          key={row.title}
          row={row}
          isLocked={isLocked}
          onServiceOptionPress={() => provider.serviceFlow(row.title)}
          onStatusClick={() => onResubmitKYCSelected(provider.ids, merchant)}
        />
      ))}
    </ScrollView>
  );
};

/**
 * Route params can come from a link, so they are typed unknown and pass through readText or
 * readStoreIds before use.
 */
interface ServiceOptionsProps {
  /** The route that opened the menu. */
  parentScreen?: unknown;
  /** The title of a service that opens, behind the passcode, once the menu has loaded. */
  serviceToOpen?: unknown;
  /** The ids of the store to service; without them it is the current one. */
  merchantData?: unknown;
  /** The host's verification returns with a new one, and without a new focus. */
  refresh?: unknown;
}

const ServiceMenu = (params: ServiceOptionsProps) => {
  const dispatch = useAppDispatch();
  const life = useScreenLife();
  // The factory takes the params as they stand when it runs. Different store ids reach a new
  // provider through the key that ServiceOptions sets, not through this call.
  const provider = useDataProvider(
    () =>
      new ServiceOptionDataProvider(life, dispatch, {
        merchantData: readStoreIds(params.merchantData),
        serviceToOpen: readText(params, 'serviceToOpen'),
      }),
  );
  const state = useObservable(provider.state);
  const openGPS = useAppSelector(({ modal }) => modal.openGPS);
  // Locked means no running session and no right to bypass the passcode. The hook has to stay left
  // of the &&: on the right it would be skipped whenever the bypass applies, and React needs the
  // same hooks in every render.
  const isLocked = !useIsTimerRunning() && !mayBypassPasscode();
  // While a load runs, the earlier record is withheld, so a reload shows the loader again and not
  // rows that may be out of date.
  const merchant = state.merchantDetailsLoading ? undefined : state.merchant;

  const parentScreen = readText(params, 'parentScreen');
  useEffect(() => provider.start(), [provider]);
  // The provider has it now. A link's params are merged into the route's: left there, it would open for any merchant.
  useEffect(() => {
    // The key aims the change at this route even if another is on top. The next run finds the
    // param undefined and stops, so there is no loop.
    if (params.serviceToOpen) refresh({ serviceToOpen: undefined }, life.key);
  }, [life, params.serviceToOpen]);
  useFocusedEffectWrapper(() => provider.onLoad(parentScreen), [parentScreen, params.refresh]);
  // Handed over bare, like goBackHandler below, so it has to work without its receiver; an
  // ordinary method that reads "this" would fail.
  useReloadAfterChange(provider.reload);
  useScreenTransition({ screenName: ROUTERS.ServiceOptions, ...provider.ids });
  useOnTopBackHandler();

  // Without a merchant the passcode button is disabled. The busy sign needs a merchant too, which
  // keeps it from showing together with the full loader. Closing the passcode dialog leads to
  // wayOut, while success goes to the provider.
  return (
    <Page>
      <RootAppBar
        title={T.MERCHANT_DETAILS}
        onBackPress={provider.goBackHandler}
        onClosePress={provider.goBackHandler}
      />
      {merchant ? (
        <ServiceList provider={provider} state={state} merchant={merchant} isLocked={isLocked} />
      ) : (
        <Loader />
      )}
      {isLocked ? (
        <BorderLessButton
          text={AppConstants.GENERATE_OTP}
          disabled={!merchant}
          loading={state.isSendingPasscode}
          onPress={() => void provider.sendOTP()}
        />
      ) : null}
      {merchant && state.requestsRunning > 0 ? (
        <BusySign>
          <ListFooterLoader />
        </BusySign>
      ) : null}
      {openGPS ? <GPSError /> : null}
      <OTPVerification
        life={life}
        profileType={AppConstants.SERVICER}
        onSuccess={() => provider.onOTPVerificationSuccess()}
        onCloseOTPModal={() => void wayOut(life)}
      />
    </Page>
  );
};

/** What an agent can do for a store, behind the merchant's passcode. Opened for another store, it starts afresh. */
export const ServiceOptions = (params: ServiceOptionsProps) => (
  <ServiceMenu key={entityIdOf(readStoreIds(params.merchantData))} {...params} />
);
