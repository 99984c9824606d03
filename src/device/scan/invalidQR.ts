/*
 * Tells the agent by short toast why a scan was refused.
 */
import { showShortToast } from '../../host/toast';

export const invalidQR = (message: string): void => showShortToast(message);
