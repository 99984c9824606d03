import type { ReactNode } from 'react';
import { useState } from 'react';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { MaskedLoader } from '../../../components/layout/MaskedLoader';
import { CustomDropDown } from '../../../components/pickers/CustomDropDown';
import { Constants } from '../../../device/scan/Constants';
import type { RestResult } from '../../../net/types';
import { readTexts } from '../../../utils/read';
import { CHOOSE_SIM_TYPE, SIM_ERROR, SIM_SELECT_CONFIRM } from '../constants/deviceFlowTexts';
import type { DeviceAnswer } from '../DeviceAnswer';
import { answerOf } from '../DeviceAnswer';
import type { FlowMoves, Scanner } from '../FlowMoves';
import type { StepFrameProps } from './DeviceStep';
import { DeviceStep, StepPicture } from './DeviceStep';

const ANY_CODE = [Constants.QRCODE, Constants.BARCODE];

export interface ScanStepProps extends StepFrameProps {
  moves: FlowMoves;
  picture: string | undefined;
  /** Any QR code or barcode, under the step's own title, unless given. */
  scanner?: Partial<Scanner>;
  /** The button was pressed. */
  onOpen?: () => void;
  /** The code is empty for a scan that gave none. Until this has ended the button spins, and no other code counts. */
  onCode: (code: string) => unknown;
  /** A loader lies over the picture during that time, in place of the button's spinner. */
  coversWhileChecking?: boolean;
  isBusy?: boolean;
  isDisabled?: boolean;
  /** Above the picture. */
  children?: ReactNode;
}

/** Shows where a code is to be found, scans it and has it checked. */
export const ScanStep = ({
  moves,
  picture,
  scanner,
  onOpen,
  onCode,
  coversWhileChecking,
  isBusy,
  children,
  ...frame
}: ScanStepProps) => {
  const [isChecking, check] = useOneAtATime();
  const scan = () => {
    if (isChecking) return;
    onOpen?.();
    moves.scan({ title: frame.texts.headerTitle ?? '', types: ANY_CODE, ...scanner }, (code) =>
      check(() => onCode(code)),
    );
  };
  return (
    <DeviceStep {...frame} onPress={scan} isBusy={isBusy || (isChecking && !coversWhileChecking)}>
      {children}
      <StepPicture uri={picture} />
      {isChecking && coversWhileChecking ? <MaskedLoader transparent /> : null}
    </DeviceStep>
  );
};

export interface SimScanStepProps
  extends Omit<ScanStepProps, 'onOpen' | 'onCode' | 'isDisabled' | 'children'> {
  /** Asked when the step opens, and on each tap while there are no providers. */
  fetchProviders: () => Promise<RestResult>;
  /** The providers' names in the answer; `data.providers` unless given. */
  readProviders?: (answer: DeviceAnswer) => readonly string[];
  /** Offered until the service has named some. */
  builtInProviders?: readonly string[];
  /** The first request's failure shows nothing. */
  opensQuietly?: boolean;
  /** False: the card is scanned without a provider. */
  showProviderOptions?: boolean;
  spinsWhileLoading?: boolean;
  confirmText?: string;
  onChoose?: (provider: string) => void;
  onOpen?: (provider: string) => void;
  onCode: (code: string, provider: string) => unknown;
}

const FIELD = { marginHorizontal: 16 };

/** The scan of a SIM card, once its provider has been chosen. */
export const SimScanStep = ({
  fetchProviders,
  readProviders = ({ data }) => readTexts(data, 'providers'),
  builtInProviders = [],
  opensQuietly = false,
  showProviderOptions = true,
  spinsWhileLoading,
  confirmText = SIM_SELECT_CONFIRM,
  onChoose,
  onOpen,
  onCode,
  ...step
}: SimScanStepProps) => {
  const [named, setProviders] = useState<readonly string[]>([]);
  const providers = named.length > 0 ? named : builtInProviders;
  const [provider, setProvider] = useState('');
  const [isLoading, run] = useOneAtATime();

  const load = (isQuiet = false) =>
    run(async () => {
      const answer = await answerOf(fetchProviders());
      setProviders(readProviders(answer));
      if (!answer.success && !isQuiet)
        step.moves.showError('fetchSimProviders=>failure', { heading: SIM_ERROR, body: answer.errorMsg });
    });
  useOnOpen(() => load(opensQuietly));

  const choose = (name = '') => {
    setProvider(name);
    onChoose?.(name);
  };

  return (
    <ScanStep
      {...step}
      isBusy={spinsWhileLoading && isLoading}
      isDisabled={showProviderOptions && !provider}
      onOpen={() => onOpen?.(provider)}
      onCode={(code) => onCode(code, provider)}
    >
      {showProviderOptions ? (
        <CustomDropDown
          style={FIELD}
          label={CHOOSE_SIM_TYPE}
          submitButtonText={confirmText}
          items={providers.map((value) => ({ value, displayText: value }))}
          selectedValue={provider}
          handleSubmit={choose}
          onDropClicked={providers.length === 0 && !isLoading ? load : undefined}
        />
      ) : null}
    </ScanStep>
  );
};
