import 'react-native-get-random-values';

declare const crypto: { getRandomValues(bytes: Uint8Array): Uint8Array };

/** The high bits that mark a random id: version 4 in the first, the variant in the second. */
const marked = (byte: number, place: number): number => {
  if (place === 6) return (byte & 0x0f) | 0x40;
  return place === 8 ? (byte & 0x3f) | 0x80 : byte;
};

export function uuidV4(): string {
  const bytes = Array.from(crypto.getRandomValues(new Uint8Array(16)), marked);
  const digits = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
