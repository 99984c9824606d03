import {
  Camera,
  type CameraRef,
  type GeoJSONSourceRef,
  type InitialViewState,
  type MapRef,
  Map as MapView,
  Marker as PinnedView,
  type PressEvent,
  type StyleSpecification,
} from '@maplibre/maplibre-react-native';
import { useMemo, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { deploymentSettings } from '../../constants/deploymentSettings';
import { AppExceptionLogger } from '../../errors/AppExceptionLogger';
import { useLatest } from '../../uikit/hooks/useLatest';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import type { LatLng } from '../../utils/coordinates';
import { findTapped } from './findTapped';
import { type CameraProps, viewOf } from './mapCamera';
import {
  featureData,
  type MapFeature,
  type MapMarker,
  type MapPolygon,
  type MapPolyline,
  toPosition,
} from './mapContent';
import {
  Clusters,
  MARKER_HEIGHT,
  Markers,
  POINT_RADIUS,
  Polygons,
  Polylines,
  UserPosition,
} from './mapLayers';
import { type OnVisibleFeatures, useVisibleFeatures } from './useVisibleFeatures';

export interface MapKitProps<Feature extends MapFeature, Marker extends MapMarker> {
  /** The map goes there whenever one of its values changes; in between the agent moves it freely. */
  camera: CameraProps;
  polygons?: readonly MapPolygon[];
  polylines?: readonly MapPolyline[];
  markers?: readonly Marker[];
  /** Clustered. Thousands are fine; keep the list the same object while it doesn't change. */
  features?: readonly Feature[];
  showInfoWindow?: boolean;
  showUserLocation?: boolean;
  /** A tap that nothing else took. Markers without a title or a handler take none. */
  onMapClick?: (place: LatLng) => void;
  onMarkerClick?: (marker: Marker) => void;
  onFeatureClick?: (feature: Feature) => void;
  /** The map zooms into the cluster by itself. */
  onClusterClick?: (place: LatLng) => void;
  /** The features in view, those inside clusters too: after each move, and when `features` change. */
  onVisibleViewChange?: OnVisibleFeatures<Feature>;
}

const NONE: readonly never[] = [];
const MOVE = { duration: 400, easing: 'ease' } as const;

const PLAIN_STYLE: StyleSpecification = {
  version: 8,
  sources: {},
  layers: [{ id: 'background', type: 'background', paint: { 'background-color': '#EEF0EA' } }],
};

const Bubble = styled.View`
  padding: 4px 8px;
  border-radius: 4px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  background-color: white;
`;

const BubbleText = styled(Body.S().Regular)`
  color: ${Color.Text.dark};
`;

/** The map; it fills its parent. Handlers get the very records that were given, with all their other fields. */
export const MapKit = <Feature extends MapFeature, Marker extends MapMarker>(
  props: MapKitProps<Feature, Marker>,
) => {
  const { polygons = NONE, polylines = NONE, markers = NONE, features = NONE } = props;
  const latest = useLatest(props);
  const map = useRef<MapRef>(null);
  const camera = useRef<CameraRef>(null);
  const clusters = useRef<GeoJSONSourceRef>(null);
  const [styleUrl, setStyleUrl] = useState(deploymentSettings.MAP_STYLE_URL);
  const [info, setInfo] = useState<{ latLng: LatLng; title?: string; height: number }>();

  const cameraKey = JSON.stringify(viewOf(props.camera) ?? {});
  const view = useMemo((): InitialViewState => JSON.parse(cameraKey), [cameraKey]);
  const data = useMemo(() => featureData(features), [features]);
  const onRest = useVisibleFeatures({
    features,
    featuresKey: data,
    cameraKey,
    report: props.onVisibleViewChange,
  });

  const onPress = async (press: PressEvent) => {
    if (!map.current) return;
    const tapped = await findTapped(map.current, press, {
      features,
      markers: props.onMarkerClick || markers.some(({ title }) => title) ? markers : NONE,
      polygons,
    });
    // The screen may have closed while the map was asked.
    if (!map.current) return;
    const { onFeatureClick, onMarkerClick, onClusterClick, onMapClick, showInfoWindow } = latest.current;
    setInfo(undefined);
    switch (tapped.kind) {
      case 'feature':
        if (showInfoWindow) setInfo({ ...tapped.feature, height: POINT_RADIUS });
        return onFeatureClick?.(tapped.feature);
      case 'marker':
        setInfo({ ...tapped.marker, height: MARKER_HEIGHT });
        return onMarkerClick?.(tapped.marker);
      case 'polygon':
        return tapped.polygon.onPress?.();
      case 'ground':
        return onMapClick?.(tapped.place);
      case 'cluster': {
        onClusterClick?.(tapped.place);
        const zoom = await clusters.current?.getClusterExpansionZoom(tapped.clusterId);
        if (zoom === undefined) return;
        // At the very zoom where a cluster parts, its points still cover each other.
        return camera.current?.easeTo({ center: toPosition(tapped.place), zoom: zoom + 1, ...MOVE });
      }
    }
  };

  // A map that is being taken down refuses questions, which is no failure.
  const report = (error: unknown) => map.current && AppExceptionLogger.captureException('MapKit', error);
  const isInfoShown =
    info?.title && [...markers, ...features].some(({ latLng }) => String(latLng) === String(info.latLng));

  return (
    <MapView
      key={styleUrl}
      ref={map}
      mapStyle={styleUrl || PLAIN_STYLE}
      // A surface of its own would not slide and fade with its screen.
      androidView="texture"
      logo={false}
      attribution={styleUrl !== ''}
      touchRotate={false}
      touchPitch={false}
      // Without the streets, outlines and pins still show.
      onDidFailLoadingMap={() => setStyleUrl('')}
      onDidFinishLoadingStyle={() => void map.current?.getBounds().then(onRest).catch(report)}
      onRegionDidChange={({ nativeEvent }) => onRest(nativeEvent.bounds)}
      onPress={({ nativeEvent }) => void onPress(nativeEvent).catch(report)}
    >
      <Camera ref={camera} initialViewState={view} {...view} {...MOVE} />
      <Polygons polygons={polygons} />
      <Polylines polylines={polylines} />
      <UserPosition isShown={props.showUserLocation ?? false} />
      <Markers markers={markers} />
      <Clusters data={data} sourceRef={clusters} />
      {isInfoShown ? (
        <PinnedView lngLat={toPosition(info.latLng)} anchor="bottom" offset={[0, -info.height - 4]}>
          <Bubble>
            <BubbleText>{info.title}</BubbleText>
          </Bubble>
        </PinnedView>
      ) : null}
    </MapView>
  );
};
