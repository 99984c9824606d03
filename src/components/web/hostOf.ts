/** Stops at "\" too, which browsers read as "/"; a user name before "@" is no part of the host. */
const ADDRESS = /^([a-z][a-z\d+.-]*):(?:\/\/(?:[^/?#\\]*@)?(\[[^\]]*\]|[^/?#\\:]*))?/i;

/** "https" of "https://help.example/faq"; empty for a text that is no address. */
export const schemeOf = (address: string): string => ADDRESS.exec(address)?.[1]?.toLowerCase() ?? '';

/** "help.example" of "https://help.example:443/faq"; empty for an address without a host. */
export const hostOf = (address: string): string => ADDRESS.exec(address)?.[2]?.toLowerCase() ?? '';

/**
 * Whether the address lies on the host of one of these sites. On plain http anybody on the way can answer in the
 * site's name: that counts only for a site that is given so itself.
 */
export const isOnSite = (address: string, sites: readonly string[]): boolean => {
  const host = hostOf(address);
  const scheme = schemeOf(address);
  return (
    host !== '' && sites.some((site) => hostOf(site) === host && ['https', schemeOf(site)].includes(scheme))
  );
};
