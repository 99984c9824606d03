/*
 * Lays out the body of the store page from the loaded `store` record, the provider's `state` and
 * the settings flags in it. Rows for forms, orders, lead history and tickets appear only when
 * their flag is set, and the agents row depends on a user permission. Taps that need page state or
 * version-specific behaviour go to the provider, while the other links go to storePageLinks or
 * NavigationHelper. `usesOlderReview` switches photo review between the carousel and the list of
 * approval rows.
 */
import { View } from 'react-native';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../utils/read';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import type { StoreAction } from './parts/StoreDetailsActionButtons';
import { StoreDetailsActionButtons } from './parts/StoreDetailsActionButtons';
import { StoreDetailsCarousel } from './parts/StoreDetailsCarousel';
import { StoreDetailsCTARow } from './parts/StoreDetailsCTARow';
import { StoreDetailsHeader } from './parts/StoreDetailsHeader';
import { StoreDetailsAdditionalnfo, StoreDetailsProducts } from './parts/StoreDetailsProducts';
import type { StorePageProvider, StorePageState } from './StorePageProvider';
import { storePageLinks } from './storePageLinks';
import type { StoreDetailsRecord } from './storeRecords';
import { getTaskInfo } from './storeRecords';

const T = StoreDetailTexts;
const links = storePageLinks;

interface StoreDetailsSectionsProps {
  provider: StorePageProvider;
  state: StorePageState;
  /**
   * The page draws the sections only once a record exists and no full load is running, so nothing
   * below tests for a missing store.
   */
  store: StoreDetailsRecord;
  /**
   * Handed on untouched as `currentStoreIndex` to the one-by-one photo review; the approval rows
   * do not use it.
   */
  selectedStoreIndex: unknown;
}

/**
 * Each handler closes over the given record and the list is rebuilt on every draw, so a reload
 * does not leave a button working on an old record.
 */
const getActionButtons = (provider: StorePageProvider, store: StoreDetailsRecord): StoreAction[] => {
  const { CALL, DIRECTIONS, ADD_OTHER_QR, CHECKIN_IN } = T.STORE_DETAILS_ACTION;
  return [
    { text: CALL, icon: IconRegistry.Phone, onPress: () => links.onCallClick(store) },
    { text: DIRECTIONS, icon: IconRegistry.MapRoute, onPress: () => links.onDirectionsClick(store) },
    { text: ADD_OTHER_QR, icon: IconRegistry.QrScan, onPress: () => links.onAddOtherQRClick(store) },
    {
      text: CHECKIN_IN,
      icon: IconRegistry.Check,
      // The one action of the four that goes through the provider, because check-in can open the
      // scanner and reads the current settings through the callbacks given to StoreCheckIn.
      onPress: () => provider.checkIn.onStoreCheckinClick(store),
    },
  ];
};

/** Keeps its busy flag to itself: the page would be drawn again beneath the form. */
const LeadRow = ({ onPress }: { onPress: () => Promise<void> }) => {
  // `run` wraps the async handler and `isOpening` reflects it; this needs `onPress` to return the
  // promise of the whole job, as `generateLead` does.
  const [isOpening, run] = useOneAtATime();
  return (
    <StoreDetailsCTARow
      title={T.LEAD_GENERATION}
      subTitle={T.CAPTURE_MERCHANT_INTEREST}
      buttonText={T.GENERATE_LEAD}
      bottomBorder
      loading={isOpening}
      onPress={() => void run(onPress)}
    />
  );
};

