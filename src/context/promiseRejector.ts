export const promiseRejector = (value: unknown): Promise<never> => Promise.reject(value);
