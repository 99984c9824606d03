/*
 * Draws a bordered card with a title strip, and a table of label and value rows to put inside it.
 * The two parts are independent: the card accepts any children, and the table knows nothing of the
 * card.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { FlexRow } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

/**
 * The hidden overflow clips the strip's background to the card's rounded corners.
 */
const Card = styled.View`
  margin: ${Spacing.S16}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
  overflow: hidden;
  background-color: ${Color.Background.lite};
`;

const Strip = styled(H14PrimaryBoldText)`
  padding: ${Spacing.S8}px ${Spacing.S12}px;
  background-color: ${Color.Background.mediumLite};
`;

const Table = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S12}px;
`;

const Label = styled(H14GreyText)`
  flex: 1;
`;

const Value = styled(H14PrimaryText)`
  flex: 1;
`;

export const BulletinBoardWidget = ({
  headerTitle,
  children,
}: {
  headerTitle: string;
  children: ReactNode;
}) => (
  <Card>
    <Strip role="heading">{headerTitle}</Strip>
    {children}
  </Card>
);

/**
 * The key is both the visible label and React's list key, so labels must be unique within one
 * table. Label and value share the width equally.
 */
export const BulletinBoardTable = ({ rows }: { rows: readonly { key: string; value: string }[] }) => (
  <Table>
    {rows.map(({ key, value }) => (
      <FlexRow key={key}>
        <Label>{key}</Label>
        <H14GreyText>{':  '}</H14GreyText>
        <Value>{value}</Value>
      </FlexRow>
    ))}
  </Table>
);
