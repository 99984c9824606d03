import { page } from './page';

const clauses = [
  'The device stays the property of the company and is lent to the shop for as long as the agreement runs.',
  'The monthly rent is taken from the settlements of the shop on the first working day of the month.',
  'The shop keeps the device charged, dry and at its own counter.',
  'A lost or broken device is reported within two days; the agent brings another one.',
  'Either side may end the agreement with a notice of one month. The agent collects the device.',
  'Payments are announced aloud. The shop checks the amount on its own phone when in doubt.',
];

/** Terms that are read to their end and accepted with a tick. */
export const termsPage = (): string =>
  page(
    'Terms and conditions',
    `${clauses.map((clause, index) => `<h3>${index + 1}.</h3><p>${clause}</p>`).join('')}
<label><input type="checkbox" id="accepted"> I have read the terms and accept them</label>`,
    `byId('accepted').onchange = (event) => tell(event.target.checked ? 'accepted_1' : 'accepted_0');`,
  );
