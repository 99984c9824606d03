import { createObjectKeysMap } from '../../core/createObjectKeysMap';
import { DefaultGeneralConfig } from './DefaultGeneralConfig';

export const GeneralConfigKeys = createObjectKeysMap(DefaultGeneralConfig);

export type GeneralConfigKey = keyof typeof GeneralConfigKeys;
