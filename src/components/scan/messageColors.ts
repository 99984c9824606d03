import { Color } from '../../uikit/Color';
import type { ColorToken } from '../../uikit/tokenTypes';

export const getMessageBgColor = (messageType?: string): ColorToken =>
  messageType === 'error' ? Color.Tag.bgError : Color.Tag.bgSuccess;

export const getMessageColor = (messageType?: string): ColorToken =>
  messageType === 'error' ? Color.Tag.error : Color.Tag.success;
