import { LanguageContext } from './texts/LanguageContext';

/** Gathers what a host gives a package, until the package's own builder makes the framework object of it. */
export abstract class FrameworkBuilder<Options> {
  protected readonly options: Partial<Options> = {};

  /** Takes effect at once, for both packages. */
  locale(code?: string | null): this {
    LanguageContext.getInstance().setLanguage(code);
    return this;
  }

  protected setter<Name extends keyof Options>(name: Name): (value: Options[Name] | undefined) => this {
    return (value) => {
      this.options[name] = value;
      return this;
    };
  }
}
