/** Where a message leads, as the app's router takes it. */
export interface LegacyNav {
  key: string;
  /** By name; `action` holds the parameters of a second action, where there is one. */
  params: Record<string, unknown>;
}
