/*
 * Shows a loader while a DevicesInitDataProviderImpl reads the route params and decides where the
 * agent goes next. The component keeps no result of its own: the provider navigates from here, and
 * back leaves through wayOut while this screen is on top.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { Loader } from '../../../uikit/status/Loader';
import { Color } from '../../../uikit/tokens/Color';
import { readRecord, readText } from '../../../utils/read';
import { JOURNEY_NAME } from '../config/DmsFlowConstants';
import { DevicesInitDataProviderImpl } from './DevicesInitDataProviderImpl';

const Ground = styled.View`
  flex: 1;
  background-color: ${Color.Background.mediumLite};
`;

/** Where every device journey starts. It stays beneath the journey's screens, and new params start a new journey. */
export const DevicesInitLanding = ({ route: { params } }: { route: { params?: object } }) => {
  const life = useScreenLife();
  const entry = readRecord(params, '');
  // The provider gets this screen's life, by which a start that newer params have overtaken finds
  // out that it must stop.
  useOnOpen(() => new DevicesInitDataProviderImpl(life, entry).initializeMainController(), params);
  useOnTopBackHandler(() => wayOut(life));
  useScreenTransition({
    meta: JSON.stringify(entry),
    workFlowType: readText(entry, 'serviceType'),
    merchantId: readText(entry, 'merchantId'),
    storeId: readText(entry, 'storeId'),
    journey: JOURNEY_NAME,
  });
  return (
    <Ground>
      <Loader />
    </Ground>
  );
};
