/*
 * Turns one question about a date into one answer, a call of `onConfirm` or `onCancel`. The outer
 * component puts the limits in order and the starting value within them, then hands the question
 * to one of two pickers. On iOS a modal with a spinner holds a draft until OK is pressed;
 * elsewhere an effect opens system dialogs and waits for their promise. Hiding unmounts the
 * picker, so each opening starts from the value given then.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { isIOS } from '../../host/platform';
import { Button, ButtonTypes } from '../../uikit/buttons/Button';
import { useLatest } from '../../uikit/hooks/useLatest';
import { Color } from '../../uikit/tokens/Color';
import { ScreenModal } from '../modals/ScreenModal';
import { SheetBackdrop } from '../sheets/SheetBackdrop';
import { askForDate, type DateQuestion, withinLimits } from './askForDate';

export interface DateTimePickerModalProps extends Partial<Omit<DateQuestion, 'value'>> {
  isVisible: boolean;
  /** Where the picker starts; by default now. */
  value?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

interface PickerProps extends Pick<DateTimePickerModalProps, 'onConfirm' | 'onCancel'> {
  question: DateQuestion;
}

const Panel = styled.View`
  padding: 16px;
  background-color: ${Color.Background.lite};
`;

const Actions = styled.View`
  flex-direction: row;
  justify-content: flex-end;
`;

/** Android opens its dialogs by a call and draws nothing here. */
const Dialogs = (props: PickerProps) => {
  // The effect runs once per opening, yet the owner may redraw with new callbacks meanwhile;
  // reading them here at answer time reaches the current ones.
  const latest = useLatest(props);

  useEffect(() => {
    // True until the question is answered or the component goes, so the owner hears at most one
    // answer.
    let isWaiting = true;
    void askForDate(latest.current.question).then((date) => {
      if (!isWaiting) return;
      isWaiting = false;
      const { onConfirm, onCancel } = latest.current;
      if (date) {
        onConfirm(date);
      } else {
        onCancel();
      }
    });
    // The flag drops before the dialogs are dismissed, because dismissal may itself settle the
    // promise as a cancel. Either dialog may be the open one, hence both calls; after an answer
    // there is nothing to dismiss.
    return () => {
      if (isWaiting) {
        isWaiting = false;
        void DateTimePickerAndroid.dismiss('date');
        void DateTimePickerAndroid.dismiss('time');
      }
    };
  }, [latest]);
  return null;
};

const Wheels = ({ question, onConfirm, onCancel }: PickerProps) => {
  // Holds the draft while the wheels turn. A later change of `question.value` doesn't reset it;
  // only a new mount does.
  const [date, setDate] = useState(question.value);
  return (
    <ScreenModal transparent animationType="fade" onRequestClose={onCancel}>
      <SheetBackdrop>
        <Panel>
          <DateTimePicker
            {...question}
            value={date}
            display="spinner"
            onValueChange={(_event, picked) => setDate(picked)}
          />
          <Actions>
            <Button type={ButtonTypes.link} text="CANCEL" height={48} onPress={onCancel} />
            <Button type={ButtonTypes.link} text="OK" height={48} onPress={() => onConfirm(date)} />
          </Actions>
        </Panel>
      </SheetBackdrop>
    </ScreenModal>
  );
};

/** The phone's own picker of a day, a time or both. Its owner hides it after either answer. */
export const DateTimePickerModal = ({
  isVisible,
  mode = 'date',
  value = new Date(),
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateTimePickerModalProps) => {
  if (!isVisible) {
    return null;
  }
  // The platform refuses limits in the wrong order, as those of a task that has just expired.
  const isInOrder = !minimumDate || !maximumDate || minimumDate <= maximumDate;
  // With a minimum of the 10th and a maximum of the 2nd, both limits become the 10th, leaving that
  // single instant to choose.
  const limits = { minimumDate, maximumDate: isInOrder ? maximumDate : minimumDate };
  const question = { mode, value: withinLimits(value, limits), ...limits };
  const Picker = isIOS ? Wheels : Dialogs;
  return <Picker question={question} onConfirm={onConfirm} onCancel={onCancel} />;
};
