/*
 * Holds the device types offered by the configuration together with the chosen one, and decides
 * where the sheet leads. `start` fills the list, the view writes `selectedType`, and `proceed`
 * gives that type either to the opener's function or to the screen for a found device.
 */
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { followImsConfig } from '../../common/followImsConfig';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';

export interface AssetTypeChoice {
  assetDisplayName: string;
  assetType: string;
  assetIconUrl: string;
}

export class AssetSelectionProviderImpl {
  readonly state = new ViewState<{ assetTypeList: AssetTypeChoice[]; selectedType: string }>({
    assetTypeList: [],
    selectedType: '',
  });

  constructor(private readonly life: ScreenLife) {}

  /**
   * Writes the list alone and leaves `selectedType` out of the update, so the configuration makes
   * no choice for the agent.
   */
  readonly start = (): void =>
    followImsConfig(this.life, (config) =>
      this.state.update({
        assetTypeList: readList(config, 'assetTypeList').map((entry) => ({
          assetDisplayName: readText(entry, 'assetDisplayName'),
          assetType: readText(entry, 'assetType'),
          assetIconUrl: readText(entry, 'assetIconUrl'),
        })),
      }),
    );

  readonly closeModal = (): void => void wayOut(this.life);

  /** An opener with an action of its own also closes the sheet itself. A link can send anything in its place. */
  proceed(onSelectProceed: unknown): void {
    // Ignores a press that arrives when the sheet is no longer the top screen, so it cannot
    // navigate from beneath another one.
    if (!this.life.isOnTop) return;
    const { selectedType } = this.state.value;
    if (typeof onSelectProceed === 'function') onSelectProceed(selectedType);
    else this.navigateToFoundDevice(selectedType);
  }

  private navigateToFoundDevice(assetType: string): void {
    // The sheet is left for the next screen, which receives the type as a route parameter.
    wayOut(this.life, ROUTE_KEYS.FoundDevice, { params: { assetType } });
  }
}
