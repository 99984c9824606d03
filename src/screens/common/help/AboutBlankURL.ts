/** What a web view shows before its first page. */
export const AboutBlankURL = 'about:blank';
