/*
 * Drives the form that takes a merchant's shop name, owner name, phone number and category, for a
 * new merchant or for one edited from the review. The values live in a view state seeded from the
 * store, and mounting must come first because it may clear the last merchant and read the form
 * again. Submitting a complete form then takes one of two paths: a new merchant's phone number is
 * looked up before the address step opens, while an edit goes to the service and reaches the store
 * afterwards.
 */
import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { askAgent } from '../../../device/askAgent';
import { dismissKeyboard } from '../../../host/keyboard';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { AppStore } from '../../../store/AppStore';
import { getFormattedDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { validPhoneNumber } from '../../../utils/validation';
import { matchesSetting } from '../matchesSetting';
import type { ExistingMerchant } from '../shared/actions/currentMerchantActions';
import { checkMerchantExists, updateCurrentMerchantDetails } from '../shared/actions/currentMerchantActions';
import {
  clearMerchantDetails,
  loadCurrentMerchantDetails,
  loadNavSource,
  resumeMerchant,
  updateMerchantReviewedStage,
} from '../shared/actions/currentMerchantSetters';
import type { AssistedReviewParams } from '../shared/assistedReview';
import { finishAssistedReview } from '../shared/assistedReview';
import type { CategoryChoice, OnCategoryChange } from '../shared/categories/categoryChoice';
import {
  categoryIdsOf,
  categoryNamesOf,
  isCategoryComplete,
  loadCategoryLists,
  storedCategoryChoice,
} from '../shared/categories/categoryChoice';
import { askBeforeExit, leaveOnboarding } from '../shared/leaveOnboarding';
import { currentMerchant } from '../storeReaders';

export interface AddMerchantParams extends AssistedReviewParams {
  /** With `parentScreen` and `id`: where the onboarding returns to. */
  source?: string;
  id?: string;
  parentScreen?: string;
}

export type BusinessField = 'shopName' | 'ownerName' | 'phoneNumber';

interface BusinessForm extends Record<BusinessField, string> {
  categories: CategoryChoice;
  errors: Partial<Record<BusinessField, string>>;
  isSubmitting: boolean;
}

/**
 * An empty name fails under any pattern, because matchesSetting refuses empty text before it
 * tests.
 */
const isName = (text: string): boolean => matchesSetting('BUSINESS_NAME_REGEX', text);

const RULES: Record<BusinessField, { isValid(text: string): boolean; error: string }> = {
  shopName: { isValid: isName, error: 'Enter valid shop name' },
  ownerName: { isValid: isName, error: 'Enter valid owner name' },
  phoneNumber: { isValid: validPhoneNumber, error: AppConstants.INVALID_PHONE_NUMBER },
};

/**
 * The sub-categories are passed in because they live in the store, not in the form.
 */
export const isBusinessFormComplete = (form: BusinessForm, subCategories: readonly unknown[]): boolean =>
  isName(form.shopName) &&
  isName(form.ownerName) &&
  validPhoneNumber(form.phoneNumber) &&
  isCategoryComplete(form.categories, subCategories);

/**
 * The shop's name is kept under merchantName and the owner's under businessName. merchantRecord
 * writes the same pairs, so change both together or the two names swap places on reopening.
 */
const storedForm = (): BusinessForm => {
  const { merchantDetails } = currentMerchant();
  return {
    shopName: readText(merchantDetails, 'merchantName'),
    ownerName: readText(merchantDetails, 'businessName'),
    phoneNumber: readText(merchantDetails, 'phoneNumber'),
    categories: storedCategoryChoice(currentMerchant()),
    errors: {},
    isSubmitting: false,
  };
};

const duplicateMessage = ({ active, createdAt }: ExistingMerchant, phoneNumber: string): string => {
  const { TEXT1, TEXT2, TEXT3 } = AppConstants.DUPLICATE_PHONE_NUMBER;
  // The leading space belongs to the date: without createdAt the text runs straight from TEXT1 to
  // the full stop.
  const created = createdAt ? ` ${getFormattedDate(createdAt, AppConstants.DATE_FORMATTER_TIME)}` : '';
  return `${TEXT1}${created}. ${active ? TEXT2 : TEXT3}${phoneNumber}.`;
};

/** A new merchant's details wait in the store for the address step; an existing one's are saved at once. */
export class AddMerchantProvider {
  readonly state = new ViewState(storedForm());
  /** As it was when the screen opened: a merchant resumed above this form doesn't change what the form is. */
  readonly isEditFlow: boolean;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly params: AddMerchantParams,
  ) {
    // Only the hub's review has asked for the passcode of the merchant that is current.
    this.isEditFlow = currentMerchant().editFlow && params.isAssistedReview === true;
  }

  mount(): void {
    if (AppStore.getState().categories.superCategory.length === 0)
      showLongToast(AppConstants.SUPER_CATEGORY_RETRY);
    if (!this.isEditFlow) {
      // The state was first filled before this clearing, so it has to be read again afterwards or
      // the last merchant's values would stay in the form.
      this.forgetLastMerchant();
      this.state.set(storedForm());
    }
    const { categories } = this.state.value;
    // Back from the address step the lists are still those of the choice.
    if (this.isEditFlow || !categories.superCategory)
      this.dispatch(loadCategoryLists(categories, this.changeCategories));
    postBulkEvent(AnalyticsEvents.ADD_MERCHANT_DETAILS_SCREEN);

    this.keepSource();
  }

  /**
   * Text is trimmed only while the field is still empty: a first space leaves it '', but after
   * "Asha" the text "Asha " keeps its space so that a second word can follow.
   */
  changeName(field: 'shopName' | 'ownerName', text: string): void {
    this.state.update({ [field]: this.state.value[field] === '' ? text.trim() : text });
  }

  changePhoneNumber(phoneNumber: string): void {
    // Each edit drops the errors of all fields, and the number is judged here only at full length,
    // so a half-typed one shows no error. The update comes first because check reads the number
    // from the state.
    this.state.update({ phoneNumber, errors: {} });
    if (phoneNumber.length === AppConstants.PHONE_NUMBER_MAX_LENGTH) this.check('phoneNumber');
  }

  /**
   * Merges just the changed parts into the choice as it is now. It is an arrow property because
   * loadCategoryLists receives it as a bare callback.
   */
  readonly changeCategories: OnCategoryChange = (change) =>
    this.state.update({ categories: { ...this.state.value.categories, ...change } });

  check(field: BusinessField): void {
    const { isValid, error } = RULES[field];
    const form = this.state.value;
    // An empty string marks a field that passed; the other fields keep their errors.
    this.state.update({ errors: { ...form.errors, [field]: isValid(form[field]) ? '' : error } });
  }

  readonly submit = () =>
    this.state.oneAtATime('isSubmitting', async () => {
      dismissKeyboard();
      // What was checked is what is sent, whatever is typed while the request is out.
      const form = this.state.value;
      // An incomplete form ends here without a request and without setting errors.
      if (!isBusinessFormComplete(form, AppStore.getState().categories.subCategory)) return;
      await (this.isEditFlow ? this.saveChanges(form) : this.checkPhoneNumber(form));
    });

  /**
   * An edit returns to the review without asking, since unsaved changes never reached the store. A
   * new merchant's form asks first if any name, number or category has been entered.
   */
  readonly goBack = (): void => {
    dismissKeyboard();
    const { shopName, ownerName, phoneNumber, categories } = this.state.value;
    const leave = () => this.dispatch(leaveOnboarding(this.life));
    if (this.isEditFlow) {
      wayOut(this.life, ROUTERS.ReviewDetails);
    } else if (shopName || ownerName || phoneNumber || categories.superCategory || categories.category) {
      askBeforeExit(this.life, leave);
    } else {
      leave();
    }
  };

  /** Its running session would let the new merchant be created without a passcode. */
  private forgetLastMerchant(): void {
    new TimerDataProvider().endSession();
    const { merchantId, editFlow } = currentMerchant();
    // Details without a merchantId are those waiting for the address step, so they survive and
    // refill the form on the way back. The session ends in either case.
    if (merchantId || editFlow) this.dispatch(clearMerchantDetails());
  }

  /**
   * Both callers run this after forgetLastMerchant, so that clearing the merchant can't take the
   * source with it. Without a source or a parentScreen nothing is stored; a missing id is
   * tolerated.
   */
  private keepSource(): void {
    const type = readText(this.params, 'source');
    const parentScreen = readText(this.params, 'parentScreen');
    if (type && parentScreen)
      this.dispatch(loadNavSource({ type, id: readText(this.params, 'id'), parentScreen }));
  }

  private checkPhoneNumber(form: BusinessForm) {
    return this.dispatch(
      checkMerchantExists(form.phoneNumber, (merchant, exists) => {
        // The answer may come after the agent has left or opened another screen; it must not
        // navigate from there.
        if (!this.life.isOnTop) return;
        if (exists) {
          this.askAboutExisting(merchant, form.phoneNumber);
        } else {
          this.goOnToAddress(form);
        }
      }),
    );
  }

  private askAboutExisting(merchant: ExistingMerchant, phoneNumber: string): void {
    const { MERCHANT_EXIST } = AppConstants;
    askAgent(
      {
        heading: merchant.active ? MERCHANT_EXIST.ACTIVE_HEADER : MERCHANT_EXIST.HEADER,
        primaryMsg: duplicateMessage(merchant, phoneNumber),
        primaryBtnTxt: AppConstants.BUTTON_CLOSE,
        secondaryBtnTxt: AppConstants.BUTTON_PROCEED,
        // Proceeding with an active merchant replaces this form by the search. A partly onboarded
        // one opens its review above the form, which stays beneath and can be submitted later.
        onSecondaryBtnClick: () => {
          if (!this.life.isOnTop) return;
          if (merchant.active) {
            postBulkEvent(AnalyticsEvents.RESUME_ONBOARDED_MERCHANT);
            NavigationHelper.replace(ROUTERS.MerchantSearch, {
              parentScreen: ROUTERS.AddMerchant,
              phoneNumber,
            });
          } else {
            postBulkEvent(AnalyticsEvents.RESUME_PARTIAL_ONBOARDED_MERCHANT);
            dismissKeyboard();
            this.dispatch(resumeMerchant(merchant.merchantId));
            NavigationHelper.push(ROUTERS.ReviewDetails);
          }
        },
      },
      this.life,
    );
  }

  private goOnToAddress(form: BusinessForm): void {
    // Another merchant may have been opened above this form meanwhile.
    this.forgetLastMerchant();
    this.keepSource();
    // The record is built after the clearing, because merchantRecord spreads whatever details the
    // store holds at that moment.
    this.store(form, this.merchantRecord(form));
    this.dispatch(updateMerchantReviewedStage(AppConstants.ASSISTED_REVIEW_STAGES_MAP.BUSINESS_DETAILS));
    NavigationHelper.replace(ROUTERS.AddAddress);
    postEvent(AnalyticsEvents.ADDED_MERCHANT_DETAILS, { bulk: false, eventData: this.eventData(form) });
  }

  /** The store changes only once the service has taken the change: the hub shows the store as what is saved. */
  private saveChanges(form: BusinessForm) {
    const record = this.merchantRecord(form);
    // Taken before the request, so the update and its event name the same merchant even if another
    // becomes current.
    const { merchantId } = currentMerchant();
    const saving = this.dispatch(
      updateCurrentMerchantDetails(record, merchantId, () => {
        this.store(form, record);
        followUp(this.life, () => finishAssistedReview(this.life, this.params));
      }),
    );
    // Sent without waiting for the answer, so it counts attempts to save.
    postEvent(AnalyticsEvents.EDIT_MERCHANT_DETAILS, {
      bulk: false,
      eventData: { ...this.eventData(form), merchantId },
    });
    // Handing back the promise lets submit await the whole request.
    return saving;
  }

  /**
   * Starts from the stored details so that fields this form doesn't show are kept, then lays the
   * form's values over them. An empty email becomes NO_EMAIL.
   */
  private merchantRecord({ shopName, ownerName, phoneNumber, categories }: BusinessForm): UnknownRecord {
    const { merchantDetails } = currentMerchant();
    return {
      ...merchantDetails,
      merchantName: shopName,
      businessName: ownerName,
      phoneNumber,
      ...categoryIdsOf(categories),
      email: readText(merchantDetails, 'email') || AppConstants.NO_EMAIL,
    };
  }

  /**
   * The new category names are spread last, so they win over the stored ones while other category
   * details remain.
   */
  private store({ categories }: BusinessForm, record: UnknownRecord): void {
    this.dispatch(
      loadCurrentMerchantDetails(record, {
        ...currentMerchant().categoryDetails,
        ...categoryNamesOf(categories),
      }),
    );
  }

  private eventData({ shopName, ownerName, categories }: BusinessForm) {
    return {
      name: shopName,
      businessName: ownerName,
      ...categoryIdsOf(categories),
      subCategory: categories.subCategoryId ?? '',
    };
  }
}
