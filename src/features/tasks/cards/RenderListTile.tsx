import { memo } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { initialWindowWidth } from '../../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { formatWith } from '../../../utils/date';
import { ownEntry } from '../../../utils/object';
import type { ReminderWidgetInfo } from '../data/taskReminders';
import { readEntityMeta } from '../shared/readTaskRecords';
import { isPending } from '../shared/taskEnums';
import type { EntityMeta, TaskInstance } from '../shared/taskRecords';
import { AgentWidget } from './AgentWidget';
import { AttributionView } from './AttributionView';
import { CardContent, TightRow, WrappingRow } from './cardStyles';
import type { LeadActionFlags } from './LeadActions';
import { LeadActions } from './LeadActions';
import {
  IntentTags,
  PendingStatusView,
  PriorityTaskCardBorder,
  ReminderPill,
  TaskPriorityView,
} from './TaskChips';

export const STRIP_GAP = 16;
const FILLING = { flexGrow: 1 };
/** On a narrow phone too, the whole card shows and the next one peeps in. */
export const stripCardWidth = (): number => Math.min(308, initialWindowWidth() - 2.5 * STRIP_GAP);

const ListCard = styled(DebouncedTouchable)`
  margin-bottom: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
  elevation: 1;
`;

const StripCard = styled.View<{ $isHighlighted: boolean }>`
  width: ${stripCardWidth}px;
  margin-left: ${STRIP_GAP}px;
  overflow: hidden;
  border-radius: ${Spacing.S8}px;
  border-width: ${({ $isHighlighted }) => ($isHighlighted ? 5 : 1)}px;
  border-color: ${({ $isHighlighted, theme }) =>
    $isHighlighted ? theme.color.main.secondary : theme.color.separator.medium};
  background-color: ${Color.Background.lite};
`;

const StripBody = styled(DebouncedTouchable)`
  flex-grow: 1;
`;

const Title = styled(WrappingRow)`
  flex: 1;
`;

const Name = styled(H16PrimaryBoldText)`
  max-width: 95%;
`;

export type OnTaskSelect = (entityMeta: EntityMeta, task: TaskInstance) => void;

interface TileProps extends LeadActionFlags {
  task: TaskInstance;
  reminder?: ReminderWidgetInfo;
  horizontal: boolean;
  islistPage: boolean;
  isHighlighted: boolean;
  showAttributesWithlabel: boolean;
  onSelect: OnTaskSelect;
}

const PlainFacts = ({ task: { attributes, completedOn, dueDate } }: { task: TaskInstance }) => {
  const date = getGeneralConfigValue(GeneralConfigKeys.ENABLE_TASK_COMPLETED_ON) && (completedOn || dueDate);
  return (
    <WrappingRow>
      <AttributionView attributes={attributes} />
      {typeof date === 'number' && date > 0 ? (
        <TightRow>
          <SvgIcon svg={IconRegistry.EventLater} width={16} height={16} />
          <H12GreyText>{formatWith(date, 'll')}</H12GreyText>
        </TightRow>
      ) : null}
    </WrappingRow>
  );
};

const Tile = (props: TileProps) => {
  const { task, reminder, islistPage } = props;
  const { entityMeta, badges, taskStatus, description, location } = task;
  const select = () =>
    props.onSelect(readEntityMeta({ ...entityMeta, ...task.listingRequestMeta, location }), task);
  const chips = (
    <>
      <TaskPriorityView badges={badges} />
      <PendingStatusView taskStatus={taskStatus} />
    </>
  );
  const content = (
    <CardContent>
      {islistPage && (badges.length > 0 || isPending(taskStatus)) ? <WrappingRow>{chips}</WrappingRow> : null}
      <FlexRowAlignCenter>
        <Title>
          {entityMeta.name ? (
            <>
              <Name numberOfLines={1}>{entityMeta.name}</Name>
              <IntentTags intent={task.leadIntent} />
            </>
          ) : null}
          {islistPage ? null : chips}
        </Title>
        <SvgIcon svg={IconRegistry.ArrowRight} width={12} height={16} />
      </FlexRowAlignCenter>
      {description ? <H14PrimaryText>{description}</H14PrimaryText> : null}
      {props.showAttributesWithlabel ? (
        <>
          <AttributionView attributes={task.attributeMeta} />
          <AgentWidget agentMeta={task.agentMeta} location={location} />
        </>
      ) : (
        <PlainFacts task={task} />
      )}
      {reminder ? <ReminderPill reminder={reminder} /> : null}
    </CardContent>
  );
  const edges = (
    <>
      <LeadActions {...props} />
      <PriorityTaskCardBorder badges={badges} />
    </>
  );
  // A card holds buttons of its own, which a screen reader would not reach inside another one.
  const touch = { onPress: select, accessible: false, accessibilityRole: 'none' } as const;
  return props.horizontal ? (
    <StripCard $isHighlighted={props.isHighlighted} aria-selected={props.isHighlighted}>
      {/* The strip cannot grow with a card: what doesn't fit scrolls, and the buttons at the foot stay in reach. */}
      <ScrollView contentContainerStyle={FILLING} persistentScrollbar>
        <StripBody {...touch}>{content}</StripBody>
      </ScrollView>
      {edges}
    </StripCard>
  ) : (
    <ListCard {...touch}>
      {content}
      {edges}
    </ListCard>
  );
};

/** The reminder is worked out anew with each drawing of the list: it counts as changed only when its words do. */
const isSameTile = ({ reminder, ...before }: TileProps, after: TileProps): boolean =>
  reminder?.text === after.reminder?.text &&
  Object.entries(before).every(([name, value]) => ownEntry(after, name) === value);

/** The card of a task. */
export const RenderListTile = memo(Tile, isSameTile);
