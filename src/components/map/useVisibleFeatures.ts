import type { LngLatBounds } from '@maplibre/maplibre-react-native';
import { useEffect, useRef } from 'react';
import { useLatest } from '../../uikit/hooks/useLatest';
import { isWithin } from './mapCamera';
import type { MapFeature } from './mapContent';

export type OnVisibleFeatures<Feature> = (visible: Feature[], cause: 'camera' | 'features') => void;

interface Watched<Feature> {
  features: readonly Feature[];
  /** Features and camera as texts: a list that is made anew at each drawing is no change. */
  featuresKey: string;
  cameraKey: string;
  report?: OnVisibleFeatures<Feature>;
}

/** Gives the function to call with the area in view whenever the map has come to rest. */
export const useVisibleFeatures = <Feature extends MapFeature>(watched: Watched<Feature>) => {
  const latest = useLatest(watched);
  const last = useRef<{ area: LngLatBounds; cameraKey: string; featuresKey: string }>(undefined);

  const reportFor = useLatest((area: LngLatBounds, cause: 'camera' | 'features') => {
    const { features, featuresKey, cameraKey, report } = latest.current;
    last.current = { area, cameraKey, featuresKey };
    report?.(
      features.filter(({ latLng }) => isWithin(latLng, area)),
      cause,
    );
  });

  const { featuresKey, cameraKey } = watched;
  useEffect(() => {
    // A camera that is on its way reports when it arrives.
    if (last.current?.cameraKey === cameraKey && last.current.featuresKey !== featuresKey) {
      reportFor.current(last.current.area, 'features');
    }
  }, [featuresKey, cameraKey, reportFor]);

  return (area: LngLatBounds) => {
    const isKnown =
      last.current?.cameraKey === latest.current.cameraKey && String(last.current.area) === String(area);
    if (!isKnown) reportFor.current(area, 'camera');
  };
};
