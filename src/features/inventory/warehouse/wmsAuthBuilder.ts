import type { VendorCredentials } from './getVendorAuthToken';

export interface VendorMeta {
  /** Shows until the vendor's page has loaded. */
  html: string;
  /** Where the sign-in is posted. */
  baseURL: string;
  /** Identifies the app to the vendor. */
  key: string;
}

/** As data for a script: older web views take the two line separators for the end of a text. */
const literal = (value: unknown): string =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** The script by which the waiting page posts the sign-in. It needs no library: none must get to see the password. */
export const wmsAuthBuilder = (
  { baseURL, key }: VendorMeta,
  { username, token }: VendorCredentials,
): string => `
(function (address, fields) {
  function signIn() {
    var form = document.createElement('form');
    form.method = 'POST';
    form.action = address;
    Object.keys(fields).forEach(function (name) {
      var input = document.createElement('input');
      input.type = 'hidden';
      input.name = name;
      input.id = name;
      input.value = fields[name];
      form.appendChild(input);
    });
    document.body.appendChild(form);
    form.submit();
  }
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', signIn);
  else signIn();
})(${literal(baseURL)}, ${literal({ WMSUserId: username, WMSPassword: token, LoginToken: key })});
true;`;
