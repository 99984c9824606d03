import { AppInfo } from '../host/AppInfo';
import { patterns } from './patterns';
import { access } from './tables/access';
import { addresses } from './tables/addresses';
import { codes } from './tables/codes';
import { commonTexts } from './tables/commonTexts';
import { dateFormats } from './tables/dateFormats';
import { documents } from './tables/documents';
import { filters } from './tables/filters';
import { flags } from './tables/flags';
import { home } from './tables/home';
import { kyc } from './tables/kyc';
import { numbers } from './tables/numbers';
import { onboardingStages } from './tables/onboardingStages';
import { onboardingTexts } from './tables/onboardingTexts';
import { photos } from './tables/photos';
import { serviceOptions } from './tables/serviceOptions';
import { surveys } from './tables/surveys';
import { tasks } from './tables/tasks';
import { teamTexts } from './tables/teamTexts';

/** Everything but the patterns: a frozen global pattern throws when it is used. */
const freezeDeep = <T extends object>(table: T): T => {
  if (table instanceof RegExp || Object.isFrozen(table)) return table;
  Object.freeze(table);
  for (const key of Object.keys(table)) {
    // Some fields are getters that load what they give: they are not asked.
    const value = Object.getOwnPropertyDescriptor(table, key)?.value;
    if (typeof value === 'object' && value !== null) freezeDeep(value);
  }
  return table;
};

export const AppConstants = freezeDeep({
  ...patterns,
  ...dateFormats,
  ...numbers,
  get APP_VERSION(): string {
    return AppInfo.APP_VERSION;
  },
  get NUM_APP_VERSION(): number {
    return Number.parseInt(AppInfo.APP_VERSION, 10);
  },
  ...flags,
  ...access,
  ...codes,
  ...commonTexts,
  ...addresses,
  ...onboardingStages,
  ...documents,
  ...kyc,
  ...serviceOptions,
  ...onboardingTexts,
  ...home,
  ...filters,
  ...tasks,
  ...surveys,
  ...teamTexts,
  ...photos,
});
