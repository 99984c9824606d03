import type { Nav } from './Nav';

/** A message shown over the app. What is not named here passes through as the host sent it. */
export interface InAppMessageModel {
  template?: {
    nav?: Nav | null;
    templateParams?: { value?: { data?: Record<string, unknown> | null } | null } | null;
  } | null;
  [field: string]: unknown;
}
