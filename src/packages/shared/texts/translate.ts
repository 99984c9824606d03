import { ownEntry } from '../../../utils/object';
import { LanguageContext } from './LanguageContext';
import { CollectionStringsAs } from './tables/CollectionStringsAs';
import { CollectionStringsBn } from './tables/CollectionStringsBn';
import type { CollectionStrings } from './tables/CollectionStringsEn';
import { CollectionStringsEn } from './tables/CollectionStringsEn';
import { CollectionStringsGu } from './tables/CollectionStringsGu';
import { CollectionStringsHi } from './tables/CollectionStringsHi';
import { CollectionStringsKn } from './tables/CollectionStringsKn';
import { CollectionStringsMl } from './tables/CollectionStringsMl';
import { CollectionStringsMr } from './tables/CollectionStringsMr';
import { CollectionStringsOr } from './tables/CollectionStringsOr';
import { CollectionStringsTa } from './tables/CollectionStringsTa';
import { CollectionStringsTe } from './tables/CollectionStringsTe';

export const CollectionTranslations: Readonly<Record<string, CollectionStrings>> = {
  as: CollectionStringsAs,
  bn: CollectionStringsBn,
  en: CollectionStringsEn,
  gu: CollectionStringsGu,
  hi: CollectionStringsHi,
  kn: CollectionStringsKn,
  ml: CollectionStringsMl,
  mr: CollectionStringsMr,
  or: CollectionStringsOr,
  ta: CollectionStringsTa,
  te: CollectionStringsTe,
};

export const LocaleCase = { UPPER: 'UPPER', LOWER: 'LOWER' } as const;

export const CollectionLanguageTranslator = {
  /** A key that the current language has no text for gives itself; English is no fallback. */
  translate(key: string): string {
    const table = ownEntry(CollectionTranslations, LanguageContext.getInstance().getLanguage());
    const text = key.split('.').reduce<unknown>((branch, name) => ownEntry(branch, name), table);
    return typeof text === 'string' ? text : key;
  },
};

/** A text of the packages, by its dotted key. */
export const translate = (key: string, textCase?: keyof typeof LocaleCase): string => {
  const text = CollectionLanguageTranslator.translate(key);
  if (!textCase) return text;
  return textCase === LocaleCase.UPPER ? text.toLocaleUpperCase() : text.toLocaleLowerCase();
};
