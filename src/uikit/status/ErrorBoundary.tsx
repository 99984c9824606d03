import { Component, type ErrorInfo, type ReactNode } from 'react';
import { CommonConstants } from '../../constants/CommonConstants';
import { AppExceptionLogger, DevConsole } from '../../errors/AppExceptionLogger';
import { showShortToast } from '../../host/toast';
import { ErrorComponent } from './ErrorComponent';

/** Content that breaks this soon after it stood again breaks every time. */
const RELAPSE_MS = 1000;

interface ErrorBoundaryProps {
  children: ReactNode;
}

interface ErrorBoundaryState {
  error: unknown;
  errorInfo: ErrorInfo | null;
  /** Broken content is dropped until the failure has been recorded. */
  content: 'shown' | 'dropped' | 'replaced';
}

/** Builds broken content again once; what breaks again at once gives way to an error view. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { error: null, errorInfo: null, content: 'shown' };

  /** Infinity from a failure until the content stands again. */
  private standsSince = Number.NEGATIVE_INFINITY;

  static getDerivedStateFromError(): Partial<ErrorBoundaryState> {
    return { content: 'dropped' };
  }

  override componentDidCatch(error: unknown, errorInfo: ErrorInfo): void {
    DevConsole.getInstance().log(
      [error, errorInfo, 'caught by error boundaries'],
      CommonConstants.DEV_CONSOLE_ERROR,
    );
    const hasRelapsed = Date.now() - this.standsSince < RELAPSE_MS;
    this.standsSince = Number.POSITIVE_INFINITY;
    this.setState({ error, errorInfo, content: hasRelapsed ? 'replaced' : 'shown' });
    showShortToast('Something went wrong');
    void AppExceptionLogger.captureException('ZUB_ERROR_BOUNDARY', error);
  }

  override componentDidUpdate(_props: ErrorBoundaryProps, previous: ErrorBoundaryState): void {
    if (previous.content === 'dropped' && this.state.content === 'shown') {
      this.standsSince = Date.now();
    }
  }

  override render(): ReactNode {
    switch (this.state.content) {
      case 'shown':
        return this.props.children;
      case 'dropped':
        return null;
      case 'replaced':
        return (
          <ErrorComponent
            errorText="Something went wrong"
            extraMsg="Please go back and open this page again."
          />
        );
    }
  }
}
