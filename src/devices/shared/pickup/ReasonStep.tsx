/*
 * Lets the agent pick one reason from a list that the service supplies, and hands that reason's
 * type to the flow. `useStepList` loads the answer and `readReasons` turns it into rows; until
 * they are there the drop-down holds a loader, and after a failure `ListPending` takes its place.
 * Confirming the sheet only stores the reason and tells `onChoose`. `onContinue` waits for the
 * step's own button, which stays disabled until the stored reason has a type.
 */
import { useState } from 'react';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { CustomDropDown } from '../../../components/pickers/CustomDropDown';
import { Loader } from '../../../uikit/status/Loader';
import { H12GreyText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import { readList, readText } from '../../../utils/read';
import { DeviceIdRow } from '../steps/DeviceIdRow';
import type { StepFrameProps } from '../steps/DeviceStep';
import { DeviceStep } from '../steps/DeviceStep';
import type { ListSource } from '../useStepList';
import { ListPending, useStepList } from '../useStepList';

interface Reason {
  /** The reason's type. */
  value: string;
  displayText: string;
  description: string;
}

const readReasons = (data: unknown): Reason[] =>
  readList(data, 'reasons').map((reason) => ({
    value: readText(reason, 'reasonType'),
    displayText: readText(reason, 'title'),
    description: readText(reason, 'description'),
  }));

const FIELD = { marginHorizontal: 16, marginTop: 40 };

export interface ReasonStepProps extends StepFrameProps {
  /** The answer holds `data.reasons`. */
  reasons: ListSource;
  deviceLabel: string;
  deviceId: string;
  /** Of the field and its sheet. */
  label: string;
  confirmText?: string;
  /** The sheet was confirmed; without a reason when no row was marked. */
  onChoose?: (reasonType: string | undefined) => void;
  /** The button spins until it has ended. */
  onContinue: (reasonType: string) => unknown;
}

/** Asks why a device is taken back. */
export const ReasonStep = ({
  reasons,
  deviceLabel,
  deviceId,
  label,
  confirmText = 'SAVE',
  onChoose,
  onContinue,
  ...frame
}: ReasonStepProps) => {
  const list = useStepList(reasons, 'reasons', readReasons);
  const [reason, setReason] = useState<Reason>();
  const [isBusy, run] = useOneAtATime();

  const choose = (value?: string) => {
    // Confirming with nothing marked passes undefined, which matches no row: the stored reason is
    // cleared, the button is disabled again and `onChoose` gets undefined. If two rows share a
    // type, the first one is taken.
    const chosen = list.items?.find((candidate) => candidate.value === value);
    setReason(chosen);
    onChoose?.(chosen?.value);
  };

  // The disabled check looks at the type and not at the reason itself, so a row with an empty type
  // can be picked and displayed but never sent on.
  return (
    <DeviceStep
      {...frame}
      onPress={() => reason && run(() => onContinue(reason.value))}
      isBusy={isBusy}
      isDisabled={!reason?.value}
    >
      <DeviceIdRow label={deviceLabel} deviceId={deviceId} />
      {list.failure ? (
        <ListPending {...list} />
      ) : (
        <CustomDropDown
          style={FIELD}
          label={label}
          submitButtonText={confirmText}
          items={list.items}
          selectedValue={reason?.value}
          customSelectedValue={reason && <H14PrimaryText>{reason.displayText}</H14PrimaryText>}
          renderItem={({ displayText, description }) => (
            <>
              <H14PrimaryText>{displayText}</H14PrimaryText>
              <H12GreyText>{description}</H12GreyText>
            </>
          )}
          additionalOptions={list.items ? null : <Loader />}
          handleSubmit={choose}
        />
      )}
    </DeviceStep>
  );
};