/** The body of the store page, top to bottom. */
export const StoreDetailsSections = ({
  provider,
  state,
  store,
  selectedStoreIndex,
}: StoreDetailsSectionsProps) => {
  // The flags come from the state that the page observes, so a row can appear or vanish when the
  // settings arrive after the store.
  const { settings } = state;
  // Until the statistics arrive, or if their first request fails, an empty list is passed, so the
  // row's text and disabled state are those that getTaskInfo gives for no attributes.
  const { taskText, taskBtnDisabled } = getTaskInfo(state.taskStats?.attributes ?? []);
  // Read once per draw so that the carousel and the approval rows agree: when true, photos open
  // from the carousel and no approval rows appear; when false, images have no tap handler and the
  // rows come from `state.approvalConfig`.
  const usesOlderReview = provider.usesOlderReview();
  const reviewPhotos = () =>
    NavigationHelper.push(ROUTERS.StoreReview, { currentStoreIndex: selectedStoreIndex });

  return (
    <View>
      <StoreDetailsCarousel
        images={store.images}
        displayState={store.displayState}
        onImageTap={usesOlderReview ? reviewPhotos : undefined}
        onRejectStore={() => void provider.rejectStore(store)}
      />
      <StoreDetailsHeader
        displayName={store.displayName}
        description={`${store.category} | ${store.address}`}
        merchantId={store.merchantId}
        storeId={store.storeId}
        mainPageTags={provider.getMainTags(store)}
      />
      <StoreDetailsActionButtons actions={getActionButtons(provider, store)} />
      {(usesOlderReview ? [] : state.approvalConfig).map((option) => (
        <DebouncedTouchable
          key={`${readText(option, 'module')}/${readText(option, 'title')}`}
          onPress={() => links.openApproval(store, option)}
        >
          <StoreDetailsCTARow title={readText(option, 'title')} subTitle={readText(option, 'desc')} />
        </DebouncedTouchable>
      ))}
      <LeadRow onPress={() => provider.generateLead(store)} />
      {settings.showCategoryForms ? (
        <StoreDetailsCTARow
          title={T.CATEGORY_FORMS_BS_TITLE}
          showCardTitleBtn
          buttonText={T.VIEW_CATEGORIES}
          bottomBorder
          onPress={() => provider.toggleCategoryFormsBottomSheetState(!state.showCategoryFormsBottomsheet)}
        />
      ) : null}
      {settings.storeOrdersVisiblity ? (
        <StoreDetailsCTARow
          title={T.ORDERS_PLACED}
          showCardTitleBtn
          buttonText={T.VIEW_ORDERS}
          onPress={() => links.viewOrderList(store)}
        />
      ) : null}
      {settings.showLeadHistory ? (
        <StoreDetailsCTARow
          title={T.LEAD_HISTORY}
          showCardTitleBtn
          buttonText={T.VIEW_HISTORY}
          bottomBorder
          onPress={() => links.navigateToLeadHistory(store)}
        />
      ) : null}
      <StoreDetailsCTARow
        title={T.TASK_DETAILS}
        subTitle={taskText}
        buttonText={T.VIEW_TASKS}
        buttonDisabled={taskBtnDisabled}
        onPress={() => provider.viewTasks(store)}
      />
      <StoreDetailsCTARow
        title={T.MERCHANT_SUMMARY}
        showCardTitleBtn
        buttonText={T.VIEW_SUMMARY}
        onPress={() => provider.viewMerchantSummary(store)}
      />
      {checkUserPermission(AppConstants.USER_PERMISSIONS.SERVICEABLE_AGENT_LIST) ? (
        <StoreDetailsCTARow
          title={T.SERVICEABLE_AGENTS}
          subTitle={T.AGENTS_ALLOCATED_FOR_SERVICE}
          buttonText={T.VIEW}
          onPress={() => links.viewServiceableAgents(store)}
        />
      ) : null}
      <StoreDetailsProducts
        products={state.products}
        onProductItemClick={(product) => provider.onProductItemClick(store, product)}
      />
      {settings.ticketVisibility ? (
        <StoreDetailsCTARow
          title={T.TICKET_DETAILS}
          showCardTitleBtn
          buttonText={T.VIEW_TICKETS}
          onPress={() => links.viewTickets(store)}
        />
      ) : null}
      <StoreDetailsAdditionalnfo categories={store} />
    </View>
  );
};
