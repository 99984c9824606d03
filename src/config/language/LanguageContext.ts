/*
 * Keeps the language code in storage and offers it as a promise or as an observer. Saving goes
 * through the observer, while reading asks the storage and falls back on an older key.
 */
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { DEFAULT_LANGUAGE_CODE } from '../../utils/Translator';
import { ConfigKeyObserver } from '../core/ConfigKeyObserver';
import { CoreConfig } from '../core/CoreConfig';
import { getData } from '../core/KeyValueStore';

const LANGUAGE_CONTEXT = 'LANGUAGE_CONTEXT_NEW';
/** Where earlier releases kept the code; read only. */
const OLD_LANGUAGE_KEY = 'LANGUAGE_KEY';

/** The agent's language code; it outlives launches and logouts. */
export class LanguageContext extends CoreConfig {
  static readonly languageContextName = LANGUAGE_CONTEXT;
  static readonly clazz = new SingletonWrapper(() => new LanguageContext(LANGUAGE_CONTEXT));

  private readonly _languageContextObservable = new ConfigKeyObserver(
    DEFAULT_LANGUAGE_CODE,
    this,
    LANGUAGE_CONTEXT,
  );

  async getLanguageContext(): Promise<string> {
    const older = await getData(OLD_LANGUAGE_KEY);
    // An empty older code is falsy and gives way to the default, which ?? would not do.
    const code = await this.getValue(LANGUAGE_CONTEXT, older || DEFAULT_LANGUAGE_CODE);
    // A stored value that is no string counts as no choice.
    return typeof code === 'string' ? code : DEFAULT_LANGUAGE_CODE;
  }

  saveLanguageContext(code: string): Promise<void> {
    return this._languageContextObservable.setTo(code);
  }

  getLanguageContextObservable(): ConfigKeyObserver {
    return this._languageContextObservable;
  }

  deleteValue(): void {
    // The older key is left alone, so its code applies again after this; a failed clear is
    // ignored.
    this.clearValue(LANGUAGE_CONTEXT).catch(() => {});
  }
}
