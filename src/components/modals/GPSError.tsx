import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { closeGPSError, enableLocation } from '../../device/locationActions';
import { useAppDispatch, useAppSelector } from '../../store/storeHooks';
import { Button } from '../../uikit/buttons/FullWidthButton';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Illustration } from '../images/Illustration';
import { GpsOff } from './GpsOff';
import { ScreenModal } from './ScreenModal';

const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding-bottom: 56px;
  background-color: ${Color.Background.lite};
`;

const Picture = styled(Illustration)`
  width: 80%;
  max-height: 50%;
  aspect-ratio: 1;
`;

const Title = styled(Body.XL().Bold)`
  font-size: 24px;
  color: ${Color.Text.medium};
  text-align: center;
`;

const Note = styled(Body.M().Regular)`
  margin-top: 8px;
  padding: 0 24px;
  font-size: 14px;
  color: ${Color.Text.medium};
  text-align: center;
`;

/**
 * Stands over a screen that wants a position while the phone gives none. Indoors that can last, so the back key closes
 * it: most work needs no position, and a step that does asks again.
 */
export const GPSError = () => {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => state.modal.openGPS);
  return (
    <ScreenModal visible={isVisible} animationType="fade" onRequestClose={() => dispatch(closeGPSError())}>
      <Page>
        <Picture url={AppConstants.IMAGE_URL.NO_GPS} drawing={GpsOff} />
        <Title role="heading">{AppConstants.GPS_TURNED_OFF}</Title>
        <Note>{AppConstants.LOCATION_TEXT}</Note>
        <Button submit={() => void dispatch(enableLocation())}>{AppConstants.ENABLE_GPS}</Button>
      </Page>
    </ScreenModal>
  );
};
