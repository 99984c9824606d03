import { useEffect, useRef, useState } from 'react';
import { Image, Modal } from 'react-native';
import styled from 'styled-components/native';
import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { DeviceContext } from '../../context/DeviceContext';
import { addConnectivityListener, type Connectivity, fetchConnectivity } from '../../host/network';
import { Body } from '../../uikit/Body';
import { Button } from '../../uikit/Button';
import { ButtonTypes } from '../../uikit/ButtonTypes';
import { Color } from '../../uikit/Color';
import { RootAppBar } from '../../uikit/RootAppBar';
import { ScaledSizes } from '../../uikit/ScaledSizes';
import { Spacing } from '../../uikit/Spacing';
import { SvgIcon } from '../../uikit/SvgIcon';
import { useThemeInComp } from '../../uikit/useThemeInComp';
import { WifiOff } from './WifiOff';

const Page = styled.View`
  flex: 1;
  background-color: ${Color.Background.lite};
`;

const Content = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${Spacing.S24}px;
`;

const Picture = styled.View`
  align-self: stretch;
  height: ${({ theme }) => theme.n200}px;
  align-items: center;
  justify-content: center;
  margin-bottom: ${Spacing.S24}px;
`;

const Header = styled(Body.XL().Bold)`
  color: ${Color.Text.placeholder};
  text-align: center;
  padding-bottom: ${Spacing.S6}px;
`;

const Line = styled(Body.M().Regular)`
  text-align: center;
  padding-bottom: ${Spacing.S4}px;
`;

const RefreshButton = styled(Button)`
  margin-top: ${Spacing.S24}px;
  align-self: stretch;
`;

const { PAGE_HEADER, HEADER_TEXT, TEXT_LINE1, TEXT_LINE2, REFRESH_BUTTON } = AppConstants.NO_NETWORK_FOUND;

/** Covers the whole app while the device has no connection. */
export const NoNetwork = () => {
  const { theme } = useThemeInComp();
  const [isConnected, setIsConnected] = useState(true);
  const [isPictureShown, setIsPictureShown] = useState(false);
  const lastReported = useRef(false);

  const handleReport = useRef((report: Connectivity) => {
    const connected = report.isConnected === true;
    setIsConnected(connected);
    DeviceContext.getInstance().setMobileDataType(report.type);
    if (connected !== lastReported.current) {
      postEvent(AnalyticsEvents.NO_NETWORK_CHANGE_DETECTED, {
        bulk: true,
        eventData: { networkConnected: connected },
      });
    }
    lastReported.current = connected;
  }).current;

  useEffect(() => {
    const subscription = addConnectivityListener(handleReport);
    return () => subscription.remove();
  }, [handleReport]);

  return (
    <Modal visible={!isConnected} animationType="slide" onRequestClose={() => {}}>
      <Page>
        <RootAppBar title={PAGE_HEADER} />
        <Content>
          <Picture>
            {isPictureShown ? null : (
              // Without a connection the picture shows only when the phone still has it.
              <SvgIcon
                svg={WifiOff}
                fill={theme.color.text.placeholder}
                width={ScaledSizes.n96}
                height={ScaledSizes.n96}
              />
            )}
            <Image
              source={{ uri: AppConstants.IMAGE_URL.NO_WIFI }}
              resizeMode="contain"
              style={{ position: 'absolute', width: '100%', height: '100%' }}
              onLoad={() => setIsPictureShown(true)}
            />
          </Picture>
          <Header>{HEADER_TEXT}</Header>
          <Line>{TEXT_LINE1}</Line>
          <Line>{TEXT_LINE2}</Line>
          <RefreshButton
            text={REFRESH_BUTTON}
            type={ButtonTypes.primary}
            onPress={() => void fetchConnectivity().then(handleReport)}
          />
        </Content>
      </Page>
    </Modal>
  );
};
