/*
 * Draws the map package's view, camera and markers with the browser's map library. MapView loads
 * the library, makes a map in its own div and renders its children only once the style has loaded,
 * so they can all take the map from the context. Camera turns its props into moves, and Marker
 * follows the map by projecting its place again. The container's aria-busy and data-fitted
 * attributes tell the page's watchers when the map has settled and whether the last move fitted
 * bounds.
 */
import type {
  CameraBoundsStop,
  CameraCenterStop,
  CameraProps,
  MapProps,
  MapRef,
  MarkerProps,
} from '@maplibre/maplibre-react-native';
import type { Map as WebMap } from 'maplibre-gl';
import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useReducer,
  useRef,
  useState,
} from 'react';
import type { NativeSyntheticEvent } from 'react-native';
import { useLatest } from '../../../../src/uikit/hooks/useLatest';
import { lazy } from '../../../../src/utils/lazy';

type Library = typeof import('maplibre-gl');

/** The library comes as modules that find their own worker, so the bundler must not see this import. */
const loadLibrary = lazy((): Promise<Library> => {
  document.head.insertAdjacentHTML('beforeend', '<link rel="stylesheet" href="/maplibre/maplibre-gl.css">');
  return new Function('return import("/maplibre/maplibre-gl.mjs")')();
});

const MapContext = createContext<WebMap | undefined>(undefined);

export const useMap = (): WebMap => {
  const map = useContext(MapContext);
  if (!map) throw new Error('This belongs inside a map');
  return map;
};

const asNative = <Event,>(nativeEvent: Event) => ({ nativeEvent }) as NativeSyntheticEvent<Event>;

/**
 * The corners [[west, south], [east, north]] become [west, south, east, north].
 */
const boundsOf = (map: WebMap) => map.getBounds().toArray().flat() as [number, number, number, number];

export const MapView = (props: MapProps) => {
  // Listeners read the props through this at the time of an event, so a new callback needs neither
  // a new map nor a second binding.
  const latest = useLatest(props);
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<WebMap>();

  useEffect(() => {
    let made: WebMap | undefined;
    void loadLibrary().then((library) => {
      // The container is empty if the view went away while the library was loading; a map made
      // then would never be removed.
      if (!container.current || made) return;
      const { mapStyle, attribution, touchRotate } = latest.current;
      const loading = new library.Map({
        container: container.current,
        style: mapStyle as string,
        attributionControl: attribution && {},
        dragRotate: touchRotate,
      });
      made = loading;
      // Errors count as a failed load only until the style is there. Later ones, such as a tile
      // that doesn't come, are not reported here.
      const onError = () => latest.current.onDidFailLoadingMap?.(asNative(null));
      loading.once('error', onError);
      loading.once('style.load', () => {
        loading.off('error', onError);
        setMap(loading);
      });
    });
    return () => made?.remove();
  }, [latest]);

  useImperativeHandle(props.ref, () => {
    // The handle stays undefined until there is a map, so callers must expect an empty ref at
    // first.
    const handle = map && {
      getBounds: async () => boundsOf(map),
      queryRenderedFeatures: async (...query: Parameters<WebMap['queryRenderedFeatures']>) =>
        map.queryRenderedFeatures(...query).map((feature) => feature.toJSON()),
    };
    return handle as unknown as MapRef;
  }, [map]);

  useEffect(() => {
    if (!map) return;
    map.on('click', ({ lngLat, point }) =>
      latest.current.onPress?.(asNative({ lngLat: lngLat.toArray(), point: [point.x, point.y] })),
    );
    // The library passes originalEvent for moves made by hand, so a move from Camera reports
    // userInteraction as false.
    map.on('moveend', ({ originalEvent }) =>
      latest.current.onRegionDidChange?.(
        asNative({
          bounds: boundsOf(map),
          center: map.getCenter().toArray(),
          zoom: map.getZoom(),
          bearing: map.getBearing(),
          pitch: map.getPitch(),
          animated: true,
          userInteraction: Boolean(originalEvent),
        }),
      ),
    );
    // Journeys wait for this before they tap or look.
    const setBusy = (isBusy: boolean) => () => map.getContainer().setAttribute('aria-busy', String(isBusy));
    map.on('dataloading', setBusy(true));
    map.on('render', setBusy(true));
    map.on('idle', setBusy(false));
    // Comes after the bindings above, so a move made within this callback is reported as well.
    latest.current.onDidFinishLoadingStyle?.(asNative(null));
  }, [map, latest]);

  return (
    <div style={{ flex: 1, position: 'relative', overflow: 'hidden' }}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
      {map && <MapContext value={map}>{props.children}</MapContext>}
    </div>
  );
};

type Stop = Partial<CameraCenterStop & CameraBoundsStop>;

/**
 * Bounds win over a centre, and a stop with neither moves nothing. Pitch, bearing and zoom that
 * are left out keep the map's present values.
 */
const move = (map: WebMap, { center, bounds, zoom, ...stop }: Stop) => {
  const { pitch = map.getPitch(), bearing = map.getBearing(), duration = 0, padding } = stop;
  // Journeys wait for this where the camera moves late, and then until the map is idle.
  map.getContainer().setAttribute('data-fitted', String(Boolean(bounds)));
  map.getContainer().setAttribute('aria-busy', 'true');
  // Even a move to the present place must lead to a render and then to idle, or aria-busy would
  // stay true.
  map.triggerRepaint();
  if (bounds) {
    map.fitBounds(bounds, { pitch, bearing, duration, padding: padding as never, linear: true });
  } else if (center) {
    map.easeTo({ center, zoom: zoom ?? map.getZoom(), pitch, bearing, duration });
  }
};

export const Camera = ({ ref, initialViewState: _initial, ...stop }: CameraProps) => {
  const map = useMap();
  const hasMoved = useRef(false);
  // Compared as text, a stop built anew with the same numbers gives the same key, so a mere render
  // doesn't pull the camera back from where the user has dragged it.
  const key = JSON.stringify(stop);
  useEffect(() => {
    // The first move takes no time, whatever the props say, so the map opens in its place.
    move(map, { ...JSON.parse(key), ...(hasMoved.current ? {} : { duration: 0 }) });
    hasMoved.current = true;
  }, [map, key]);
  useImperativeHandle(ref, () => ({ easeTo: (next: Stop) => move(map, next) }) as never, [map]);
  return null;
};

/** A view whose foot stands on a place. */
export const Marker = ({ lngLat, offset = [0, 0], children }: MarkerProps) => {
  const map = useMap();
  // The count itself is not used; raising it renders the marker again, which projects its place
  // anew.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => map.on('move', redraw).unsubscribe, [map]);
  const { x, y } = map.project(lngLat);
  // For a point at (200, 300) and an offset of [0, -10], left is 200 and top 290; the transform
  // then puts the middle of the view's lower edge there.
  const place = { left: x + offset[0], top: y + offset[1], transform: 'translate(-50%, -100%)' };
  return (
    <div style={{ position: 'absolute', width: 'max-content', pointerEvents: 'none', ...place }}>
      {children}
    </div>
  );
};
