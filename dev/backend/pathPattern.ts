export interface PathPattern {
  /** undefined = any method. */
  method: string | undefined;
  segments: string[];
}

/** Reads "GET apis/sarnet/v1/user/:id/profile"; the method may be left out. */
export function parsePattern(text: string): PathPattern {
  const [first = '', second] = text.trim().split(' ');
  const path = second ?? first;
  return { method: second === undefined ? undefined : first, segments: path.split('/') };
}

/** The ":name" values, or undefined when method or path do not match. */
export function matchPattern(
  pattern: PathPattern,
  method: string,
  path: string,
): Record<string, string> | undefined {
  const segments = path.split('/');
  if (
    (pattern.method !== undefined && pattern.method !== method) ||
    segments.length !== pattern.segments.length
  ) {
    return undefined;
  }
  const params: Record<string, string> = {};
  for (const [index, expected] of pattern.segments.entries()) {
    const segment = segments[index] ?? '';
    if (expected.startsWith(':')) {
      params[expected.slice(1)] = decodeURIComponent(segment);
    } else if (expected !== segment) {
      return undefined;
    }
  }
  return params;
}
