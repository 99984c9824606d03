import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

export interface DateQuestion {
  /** "datetime" asks for the day first and then for the time. */
  mode: 'date' | 'time' | 'datetime';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
}

const ask = (mode: 'date' | 'time', { value, minimumDate, maximumDate }: DateQuestion) =>
  new Promise<Date | null>((resolve) => {
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate,
      maximumDate,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(null),
      onError: () => resolve(null),
    });
  });

/** The date within its limits; the time dialog knows none. */
export const withinLimits = (
  date: Date,
  { minimumDate, maximumDate }: Omit<DateQuestion, 'mode' | 'value'>,
) => {
  if (minimumDate && date < minimumDate) {
    return minimumDate;
  }
  return maximumDate && date > maximumDate ? maximumDate : date;
};

/** Asks with the phone's own dialogs; null when the agent cancels one. */
export const askForDate = async (question: DateQuestion): Promise<Date | null> => {
  const { mode } = question;
  const day = mode === 'time' ? question.value : await ask('date', question);
  const instant = day && mode !== 'date' ? await ask('time', { ...question, value: day }) : day;
  return instant && withinLimits(instant, question);
};
