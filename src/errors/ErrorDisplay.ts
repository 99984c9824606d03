/** A failure as the newer flows show it. */
export interface ErrorDisplay {
  title: string;
  message: string;
  code?: string;
  /** Pictures and navigation key come from the settings as they are, for screens that draw them. */
  image?: unknown;
  src?: unknown;
  navKey?: unknown;
  buttonCta?: string;
  recourseInfo?: unknown;
}

export const EMPTY_ERROR_OBJECT = { title: '', message: '', image: '' } as const;
