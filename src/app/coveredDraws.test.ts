/*
 * Checks that a screen is hardly drawn again when a press covers it with another. The bare import
 * stays first, so that drawCounts is evaluated before the modules of the imports below it.
 */
import '../../test/drawCounts';

import { OPENS_SERVICES } from '../../test/badDays/merchantMoves';
import { scans, taps } from '../../test/badDays/moves';
import type { Move, Road } from '../../test/badDays/Road';
import { walk } from '../../test/badDays/walk';
import { drawnDuring } from '../../test/drawCounts';
import { openRouteNames } from '../../test/renderScreen';
import { ROUTERS } from '../constants/ROUTERS';

/** The frame that the navigation draws around a screen as it is covered, and the spinner of the press that covers it. */
const MOST_COMPONENTS = 30;

/**
 * The way leads up to the press, which is made apart from it so that its draws alone are counted.
 */
interface Row {
  beneath: string;
  press: string | RegExp;
  way: Move[];
  as?: Road['as'];
}

const scansInSector = [taps('Sector Performance', 'Details', 'Scan QR'), scans('Store without a device')];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// A negative slice stops short of the full way: -2 leaves out its last two moves. Adding moves to
// the end of OPENS_SERVICES therefore shifts where these rows start.
test.each<Row>([
  { beneath: ROUTERS.ZubDashboard, press: 'GENERATE PASSCODE', way: OPENS_SERVICES.slice(0, -2) },
  { beneath: ROUTERS.StoreDetail, press: 'Manage QR Codes', way: OPENS_SERVICES },
  {
    beneath: ROUTERS.StoreDetail,
    press: 'Interior Photos',
    way: [taps(/^view$/i, 'Today', 'This Month', 'APPLY', 'View List', 'Sri Balaji Medicals')],
    as: 'Manager',
  },
  { beneath: ROUTERS.SectorDetail, press: 'GENERATE PASSCODE', way: [...scansInSector, taps('PROCEED')] },
  {
    beneath: ROUTERS.TaskList,
    press: /Go To\s+Task/,
    way: [taps('Task Listing', 'Lakshmi Provision Store')],
  },
  { beneath: ROUTERS.StoreDetail, press: 'GENERATE LEAD', way: OPENS_SERVICES.slice(0, -3) },
  { beneath: 'PendingOnboarding', press: 'Anand Pharma', way: [taps('Pending Onboarding')] },
])('$beneath is not drawn again beneath what "$press" does', async ({ beneath, press, way, as }) => {
  await walk({ as, switches: ['Photo review card by card'], leadIn: way, steps: [], success: '' }, 0);
  const drawn = await drawnDuring(taps(press));
  // The top route is cut off, so the screen must be open but covered. Without this, a press that
  // led nowhere could pass with a count of zero.
  expect(openRouteNames().slice(0, -1)).toContain(beneath);
  // A screen with no recorded draws counts as 0; 30 still passes and 31 fails.
  expect(drawn[beneath] ?? 0).toBeLessThanOrEqual(MOST_COMPONENTS);
});
