import { LanguageEvaluatorHelper, type TranslationTable } from './LanguageEvaluatorHelper';

export const DEFAULT_LANGUAGE_CODE = 'en';

/** Texts by key. The language and the remote tables are shared; each translator has its own local tables. */
export class Translator {
  private static currentLocale = DEFAULT_LANGUAGE_CODE;
  private static readonly remoteTables = new Map<string, TranslationTable>();

  constructor(
    private readonly bundleName: string,
    private readonly localTables: Readonly<Record<string, TranslationTable>>,
    private readonly onFailure?: (error: unknown) => void,
  ) {}

  static setCurrentLocale(code: string): void {
    Translator.currentLocale = code;
  }

  static getCurrentLocale(): string {
    return Translator.currentLocale;
  }

  static updateNetworkLocaleConfigMap(code: string, table: TranslationTable): void {
    Translator.remoteTables.set(code, table);
  }

  /** Never fails: a key found in no table gives the fallback, or the key itself. */
  translate(key: string, params?: Record<string, unknown> | null, fallback = '', locale = ''): string {
    const { currentLocale, remoteTables } = Translator;
    const localLocale = locale || currentLocale;
    const text =
      this.find(key, remoteTables.get(currentLocale), params) ??
      this.find(key, remoteTables.get(DEFAULT_LANGUAGE_CODE), params) ??
      this.find(key, this.localTables[localLocale], params) ??
      (localLocale === DEFAULT_LANGUAGE_CODE
        ? undefined
        : this.find(key, this.localTables[DEFAULT_LANGUAGE_CODE], params, true));
    if (text !== undefined) {
      return text;
    }
    if (fallback) {
      this.onFailure?.(
        new Error(`Bundle: ${this.bundleName} No value for key ${key} locale ${currentLocale}`),
      );
    }
    return fallback || key;
  }

  private find(
    key: string,
    table: TranslationTable | undefined,
    params: Record<string, unknown> | null | undefined,
    isSilent = false,
  ): string | undefined {
    const onError = isSilent ? undefined : this.onFailure;
    const value = LanguageEvaluatorHelper.getValueFromNestedKey(key, table, params, onError);
    // A plain word may happen to name a whole section of a table; a screen can draw only a text.
    return typeof value === 'string' ? value : undefined;
  }
}
