export interface Dialog {
  title: string;
  message: string;
  buttons: string[];
  press(button?: string): void;
}

/** The phone's dialog for a day or a time. */
export interface DatePicker {
  mode: 'date' | 'time';
  value: Date;
  earliest?: Date;
  latest?: Date;
  pick(date: Date): void;
  cancel(): void;
}

/** What the phone shows or does outside the app's own screens. */
export class PhoneScreen {
  readonly toasts: string[] = [];
  readonly dialogs: Dialog[] = [];
  readonly datePickers: DatePicker[] = [];
  readonly openedUrls: string[] = [];
  readonly sharedTexts: string[] = [];
  clipboard = '';
  timesClosed = 0;
  appState: 'active' | 'inactive' | 'background' = 'active';
  isOnline = true;
}
