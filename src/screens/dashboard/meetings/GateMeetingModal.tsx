import { useState } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ProgressHud } from '../../../components/modals/ProgressHud';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { enableLocation } from '../../../device/locationActions';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch } from '../../../store/storeHooks';
import { type SvgDrawing, SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { MeetingDataProvider } from './MeetingDataProvider';
import { MeetingTexts } from './MeetingTexts';

const Backdrop = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${Spacing.S24}px;
  background-color: ${Color.Background.fadedTransparent};
`;

const Card = styled.View`
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

const Tiles = styled.View`
  flex-direction: row;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px ${Spacing.S24}px;
`;

const TileFrame = styled(DebouncedTouchable)`
  flex: 1;
  align-items: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px ${Spacing.S8}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S12}px;
`;

const Caption = styled(Body.S().Bold)`
  text-align: center;
`;

interface TileProps {
  svg: SvgDrawing;
  caption: string;
  onPress: () => void;
}

const Tile = ({ svg, caption, onPress }: TileProps) => {
  const { theme } = useThemeInComp();
  return (
    <TileFrame aria-label={caption} onPress={onPress}>
      <SvgIcon svg={svg} width={64} height={64} fill={theme.color.main.secondary} />
      <Caption>{caption}</Caption>
    </TileFrame>
  );
};

const goBack = (): void => NavigationHelper.goBack();

const createMeeting = (): void => {
  goBack();
  NavigationHelper.push(ROUTERS.StartMeeting);
  postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_START_GATE_MEETING);
};

/** Lets a lead choose between their own gate meeting and another's. */
export const GateMeetingModal = () => {
  const dispatch = useAppDispatch();
  const [isLocating, setLocating] = useState(false);
  const life = useScreenLife();
  const provider = useDataProvider(() => new MeetingDataProvider(life));
  const close = () => wayOut(life);

  const joinMeeting = () =>
    provider.openScannerForGateMeeting({
      enableLocation: (callback) => void dispatch(enableLocation(callback)),
      showLoader: setLocating,
      onLocationResolved: close,
      onLocationError: close,
    });
  return (
    <Backdrop>
      <Card>
        <SheetHeader title={MeetingTexts.SELECT_MEETING_TYPE} onClose={goBack} />
        <Tiles>
          <Tile svg={IconRegistry.GateMeeting} caption={MeetingTexts.JOIN_MEETING} onPress={joinMeeting} />
          <Tile svg={IconRegistry.Add} caption={MeetingTexts.CREATE_MEETING} onPress={createMeeting} />
        </Tiles>
      </Card>
      {isLocating ? <ProgressHud loaderText={AppConstants.UPDATING_LOCATION} /> : null}
    </Backdrop>
  );
};
