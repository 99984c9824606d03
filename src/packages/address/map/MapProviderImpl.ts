/*
 * Loads the centre's address, draws a circle around it and keeps pin and address in step as the
 * agent taps. handleAddressUpdateRoute has to succeed first, since taps and confirmation do
 * nothing without a map in the state. An accepted tap looks up its own point, a refused one the
 * centre, both through getPinnedAddress. Confirming pushes the correction form with the address
 * found.
 */
import type { CameraProps } from '../../../components/map/mapCamera';
import { showLongToast } from '../../../host/toast';
import type { LatLng } from '../../../utils/coordinates';
import { latLng } from '../../../utils/coordinates';
import { ViewState } from '../../../utils/ViewState';
import { ROUTE_KEYS } from '../../shared/ROUTE_KEYS';
import { translate } from '../../shared/texts/translate';
import { AddressSceneProvider } from '../AddressSceneProvider';
import type { GeocodedAddress, MapPoint } from '../addressRecords';
import { readGeocodedAddress } from '../addressRecords';
import { ADDRESS_SERVICES } from '../shared/addressConstants';
import {
  cutDegrees,
  generateOuterGeolocations,
  isPointInsidePolygon,
  isPointOnPolygonBoundary,
} from './geoRules';

/** What the map shows once the address of its centre is known. */
export interface PinnedMap {
  /**
   * Stays as loaded: a refused tap returns here, and so does a failed lookup when the card's
   * address has no latitude.
   */
  centre: GeocodedAddress;
  /**
   * Corners of the polygon that stands for the circle. It is empty when mapRadius is not above 0,
   * and an empty outline accepts no tap.
   */
  circle: readonly LatLng[];
  pin: LatLng;
  /** On the card, and what the form gets. */
  pinnedAddress: GeocodedAddress;
  /** The pin has moved, and the card is not yet its address. */
  isLookingUp: boolean;
  camera: CameraProps;
}

const CIRCLE_POINTS = 100;
const CAMERA = { cameraZoom: 22, cameraTilt: 0, bearing: 360 };
const CAMERA_FIT_DELAY_MS = 1000;

const placeOfAddress = ({ latitude, longitude }: MapPoint): LatLng => latLng(latitude, longitude);

export class MapProviderImpl extends AddressSceneProvider {
  readonly state = new ViewState<{ map?: PinnedMap; hasFailed: boolean }>({ hasFailed: false });
  readonly hasAddress = this.workFlow.address !== undefined;

  async handleAddressUpdateRoute(): Promise<void> {
    const { radialDistanceInMts, mapCenter, mapRadius } = this.workFlow;
    // A radial distance of 0 counts as a failure and sends no request.
    const centre = radialDistanceInMts === 0 ? undefined : await this.getAddress(mapCenter);
    if (!centre?.latitude || !centre.longitude) {
      this.state.update({ hasFailed: true });
      return;
    }
    const circle =
      mapRadius > 0
        ? generateOuterGeolocations({ lat: centre.latitude, lng: centre.longitude }, mapRadius, CIRCLE_POINTS)
        : [];
    const pin = placeOfAddress(centre);
    const camera = { ...CAMERA, centerLatLng: pin };
    this.state.update({ map: { centre, circle, pin, pinnedAddress: centre, isLookingUp: false, camera } });
    // The camera first centres on the pin and is fitted to the circle a second later. changeMap
    // merges into the current map, so a pin moved meanwhile is kept.
    this.life.after(CAMERA_FIT_DELAY_MS, () => this.changeMap({ camera: { ...camera, bounds: circle } }));
  }

  readonly onMapClick = async (tap: LatLng): Promise<void> => {
    const { map } = this.state.value;
    if (!map || !tap[0] || !tap[1]) return;
    // Cut to eight characters like the circle's corners: 12.971648 becomes 12.97164. The lookup
    // uses the cut point, while the pin is drawn at the tap itself.
    const point = { lat: cutDegrees(tap[0]), lng: cutDegrees(tap[1]) };
    // Both tests are needed. A tap level with the topmost corner has no corner above it, so the
    // ray test counts no crossing and the boundary test has to accept it.
    if (isPointOnPolygonBoundary(point, map.circle) || isPointInsidePolygon(point, map.circle)) {
      return this.getPinnedAddress(tap, { latitude: point.lat, longitude: point.lng });
    }
    showLongToast(translate('addressCollection.put_pin_inside'));
    return this.getPinnedAddress(placeOfAddress(map.centre), map.centre);
  };

  readonly confirmLocation = (): void => {
    const { map } = this.state.value;
    // During a lookup the card still names the previous place, which the form must not receive.
    if (!map || map.isLookingUp || !this.life.isOnTop) return;
    const { workFlowData, entity, callBacks, appBarProps, addressData } = this.scene;
    // Pushed on top, not replaced, so the form's edit button can pop back to this map.
    this.framework?.getUIHandler()?.push(ROUTE_KEYS.addressCorrection, {
      workFlowData,
      entity,
      callBacks,
      appBarProps,
      addressData,
      pinnedAddress: map.pinnedAddress,
    });
  };

  /** Pin and card end up naming the same place, whatever the order and the outcome of the answers. */
  private async getPinnedAddress(pin: LatLng, point: MapPoint): Promise<void> {
    // Taken before the wait. If tap B follows tap A and A's answer comes last, A is no longer the
    // newest and changes nothing.
    const isNewest = this.life.newest('pin');
    this.changeMap({ pin, isLookingUp: true });
    const pinnedAddress = await this.getAddress(point);
    // Read again after the wait, because the map may have changed since the request.
    const { map } = this.state.value;
    if (!map || !isNewest()) return;
    if (pinnedAddress) {
      this.changeMap({ pinnedAddress, isLookingUp: false });
      return;
    }
    // The card was left alone, so a failed lookup moves the pin back to the address it shows.
    this.changeMap({
      pin: placeOfAddress(map.pinnedAddress.latitude ? map.pinnedAddress : map.centre),
      isLookingUp: false,
    });
    showLongToast(translate('error.default.title'));
  }

  /**
   * A failure is logged and becomes undefined, so callers test the result and need no catch.
   */
  private async getAddress({ latitude, longitude }: Partial<MapPoint>): Promise<GeocodedAddress | undefined> {
    try {
      return readGeocodedAddress(
        await this.execute(ADDRESS_SERVICES.MAP, { lat: latitude, long: longitude }),
      );
    } catch (error) {
      this.logFailure('getMapLocation', error);
      return undefined;
    }
  }

  private changeMap(change: Partial<PinnedMap>): void {
    const { map } = this.state.value;
    if (map) this.state.update({ map: { ...map, ...change } });
  }
}
