/*
 * Builds the page of terms for a name, which `pageFor` takes from the last part of the address.
 * The name selects a title and a list of clauses, the clauses are numbered in the order of the
 * list, and a tick box follows them. Each change of the box tells the app `accepted_1` or
 * `accepted_0`, so taking the tick away is reported as well.
 */
import { ownEntry } from '../../../src/utils/object';
import { page } from './page';

/**
 * Used three times: as the first five clauses of `tonquil` and of `pos`, and alone for an unknown
 * name. An edit here changes all three, and a clause added here moves the number of the last
 * clause in the first two. The word "rent" has to stay in one of them, as the test of `pageFor`
 * looks for it.
 */
const rental = [
  'The device stays the property of the company and is lent to the shop for as long as the agreement runs.',
  'The monthly rent is taken from the settlements of the shop on the first working day of the month.',
  'The shop keeps the device charged, dry and at its own counter.',
  'A lost or broken device is reported within two days; the agent brings another one.',
  'Either side may end the agreement with a notice of one month. The agent collects the device.',
];

const RENTAL_TITLE = 'Terms and conditions';

/** By the last part of their address. */
const terms: Record<string, { title: string; clauses: string[] }> = {
  tonquil: {
    title: RENTAL_TITLE,
    clauses: [
      ...rental,
      'Payments are announced aloud. The shop checks the amount on its own phone when in doubt.',
    ],
  },
  pos: {
    title: RENTAL_TITLE,
    clauses: [
      ...rental,
      'Each card payment costs the fee on the rate card. The shop never notes a card’s number or PIN.',
    ],
  },
  'agent-agreement': {
    title: 'Agent Agreement',
    clauses: [
      'The agent signs up and looks after merchants for the company, in the sectors that their manager assigns.',
      'Work is paid every month, for the tasks that were completed in the app and approved in review.',
      'Devices and stickers in the agent’s hands belong to the company and are shown at every audit.',
      'The app records the agent’s location during working hours, once the agent has agreed to it.',
      'What the agent learns about a merchant is used for this work only, also after it has ended.',
      'Either side may end the agreement with a notice of one month. The agent returns all stock.',
    ],
  },
  'code-of-conduct': {
    title: 'Code of Conduct',
    clauses: [
      'Show your ID card at every visit, and treat merchants, their staff and their customers with respect.',
      'Name every fee before the merchant agrees, and promise nothing that the company does not offer.',
      'Take no cash and no gifts. A merchant pays only through the codes that the app shows.',
      'Never ask for a merchant’s PIN or password, and use a passcode only for what it was sent for.',
      'Take photos and check in at the shop itself. Keep no copies of a merchant’s documents.',
      'Tell your manager at once of any fraud or harassment that you see. In danger, use SOS.',
    ],
  },
};

/** Terms that are read to their end and accepted with a tick. */
export function termsPage(name: string): string {
  // An unknown name still gets a full page: the general title with the five rental clauses, while
  // `tonquil` shows six.
  const { title, clauses } = ownEntry(terms, name) ?? { title: RENTAL_TITLE, clauses: rental };
  return page(
    title,
    `${clauses.map((clause, index) => `<h3>${index + 1}.</h3><p>${clause}</p>`).join('')}
<label><input type="checkbox" id="accepted"> I have read the terms and accept them</label>`,
    `byId('accepted').onchange = (event) => tell(event.target.checked ? 'accepted_1' : 'accepted_0');`,
  );
}
