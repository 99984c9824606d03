import type { ScreenLife } from '../../navigation/ScreenLife';
import { wayOut } from '../../routing/wayOut';
import type { CollectionFramework } from './shared/CollectionFramework';
import { CollectionFrameworkManager } from './shared/CollectionFrameworkManager';
import type { CheckoutUiHandler } from './shared/checkoutHost';

/** What every screen of a checkout has: its framework object, and the host's way to close it. */
export class CheckoutScreenProvider {
  private readonly instance: CollectionFramework | null;

  constructor(
    protected readonly life: ScreenLife,
    protected readonly productType: string,
  ) {
    this.instance = CollectionFrameworkManager.getInstance(productType);
  }

  /** Closes the screen without a word to the host. */
  readonly onDismiss = (): void => {
    if (!this.life.isOnTop) return;
    if (this.instance) this.uiHandler?.pop();
    else wayOut(this.life);
  };

  /** Throws without a checkout, which then fails the step that needed it. */
  protected get framework(): CollectionFramework {
    if (!this.instance) throw new Error(`There is no checkout of the product type ${this.productType}!`);
    return this.instance;
  }

  protected get uiHandler(): CheckoutUiHandler | undefined {
    return this.instance?.getUIHandler();
  }

  /**
   * For an answer: the host's `pop` takes whatever is on top, so this waits until that is this screen. When the agent
   * has left it, nothing closes and `next` never runs.
   */
  protected closeThen(next: () => void): void {
    this.life.whenOnTop(() => {
      this.uiHandler?.pop();
      next();
    });
  }
}
