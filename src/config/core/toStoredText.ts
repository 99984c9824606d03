/** The host stores texts only; a value without a JSON form (undefined, a function) is kept as null. */
export const toStoredText = (value: unknown): string => JSON.stringify(value) ?? 'null';
