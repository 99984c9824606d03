import { lazy } from '../../../utils/lazy';
import { DEFAULT_LANGUAGE_CODE } from '../../../utils/Translator';

/** The language of both packages. Their hosts set it; the app's own setting doesn't reach it. */
export class LanguageContext {
  static readonly getInstance = lazy(() => new LanguageContext());
  private language = DEFAULT_LANGUAGE_CODE;

  setLanguage(code?: string | null): void {
    if (code) this.language = code;
  }

  getLanguage(): string {
    return this.language;
  }
}
