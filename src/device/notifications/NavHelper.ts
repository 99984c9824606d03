import type { LegacyNav } from './LegacyNav';
import type { CallToAction, KeyValuePair, Nav } from './Nav';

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
