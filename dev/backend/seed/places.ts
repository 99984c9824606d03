export interface Place {
  latitude: number;
  longitude: number;
}

/** The market in Bengaluru round which all shops of the sample world lie. */
export const HOME: Place = { latitude: 12.9352, longitude: 77.6245 };

/** A place so many metres north and east of the market. */
export const near = (north: number, east: number): Place => ({
  latitude: Number((HOME.latitude + north / 111_320).toFixed(6)),
  longitude: Number((HOME.longitude + east / 108_490).toFixed(6)),
});
