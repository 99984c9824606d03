import type { Nav } from './Nav';

/** A message of the inbox as the host's text holds it: no field is sure to be there. */
export interface InboxMessageModel {
  id?: unknown;
  groupingKey?: string | null;
  seen?: boolean;
  showAt?: unknown;
  template?: {
    nav?: Nav | null;
    templateParams?: {
      value?: {
        /** May hold "{width}" and "{height}". */
        iconURL?: string | null;
        title?: string;
        subTitle?: string;
      } | null;
    } | null;
  } | null;
}
