/*
 * Keeps the state behind the choice of a settlement account and carries out its actions. Mounting
 * empties the stored list of accounts and then either reads it for the current merchant or leaves
 * the screen. The account and the daily settlement exclude each other, which both setters see to
 * by writing the two fields in one update. Submitting goes by that state: daily settlement leads
 * to the form for a new account, a chosen account is linked and the merchant is taken back to the
 * hub.
 */
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import type { AppDispatch } from '../../../../store/AppStore';
import { AppStore } from '../../../../store/AppStore';
import { itemExistsForKey } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { returnToHub } from '../../shared/leaveOnboarding';
import { currentMerchant } from '../../storeReaders';
import { getLinkedBankList, linkBankAccount, loadLinkedBankList } from '../bankAccountActions';

interface LinkingState {
  /** The id of the chosen account; empty with daily settlement. */
  linkedBank: string;
  enableDailySettlement: boolean;
  isReading: boolean;
  isLinking: boolean;
  success: boolean;
  /** Of the last read that failed. */
  error: string;
}

export class LinkingBankProvider {
  readonly state = new ViewState<LinkingState>({
    linkedBank: readText(currentMerchant().bankDetails, 'accountId'),
    enableDailySettlement: false,
    isReading: false,
    isLinking: false,
    success: false,
    error: '',
  });

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
  ) {}

  mount(): void {
    // The last merchant's accounts must never be offered for this store.
    this.dispatch(loadLinkedBankList([]));
    if (currentMerchant().merchantId) {
      void this.getLinkedBankList();
    } else {
      // Back does nothing on this screen, and without a merchant there is no way forward either.
      wayOut(this.life);
    }
  }

  /**
   * An arrow property, as are the other actions the screen hands to its buttons without calling
   * them through the provider; a plain method would lose "this" there.
   */
  readonly getLinkedBankList = () =>
    this.state.oneAtATime('isReading', () =>
      this.dispatch(
        getLinkedBankList(currentMerchant().merchantId, (success, result) => {
          const accounts = readList(result, 'data.data');
          if (!success) {
            this.state.update({ error: getErrorMsg(result, getConfigErrorCodeMessage('GENERIC_ERROR')) });
          } else if (accounts.length === 1) {
            // A single account is chosen at once. With two or more, the choice already in the
            // state stands, at first the account from the merchant's bank details.
            this.handleLinkedBank(readText(accounts[0], 'accountId'));
          }
        }),
      ),
    );

  handleLinkedBank(accountId: string): void {
    this.state.update({ linkedBank: accountId, enableDailySettlement: false });
  }

  /**
   * Switching off does not bring the earlier account back: both fields are then empty and the
   * button is disabled until something is chosen.
   */
  readonly toggleDailySettlement = (): void =>
    this.state.update({ linkedBank: '', enableDailySettlement: !this.state.value.enableDailySettlement });

  readonly addAccount = (): void => NavigationHelper.replace(ROUTERS.AddAccountDetails);

  readonly submitLinkBank = () =>
    this.state.oneAtATime('isLinking', async () => {
      const { linkedBank: accountId, enableDailySettlement } = this.state.value;
      if (enableDailySettlement) return this.addAccount();
      // The first linkedBank comes from the merchant's stored bank details and need not be among
      // the accounts just read. Such an id has no row to show it as chosen, so nothing is sent for
      // it.
      if (!itemExistsForKey(AppStore.getState().currentMerchantbankLinkedList, 'accountId', accountId))
        return;
      const { merchantId, currentStoreId } = currentMerchant();
      return this.dispatch(
        linkBankAccount(merchantId, { accountId }, currentStoreId, (success) => {
          // Written for a failure too: success stays false then, and the screen goes on offering
          // the button for another try.
          this.state.update({ success });
          if (success) followUp(this.life, () => returnToHub(this.life));
        }),
      );
    });
}
