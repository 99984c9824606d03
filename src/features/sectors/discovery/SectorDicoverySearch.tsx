/*
 * Lets the user name one or more sectors and hands them to the opener's callback, either by
 * ticking them in a fetched list or by typing an id. A permission and the opener's props decide
 * which of the two ways is offered. The provider does the requests and keeps the loading flag,
 * list, ticks and message in one observable state, which this component renders. The typed text
 * stays here until it is submitted.
 */
import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { SearchBar } from '../../../components/inputs/SearchBar';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { useAnnouncement } from '../../../uikit/hooks/useAnnouncement';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1ColumnCenter } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H16PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readTexts } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { TaskConstants } from '../../tasks/shared/TaskConstants';
import { AgentSectorSelect } from './AgentSectorSelect';
import type { OnSectorSelect } from './SectorSearchDataProvider';
import { SectorSearchDataProvider } from './SectorSearchDataProvider';
export interface SectorDicoverySearchParams {
  /** Ticked at first; without any, all are. */
  selectedSectorIds?: readonly string[];
  /**
   * Leaving this out counts as true, since the code compares with `false`; the list still needs
   * the permission as well.
   */
  showSectorList?: boolean;
  /** One of `TaskConstants.SECTOR_SEARCH_WORKFLOW`: how a typed id is checked. */
  workflowType?: string;
  /** The screen stays open: this callback navigates. */
  onSectorSelect?: OnSectorSelect;
}

const Failure = styled(Flex1ColumnCenter)`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S24}px;
`;

const Message = styled(H16PrimaryText)`
  text-align: center;
`;

const SearchError = ({ message }: { message: string }) => {
  const { theme } = useThemeInComp();
  useAnnouncement(message);
  return (
    <Failure>
      <SvgIcon
        svg={IconRegistry.ErrorDanger}
        fill={theme.color.status.alert}
        width={theme.n64}
        height={theme.n64}
      />
      <Message>{message}</Message>
    </Failure>
  );
};

export const SectorDicoverySearch = (props: SectorDicoverySearchParams) => {
  const life = useScreenLife();
  const caller = useLatest(props);
  // The provider gets a function that reads the props instead of the props themselves, so a
  // callback or workflow type that changes during a request is picked up in its newest form. The
  // ticks are only a starting point and belong to the provider's state from then on.
  const provider = useDataProvider(() => {
    const ticked = readTexts(props, 'selectedSectorIds');
    return new SectorSearchDataProvider(life, () => caller.current, ticked);
  });
  const { isLoading, sectorList, selectedSectorIds, errorMsg } = useObservable(provider.state);
  const [text, setText] = useState('');
  const isListMode =
    props.showSectorList !== false && checkUserPermission(AppConstants.USER_PERMISSIONS.SECTOR_LIST_ACCESS);

  // Nothing is fetched in search mode. If the permission or the prop turns the list on later, the
  // effect runs again and fetches then.
  useEffect(() => {
    if (isListMode) void provider.fetchAccessibleSectors();
  }, [isListMode, provider]);
  const goBack = () => wayOut(life);
  useOnTopBackHandler(goBack);

  // The loader comes first, so an old list or message is not shown during a request. A filled list
  // comes next, and a message appears only when there is no list to show.
  const body = () => {
    if (isLoading) return <Loader />;
    if (isListMode && sectorList.length > 0) {
      return (
        <AgentSectorSelect
          sectorList={sectorList}
          selectedSectorIds={selectedSectorIds}
          setSelectedSectorIds={provider.setSelectedSectorIds}
          onSectorSelect={provider.onSectorSelect}
        />
      );
    }
    return errorMsg ? <SearchError message={errorMsg} /> : null;
  };

  return (
    <Page>
      {isListMode ? (
        <RootAppBar title={TaskConstants.SELECT_SECTOR_TEXT} onBackPress={goBack} hideClose />
      ) : (
        <SearchBar
          placeholder={TaskConstants.SEARCH_SECTOR_PLACEHOLDER}
          maxLength={20}
          autoCapitalize="characters"
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => void provider.onSearchSubmit(text)}
          onBack={goBack}
        />
      )}
      {body()}
    </Page>
  );
};
