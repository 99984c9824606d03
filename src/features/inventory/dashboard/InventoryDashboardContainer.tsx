/*
 * Shows the inventory dashboard from its provider's observable state: a loader while `isLoading`
 * holds, and otherwise a title bar with a scan button, the widgets and, when an audit is due, a
 * pop-up. Opening the screen makes the provider follow the remote settings, and their arrival
 * leads to the audit check whose answer ends the loading. The same settings object then supplies
 * both the widget order and the entries that the layout draws.
 */
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../components/hooks/useReloadAfterChange';
import { Page } from '../../../components/layout/Page';
import { TitledPage } from '../../../components/layout/TitledPage';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { ImsWidgetEnum } from '../../../config/families/inventoryDashboard/inventoryWidgets';
import { IconRegistry } from '../../../constants/IconRegistry';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { Loader } from '../../../uikit/status/Loader';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { readList } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { InventoryStrings } from '../InventoryStrings';
import { CompleteAuditPopUp } from './CompleteAuditPopUp';
import { InventoryDashboardProviderImpl } from './InventoryDashboardProviderImpl';
import { WidgetRendererContainer } from './layout/WidgetRendererContainer';
import { MyInventoryWidget } from './widgets/MyInventoryWidget';
import { ReceiveSentReqWidget } from './widgets/ReceiveSentReqWidget';
import { TeamOverviewWidget } from './widgets/TeamOverviewWidget';

/**
 * Keys are the `type` values that a layout entry may ask for. The elements get no props here, so
 * the inventory and team widgets run without an `agentId`, and the inventory widget falls back to
 * its own heading.
 */
const GetInventoryDashboardWidget = () => ({
  [ImsWidgetEnum.MyInventoryWidget]: <MyInventoryWidget />,
  [ImsWidgetEnum.TeamOverViewWidget]: <TeamOverviewWidget />,
  [ImsWidgetEnum.ReqSentReceiveWidget]: <ReceiveSentReqWidget />,
});

const ScannerButton = ({ onClick }: { onClick: () => void }) => {
  const { theme } = useThemeInComp();
  return (
    <IconButton
      label="Scan a device"
      svg={IconRegistry.QR}
      color={theme.color.background.lite}
      onPress={onClick}
    />
  );
};

export const InventoryDashboardContainer = ({ refresh }: { refresh?: unknown }) => {
  const provider = useDataProvider((life) => new InventoryDashboardProviderImpl(life));
  const { isLoading, widgetConfig, isAuditDue, hidePopUpCloseBtn } = useObservable(provider.state);
  useOnOpen(provider.start);
  // While no settings are stored this call returns without asking anything. The provider makes the
  // first check itself once they arrive, so the screen doesn't depend on which of the two comes
  // first.
  useOnOpen(provider.getAuditEligibility, refresh);
  useReloadAfterChange(provider.getAuditEligibility);
  useOnTopBackHandler();

  // Must stay below the hooks, which have to run in the same order on each render. Returning here
  // also unmounts the widgets, and mounting them again is what makes them request fresh data after
  // a reload.
  if (isLoading) {
    return (
      <Page>
        <Loader />
      </Page>
    );
  }

  return (
    <TitledPage
      title={InventoryStrings.ROUTE_TITLE.MANAGE_INVENTORY}
      ignoresBackKey
      rightComponent={<ScannerButton onClick={provider.navigateToScan} />}
    >
      <KefScrollView>
        <WidgetRendererContainer
          UIConfig={widgetConfig}
          widgetOrder={readList(widgetConfig, ImsWidgetEnum.ImsLayout)}
          hostWidgetMap={GetInventoryDashboardWidget()}
        />
      </KefScrollView>
      {isAuditDue ? (
        <CompleteAuditPopUp
          hideCloseBtn={hidePopUpCloseBtn}
          onClickBtn={provider.navigateToAuditInventory}
          closePopUp={provider.closePopUp}
        />
      ) : null}
    </TitledPage>
  );
};
