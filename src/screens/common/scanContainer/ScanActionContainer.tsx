/*
 * Lays ScanActionManager over the screen beneath and steers it with two pieces of state: focus,
 * which goes off at a result or a close and on again at a relaunch, and types, which a relaunch
 * can replace. The ways out share close, and handOver stands between the manager and the flow.
 */
import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import {
  ScanActionManager,
  type ScanActionManagerProps,
} from '../../../features/sectors/shared/ScanActionManager';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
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
  // The param gives the first value only; after that relaunchScanner alone changes it.
  const [types, setTypes] = useState(props.types);
  const isCancelled = useRef(false);

  const close = () => wayOut(life);
  const cancel = () => {
    const hasLeft = close();
    // Once true it stays true, even if a later call finds nothing left to close.
    isCancelled.current ||= hasLeft;
    return hasLeft;
  };
  useOnTopBackHandler(cancel);

  // A look-up can answer after the agent has gone back. The ref gives the value of that moment,
  // where state would give that of an older render.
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
        closeScanner={close}
      />
    </Layer>
  );
};
