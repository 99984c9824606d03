import type { ReactNode } from 'react';
import styled from 'styled-components/native';

const Wrapper = styled.View<{ $isDisabled: boolean }>`
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.3 : 1)};
`;

export interface DisableViewProps {
  isDisabled?: boolean;
  children?: ReactNode;
}

/** Dims its content and keeps every touch from it. */
export const DisableView = ({ isDisabled = false, children }: DisableViewProps) => (
  <Wrapper
    $isDisabled={isDisabled}
    aria-disabled={isDisabled}
    style={{ pointerEvents: isDisabled ? 'none' : 'auto' }}
  >
    {children}
  </Wrapper>
);
