/*
 * Shows two fixed tickets when there is a token, otherwise a notice; the token's value is not
 * looked at here.
 */
import { page } from './page';

export const ticketsPage = (hasToken: boolean): string =>
  hasToken
    ? page(
        'Your tickets',
        `<a class="row" href="#1042"><b>1042</b> Speaker without sound, Chai Katta<br><span class="note">In progress</span></a>
<a class="row" href="#0987"><b>0987</b> Payout of June<br><span class="note">Solved</span></a>`,
      )
    : page('Please sign in', '<p>The ticket site did not get a token from the app.</p>');
