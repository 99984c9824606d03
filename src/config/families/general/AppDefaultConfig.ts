import { DefaultErrorCodeMapping } from './DefaultErrorCodeMapping';
import { DefaultGeneralConfig } from './DefaultGeneralConfig';

/** Translation maps by "language_" and the code; empty until remote ones arrive. */
export const DefaultLanguageConfig = { language_en: {}, language_hi: {} };

export const AppDefaultConfig = {
  config: {
    generalConfig: DefaultGeneralConfig,
    errorCodeMapping: DefaultErrorCodeMapping,
    languagesConfig: DefaultLanguageConfig,
  },
};
