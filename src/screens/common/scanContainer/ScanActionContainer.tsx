import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import {
  ScanActionManager,
  type ScanActionManagerProps,
} from '../../../features/sectors/shared/ScanActionManager';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { leaveScreen } from '../../../routing/leaveScreen';
import { readText } from '../../../utils/read';
import { asHandler } from '../shared/asHandler';

type ScanActionContainerProps = Pick<
  ScanActionManagerProps,
  'title' | 'types' | 'onProcessQR' | 'taskInstanceId' | 'vpa'
> & {
  /** Told after the modal has closed without a usable code. */
  onScanClose?: () => void;
};

const Layer = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.color.background.transparent};
`;

/** The scanner that any flow opens over its own screen; every outcome closes it before the flow hears of it. */
export const ScanActionContainer = (props: ScanActionContainerProps) => {
  const life = useScreenLife();
  const [focus, setFocus] = useState(true);
  const [types, setTypes] = useState(props.types);
  const isCancelled = useRef(false);
  const isDone = useRef(false);

  // Several outcomes can ask for it; a further step back would take the flow's own screen.
  const close = () => leaveScreen(life);
  const cancel = () => {
    const hasLeft = close();
    isCancelled.current ||= hasLeft;
    return hasLeft;
  };
  useOnTopBackHandler(cancel);

  const closeScanner = () => {
    isDone.current = !close();
  };
  // Dealt with while another screen lay over it, it would come back as an unseen layer over the flow's screen.
  useFocusedEffectWrapper(() => {
    if (isDone.current) close();
  });

  const handOver = (record: unknown, success: boolean) => {
    if (!isCancelled.current) props.onProcessQR?.(record, success);
  };

  return (
    <Layer>
      <ScanActionManager
        {...props}
        title={readText(props, 'title') || undefined}
        onProcessQR={typeof props.onProcessQR === 'function' ? handOver : undefined}
        focus={focus}
        types={Array.isArray(types) ? types : undefined}
        onScanResult={() => setFocus(false)}
        onScanClose={() => {
          setFocus(false);
          close();
          asHandler(props.onScanClose)();
        }}
        onBackKey={cancel}
        relaunchScanner={(newTypes) => {
          setTypes(newTypes);
          setFocus(true);
        }}
        didInitNewOnboarding={close}
        closeScanner={closeScanner}
      />
    </Layer>
  );
};
