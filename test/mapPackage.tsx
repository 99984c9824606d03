/** Stands for the map's package in tests: it draws nothing, and `mapView` plays the agent on it. */
import type {
  CameraBoundsStop,
  CameraCenterStop,
  CameraProps,
  GeoJSONSourceProps,
  LayerProps,
  LngLatBounds,
  MapProps,
  MarkerProps,
} from '@maplibre/maplibre-react-native';
import type { Feature } from 'geojson';
import {
  Children,
  createContext,
  isValidElement,
  useContext,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { View } from 'react-native';

type Stop = Partial<CameraCenterStop & CameraBoundsStop>;

/**
 * One object per mounted map, changed in place, so that the parts inside the map and the tests see
 * the same state.
 */
export interface ShownMap {
  props: MapProps;
  camera?: Stop;
  area: LngLatBounds;
  sources: Record<string, { layers: unknown[]; features: Feature[] }>;
  /** The place of the tap that is being answered. */
  finger?: readonly number[];
}

/** Oldest first. */
export const shownMaps: ShownMap[] = [];

const MapContext = createContext<ShownMap>({} as ShownMap);

/**
 * The width and height are half the view, in degrees, and halve with each zoom level: at 17 the
 * area reaches about 0.00097 to either side of the centre and 0.0021 up and down. Bounds are taken
 * as they are, whatever the zoom; with neither, the area stays.
 */
export const moveMap = (map: ShownMap, camera: Stop): void => {
  const { center, bounds, zoom = 17 } = camera;
  // Roughly what a phone of 360 x 800 shows.
  const [width, height] = [127 / 2 ** zoom, 281 / 2 ** zoom];
  map.camera = camera;
  map.area = center
    ? [center[0] - width, center[1] - height, center[0] + width, center[1] + height]
    : (bounds ?? map.area);
  map.props.onRegionDidChange?.({ nativeEvent: { bounds: map.area } } as never);
};

const MapView = (props: MapProps) => {
  // The state keeps this one object for the map's lifetime, while the next line renews its props,
  // so that handlers called later are those of the latest render.
  const [map] = useState((): ShownMap => ({ props, area: [-180, -90, 180, 90], sources: {} }));
  map.props = props;
  // Effects of children run first, so a camera inside has already moved the map when it joins the
  // list.
  useEffect(() => {
    shownMaps.push(map);
    return () => void shownMaps.splice(shownMaps.indexOf(map), 1);
  }, [map]);
  useImperativeHandle(props.ref, () => {
    // The box is ignored: a point is hit only if its coordinates equal the finger's exactly, and
    // only in a source that has one of the asked layers.
    const queryRenderedFeatures = async (_box: unknown, { layers }: { layers: string[] }) =>
      Object.values(map.sources)
        .filter((source) => layers.some((layer) => source.layers.includes(layer)))
        .flatMap(({ features }) => features)
        .filter(
          ({ geometry }) => geometry.type === 'Point' && String(geometry.coordinates) === String(map.finger),
        );
    return { queryRenderedFeatures, getBounds: async () => map.area } as never;
  }, [map]);
  return (
    <View>
      <MapContext value={map}>{props.children}</MapContext>
    </View>
  );
};

export { MapView as Map };

export const Camera = ({ ref: _ref, initialViewState: _initial, ...stop }: CameraProps) => {
  const map = useContext(MapContext);
  // `stop` is a new object on each render; as text it moves the map only when a value has changed.
  const key = JSON.stringify(stop);
  useEffect(() => moveMap(map, JSON.parse(key)), [map, key]);
  return null;
};

export const GeoJSONSource = ({ id = '', data, children }: GeoJSONSourceProps) => {
  // Filled while rendering. The layers are never drawn, so their ids are read from the child
  // elements.
  useContext(MapContext).sources[id] = {
    layers: Children.toArray(children).map((layer) => isValidElement<LayerProps>(layer) && layer.props.id),
    features: JSON.parse(String(data)).features,
  };
  return null;
};

export const Marker = ({ children }: MarkerProps) => children;
export const Layer = () => null;
export const Images = () => null;
