import { act } from '@testing-library/react-native';
import { ROUTERS } from '../src/constants/ROUTERS';
import { NavigationHelper } from '../src/routing/NavigationHelper';
import { topRoute } from './steps';

interface Button {
  actionText?: string;
  action?: () => void;
}

type SheetParams = Button & { primaryBTN?: Button; secondaryBTN?: Button; onClose?: () => void };

/** The params of the error sheet on top; none when another screen is. */
export function shownErrorModal(): SheetParams | undefined {
  const top = topRoute();
  return top?.name === ROUTERS.ErrorModal ? (top.params as SheetParams) : undefined;
}

/** Where the sheet's route is an empty page: presses the button with this text, or without one the cross. */
export async function closeErrorModal(buttonText?: string): Promise<void> {
  const sheet = shownErrorModal();
  if (!sheet) throw new Error('No error sheet is on top');
  const footer = [sheet.primaryBTN, sheet.secondaryBTN].filter((button) => button?.actionText);
  const buttons = footer.length > 0 ? footer : [{ ...sheet, actionText: sheet.actionText ?? 'OK' }];
  const button = buttons.find((candidate) => candidate?.actionText === buttonText);
  if (buttonText && !button) throw new Error(`The error sheet has no button "${buttonText}"`);
  await act(async () => {
    button?.action?.();
    NavigationHelper.goBack();
    sheet.onClose?.();
  });
}
