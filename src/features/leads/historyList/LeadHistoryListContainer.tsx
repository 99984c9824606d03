import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { HorizontalScrollWrapper } from '../../../components/lists/HorizontalScrollWrapper';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { IconRegistry } from '../../../constants/IconRegistry';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRow } from '../../../uikit/layout/FlexLayouts';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import { H14PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable, OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../../store/shared/StoreDetailTexts';
import { LeadManagementConstants } from '../LeadManagementConstants';
import type { LeadHistoryListState } from './LeadHistoryListDataProviderImpl';
import { LeadHistoryListDataProviderImpl } from './LeadHistoryListDataProviderImpl';

const Strip = styled(FlexRow)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
`;

const TaskCategoryList = styled(OpacityTouchable)<{ $isSelected: boolean }>`
  justify-content: center;
  min-height: ${Spacing.S40}px;
  padding: 0 ${Spacing.S16}px;
  border: 1px solid ${({ $isSelected }) => ($isSelected ? Color.Main.secondary : Color.Separator.lite)};
  border-radius: ${Spacing.S8}px;
  background-color: ${({ $isSelected }) => ($isSelected ? Color.Background.secondaryTint : Color.Background.lite)};
`;

const LeadDataRow = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: ${Spacing.S56}px;
  margin: 0 ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

interface LeadHistoryListProps {
  provider: LeadHistoryListDataProviderImpl;
  list: LeadHistoryListState;
  store: StoreIds;
}

const Actions = ({ provider, list: { isListLoading, leadList, listError }, store }: LeadHistoryListProps) => {
  const { theme } = useThemeInComp();
  if (isListLoading) return <Loader />;
  if (leadList.length === 0) {
    return (
      <ErrorComponent
        errorText={listError || LeadManagementConstants.LEAD_HISTORY_ERROR_TEXT.EMPTY_MESSAGE}
      />
    );
  }
  return leadList.map(({ actionId, description }) => (
    <LeadDataRow key={actionId} onPress={() => provider.navigateToLeadHistory(actionId, store)}>
      <Flex1>
        <H14PrimaryText>{description}</H14PrimaryText>
      </Flex1>
      <SvgIcon
        svg={IconRegistry.ArrowRight}
        fill={theme.color.icon.dark}
        width={theme.n12}
        height={theme.n12}
      />
    </LeadDataRow>
  ));
};

const LeadHistoryList = (props: LeadHistoryListProps) => {
  const { provider, list } = props;
  const chips = list.categories.map(({ categoryType, categoryName }) => (
    <TaskCategoryList
      key={categoryType}
      accessibilityRole="tab"
      aria-selected={categoryType === list.chosenCategory}
      $isSelected={categoryType === list.chosenCategory}
      onPress={() => provider.onCategoryPress(categoryType)}
    >
      <H14PrimaryText>{categoryName}</H14PrimaryText>
    </TaskCategoryList>
  ));
  return (
    <KefScrollView>
      <View>
        <HorizontalScrollWrapper body={<Strip>{chips}</Strip>} />
      </View>
      <Flex1>
        <Actions {...props} />
      </Flex1>
    </KefScrollView>
  );
};

interface LeadHistoryListContainerProps {
  merchantId?: unknown;
  storeId?: unknown;
}

/** The kinds of a store's tasks that have a history, by category. */
export const LeadHistoryListContainer = (props: LeadHistoryListContainerProps) => {
  const provider = useDataProvider((life) => new LeadHistoryListDataProviderImpl(life));
  const list = useObservable(provider.state);
  useOnTopBackHandler(provider.goBackHandler);
  useEffect(() => void provider.getTaskCategoryList(), [provider]);

  const store = { merchantId: readText(props, 'merchantId'), storeId: readText(props, 'storeId') };
  const body = list.categoryError ? (
    <ErrorComponent errorText={list.categoryError} />
  ) : (
    <LeadHistoryList provider={provider} list={list} store={store} />
  );
  return (
    <Page>
      <RootAppBar title={StoreDetailTexts.LEAD_HISTORY} hideClose onBackPress={provider.goBackHandler} />
      {list.isLoading ? <Loader /> : body}
    </Page>
  );
};
