export interface KeyValuePair {
  key: string;
  value: unknown;
}

/** The host sends parameters as pairs; any of the levels may be missing. */
export interface PairList {
  data?: KeyValuePair[] | null;
}

export interface CallToAction {
  /** Label of the button. */
  text: string;
  action_nav: string;
  redirection_data?: PairList | null;
}

/** Where a message of the host leads, as the host writes it. */
export interface Nav {
  /** A key of the deep-link routes or a route name. */
  key: string;
  params?: {
    redirection_data?: PairList | null;
    action_redirection?: PairList | null;
  } | null;
  callToAction?: CallToAction[] | null;
}
