/*
 * Draws the map's content as GeoJSON sources with style layers on top: areas, lines, markers, the
 * user's position and clustered points. The data arrives as text built by the helpers in
 * mapContent, and the layers read colour, width and label from each feature's properties. Where a
 * source holds several kinds of feature, filters share them out among its layers. Markers and the
 * user's position also keep state of their own, filled by answers that come later. Every component
 * is memoised, so a caller that passes the same list again causes no new data.
 */
import {
  type CircleLayerSpecification,
  GeoJSONSource,
  type GeoJSONSourceRef,
  Images,
  Layer,
} from '@maplibre/maplibre-react-native';
import { memo, type Ref, useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { deploymentSettings } from '../../constants/deploymentSettings';
import { FRESH_FIX, LocationBridgeHelper } from '../../device/LocationBridgeHelper';
import { type LatLng, latLng } from '../../utils/coordinates';
import { readNumber } from '../../utils/read';
import {
  type MapMarker,
  type MapPolygon,
  type MapPolyline,
  pointData,
  polygonData,
  polylineData,
} from './mapContent';

// The map stacks layers in the order of their first appearance, so every one is there from the start, if empty.

export const MARKER_HEIGHT = 36;
/**
 * The ring is drawn outside this radius: a point with a ring of 2 reaches 16 from its centre, a
 * grouped one with a ring of 5 reaches 19.
 */
export const POINT_RADIUS = 14;
/**
 * These ids must stay equal to those of the circle layers in Clusters; the text layers there are
 * not among them.
 */
export const FEATURE_LAYERS = ['zub-clusters', 'zub-points'];
/**
 * Must match the layer ids in Markers. A marker is in one of the two at a time, so both are needed
 * to find them all.
 */
export const MARKER_LAYERS = ['zub-marker-pictures', 'zub-marker-dots'];

const VIOLET = '#8A2BE2';
const WHITE = '#FFFFFF';
const POSITION_BLUE = '#1A73E8';
/**
 * Both sources in Clusters use this same radius. With different ones the counts would be grouped
 * differently from the discs beneath them.
 */
const CLUSTER_RADIUS = 20;
/**
 * The later key wins over the spread, so a position up to 30 seconds old will do here.
 */
const RECENT_FIX = { ...FRESH_FIX, maximumAge: 30000 };

const dot = (color: string): CircleLayerSpecification['paint'] => ({
  'circle-radius': 7,
  'circle-color': color,
  'circle-stroke-width': 2,
  'circle-stroke-color': WHITE,
});

/**
 * One source feeds both layers, so fill and outline can't drift apart. polygonData sets a missing
 * stroke width to 0 and a missing stroke colour to the fill's, so a polygon without a width shows
 * no outline. Colours travel as strings, which to-color parses.
 */
export const Polygons = memo(({ polygons }: { polygons: readonly MapPolygon[] }) => (
  <GeoJSONSource id="zub-polygons" data={polygonData(polygons)}>
    <Layer
      id="zub-fills"
      type="fill"
      paint={{ 'fill-color': ['to-color', ['get', 'fillColor']], 'fill-opacity': ['get', 'alpha'] }}
    />
    <Layer
      id="zub-outlines"
      type="line"
      layout={{ 'line-join': 'round' }}
      paint={{ 'line-color': ['to-color', ['get', 'strokeColor']], 'line-width': ['get', 'strokeWidth'] }}
    />
  </GeoJSONSource>
));

export const Polylines = memo(({ polylines }: { polylines: readonly MapPolyline[] }) => (
  <GeoJSONSource id="zub-polylines" data={polylineData(polylines)}>
    <Layer
      id="zub-lines"
      type="line"
      layout={{ 'line-join': 'round', 'line-cap': 'round' }}
      paint={{
        'line-color': ['to-color', ['get', 'strokeColor']],
        'line-width': ['get', 'strokeWidth'],
        'line-opacity': ['get', 'alpha'],
      }}
    />
  </GeoJSONSource>
));

/**
 * The key is the picture's address, and it is also the name by which the symbol layer looks the
 * image up, so the two must stay the same text.
 */
type Pictures = Record<string, { source: { uri: string; scale: number } }>;

/** The markers' pictures that have loaded, by address, each scaled to the same height. */
const usePictures = (markers: readonly MapMarker[]): Pictures => {
  const [pictures, setPictures] = useState<Pictures>({});
  // Addresses that are being loaded or have been answered. A ref, because it must outlive redraws
  // and adding to it needs no redraw.
  const asked = useRef(new Set<string>());
  useEffect(() => {
    for (const { icon: uri } of markers) {
      // Markers that share a picture lead to one request, and a new list of markers doesn't load
      // known pictures again. A failed address leaves the set, so the next change of the list
      // tries it once more; nothing retries before that.
      if (!uri || asked.current.has(uri)) continue;
      asked.current.add(uri);
      Image.getSize(
        uri,
        (_width, height) => {
          // A height of 0 would give a scale of 0. A picture 72 high gets 72 / 36 = 2, one 108
          // high gets 3, and both are drawn 36 high.
          if (height > 0) {
            // Pictures finish in any order, so each is added to the newest record; spreading the
            // one from this drawing would lose those that came in between.
            setPictures((loaded) => ({
              ...loaded,
              [uri]: { source: { uri, scale: height / MARKER_HEIGHT } },
            }));
          }
        },
        () => asked.current.delete(uri),
      );
    }
  }, [markers]);
  return pictures;
};

export const Markers = memo(({ markers }: { markers: readonly MapMarker[] }) => {
  const pictures = usePictures(markers);
  // When a picture arrives, the state change rebuilds this text with hasPicture true, and the
  // filters below move the marker from the dots to the pictures.
  const data = pointData(markers, ({ icon }) => ({ icon, hasPicture: Object.hasOwn(pictures, icon) }));
  return (
    <>
      <Images images={pictures} />
      <GeoJSONSource id="zub-markers" data={data}>
        <Layer
          id="zub-marker-dots"
          type="circle"
          filter={['==', ['get', 'hasPicture'], false]}
          paint={dot('#D5473D')}
        />
        <Layer
          id="zub-marker-pictures"
          type="symbol"
          filter={['==', ['get', 'hasPicture'], true]}
          layout={{
            'icon-image': ['get', 'icon'],
            'icon-anchor': 'bottom',
            'icon-allow-overlap': true,
            'icon-ignore-placement': true,
          }}
        />
      </GeoJSONSource>
    </>
  );
});

/** Where the host finds the agent when the dot is switched on. Without a fix there is no dot, and no question. */
export const UserPosition = memo(({ isShown }: { isShown: boolean }) => {
  // Keeps its value when the dot is switched off, which is why the data below checks isShown as
  // well. Switched on again, the dot stands at the old place until the new answer moves or removes
  // it.
  const [place, setPlace] = useState<LatLng>();
  useEffect(() => {
    if (!isShown) return;
    // Asked once at each switching on, so the dot doesn't follow the user. A failure clears an
    // older place too.
    LocationBridgeHelper.getCurrentPosition(
      (fix) =>
        setPlace(
          latLng(
            readNumber(fix, 'coords.latitude', Number.NaN),
            readNumber(fix, 'coords.longitude', Number.NaN),
          ),
        ),
      () => setPlace(undefined),
      RECENT_FIX,
    );
  }, [isShown]);
  return (
    <GeoJSONSource
      id="zub-position"
      data={pointData(isShown && place ? [{ latLng: place }] : [], () => ({}))}
    >
      <Layer
        id="zub-position-halo"
        type="circle"
        paint={{ 'circle-radius': 18, 'circle-color': POSITION_BLUE, 'circle-opacity': 0.2 }}
      />
      <Layer id="zub-position-dot" type="circle" paint={dot(POSITION_BLUE)} />
    </GeoJSONSource>
  );
});

interface ClustersProps {
  data: string;
  /**
   * Goes to the source of the discs, not to that of the texts.
   */
  sourceRef: Ref<GeoJSONSourceRef>;
}

/**
 * The texts have a source of their own: the phone draws nothing of a source whose font it can't get, and the
 * points must not go with their numbers.
 */
export const Clusters = memo(({ data, sourceRef }: ClustersProps) => {
  const font = [deploymentSettings.MAP_FONT];
  // Both sources get the same data and cluster settings, so each text lands on its disc. Only
  // clusters carry point_count, which is how the filters tell them from single points. The step
  // expression sets a cluster's radius by its count: 16 below 10, 18 from 10, 22 from 100 and 26
  // from 1000, so 25 points give 18.
  return (
    <>
      <GeoJSONSource id="zub-features" ref={sourceRef} data={data} cluster clusterRadius={CLUSTER_RADIUS}>
        <Layer
          id="zub-points"
          type="circle"
          filter={['!', ['has', 'point_count']]}
          paint={{
            'circle-radius': POINT_RADIUS,
            'circle-color': ['match', ['get', 'customMarkerType'], 'TASK', WHITE, VIOLET],
            'circle-stroke-width': ['match', ['get', 'customMarkerType'], 'GROUPED', 5, 2],
            'circle-stroke-color': [
              'match',
              ['get', 'customMarkerType'],
              'TASK',
              VIOLET,
              'GROUPED',
              '#C9A0F0',
              WHITE,
            ],
          }}
        />
        <Layer
          id="zub-clusters"
          type="circle"
          filter={['has', 'point_count']}
          paint={{
            'circle-radius': ['step', ['get', 'point_count'], 16, 10, 18, 100, 22, 1000, 26],
            'circle-color': VIOLET,
            'circle-stroke-width': 1,
            'circle-stroke-color': WHITE,
          }}
        />
      </GeoJSONSource>
      <GeoJSONSource id="zub-feature-texts" data={data} cluster clusterRadius={CLUSTER_RADIUS}>
        <Layer
          id="zub-point-labels"
          type="symbol"
          filter={['!', ['has', 'point_count']]}
          layout={{ 'text-field': ['get', 'label'], 'text-font': font, 'text-size': 14, 'text-padding': 0 }}
          paint={{ 'text-color': ['match', ['get', 'customMarkerType'], 'TASK', VIOLET, WHITE] }}
        />
        <Layer
          id="zub-cluster-counts"
          type="symbol"
          filter={['has', 'point_count']}
          layout={{
            'text-field': ['to-string', ['get', 'point_count_abbreviated']],
            'text-font': font,
            'text-size': 20,
            'text-padding': 0,
          }}
          paint={{ 'text-color': WHITE }}
        />
      </GeoJSONSource>
    </>
  );
});
