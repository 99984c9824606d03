/** All shops of the sample world lie round this market in Bengaluru. */
export const HOME = { latitude: 12.9352, longitude: 77.6245 };
