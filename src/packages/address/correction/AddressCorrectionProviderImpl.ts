/*
 * Keeps the state of the address form and saves the result. The fields are built once from the
 * workflow's address and the pin, then replaced by changeText as the agent types. Continue merges
 * the editable ones into the initial address, stops if a field is in error, and otherwise sends
 * the update. A failure sets hasFailed, while a success reloads open lists and tells the host.
 */
import { toastFailure } from '../../../errors/getErrorMsg';
import { holdBack, isBackHeld } from '../../../navigation/holdBack';
import { followUp, reloadOpenLists } from '../../../routing/followUp';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { ViewState } from '../../../utils/ViewState';
import { AddressSceneProvider } from '../AddressSceneProvider';
import { addressText, getValue, isAddressFieldEditable } from '../addressRecords';
import { ADDRESS_SERVICES, EventConstant } from '../shared/addressConstants';
import type { AddressPart } from '../shared/addressHost';

export interface AddressField {
  part: AddressPart;
  value: string;
  /** The typed text doesn't match the part's check. */
  error: boolean;
  /** The server takes a new value for it. */
  editable: boolean;
  /** The agent cannot type in it. */
  isLocked: boolean;
}

interface CorrectionState {
  fields: readonly AddressField[];
  hasFailed: boolean;
  isSending: boolean;
}

/**
 * The first key is the one a field is saved under and looked up by in the pinned address.
 */
const firstKeyOf = ({ key }: AddressPart): string => key[0] ?? '';

export class AddressCorrectionProviderImpl extends AddressSceneProvider {
  /**
   * Must stay above `state`: initialisers run from top to bottom, and preprocessAddress reads this
   * address while `state` is being built.
   */
  private readonly initialAddress = this.workFlow.address ?? {};

  /**
   * After a failed init call the scene arrives with apiError, so the form starts in its failed
   * state.
   */
  readonly state = new ViewState<CorrectionState>({
    fields: this.preprocessAddress(),
    hasFailed: Boolean(this.scene.apiError),
    isSending: false,
  });

  changeText(label: string, text: string): void {
    // search gives the index of the first match, so 0 passes and -1 is an error. With the check
    // /^\d{6}$/, "56001" gives -1 and "560010" gives 0.
    const changed = (field: AddressField): AddressField => ({
      ...field,
      value: text,
      error: text.search(field.part.regexCheck ?? '') < 0,
    });
    const { fields } = this.state.value;
    // A field whose text is unchanged keeps its object, so repeating a prefilled value does not
    // run the check on it.
    this.state.update({
      fields: fields.map((field) =>
        field.part.label === label && text !== field.value ? changed(field) : field,
      ),
    });
  }

  readonly addressCorrectionContinue = () =>
    this.state.oneAtATime('isSending', async () => {
      const address = this.getEditedAddress();
      this.log(EventConstant.ADDRESSCOLLECTION_CONTINUE_CLICKED, { updatedAddress: JSON.stringify(address) });
      if (this.state.value.fields.some(({ error }) => error)) {
        this.log(EventConstant.ADDRESSCOLLECTION_FIELD_REGEX_ERRORED, {
          erroredAddress: JSON.stringify(address),
        });
        return;
      }
      await this.updateAddress(address);
    });

  /**
   * Pops this form to uncover the map that pushed it. While a save holds back navigation, or
   * another screen is on top, the press does nothing.
   */
  readonly editMapClick = (): void => {
    if (this.life.isOnTop && !isBackHeld()) this.framework?.getUIHandler()?.pop();
  };

  /** Each field shows what will be saved: the pin's value only where the server takes a new one. */
  private preprocessAddress(): AddressField[] {
    const { pinnedAddress, workFlowData } = this.scene;
    const { addressParts, editableKey = [] } = workFlowData.config;
    return addressParts.map((part) => {
      const editable = isAddressFieldEditable(part.key, this.workFlow.editableFields);
      // The pinned address is read by lower-case key: a part whose first key is "City" looks up
      // "city". When the pin has no text for it, the workflow's own value is shown.
      const pinned = editable ? addressText(pinnedAddress, firstKeyOf(part).toLowerCase()) : '';
      return {
        part,
        value: pinned || getValue(part.key, this.initialAddress),
        error: false,
        editable,
        isLocked: !editable || (pinnedAddress !== undefined && !editableKey.includes(part.label)),
      };
    });
  }

  private getEditedAddress(): UnknownRecord {
    const { fields } = this.state.value;
    // Filters on editable, not on isLocked: a field that the map filled and the agent can't type
    // in is still saved with the pin's value.
    const edited = fields
      .filter(({ editable }) => editable)
      .map(({ part, value }) => [firstKeyOf(part), value]);
    const address = { ...this.initialAddress, ...Object.fromEntries(edited) };
    // Compares with the initial address, so a value that came from the pin is logged as an edit
    // even if nobody typed.
    if (fields.some(({ part, value }) => value !== ownEntry(this.initialAddress, firstKeyOf(part)))) {
      this.log(EventConstant.ADDRESSCOLLECTION_FIELD_EDITED, {
        newValue: JSON.stringify(address),
        oldValue: JSON.stringify(this.initialAddress),
      });
    }
    return address;
  }

  private async updateAddress(address: UnknownRecord): Promise<void> {
    const { workflowId } = this.workFlow;
    const { latitude, longitude } = this.scene.pinnedAddress ?? {};
    // The coordinates go out as a pair or not at all; without a pin the payload has neither.
    const place = latitude && longitude ? { latitude, longitude } : {};
    try {
      await holdBack(
        this.life,
        this.execute(ADDRESS_SERVICES.UPDATE_SERVICE, { workflowId, address, ...place }),
      );
    } catch (error) {
      this.logFailure('updateAPI', error);
      this.state.update({ hasFailed: true });
      // Once the screen has closed its error view can't be seen, so a toast reports the failure.
      if (!this.life.isOpen) toastFailure(error);
      return;
    }
    // A store page beneath would go on measuring the agent's distance to the old place.
    reloadOpenLists();
    followUp(this.life, () => this.scene.callBacks.addressUpdateSuccessCallback?.(workflowId));
  }
}
