/*
 * Puts the app's data, layers and pictures on the surrounding map and adds no elements of its own.
 * GeoJSONSource reads the props of its Layer children instead of rendering them, makes the source
 * with those layers, and then only replaces its data. Images registers pictures under the names by
 * which layers call them.
 */
import type { GeoJSONSourceProps, ImagesProps, LayerProps } from '@maplibre/maplibre-react-native';
import type { AddLayerObject, GeoJSONSource as WebSource } from 'maplibre-gl';
import { Children, isValidElement, useEffect, useImperativeHandle, useLayoutEffect } from 'react';
import { pictureFor } from '../../../backend/pictures';
import { useMap } from './Map';

/** Only a description, which its source reads. */
export const Layer = (_props: LayerProps) => null;

/** The app's sources and layers live as long as their map, and only their data change. */
export const GeoJSONSource = ({
  id = '',
  data,
  cluster = false,
  clusterRadius = 50,
  children,
  ref,
}: GeoJSONSourceProps) => {
  const map = useMap();

  useEffect(() => {
    // This effect runs after each render, and the check makes all but the first do nothing; later
    // changes to layers or clustering have no effect.
    if (map.getSource(id)) return;
    // Starts empty because the next effect, which runs right after this one, brings the data.
    map.addSource(id, {
      type: 'geojson',
      data: { type: 'FeatureCollection', features: [] },
      cluster,
      clusterRadius,
    });
    for (const layer of Children.toArray(children).filter(isValidElement<LayerProps>)) {
      map.addLayer({ ...layer.props, source: id } as AddLayerObject);
    }
  });

  useEffect(() => {
    void map.getSource<WebSource>(id)?.setData(typeof data === 'string' ? JSON.parse(data) : data);
  }, [map, id, data]);

  useImperativeHandle(ref, () => {
    const getClusterExpansionZoom = (clusterId: number) =>
      map.getSource<WebSource>(id)?.getClusterExpansionZoom(clusterId);
    return { getClusterExpansionZoom } as never;
  }, [map, id]);
  return null;
};

export const Images = ({ images }: ImagesProps) => {
  const map = useMap();
  // Layout effects run before plain ones, so in a shared first render the names exist before
  // layers that use them are added.
  useLayoutEffect(() => {
    for (const [name, entry] of Object.entries(images)) {
      if (map.hasImage(name)) continue;
      const { uri, scale } = (entry as { source: { uri: string; scale: number } }).source;
      // As on the phone, an empty picture holds the name until the real one is there.
      map.addImage(name, new ImageData(1, 1));
      const picture = Object.assign(document.createElement('img'), {
        crossOrigin: 'anonymous',
        src: pictureFor(uri) ?? uri,
      });
      picture.onload = () => {
        // A picture may arrive after its map was removed, when the canvas is no longer in the
        // page.
        if (!map.getCanvas().isConnected) return;
        // A name in use can't be added again, so the empty picture has to go first.
        map.removeImage(name);
        // With a scale of 3, a picture 96 pixels wide is drawn 32 wide.
        map.addImage(name, picture, { pixelRatio: scale });
      };
    }
  }, [map, images]);
  return null;
};
