import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../../components/hooks/useReloadAfterChange';
import { CardTitle } from '../../../../components/layout/CardTitle';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { GenericList } from '../../../../components/lists/GenericList';
import { usePagedList } from '../../../../components/lists/usePagedList';
import { Loader } from '../../../../uikit/status/Loader';
import { useObservable } from '../../../../utils/useObservable';
import { DeviceWidgetStrip } from '../../common/DeviceWidget';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { Padded } from '../../common/pageSpacing';
import { retryOnScroll } from '../../common/rowParts';
import { InventoryStrings } from '../../InventoryStrings';
import { AuditInventoryProviderImpl } from './AuditInventoryProviderImpl';
import { ListItemRow } from './ListItemRow';

const { AUDIT_INVENTORY, ERROR } = InventoryStrings;

interface AuditPartProps {
  provider: AuditInventoryProviderImpl;
}

const AuditInventory = ({ provider }: AuditPartProps) => {
  const { assetList, selectedType } = useObservable(provider.state);
  const { pendingDevices, deviceAudit } = provider;
  const { failure } = useObservable(pendingDevices.state);

  return (
    <>
      <Padded style={{ paddingBottom: 0 }}>
        <CardTitle title={AUDIT_INVENTORY.title} />
      </Padded>
      <DeviceWidgetStrip
        types={assetList}
        selectedType={selectedType}
        selectAssetClick={provider.selectAssetClick}
      />
      <GenericList
        {...usePagedList(pendingDevices)}
        {...retryOnScroll(pendingDevices.retry)}
        onEndReachedThreshold={0.5}
        keyExtractor={({ assetId }, index) => `${assetId}-${index}`}
        renderItem={({ item }) => <ListItemRow {...item} onClick={deviceAudit.navigateToScanDeviceQr} />}
        ListEmptyComponent={<InventoryNotice message={AUDIT_INVENTORY.NO_DEVICES} />}
        ErrorComponent={
          <InventoryNotice
            title={ERROR.DEFAULT_ERROR}
            message={failure?.message}
            retryBtn={pendingDevices.retry}
          />
        }
      />
    </>
  );
};

const AuditBody = ({ provider }: AuditPartProps) => {
  const { isLoading, errorMsg, assetList } = useObservable(provider.state);

  if (isLoading) return <Loader />;
  if (errorMsg) {
    return (
      <InventoryNotice
        title={ERROR.DEFAULT_ERROR}
        message={errorMsg}
        retryBtn={provider.getAuditEligibilityAndAssetList}
      />
    );
  }
  if (assetList.length === 0) {
    return (
      <InventoryNotice title={AUDIT_INVENTORY.NO_DEVICE_TITLE} message={AUDIT_INVENTORY.NO_DEVICE_MESSAGE} />
    );
  }
  return <AuditInventory provider={provider} />;
};

/** The devices that the agent has to confirm as still in hand, by type. */
export const AuditInventoryContainer = ({ refresh }: { refresh?: unknown }) => {
  const provider = useDataProvider((life) => new AuditInventoryProviderImpl(life));
  useOnOpen(provider.getAuditEligibilityAndAssetList, refresh);
  useReloadAfterChange(provider.getAuditEligibilityAndAssetList);
  useOnTopBackHandler(provider.goBackHandler);

  return (
    <TitledPage title={AUDIT_INVENTORY.AUNDIT_INVETORY_TITLE} ignoresBackKey onBack={provider.goBackHandler}>
      <AuditBody provider={provider} />
    </TitledPage>
  );
};
