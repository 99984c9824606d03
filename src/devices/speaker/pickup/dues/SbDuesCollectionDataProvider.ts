/*
 * Formats the amount owed and decides where each answer to the dues question leads. A NO begins a
 * flow session and opens the mapped devices. A YES first asks for confirmation, then goes on to
 * the success screen or back. The params stored just before a push are what the next screen reads.
 */
import { ROUTERS } from '../../../../constants/ROUTERS';
import { askAgent } from '../../../../device/askAgent';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { beginFlowSession } from '../../../shared/flowSession';
import { metaOf } from '../../../shared/useScreenEvents';
import { SbDataProvider } from '../../core/SbDataProvider';
import { TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import type { DUES_CONFIRMATION_OPTIONS } from '../../shared/constants/SbServiceTexts';
import { DUES_CONFIRMATION_ALERT } from '../../shared/constants/SbServiceTexts';

export type DuesAnswer = (typeof DUES_CONFIRMATION_OPTIONS.OPTIONS)[number]['ICON'];

/** A task sends the paise as a number or as a text. */
export const getDuesAmountInRupee = (paise: unknown): string => {
  // 150 gives 1.5 and the text 125 gives 1.25. A blank text is not converted and so ends as 0.0,
  // as do null and a word like "many", which turns into NaN.
  const amount = typeof paise === 'string' && paise.trim() ? Number(paise) : paise;
  return typeof amount === 'number' && Number.isFinite(amount) ? String(amount / 100) : '0.0';
};

export class SbDuesCollectionDataProvider extends SbDataProvider {
  constructor(life: ScreenLife) {
    super(life, { workFlow: TQ_WORK_FLOWS.DUES_COLLECTION });
  }

  readonly goBackHandler = (): void => this.moves.backTo(undefined, 'goBackHandler');

  /** No server hears the answer: the payment itself is the record. */
  onButtonClick(answer: DuesAnswer, params: unknown): void {
    if (answer === 'NO') {
      // The session begins before the params are stored, and both come before the push, because
      // the next screen copies the stored params while its provider is built.
      beginFlowSession(this.life);
      this.setSourceParams(params);
      this.moves.push(ROUTERS.SbPickupAllMappedDevices, 'onButtonClick=>!selectedOption?.ICON');
      return;
    }
    askAgent({
      heading: DUES_CONFIRMATION_ALERT.TITLE,
      primaryMsg: DUES_CONFIRMATION_ALERT.MESSAGE,
      primaryBtnTxt: DUES_CONFIRMATION_ALERT.BTN_PRIMARY,
      secondaryBtnTxt: DUES_CONFIRMATION_ALERT.BTN_SECONDARY,
      onPrimaryBtnClick: this.goBackHandler,
      // The confirming tap is the secondary button. SbDuesSuccess takes the stored sourceScreen as
      // its target.
      onSecondaryBtnClick: () => {
        this.setSourceParams({ sourceScreen: ROUTERS.TaskSteps });
        this.moves.push(ROUTERS.SbDuesSuccess, 'onButtonClick=>>onSecondaryBtnClick');
      },
    });
  }

  screenFields(screenName: string, params: unknown) {
    return { screenName, workFlowType: TQ_WORK_FLOWS.DUES_COLLECTION, meta: metaOf(params) };
  }
}
