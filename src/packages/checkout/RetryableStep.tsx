import { useEffect } from 'react';
import { Page } from '../../components/layout/Page';
import { useObservable } from '../../utils/useObservable';
import { ViewState } from '../../utils/ViewState';
import { translate } from '../shared/texts/translate';
import { CheckoutScreenProvider } from './CheckoutScreenProvider';
import type { ComponentState } from './LoadingErrorComponent';
import { genericError, LoadingErrorComponent, UIState } from './LoadingErrorComponent';

/** A screen that does one piece of work as it opens, and closes when that is done. */
export abstract class RetryableStepProvider extends CheckoutScreenProvider {
  readonly state = new ViewState<{ componentState: ComponentState }>({ componentState: UIState.LOADING });

  protected abstract init(): Promise<void>;

  async start(): Promise<void> {
    this.state.update({ componentState: UIState.LOADING });
    // The framework has logged a failed call and told the host; the agent gets no details.
    await this.init().catch(() => this.state.update({ componentState: UIState.ERROR }));
  }

  /** Only a failed step runs again: a second press must not order twice. */
  readonly onRetry = (): void => {
    if (this.state.value.componentState === UIState.ERROR && this.life.isOnTop) void this.start();
  };
}

/** A loader, or after a failure the choice between another try and giving up. */
export const RetryableStep = ({ provider }: { provider: RetryableStepProvider }) => {
  const { componentState } = useObservable(provider.state);
  useEffect(() => void provider.start(), [provider]);
  const error = {
    ...genericError(provider.onDismiss),
    buttonText: translate('button.retry'),
    onRetry: provider.onRetry,
  };
  return (
    <Page>
      <LoadingErrorComponent componentState={componentState} error={error} />
    </Page>
  );
};
