/*
 * Checks `pageFor` by the headings and words in its HTML. The addresses come from the deployment
 * settings that `pageFor` reads too, so a page that no longer answers its configured address fails
 * here.
 */
import { deploymentSettings } from '../../../src/constants/deploymentSettings';
import { pageFor } from './pageFor';

const { HELP_CENTRE_URL, CHAT_BOT_URL, SURVEY_PAGE_URLS, TICKETS_HOST, CARD_MACHINE_TERMS_URL } =
  deploymentSettings;

test.each([
  [HELP_CENTRE_URL.stage, 'How can we help?'],
  [`${CHAT_BOT_URL.stage}&uniqueId=1`, 'Support chat'],
  [SURVEY_PAGE_URLS.STORE_AUDIT, 'Store audit'],
  [SURVEY_PAGE_URLS.SB_DEPLOY, 'After a speaker’s deployment'],
  [SURVEY_PAGE_URLS.AQR_CHECKLIST, 'Checklist for a new merchant'],
  [SURVEY_PAGE_URLS.NOC, 'No-objection certificate'],
  [deploymentSettings.APP_UPDATE_URL, 'Update the app'],
  [deploymentSettings.CARD_MACHINE_DEMO_URL, 'Video: the card machine'],
  [CARD_MACHINE_TERMS_URL, 'Terms and conditions'],
  [`${TICKETS_HOST.stage}/en?tenantName=FOS_FD&token=t`, 'Your tickets'],
  [`${TICKETS_HOST.stage}/en?tenantName=FOS_FD&token=`, 'Please sign in'],
])('%s shows "%s"', (address, title) => {
  // The `h1` tags belong to the search, because `page` also writes the title into the head.
  expect(pageFor(address)).toContain(`<h1>${title}</h1>`);
});

test.each([
  ['code-of-conduct', 'Code of Conduct', false],
  ['agent-agreement', 'Agent Agreement', false],
  ['tonquil', 'Terms and conditions', true],
])('the terms at %s are headed "%s"; they speak of rent: %s', (name, title, isRental) => {
  // `new URL` puts the name in place of the last part of the configured address, so each row stays
  // on the same host and folder.
  const html = pageFor(new URL(name, CARD_MACHINE_TERMS_URL).href) ?? '';
  expect(html).toContain(`<h1>${title}</h1>`);
  expect(/\brent\b/.test(html)).toBe(isRental);
});

test('other sites have no sample page, and an address puts no markup into one', () => {
  expect(pageFor('https://elsewhere.test/')).toBeUndefined();
  // This one parses but has an empty host, so it gets past the first check and must fail the host
  // comparisons.
  expect(pageFor('about:blank')).toBeUndefined();
  expect(pageFor(`${SURVEY_PAGE_URLS.NOC}/<img onerror=x>`)).not.toContain('<img');
});
