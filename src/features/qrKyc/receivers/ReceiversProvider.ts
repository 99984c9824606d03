/*
 * Holds the state and requests behind the receivers list. openAddDialog notes the code and opens
 * the dialog, updateNotification later adds to the code noted, and removeReceiver names its code
 * itself. After an addition the codes are fetched again from the server, whereas a removal edits
 * the entries the store already holds. Adding and removing each run under their own busy flag.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import { AppStore } from '../../../store/AppStore';
import { openAddNotificationModal } from '../../../store/ModalActions';
import type { QRCodeEntry } from '../../../store/reducers/currentMerchantSlices';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { ReceiverChannel } from '../../onboarding/shared/actions/qrCodeActions';
import { addNotification, removeNotification } from '../../onboarding/shared/actions/qrCodeActions';
import { getStoreAssignedQRsDetails } from '../../onboarding/shared/actions/storeActions';

/**
 * The channel and address must be the ones the token was issued for; otp is what the user typed.
 */
export interface ReceiverBody extends ReceiverChannel {
  token: string;
  otp: string;
}

const { QRCODE, CHANNEL_TYPE } = AppConstants;

/** The receivers that are told of a code's payments. */
export const enabledReceiversOf = (entry?: QRCodeEntry): UnknownRecord[] =>
  (entry?.notificationList ?? []).filter(isRecord).filter(({ enabled }) => enabled === true);

/**
 * The first text that is not empty wins: phone number, then e-mail, then push. A receiver with an
 * empty phone number and an e-mail is shown by its e-mail.
 */
export const endPointOf = (receiver: unknown): string =>
  readText(receiver, 'phoneNumber') || readText(receiver, 'emailId') || readText(receiver, 'push');

/**
 * Both the address and the id must match. Of two entries with the same number but ids 1 and 2,
 * removing the first leaves the second.
 */
const isSameReceiver = (one: unknown, other: unknown): boolean =>
  endPointOf(one) === endPointOf(other) && getObjectValue(one, 'id') === getObjectValue(other, 'id');

/** Adds and removes the notification receivers of one store's codes. */
export class ReceiversProvider {
  /** `addingTo` is the code whose add button was pressed. */
  readonly state = new ViewState({ addingTo: '', loading: false, isRemoving: false });

  constructor(
    private readonly life: ScreenLife,
    private readonly ids: { merchantId: string; storeId: string },
  ) {}

  openAddDialog(qrName: string): void {
    // The code is noted before the dialog opens, since the dialog is shown only with a code set,
    // and the later request reads it from here.
    this.state.update({ addingTo: qrName });
    AppStore.dispatch(openAddNotificationModal());
  }

  /** The one request checks the passcode and adds the receiver. */
  readonly updateNotification = (body: ReceiverBody, onRefused: (message: string) => void) =>
    this.state.oneAtATime('loading', async () => {
      // Set by the callback and awaited after the dispatch, so the busy state lasts until the
      // fresh codes are there. After a refusal it stays undefined and the wait ends at once.
      let reload: Promise<unknown> | undefined;
      await AppStore.dispatch(
        addNotification(QRCODE, body, undefined, this.state.value.addingTo, (success, outcome) => {
          // Success reloads even if the screen has closed, as the store outlives it. A refusal is
          // passed on only while the screen is open, with a text outcome used as it stands.
          if (success) {
            followUp(this.life);
            reload = this.reloadCodes();
          } else if (this.life.isOpen) {
            onRefused(typeof outcome === 'string' ? outcome : getErrorMsg(outcome));
          }
        }),
      );
      await reload;
    });

  readonly removeReceiver = (qrName: string, receiver: UnknownRecord) =>
    this.state.oneAtATime('isRemoving', () => {
      const { mode, emailId, phoneNumber, id } = receiver;
      // Any mode other than e-mail is sent as SMS with the phone number.
      const channel =
        mode === CHANNEL_TYPE.EMAIL ? { mode, emailId } : { mode: CHANNEL_TYPE.SMS, phoneNumber };
      // The action stores this list. It is filled once the answer is there, so that no code added meanwhile is lost.
      const list: QRCodeEntry[] = [];
      // Copies the matching entry instead of changing it, because it belongs to the store. The
      // filter runs over the full list, so disabled receivers, which the screen does not show, are
      // kept.
      const withoutReceiver = (entry: QRCodeEntry): QRCodeEntry =>
        entry.name === qrName
          ? {
              ...entry,
              notificationList: entry.notificationList?.filter((other) => !isSameReceiver(other, receiver)),
            }
          : entry;
      // The callback must fill this same array with push: the action was handed the reference, and
      // a new array would not reach it.
      return AppStore.dispatch(
        removeNotification(QRCODE, { ...channel, id: id ?? undefined }, list, qrName, () =>
          list.push(...AppStore.getState().currentMerchantQRDetails.qrCode.map(withoutReceiver)),
        ),
      );
    });

  private reloadCodes(): Promise<unknown> {
    return AppStore.dispatch(getStoreAssignedQRsDetails(this.ids.storeId, this.ids.merchantId));
  }
}
