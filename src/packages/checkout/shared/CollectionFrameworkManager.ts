/*
 * Builds checkouts and keeps the newest one for each product type. The builder's setters collect
 * the options, and `build` checks the three required ones, creates the framework and registers it.
 * The registry hands out builders and is also where a running checkout is looked up.
 */
import { FrameworkBuilder } from '../../shared/FrameworkBuilder';
import { FrameworkRegistry } from '../../shared/FrameworkRegistry';
import { CollectionFramework } from './CollectionFramework';
import type { CheckoutOptions } from './checkoutHost';

class CollectionFrameworkBuilder extends FrameworkBuilder<CheckoutOptions> {
  readonly apiConfig = this.setter('apiConfig');
  readonly productType = this.setter('productType');
  readonly entity = this.setter('entity');
  readonly serviceOrderValidatingMapping = this.setter('serviceOrderValidatingMapping');
  readonly logEvent = this.setter('logEvent');
  readonly uiHandler = this.setter('uiHandler');
  readonly paymentSupportHandler = this.setter('paymentSupportHandler');
  readonly additionalContext = this.setter('additionalContext');
  /**
   * Fills a single option, despite its name: a second listener takes the place of the first.
   */
  readonly addErrorListener = this.setter('errorListener');

  /** The new checkout takes the place of its product type's last one. */
  build(): CollectionFramework {
    const { apiConfig, productType, entity } = this.options;
    if (!apiConfig || !productType || !entity) {
      throw new Error(
        'apiConfig or productType or entity are not set while creating instance of CollectionFramework!',
      );
    }
    // The three checked values are named again after the spread, because only these constants are
    // known to the compiler as set.
    const framework = new CollectionFramework({ ...this.options, apiConfig, productType, entity });
    // Comes last, so a constructor that throws leaves the previous checkout registered. The
    // manager is declared further down, which works because `build` runs after the module has
    // loaded.
    CollectionFrameworkManager.storeInstance(productType, framework);
    return framework;
  }
}

class CheckoutRegistry extends FrameworkRegistry<CollectionFramework> {
  getCollectionFrameworkBuilder(): CollectionFrameworkBuilder {
    return new CollectionFrameworkBuilder();
  }
}

/** The way into the checkout package: the running checkouts by product type. */
export const CollectionFrameworkManager = new CheckoutRegistry();
