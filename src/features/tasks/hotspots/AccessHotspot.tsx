/*
 * Lets the agent narrow down to a hotspot area in two steps on one screen. The provider's state
 * decides the step: without a selectedType the rows are the hotspot types, with one they are its
 * sectors. Tapping a type merely changes that state, whereas tapping a sector navigates on to the
 * map. Back runs through the provider too, so the first choice can be undone before the screen is
 * left.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { IconRegistry } from '../../../constants/IconRegistry';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { StepperStatus } from '../../../uikit/stepper/StepIcon';
import { Stepper } from '../../../uikit/stepper/Stepper';
import { H16PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { Separator } from '../cards/cardStyles';
import { useEffectOnChange } from '../data/useEffectOnChange';
import { useTasksConfig } from '../data/useTasksConfig';
import { TaskConstants } from '../shared/TaskConstants';
import { AccessHotspotDataProvider } from './AccessHotspotDataProvider';

const Row = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: ${Spacing.S56}px;
  padding: 0 ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const RowTitle = styled(H16PrimaryText)`
  flex: 1;
`;

/**
 * Taken by position, so the type step has to stay first and the sector step second in the
 * constant.
 */
const [TYPE_STEP, SECTOR_STEP] = TaskConstants.HOTSPOT_STEPS;

/**
 * Copies with another status, so the shared constant keeps its own statuses for the first step.
 */
const SECTOR_STEPS = [
  { ...TYPE_STEP, status: StepperStatus.COMPLETED },
  { ...SECTOR_STEP, status: StepperStatus.FOCUSED },
];

/** Chooses a kind of hotspot, and then one of the sectors that have it. */
export const AccessHotspot = ({ isRefresh }: UnknownRecord) => {
  const provider = useDataProvider((life) => new AccessHotspotDataProvider(life));
  const { hotspotTypes, selectedType } = useObservable(provider.state);
  // Display names by type. A type without a name here is shown by its raw type.
  const hotspotTypeConfig = readRecord(useTasksConfig(), 'tasksCommonConfig.hotspotTypeConfig');
  useEffect(() => void provider.fetchHotspotTypes(), [provider]);
  // Drops the chosen type but fetches nothing; the types already in the state are listed again.
  useEffectOnChange(() => isRefresh && provider.startOver(), [isRefresh]);

  // Stays undefined until the types have come, which is what turns the loader on. An empty list
  // would not.
  const rows = selectedType
    ? selectedType.sectors.map((sector) => ({
        title: sector,
        choose: () => provider.onSectorSelect(selectedType, sector),
      }))
    : hotspotTypes?.map((hotspotType) => ({
        title: readText(ownEntry(hotspotTypeConfig, hotspotType.type), 'name') || hotspotType.type,
        choose: () => provider.onHotspotTypeSelect(hotspotType),
      }));
  // The list's key follows the step, so React mounts a new list for the sectors and no scroll
  // position carries over from the types.
  return (
    <Page>
      <RootAppBar title={TaskConstants.ACCESS_HOTSPOT_HEADER} hideClose onBackPress={provider.backHandler} />
      <Stepper stepperInfo={selectedType ? SECTOR_STEPS : TaskConstants.HOTSPOT_STEPS} />
      <Separator />
      <GenericList
        key={selectedType ? SECTOR_STEP.id : TYPE_STEP.id}
        data={rows}
        showLoader={!rows}
        renderItem={({ item: { title, choose } }) => (
          <Row onPress={choose}>
            <RowTitle>{title}</RowTitle>
            <SvgIcon svg={IconRegistry.ArrowRight} width={12} height={16} />
          </Row>
        )}
      />
    </Page>
  );
};
