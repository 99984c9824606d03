/*
 * Picks message colours: exactly "error" gives the error pair, while any other type, or none,
 * gives the success pair.
 */
import type { ColorToken } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';

export const getMessageBgColor = (messageType?: string): ColorToken =>
  messageType === 'error' ? Color.Tag.bgError : Color.Tag.bgSuccess;

export const getMessageColor = (messageType?: string): ColorToken =>
  messageType === 'error' ? Color.Tag.error : Color.Tag.success;
