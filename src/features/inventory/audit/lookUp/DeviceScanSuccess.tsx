import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { KefScrollView } from '../../../../components/lists/KefScrollView';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { FooterRoom, Padded } from '../../common/pageSpacing';
import { InventoryStrings } from '../../InventoryStrings';
import { ScanDeviceProviderImpl } from './ScanDeviceProviderImpl';

const Line = styled(FlexRow)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S8}px 0;
`;

const DataRow = ({ label, value }: { label: string; value: string }) => (
  <Line>
    <H14GreyText style={{ flex: 1 }}>{label}</H14GreyText>
    <H14GreyText>:</H14GreyText>
    <H14PrimaryText style={{ flex: 2 }}>{value}</H14PrimaryText>
  </Line>
);

interface DeviceScanSuccessProps {
  deviceDetail?: unknown;
}

export const DeviceScanSuccess = ({ deviceDetail }: DeviceScanSuccessProps) => {
  const provider = useDataProvider((life) => new ScanDeviceProviderImpl(life));
  const { GET_INVENTORY_DETAIL, SCAN_ANOTHER_INVENTORY } = InventoryStrings.DEVICE_DETAIL;

  return (
    <TitledPage title={GET_INVENTORY_DETAIL} ignoresBackKey onBack={provider.navigateToInventoryDashboard}>
      <KefScrollView>
        <Padded>
          {provider
            .createScannedDeviceDetailRows(deviceDetail)
            .filter(({ value }) => value)
            .map((row) => (
              <DataRow key={row.label} {...row} />
            ))}
        </Padded>
      </KefScrollView>
      <FooterRoom />
      <FooterButton leftButtonTitle={SCAN_ANOTHER_INVENTORY} leftButtonPress={provider.navigateToScan} />
    </TitledPage>
  );
};
