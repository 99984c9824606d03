export const getSafeUserId = (userId: string | null | undefined, fallback: string): string =>
  userId || fallback;
