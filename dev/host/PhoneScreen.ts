export interface Dialog {
  title: string;
  message: string;
  buttons: string[];
  press(button?: string): void;
}

/** What the phone shows or does outside the app's own screens. */
export class PhoneScreen {
  readonly toasts: string[] = [];
  readonly dialogs: Dialog[] = [];
  readonly openedUrls: string[] = [];
  readonly sharedTexts: string[] = [];
  clipboard = '';
  timesClosed = 0;
  appState: 'active' | 'inactive' | 'background' = 'active';
  isOnline = true;
}
