import { act, fireEvent, screen } from '@testing-library/react-native';

/** Presses what the agent reads as this text, and waits for what follows at once. */
export const press = (text: string | RegExp): Promise<void> =>
  act(async () => fireEvent.press(screen.getByText(text)));
