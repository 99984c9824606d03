/*
 * Maps a step's state to what the screen shows: a loader, an error view or the given children. The
 * props built by `genericError` go in through `error`, and a caller can spread more over them, as
 * `RetryableStep` does with its retry button.
 */
import type { ReactNode } from 'react';
import { imageUrl } from '../../constants/deploymentSettings';
import type { ErrorComponentProps } from '../../uikit/status/ErrorComponent';
import { ErrorComponent } from '../../uikit/status/ErrorComponent';
import { Loader } from '../../uikit/status/Loader';
import { LocaleCase, translate } from '../shared/texts/translate';

export const UIState = { LOADING: 'LOADING', ERROR: 'ERROR', SUCCESS: 'SUCCESS', NONE: 'NONE' } as const;

/**
 * Each value in `UIState` equals its own key, so this type of the keys is the type of the values
 * as well.
 */
export type ComponentState = keyof typeof UIState;

export const GENERIC_ERROR_IMAGE = imageUrl('/checkout/error.png');

/** The error view of all three screens, with the way out at its foot. */
export const genericError = (onDismiss: () => void): ErrorComponentProps => ({
  errorImage: { image: GENERIC_ERROR_IMAGE, width: 160, height: 160 },
  errorText: translate('error.default.title'),
  footerButtonText: translate('button.dismiss', LocaleCase.UPPER),
  footerButtonCallback: onDismiss,
});

export interface LoadingErrorComponentProps {
  componentState: ComponentState;
  error: ErrorComponentProps;
  children?: ReactNode;
}

export const LoadingErrorComponent = ({ componentState, error, children }: LoadingErrorComponentProps) => {
  if (componentState === UIState.LOADING) return <Loader />;
  // SUCCESS and NONE both end here. `RetryableStep` passes no children, so it would show nothing
  // in either state.
  return componentState === UIState.ERROR ? <ErrorComponent {...error} /> : children;
};
