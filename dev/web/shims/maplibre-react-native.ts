// biome-ignore-all lint/performance/noBarrelFile: it stands for a package
/** As much of the phone's map package as the app uses, on the same map's browser edition. */
export { Camera, MapView as Map, Marker } from './maplibre/Map';
export { GeoJSONSource, Images, Layer } from './maplibre/sources';
