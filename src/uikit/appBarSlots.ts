import styled from 'styled-components/native';

export const SlotRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

/** What a screen adds to the left of the bar, behind the back arrow. */
export const LeftContent = styled(SlotRow)`
  margin-right: ${({ theme }) => theme.n12}px;
  gap: ${({ theme }) => theme.n8}px;
`;

/** What a screen adds to the right of the bar, before the bar's own buttons. */
export const RightContent = styled(SlotRow)`
  margin-left: ${({ theme }) => theme.n8}px;
  gap: ${({ theme }) => theme.n8}px;
`;

export const BackSlot = styled.View<{ $isAlone: boolean }>`
  margin-right: ${({ $isAlone, theme }) => ($isAlone ? theme.n12 : theme.n8)}px;
`;

export const RightButtonSlot = styled.View`
  margin-left: ${({ theme }) => theme.n8}px;
`;

export const BackButtonRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;
