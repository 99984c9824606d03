/*
 * Builds accessibility labels from a prefix, an id and an optional suffix; the variants for
 * buttons and inputs only extend the id and share one environment check.
 */
import { AppInfo } from '../host/AppInfo';

interface TestProps {
  accessibilityLabel: string;
}

/** Labels elements for test tools; agents' screen readers in production don't get them. */
export class TestPropsInjector {
  constructor(
    private readonly prefix: string,
    private readonly suffix?: string,
  ) {}

  static getInstance(prefix: string, suffix?: string): TestPropsInjector {
    return new TestPropsInjector(prefix, suffix);
  }

  injectTestProps(id: string): TestProps | undefined {
    if (AppInfo.ENV === 'production') {
      return undefined;
    }
    const label = `${this.prefix}_${id}`;
    // Prefix "NoResult", id "Name_input" and suffix "row" give "NoResult_Name_input_row"; an empty
    // suffix adds no trailing underscore.
    return { accessibilityLabel: this.suffix ? `${label}_${this.suffix}` : label };
  }

  injectTestPropsCTA(id: string): TestProps | undefined {
    return this.injectTestProps(`${id}_cta`);
  }

  injectTestPropsInput(id: string): TestProps | undefined {
    return this.injectTestProps(`${id}_input`);
  }
}
