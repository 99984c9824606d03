type Text = string | null | undefined;

const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalize = <T extends Text>(text: T): T | string =>
  text ? text.toLowerCase().split(' ').map(upperFirst).join(' ') : text;

export const capitalizeFirstLetter = <T extends Text>(text: T): T | string =>
  text ? upperFirst(text.toLowerCase()) : text;

export const formatTextToTitleCase = (text: Text): string => capitalize(text?.replaceAll('_', ' ')) ?? '';

export const escapeHTML = (value: unknown): string =>
  String(value)
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;');

/** Initials for an avatar: the first letters of the first two words, or the first two of a single word. */
export const getFirstLetterEachWord = <T extends Text>(text: T): T | string => {
  if (!text) {
    return text;
  }
  const initials = text.match(/\b\w/g) ?? [];
  return (initials.length > 1 ? initials.join('') : text).slice(0, 2).toUpperCase();
};

const ordinalSuffix = (number: number): string => {
  const lastTwo = Math.abs(number) % 100;
  if (lastTwo >= 11 && lastTwo <= 13) {
    return 'th';
  }
  return ['th', 'st', 'nd', 'rd'][lastTwo % 10] ?? 'th';
};

export const getOrdinal = (number: number, suffixOnly = false): string =>
  suffixOnly ? ordinalSuffix(number) : `${number}${ordinalSuffix(number)}`;

/** Masks letters and digits between the kept ends; a text that is all kept ends comes back as it is. */
export const maskString = (text: string, keepStart: number, keepEnd: number, maskChar = 'x'): string => {
  const maskEnd = Math.max(text.length - keepEnd, keepStart);
  const middle = text.slice(keepStart, maskEnd).replace(/[a-z\d]/gi, () => maskChar);
  return text.slice(0, keepStart) + middle + text.slice(maskEnd);
};

/** The service of a relative REST path `apis/<service>/…`. */
export const extractServiceName = (path: Text): string => {
  const [root, service, ...rest] = path?.split('/') ?? [];
  if (root !== 'apis' || service === undefined) {
    return 'not-found';
  }
  return rest.length > 0 ? service : '';
};

/** The members of the query as written, percent-escapes included. */
export const parseQueryParams = (url: Text): Record<string, string | undefined> => {
  const query = url?.split('?')[1];
  return query === undefined
    ? {}
    : Object.fromEntries(
        query.split('&').map((piece) => {
          const [name = '', value] = piece.split('=');
          return [name, value];
        }),
      );
};
