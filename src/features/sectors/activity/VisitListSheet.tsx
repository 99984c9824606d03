/*
 * Shows a day's visits as a scrolling list inside a sliding sheet, and keeps that list and the map
 * in step. The parent drives it through the ref, by bringing a visit into view or lowering the
 * sheet. In the other direction a touch arms the list's viewability reports, which are debounced
 * and then passed on as the topmost visit. The header is measured as it is laid out, and its
 * height is handed to the slider.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import type { FlatList, ViewToken } from 'react-native';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import {
  Seperator,
  SeperatorContainer,
  SeperatorLine,
  SpreadRow,
} from '../../../components/layout/cardStyles';
import { GenericList } from '../../../components/lists/GenericList';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useScreenFrame } from '../../../uikit/layout/WindowFrame';
import type { SliderHandle } from '../../../uikit/slider/Animator';
import { Slider } from '../../../uikit/slider/Slider';
import { H14GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { FilterPill } from '../shared/FilterPill';
import type { VisitSheet } from './AgentActivityMapDataProvider';
import { NO_ACTIVITY_DONE, StoreVisitFormat } from './activityTexts';
import type { AgentTrackerEntry } from './agentDay';
import { getItemLayout } from './agentDay';
import { StoreTimeStampCard } from './StoreTimeStampCard';

/** What stays in view of the lowered sheet: its handle and its title row. */
const LOWERED_HEIGHT = 63.5;

/** The camera waits until the list has come to rest. */
const SETTLE_MS = 150;

/**
 * A row counts as in view when it covers 45% of the list's height or is entirely visible: in a
 * list 400 high, a longer row must show 180. Until an interaction is recorded nothing is reported,
 * so merely opening the list does not move the map. The object sits outside the component because
 * FlatList does not support changing it later.
 */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 45, waitForInteraction: true };

const TitleRow = styled(SpreadRow)`
  padding: ${Spacing.S4}px ${Spacing.S12}px ${Spacing.S8}px ${Spacing.S16}px;
`;

const EmptyView = styled(H14GreyText)`
  min-height: 60px;
  padding: ${Spacing.S24}px;
  text-align: center;
`;

interface HeaderComponentProps {
  storeVisitCount: number;
  selectedDate: string;
  onDatePickerPressed: () => void;
  /**
   * Called again whenever the header's height changes, for instance with larger type.
   */
  onHeaderLayout: (height: number) => void;
}

const HeaderComponent = ({
  storeVisitCount,
  selectedDate,
  onDatePickerPressed,
  onHeaderLayout,
}: HeaderComponentProps) => (
  <View onLayout={({ nativeEvent }) => onHeaderLayout(nativeEvent.layout.height)}>
    <SeperatorContainer>
      <Seperator />
    </SeperatorContainer>
    <TitleRow>
      <H14PrimaryBoldText role="heading">{StoreVisitFormat(storeVisitCount)}</H14PrimaryBoldText>
      <FilterPill icon={IconRegistry.FilterIcon} text={selectedDate} onPress={onDatePickerPressed} />
    </TitleRow>
    <SeperatorLine />
  </View>
);

/**
 * The two picked props are not used by the sheet itself; they travel to the header in the rest
 * object.
 */
interface VisitListSheetProps extends Pick<HeaderComponentProps, 'selectedDate' | 'onDatePickerPressed'> {
  /**
   * Their order sets the indexes used by goToVisit and onItemClicked.
   */
  visits: readonly AgentTrackerEntry[];
  startUp: boolean;
  onItemClicked: (index: number) => void;
  /** The topmost visit in view, once the manager has scrolled. */
  onVisitInView: (visit: AgentTrackerEntry) => void;
  ref: Ref<VisitSheet>;
}

/** The day's visits in a sheet over the lower half of the map. */
export const VisitListSheet = ({
  visits,
  startUp,
  onItemClicked,
  onVisitInView,
  ref,
  ...header
}: VisitListSheetProps) => {
  const slider = useRef<SliderHandle>(null);
  const list = useRef<FlatList<AgentTrackerEntry>>(null);
  // Stays 0 until the header's first layout.
  const [headerHeight, setHeaderHeight] = useState(0);
  // The sheet takes half the frame: a height of 800 gives 400, and a downDisplay of 400 - 63.5 =
  // 336.5.
  const containerHeight = useScreenFrame().height / 2;

  // FlatList does not allow this handler to change between renders, so an inline arrow in the JSX
  // would not do.
  const onViewableItemsChanged = useDataProvider((life) =>
    life.debounce(
      SETTLE_MS,
      ({ viewableItems: [first] }: { viewableItems: ViewToken<AgentTrackerEntry>[] }) => {
        // The array is empty when no row meets the threshold, and the last visit reported then
        // stands.
        if (first) onVisitInView(first.item);
      },
    ),
  );

  const recordInteraction = () => list.current?.recordInteraction();

  useImperativeHandle(ref, () => ({
    // The index must lie within visits, since scrollToIndex throws outside the range. A row too
    // far off to be measured goes through onScrollToIndexFailed below instead.
    goToVisit(index) {
      list.current?.scrollToIndex({ index, animated: true });
      slider.current?.scrollUpView();
    },
    lower: () => slider.current?.scrollDownView(),
  }));

  // Each entry holds its distance from the one before, so a card takes the value of the visit
  // after it. The last card finds none there and gets undefined.
  return (
    <Slider
      ref={slider}
      containerHeight={containerHeight}
      startUp={startUp}
      downDisplay={containerHeight - LOWERED_HEIGHT}
      headerHeight={headerHeight}
      headerComponent={
        <HeaderComponent {...header} storeVisitCount={visits.length} onHeaderLayout={setHeaderHeight} />
      }
    >
      <GenericList
        ref={list}
        data={visits}
        viewabilityConfig={VIEWABILITY}
        // By itself the list counts only a drag as the first interaction.
        onTouchStart={recordInteraction}
        onMomentumScrollBegin={recordInteraction}
        onViewableItemsChanged={onViewableItemsChanged}
        // Rows grow with large type, so their usual lengths serve only until they are measured.
        onScrollToIndexFailed={({ index }) =>
          list.current?.scrollToOffset({ offset: getItemLayout(visits, index).offset, animated: true })
        }
        ListEmptyComponent={<EmptyView>{NO_ACTIVITY_DONE}</EmptyView>}
        renderItem={({ item, index }) => (
          <StoreTimeStampCard
            index={index}
            entity={item}
            distance={visits[index + 1]?.distance}
            onItemClicked={onItemClicked}
          />
        )}
      />
    </Slider>
  );
};
