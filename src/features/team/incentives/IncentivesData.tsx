/*
 * Draws the incentives of one month, with its total, earnings and activities, and arrows to the
 * neighbouring months. The only state is the place in the list; what is shown is read from the
 * entry there, and an arrow simply sets another place. The two groups of rows share one component,
 * and a group without rows is left out.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { OutlinedCard } from '../../../components/layout/cardStyles';
import { IconRegistry } from '../../../constants/IconRegistry';
import { IconButton } from '../../../uikit/buttons/IconButton';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { FlexColumnAlignCenter, FlexRow, FlexRowCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H14PrimaryBoldText,
  H24PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { IncentiveRow, MonthIncentive } from './IncentiveSummaryProviderImpl';
import { IncentiveTexts } from './IncentiveSummaryProviderImpl';

/**
 * The minimum width keeps the arrows in place while the names of the months differ in length, up
 * to that width.
 */
const MonthTitle = styled(Heading.H4().Bold)`
  min-width: 150px;
  color: ${Color.Text.dark};
  text-align: center;
`;

/** Keeps its room while its arrow is hidden. */
const ArrowPlace = styled.View`
  width: 44px;
  height: 44px;
`;

const Total = styled(FlexColumnAlignCenter)`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S4}px 0;
`;

const Block = styled.View`
  gap: ${Spacing.S8}px;
  margin-top: ${Spacing.S12}px;
  padding-top: ${Spacing.S12}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const Plain = styled(Body.S().Regular)`
  color: ${Color.Text.dark};
`;

/**
 * The flex shares are the same in each row, so the separators stand in one column below each
 * other.
 */
const Row = ({ field, value, bold }: IncentiveRow) => {
  // The capital letters are needed: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Label = bold ? H12PrimaryBoldText : H12GreyText;
  const Value = bold ? H12PrimaryBoldText : Plain;
  return (
    <FlexRow>
      <Label style={{ flex: 2 }}>{field}</Label>
      <Value style={{ flex: 0.1 }}>{IncentiveTexts.SEMICOLON}</Value>
      <Value style={{ flex: 1 }}>{value}</Value>
    </FlexRow>
  );
};

/**
 * Without rows the heading and the line above it disappear too, not just the rows.
 */
const Rows = ({ heading, rows }: { heading: string; rows: readonly IncentiveRow[] }) =>
  rows.length === 0 ? null : (
    <Block>
      <H14PrimaryBoldText role="heading">{heading}</H14PrimaryBoldText>
      {rows.map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and rows never change places
        <Row key={place} {...row} />
      ))}
    </Block>
  );

/** One month at a time. The list begins with the newest, so the left arrow leads to the next entry. */
export const IncentivesData = ({ incentiveList }: { incentiveList: readonly MonthIncentive[] }) => {
  const { theme } = useThemeInComp();
  const [position, setPosition] = useState(0);
  const shown = incentiveList[position];
  // Covers an empty list, which has no entry at 0, and a list that has become shorter than the
  // current position.
  if (!shown) return null;

  // An arrow appears only if its target exists, so no other check of the bounds is needed. With
  // three months, position 0 aims at 1 and -1; there is no entry at -1, so only the left arrow is
  // drawn. At position 2 the left one aims at 3, which is missing, and only the right arrow
  // remains.
  const arrow = (label: string, svg: SvgDrawing, to: number) => (
    <ArrowPlace>
      {incentiveList[to] ? (
        <IconButton label={label} svg={svg} color={theme.color.icon.dark} onPress={() => setPosition(to)} />
      ) : null}
    </ArrowPlace>
  );

  // A unit of INR makes the heading "Incentive Breakup (INR)". An empty unit makes the && yield an
  // empty text, so no bare brackets are added.
  return (
    <ScrollView contentContainerStyle={{ gap: 8, padding: 16 }}>
      <FlexRowCenter>
        {arrow('Earlier month', IconRegistry.KeyBoardArrowLeft, position + 1)}
        <MonthTitle role="heading">{shown.month}</MonthTitle>
        {arrow('Later month', IconRegistry.KeyBoardArrowRight, position - 1)}
      </FlexRowCenter>
      <OutlinedCard>
        <Total>
          <H12GreyText>{IncentiveTexts.TOTAL_EARNED_INCETIVES}</H12GreyText>
          <H24PrimaryBoldText>{shown.totalIncentiveEarned}</H24PrimaryBoldText>
          <H12GreyText>{shown.period}</H12GreyText>
        </Total>
        <Rows
          heading={IncentiveTexts.INCENTIVE_BREAKUP + (shown.unit && ` (${shown.unit})`)}
          rows={shown.earnings}
        />
        <Rows heading={IncentiveTexts.ACTIVITY_COUNT} rows={shown.activities} />
      </OutlinedCard>
    </ScrollView>
  );
};
