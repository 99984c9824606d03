/*
 * Wraps the caller's content in a horizontal scroller inside an error boundary, with both
 * indicators hidden by default.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ErrorBoundary } from '../../uikit/status/ErrorBoundary';
import { ScrollWrapper } from './ScrollWrapper';

export interface HorizontalScrollWrapperProps {
  /**
   * An error thrown while the caller builds these elements is outside the boundary; only their
   * rendering happens inside it.
   */
  body?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on to the scroller untouched, as does `contentContainerStyle`.
   */
  pagingEnabled?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  showsVerticalScrollIndicator?: boolean;
}

/** A strip of cards or chips whose failure doesn't take the screen with it. */
export const HorizontalScrollWrapper = ({
  body,
  showsHorizontalScrollIndicator = false,
  showsVerticalScrollIndicator = false,
  ...scrollProps
}: HorizontalScrollWrapperProps) => (
  <ErrorBoundary>
    <ScrollWrapper
      showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
      showsVerticalScrollIndicator={showsVerticalScrollIndicator}
      {...scrollProps}
    >
      {body}
    </ScrollWrapper>
  </ErrorBoundary>
);
