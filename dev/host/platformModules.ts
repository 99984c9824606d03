/*
 * Builds plain objects in place of native modules, all working on the host's PhoneScreen. Toasts,
 * dialogs, pickers, opened links, shared texts and the clipboard land there instead of on a
 * display, and the remote control reads them from there. Dialogs and pickers stay open until they
 * are answered, and only then does the app get its callback or promise. The listener methods are
 * empty because app state and network events are emitted by phone.ts.
 */
import { currentHost } from './currentHost';
import type { HostState } from './HostState';
import type { DatePicker, PhoneScreen } from './PhoneScreen';
import { connectivity } from './phone';

/**
 * These are the numbers by which Android names the buttons of a dialog; the app gets them back in
 * onAction.
 */
const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 } as const;

interface DialogConfig {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

interface DatePickerConfig {
  value: number;
  minimumDate?: number;
  maximumDate?: number;
}

const datePickerModule = ({ datePickers }: PhoneScreen, mode: DatePicker['mode']) => ({
  open: ({ value, minimumDate, maximumDate }: DatePickerConfig) =>
    new Promise((resolve) => {
      const answer = (result: object) => {
        // Emptied in place, because this module and the screen share the one array; a new array
        // would leave the module working on the old one.
        datePickers.length = 0;
        resolve({ utcOffset: 0, ...result });
      };
      datePickers.push({
        mode,
        value: new Date(value),
        ...(minimumDate !== undefined && { earliest: new Date(minimumDate) }),
        ...(maximumDate !== undefined && { latest: new Date(maximumDate) }),
        // The mode forms the action name: a "time" picker answers "timeSetAction", a "date" picker
        // "dateSetAction", with the timestamp in milliseconds.
        pick: (date) => answer({ action: `${mode}SetAction`, timestamp: date.getTime() }),
        cancel: () => answer({ action: 'dismissedAction' }),
      });
    }),
  async dismiss() {
    // Cancelling settles the promise of the open picker with "dismissedAction"; when none is open,
    // only true comes back.
    datePickers[0]?.cancel();
    return true;
  },
});

/** The native side of the toolkit's own modules, for tests; a browser has its own. */
export function platformModules({ screen }: HostState): Record<string, object> {
  return {
    PlatformConstants: {
      getConstants: () => ({
        Version: 33,
        isTesting: true,
        reactNativeVersion: { major: 0, minor: 86, patch: 0, prerelease: null },
      }),
    },
    ToastAndroid: {
      getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 0, BOTTOM: 1, CENTER: 2 }),
      // Duration and gravity are dropped; only the text is kept.
      show: (text: string) => screen.toasts.push(text),
      showWithGravity: (text: string) => screen.toasts.push(text),
    },
    DialogManagerAndroid: {
      getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS }),
      showAlert(
        config: DialogConfig,
        _onError: unknown,
        onAction: (action: string, button?: number) => void,
      ) {
        // Buttons with a missing or empty label are left out, so the first key is the positive
        // button if there is one, else the negative, else the neutral.
        const keys = (['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const).filter(
          (key) => config[key],
        );
        const dialog = {
          title: config.title ?? '',
          message: config.message ?? '',
          buttons: keys.map((key) => config[key] ?? ''),
          press(button?: string) {
            // With the labels "OK" and "Cancel", press() reports -1 and press("Cancel") reports
            // -2. An unknown label throws, as does press() on a dialog without buttons.
            const key = button === undefined ? keys[0] : keys.find((each) => config[each] === button);
            if (!key) {
              throw new Error(`The dialog has no button "${button}"`);
            }
            // The dialog leaves the list before the app is told, so a dialog that its handler
            // opens does not stand beside this one.
            screen.dialogs.splice(screen.dialogs.indexOf(dialog), 1);
            onAction('buttonClicked', BUTTONS[key]);
          },
        };
        screen.dialogs.push(dialog);
      },
    },
    RNCDatePicker: datePickerModule(screen, 'date'),
    RNCTimePicker: datePickerModule(screen, 'time'),
    RNCMaterialDatePicker: {},
    RNCMaterialTimePicker: {},
    DeviceEventManager: {
      invokeDefaultBackPressHandler() {
        screen.timesClosed += 1;
      },
    },
    AppState: {
      getConstants: () => ({ initialAppState: screen.appState }),
      getCurrentAppState: (success: (state: object) => void) => success({ app_state: screen.appState }),
      addListener() {},
      removeListeners() {},
    },
    IntentAndroid: {
      openURL: async (url: string) => screen.openedUrls.push(url),
      canOpenURL: async () => true,
      getInitialURL: async () => null,
    },
    RNCNetInfo: {
      configure() {},
      async getCurrentState() {
        // The state is read a turn later, so a change made right after the call is already in the
        // answer.
        await Promise.resolve();
        // The network library keeps the first module that it has met.
        return connectivity(currentHost().screen);
      },
      addListener() {},
      removeListeners() {},
    },
    RNCClipboard: {
      setString(text: string) {
        screen.clipboard = text;
      },
      getString: async () => screen.clipboard,
      addListener() {},
      removeListeners() {},
    },
    RNCWebViewModule: {
      isFileUploadSupported: async () => true,
      shouldStartLoadWithLockIdentifier() {},
    },
    ShareModule: {
      async share({ message }: { message: string }) {
        screen.sharedTexts.push(message);
        return { action: 'sharedAction' };
      },
    },
  };
}
