import { AppConstants } from '../../../constants/AppConstants';
import { H16PrimaryText } from '../../../uikit/text/TextVariants';
import type { FilterChoice } from '../../team/shared/RadioFilter';
import { OptionsPanel } from '../../team/shared/RadioFilter';
import { TickList, useTicks } from '../widgets/TickList';

interface RejectionFilterProps {
  options: readonly FilterChoice[];
  onClose: () => void;
  /** Gets at least one key, in the order in which they were ticked. */
  onSubmit: (keys: readonly string[]) => void;
}

/** Why a photo is rejected. Its owner removes it after either call. */
export const RejectionFilter = ({ options, onClose, onSubmit }: RejectionFilterProps) => {
  const [selectedReasons, toggle] = useTicks<string>();
  return (
    <OptionsPanel
      filterTitle={AppConstants.REJECTION_FILTER.title}
      buttonText={AppConstants.SUBMIT_FEEDBACK}
      buttonDisabled={selectedReasons.length === 0}
      onClose={onClose}
      onSubmit={() => onSubmit(selectedReasons)}
    >
      <TickList
        items={options}
        keyOf={({ key }) => key}
        ticked={selectedReasons}
        onToggle={toggle}
        renderItem={({ displayText }) => <H16PrimaryText>{displayText}</H16PrimaryText>}
      />
    </OptionsPanel>
  );
};
