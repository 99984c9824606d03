/*
 * Draws a checklist of items and accessories and sends the ticked ones. The ticks are held as item
 * types in `selection`, and each render derives the ticked and the unticked rows from it. While
 * rows are left unticked, the first press only asks the agent; agreeing sets `isConfirmed`, which
 * splits the list into two boxes, and the next press sends. The button and `footerContent` share
 * `send`, so both go through the same `run` and the same payload.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import {
  ARE_YOU_SURE_TEXT,
  MARK_PICKED_UP_TEXT,
  PICKUP_UP_ITEMS_TEXT,
  REVERSE_UNCHEKED_ITEMS_CONFIRM_MSG,
  UNCHECKED_ITEMS_TEXT,
} from '../constants/deviceFlowTexts';
import type { StepFrameProps } from '../steps/DeviceStep';
import { DeviceStep } from '../steps/DeviceStep';
import type { ListSource } from '../useStepList';
import { ListPending, useStepList } from '../useStepList';
import type { CheckBoxes } from './ItemBox';
import { ItemBox } from './ItemBox';
import type { PayloadItem } from './pickupItems';
import { getFlatItems, getPayloadItems } from './pickupItems';

const Boxes = styled.ScrollView.attrs({ contentContainerStyle: { gap: 16, padding: 16, paddingTop: 0 } })``;

/** Sends the ticked items; the button spins until it has ended. */
export type SendItems = (items: PayloadItem[]) => unknown;

export interface ReversePickupListItemsProps extends StepFrameProps {
  /** The answer holds `data.items`. */
  items: ListSource;
  onContinue: SendItems;
  showSimNote?: boolean;
  checkBoxes?: CheckBoxes;
  /** Below the boxes. `send` is a second way on, which doesn't ask about unticked rows. */
  footerContent?: (buttonDisabled: boolean, send: (how: SendItems) => void) => ReactNode;
}

/** The agent ticks what is taken back, and confirms once that the merchant doesn't have the rest. */
export const ReversePickupListItems = ({
  items: source,
  onContinue,
  showSimNote = true,
  checkBoxes = 'green',
  footerContent,
  ...frame
}: ReversePickupListItemsProps) => {
  const list = useStepList(source, 'items', getFlatItems);
  // Kept in the order of ticking, which the payload follows. Unticking a type and ticking it again
  // moves it to the end.
  const [selection, setSelection] = useState<readonly string[]>([]);
  const [isConfirmed, setConfirmed] = useState(false);
  const [isBusy, run] = useOneAtATime();

  const items = list.items ?? [];
  const ticked = items.filter(({ itemType }) => selection.includes(itemType));
  const unticked = items.filter((item) => !ticked.includes(item));
  // Optional rows don't hold the button back: with a required DEVICE and an optional CHARGER,
  // ticking DEVICE alone enables it, and the press then asks about CHARGER.
  const isDisabled = !list.items || unticked.some(({ isRequired }) => isRequired);

  const onToggle = (type: string) =>
    setSelection((types) =>
      types.includes(type) ? types.filter((other) => other !== type) : [...types, type],
    );
  const send = (how: SendItems) => void run(() => how(getPayloadItems({ items, itemsSelected: selection })));
  // Once given, the confirmation holds while this step is mounted, even if the ticks change
  // afterwards. With every row ticked there is nothing to ask, and the first press sends.
  const onPress = () =>
    isConfirmed || unticked.length === 0
      ? send(onContinue)
      : askAgent({
          heading: ARE_YOU_SURE_TEXT,
          primaryMsg: REVERSE_UNCHEKED_ITEMS_CONFIRM_MSG,
          primaryBtnTxt: AppConstants.BUTTON_CANCEL,
          secondaryBtnTxt: AppConstants.BUTTON_CONFIRM,
          onSecondaryBtnClick: () => setConfirmed(true),
        });

  // Both boxes work on the same selection, so a row ticked in the error box moves to the upper box
  // on the next render, and back when it is unticked.
  const box = { selection, onToggle, checkBoxes };
  return (
    <DeviceStep {...frame} onPress={onPress} isBusy={isBusy} isDisabled={isDisabled}>
      {list.items ? (
        <Boxes>
          <ItemBox
            {...box}
            title={isConfirmed ? PICKUP_UP_ITEMS_TEXT : MARK_PICKED_UP_TEXT}
            rows={isConfirmed ? ticked : items}
            showSimNote={showSimNote}
          />
          {isConfirmed ? <ItemBox {...box} title={UNCHECKED_ITEMS_TEXT} rows={unticked} isError /> : null}
        </Boxes>
      ) : (
        <ListPending {...list} />
      )}
      {footerContent?.(isDisabled || isBusy, send)}
    </DeviceStep>
  );
};
