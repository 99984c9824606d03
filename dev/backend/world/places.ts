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

export interface Address {
  building: string;
  landmark?: string;
  street: string;
  locality: string;
  city: string;
  state: string;
  pinCode: string;
  country: string;
}

export const addressIn = (locality: string, pinCode: string, building: string, street: string): Address => ({
  building,
  street,
  locality,
  city: 'Bengaluru',
  state: 'Karnataka',
  pinCode,
  country: 'India',
});

export const addressLine = ({ building, street, locality, city, pinCode }: Address): string =>
  `${building}, ${street}, ${locality}, ${city} ${pinCode}`;
