/** Configuration that the sample server delivers; the app's own values hold for every family that is not here. */
export const sampleConfig: Record<string, unknown> = {};
