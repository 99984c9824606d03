/*
 * Opens nothing by itself; the browser host replaces this answer to open the address.
 */
import type { Intent as Binding } from '../../../src/host/Intent';

export const Intent = (): typeof Binding => ({ sendIntent() {} });
