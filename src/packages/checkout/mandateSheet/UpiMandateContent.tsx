import styled from 'styled-components/native';
import { imageUrl } from '../../../constants/deploymentSettings';
import { ImageComponent } from '../../../uikit/images/KefImage';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import { translate } from '../../shared/texts/translate';
import type { UpiApp } from '../upiApps';

const UPI_APPS_IMAGE_URL = imageUrl('/checkout/upi-logo.png');

const Picker = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
`;

const LogoBox = styled.View`
  margin-right: ${Spacing.S8}px;
  padding: ${Spacing.S4}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

const Label = Body.L().Bold;

const Hint = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const Tiles = styled.ScrollView.attrs({ horizontal: true, contentContainerStyle: { gap: 8 } })``;

const Tile = KefPressable<{ $isSelected: boolean }>`
  width: ${Spacing.S72}px;
  min-height: ${Spacing.S80}px;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S4}px;
  border-radius: ${Spacing.S8}px;
  border: 1px solid ${({ $isSelected }) => ($isSelected ? Color.Main.secondary : 'transparent')};
  background-color: ${({ $isSelected }) => ($isSelected ? Color.Background.secondaryTint : 'transparent')};
`;

const AppName = Body.XS();

const UpiAppsImage = () => (
  <LogoBox>
    <ImageComponent url={UPI_APPS_IMAGE_URL} width={24} height={24} />
  </LogoBox>
);

export interface UpiMandateContentProps {
  upiApps: readonly UpiApp[];
  selectedApp: UpiApp | undefined;
  onUpiAppSelect: (app: UpiApp) => void;
}

const UpiApps = ({ upiApps, selectedApp, onUpiAppSelect }: UpiMandateContentProps) => (
  <Tiles>
    {upiApps.map((app) => {
      const isSelected = app === selectedApp;
      const Name = isSelected ? AppName.Bold : AppName.Regular;
      return (
        <Tile
          key={app.packageName}
          role="radio"
          aria-checked={isSelected}
          $isSelected={isSelected}
          onPress={() => onUpiAppSelect(app)}
        >
          <ImageComponent url={app.logo} width={40} height={40} />
          <Name numberOfLines={1}>{app.applicationName}</Name>
        </Tile>
      );
    })}
  </Tiles>
);

/** The installed UPI apps, of which one is chosen. */
export const UpiMandateContent = (props: UpiMandateContentProps) => (
  <Picker>
    <FlexRowAlignCenter>
      <UpiAppsImage />
      <Label>{translate('payment.upi_mandate.upi_apps')}</Label>
    </FlexRowAlignCenter>
    <Hint>{translate('payment.upi_mandate.pay_using_upi_apps')}</Hint>
    <UpiApps {...props} />
  </Picker>
);
