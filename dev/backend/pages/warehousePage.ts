/*
 * Plays the vendor's side of a talk with the app. After a good sign-in a button tells `ZQ_SCAN`,
 * the app answers with a code, and the page lists it and reports `ZQ_SCAN_STATUS`. A refused
 * sign-in and the expire button both tell `ZQ_UNAUTHORIZED`.
 */
import { page } from './page';

/** What the sample vendor takes as a sign-in. */
export const WAREHOUSE_SIGN_IN = { password: 'sample-warehouse-password', key: 'sample-warehouse-key' };

/** The vendor's page, after the app has posted `form` to it. */
export function warehousePage(form: Record<string, string>): string {
  // Both fields must match. An empty form, the default in `pageFor`, is therefore refused.
  if (form.WMSPassword !== WAREHOUSE_SIGN_IN.password || form.LoginToken !== WAREHOUSE_SIGN_IN.key) {
    return page(
      'Warehouse',
      '<p>The sign-in was refused.</p>',
      `tell(JSON.stringify({ type: 'ZQ_UNAUTHORIZED' }));`,
    );
  }
  // Encoding the user's id keeps markup out of the page: "<" becomes "%3C".
  return page(
    'Warehouse',
    `<p class="note">Signed in as ${encodeURIComponent(form.WMSUserId ?? '')}</p>
<button class="main" id="scan">Scan a device</button><button id="expire">Let the session expire</button>
<p id="hint" class="note"></p><ul id="codes"></ul>`,
    `byId('scan').onclick = () => {
  byId('hint').textContent = 'The scanner is open: choose a code beside the phone.';
  tell(JSON.stringify({ type: 'ZQ_SCAN', format: 'ALL', mode: 'SINGLE' }));
};
byId('expire').onclick = () => tell(JSON.stringify({ type: 'ZQ_UNAUTHORIZED' }));
onTold((code) => {
  byId('hint').textContent = '';
  byId('codes').appendChild(document.createElement('li')).textContent = 'Booked in: ' + code;
  tell(JSON.stringify({ type: 'ZQ_SCAN_STATUS', status: 'SUCCESS', code, message: 'Booked in' }));
});`,
  );
}
