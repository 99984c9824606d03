/*
 * Draws one store visit as a row of two parts: a rail with the visit's number and the distance
 * onward, and a card with the store and its activities. The row gets its data as props and keeps
 * no state. A press on the card goes back to the parent as an index, while the arrow inside it
 * navigates to the store's own screen. The row's least height comes from visitRowLength, which
 * also feeds the list's scroll estimates, so layout and estimate must change together.
 */
import { Fragment, memo } from 'react';
import styled from 'styled-components/native';
import { OutlinedCard, SeperatorLine, SpreadRow } from '../../../components/layout/cardStyles';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexColumnAlignCenter, FlexColumnCenter, FlexRow } from '../../../uikit/layout/FlexLayouts';
import {
  H10GreyText,
  H12GreyText,
  H12PrimaryText,
  H12WhiteText,
  H14PrimaryBoldText,
  H16PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable, OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { ownEntry } from '../../../utils/object';
import { capitalizeFirstLetter } from '../../../utils/text';
import { storeVisitDateFormatter } from '../../tasks/shared/taskDates';
import { MetreInUnits } from './activityTexts';
import type { AgentTrackerEntry } from './agentDay';
import { visitRowLength } from './agentDay';

/**
 * Compared letter for letter with the status as it was read, so 'started' would not match
 * 'STARTED'.
 */
const TaskTypeEnum = { Verified: 'Verified', Started: 'STARTED', Completed: 'COMPLETED' } as const;

const Rail = styled(FlexColumnAlignCenter)`
  min-width: ${Spacing.S64}px;
`;

/**
 * Takes whatever height the rail has left, so the line stretches as activities make the row
 * longer.
 */
const RailLine = styled.View`
  flex: 1;
  width: 1px;
  background-color: ${Color.Main.medium};
`;

const DistanceBox = styled(OutlinedCard)`
  padding: ${Spacing.S2}px ${Spacing.S4}px;
  border-radius: ${Spacing.S4}px;
`;

/**
 * The sizes are minimums, so a number of several digits or larger type widens the badge. A radius
 * of 22 is more than half of 28, which makes the smallest badge a circle.
 */
export const NumberBadge = styled(FlexColumnCenter)`
  min-width: 28px;
  min-height: 28px;
  border-radius: 22px;
  background-color: #8A2BE2;
`;

const Card = styled(OpacityTouchable)`
  flex: 1;
  margin: ${Spacing.S12}px ${Spacing.S12}px ${Spacing.S24}px 0;
  padding: ${Spacing.S12}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

const StoreName = styled(H16PrimaryBoldText)`
  flex: 1;
`;

/**
 * The 59 goes with the 60 that visitRowLength counts for each activity; changing one alone makes
 * the scroll estimates drift.
 */
const ActivityRow = styled(SpreadRow)`
  flex-grow: 1;
  min-height: 59px;
`;

/**
 * Hidden overflow clips the background to the rounded corners, which iOS does not do for text by
 * itself.
 */
const Tag = styled(H12PrimaryText)`
  overflow: hidden;
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S10}px;
`;

/**
 * Picks the tag's colours by status. An empty status draws no tag, so the activity's text stands
 * alone.
 */
const TaskTypeTags = ({ action }: { action: string }) => {
  const { tag } = useThemeInComp().theme.color;
  const colors = ownEntry(
    {
      [TaskTypeEnum.Started]: { backgroundColor: tag.bgPending, color: tag.alert },
      [TaskTypeEnum.Completed]: { backgroundColor: tag.bgError, color: tag.error },
    },
    action,
  );
  // A status without an entry above takes the success colours, 'VERIFIED' for example.
  return action ? (
    <Tag style={colors ?? { backgroundColor: tag.bgSuccess, color: tag.success }}>
      {capitalizeFirstLetter(action)}
    </Tag>
  ) : null;
};

interface StoreTimeStampCardProps {
  /**
   * Counts from 0 and goes back unchanged through onItemClicked; only the badge adds 1, so index 0
   * is shown as 1.
   */
  index: number;
  entity: AgentTrackerEntry;
  /** Metres to the next visit. */
  distance?: number;
  onItemClicked: (index: number) => void;
}

/** One visit, beside the line that leads on to the next. */
export const StoreTimeStampCard = memo(
  ({ index, entity, distance, onItemClicked }: StoreTimeStampCardProps) => {
    const { storeId, storeName, merchantId, activities } = entity;
    const openStore = () =>
      NavigationHelper.navigate(ROUTERS.StoreDetail, {
        parentScreen: ROUTERS.AgentActivityMap,
        merchantInfo: { storeId, merchantId },
      });
    // The card is not accessible as a whole, because a screen reader would otherwise merge it into
    // one element and hide the arrow button inside. An active opacity of 1 keeps it from fading
    // under a press. A distance of undefined, as on the last visit, or of 0 draws no distance box.
    return (
      <FlexRow style={{ minHeight: visitRowLength(entity) }}>
        <Rail>
          <SvgIcon svg={IconRegistry.TimeStampConnector} />
          <NumberBadge>
            <H12WhiteText>{index + 1}</H12WhiteText>
          </NumberBadge>
          <RailLine />
          {distance ? (
            <DistanceBox>
              <H10GreyText>{MetreInUnits(distance)}</H10GreyText>
            </DistanceBox>
          ) : null}
        </Rail>
        <Card
          accessible={false}
          accessibilityRole="none"
          activeOpacity={1}
          onPress={() => onItemClicked(index)}
        >
          <SpreadRow>
            <StoreName>{storeName}</StoreName>
            <DebouncedTouchable aria-label={`Open ${storeName}`} hitSlop={10} onPress={openStore}>
              <SvgIcon svg={IconRegistry.ArrowRight} />
            </DebouncedTouchable>
          </SpreadRow>
          <H12GreyText>{`${merchantId} | ${storeId}`}</H12GreyText>
          {activities.map(({ displayText, eventTimestamp, status }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: activities have no id, and never change places
            <Fragment key={place}>
              {place > 0 ? <SeperatorLine /> : null}
              <ActivityRow>
                <Flex1>
                  <H14PrimaryBoldText>{displayText}</H14PrimaryBoldText>
                  <H12GreyText>{storeVisitDateFormatter(eventTimestamp)}</H12GreyText>
                </Flex1>
                <TaskTypeTags action={status} />
              </ActivityRow>
            </Fragment>
          ))}
        </Card>
      </FlexRow>
    );
  },
);
