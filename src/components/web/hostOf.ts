/** Stops at "\" too, which browsers read as "/"; a user name before "@" is no part of the host. */
const ADDRESS = /^([a-z][a-z\d+.-]*):(?:\/\/(?:[^/?#\\]*@)?(\[[^\]]*\]|[^/?#\\:]*))?/i;

/** "https" of "https://help.example/faq"; empty for a text that is no address. */
export const schemeOf = (address: string): string => ADDRESS.exec(address)?.[1]?.toLowerCase() ?? '';

/** "help.example" of "https://help.example:443/faq"; empty for an address without a host. */
export const hostOf = (address: string): string => ADDRESS.exec(address)?.[2]?.toLowerCase() ?? '';
