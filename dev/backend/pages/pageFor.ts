/*
 * Chooses the sample page for an address, mostly by its host. `pageFor` tries the sites with a
 * page of their own first and returns at the first match; what remains of the main site gets terms
 * or a plain page with a heading made from the address. The page builders receive only what was
 * read from the URL or the posted form.
 */
import { deploymentSettings } from '../../../src/constants/deploymentSettings';
import { ownEntry } from '../../../src/utils/object';
import { formPage } from './formPage';
import { chatBotPage, helpPage } from './helpPages';
import { page } from './page';
import { termsPage } from './termsPage';
import { ticketsPage } from './ticketsPage';
import { warehousePage } from './warehousePage';

/** Headings of the pages whose address is no heading, by its last part. */
const HEADINGS: Record<string, string> = {
  'sb-deploy': 'After a speaker’s deployment',
  'aqr-checklist': 'Checklist for a new merchant',
  noc: 'No-objection certificate',
  'no-competition': 'No other provider in this shop',
  'edc-merchant-form-td': 'Interest in a card machine',
  'tq-merchant-form-td': 'Interest in a speaker',
  'lending-merchant-form-td': 'Interest in a loan',
  wow: 'Share a wow moment',
  'upgrade.html': 'Update the app',
  content: 'News and guides',
  tonquil: 'Video: the speaker',
  pos: 'Video: the card machine',
  edc: 'Video: the card machine',
};

const hostOf = (address: string): string => new URL(address).host;

/** HTML of the page at an address of the company's sites; undefined for any other address. */
export function pageFor(address: string, postedForm: Record<string, string> = {}): string | undefined {
  // `new URL` throws on text that is no address, so this check has to come first.
  if (!URL.canParse(address)) {
    return undefined;
  }
  const url = new URL(address);
  const { CHAT_BOT_URL, HELP_CENTRE_URL, SURVEY_PAGE_URLS, TICKETS_HOST, TRAINING_URL } = deploymentSettings;
  // Compares hosts alone, against every entry of a settings object; path and query play no part in
  // the match.
  const isOn = (sites: object) => Object.values(sites).some((site) => hostOf(site) === url.host);
  if (isOn(HELP_CENTRE_URL)) {
    return helpPage();
  }
  if (isOn(CHAT_BOT_URL)) {
    return chatBotPage();
  }
  if (isOn(TICKETS_HOST)) {
    // A missing token gives null and `token=` gives an empty string; both count as no token.
    return ticketsPage(Boolean(url.searchParams.get('token')));
  }
  if (url.host === hostOf(deploymentSettings.WAREHOUSE_PAGE.baseURL)) {
    return warehousePage(postedForm);
  }
  if (url.host === hostOf(SURVEY_PAGE_URLS.NOC)) {
    return formPage(nameOf(url), lastPartOf(url));
  }
  // Compares the end of the host, so subdomains pass too. Sites with their own page must be
  // handled above, or this general branch could take them.
  if (!url.host.endsWith(siteOf(TRAINING_URL))) {
    return undefined;
  }
  return url.pathname.startsWith('/terms')
    ? termsPage(lastPartOf(url))
    : page(
        nameOf(url),
        '<p>This page stands for one of the company\'s own.</p><a class="row" href="more">Read more</a>' +
          '<a class="row" href="intent://offers#Intent;scheme=sample;end">Open another app</a>',
      );
}

/** "zorvane.example" of "https://www.zorvane.example/..." */
const siteOf = (address: string): string => hostOf(address).split('.').slice(-2).join('.');

/**
 * Dropping empty parts makes "/a/b/" and "/a/b" both give "b"; a bare "/" gives "home".
 */
const lastPartOf = (url: URL): string => url.pathname.split('/').filter(Boolean).at(-1) ?? 'home';

/** "Store audit" of ".../store-audit" */
function nameOf(url: URL): string {
  // Hyphens become spaces only after the filter, which would remove spaces: "my%20page-2" turns
  // into "mypage-2", then "mypage 2".
  const name = decodeURIComponent(lastPartOf(url))
    .replace(/[^\w-]/g, '')
    .replaceAll('-', ' ');
  return ownEntry(HEADINGS, lastPartOf(url)) ?? name.charAt(0).toUpperCase() + name.slice(1);
}
