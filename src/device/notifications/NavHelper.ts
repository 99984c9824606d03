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

/** Where a message leads, as the app's router takes it. */
export interface LegacyNav {
  key: string;
  /** By name; `action` holds the parameters of a second action, where there is one. */
  params: Record<string, unknown>;
}

/** Turns the host's navigation records into the app's. A record that leads nowhere is a failure. */
export const NavHelper = {
  convertToLegacyNav(nav: Nav | null | undefined): LegacyNav {
    if (!nav) throw new Error('The message has no navigation record');
    const params = NavHelper.extractKeyValuePairs(nav.params?.redirection_data?.data ?? []);
    const actionPairs = nav.params?.action_redirection?.data;
    if (actionPairs) params.action = NavHelper.extractKeyValuePairs(actionPairs);
    return { key: nav.key, params };
  },

  convertCtaToLegacyNav: (entry: CallToAction): LegacyNav => ({
    key: entry.action_nav,
    params: NavHelper.extractKeyValuePairs(entry.redirection_data?.data ?? []),
  }),

  /** A key given twice keeps its later value. */
  extractKeyValuePairs: (pairs: readonly KeyValuePair[]): Record<string, unknown> =>
    Object.fromEntries(pairs.map(({ key, value }) => [key, value])),
};
