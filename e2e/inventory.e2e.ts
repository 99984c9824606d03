/*
 * Covers the inventory from both sides: an agent who audits, looks up, requests and hands over
 * devices, and a manager who looks down the team. `openInventory` starts each journey from the
 * dashboard and adds `scan` to the phone's helpers, which waits for the scanner before it shows a
 * code. An agent is met by the audit prompt, so the journeys about something else close it first.
 */
import { openPhone } from './phone';
import { showCode } from './steps';

/**
 * The options go to `openPhone` unchanged, so a caller can choose the role or the switches. The
 * `Inventory: ` prefix is put on here, which is why callers of `scan` name just the device.
 */
const openInventory = async (options?: Parameters<typeof openPhone>[0]) => {
  const phone = await openPhone(options);
  await phone.press('Inventory');
  const scan = async (code: string) => {
    await phone.see('Scan Device QR Code');
    await showCode(phone, `Inventory: ${code}`);
  };
  return { ...phone, scan };
};

describe('the inventory', () => {
  it('audits one device, loses another and finds it again', async () => {
    const { page, remote, see, dontSee, press, scan } = await openInventory();
    await see('Complete your inventory audit');
    await press('START NOW');
    await see('TQ1xxxxx0011');
    await press('TQ1xxxxx0011');
    // The wrong device is refused without closing the chosen one, which stays open for another
    // scan.
    await scan('lost speaker');
    await see('Invalid asset ID.');
    await press('OK');
    await see('MARK AS LOST');
    await scan('speaker due for audit');
    await see('Device has been marked successfully audited');
    await press('OK');
    // The number falls with each device dealt with: 11 after the audit, 10 after the loss. Both
    // outcomes take the device off the list.
    await see('Tonquil (11)');
    await dontSee('TQ1xxxxx0011');

    await press('TQ1xxxxx0101');
    await press('MARK AS LOST');
    await press('CONFIRM');
    await see('Device marked as lost!');
    await press('OK');
    await see('Tonquil (10)');
    await remote.pressBack();
    // Plain text matching ignores case and accepts parts of longer texts; `exact` limits it to the
    // button.
    await page.getByText('EXIT', { exact: true }).click();
    await press('Close');
    await see('My Inventory');

    await press('Found Device');
    await page.getByRole('radio', { name: 'Tonquil' }).click();
    await see('Choose Device Type');
    await press('PROCEED');
    await press('ENTER ID MANUALLY');
    // This is the device listed as TQ1xxxxx0101 and marked as lost above. It is typed in lower
    // case and has to be recognised all the same.
    await page.getByLabel('Enter Device ID').fill('tq1000000101');
    await press('VERIFY');
    await see('You found a lost device!');
  });

  it('looks a device up, and lists the agent’s own page by page', async () => {
    const { page, see, press, scan } = await openInventory();
    await press('Close');
    await press('Scan a device');
    await scan('Arjun’s speaker');
    await see('Arjun Reddy');
    await press('Back');

    await press('Tonquil');
    await see('Assigned:23');
    // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
    await page.mouse.move(180, 500);
    // The list arrives in pages that end with these IDs. Each has to be seen before the wheel
    // turns, because scrolling to the end of one page is what brings the next.
    for (const lastOfPage of ['0108', '0118', '0123']) {
      await see(`TQ1xxxxx${lastOfPage}`);
      await page.mouse.wheel(0, 2000);
    }
    await press('EDC (1)');
    await see('CM3xxxxx0031');
  });

  it('leads a manager down two levels of the team', async () => {
    const { page, remote, see, press } = await openInventory({ as: 'Manager' });
    await see('Team Overview');
    await press('Active Agents');
    await see('Meera Kulkarni (TL)');
    // Active, inactive and active again make three views, yet two requests are expected below:
    // returning to a tab must not fetch its list anew.
    for (const tab of ['Inactive Agents', 'Active Agents']) {
      await page.getByRole('tab', { name: tab, exact: true }).click();
    }
    await press('Meera Kulkarni (TL)');
    expect(await remote.requests('apis/pelmgard/v1/agent/team/list')).toHaveLength(2);
    await see('Inventory Overview');
    await press('EDC');
    await see('CM3xxxxx0202');
    await press('Back');
    await press('Active Agents');
    await see('Sneha Pillai (AGENT)');
  });

  it('asks a colleague for devices', async () => {
    const { page, see, press, scan } = await openInventory();
    // A banner stands for one second: the page itself looks out for it, from before the scan.
    const add = (code: string, banner: string) =>
      Promise.all([page.waitForFunction(`document.body.innerText.includes("${banner}")`), scan(code)]);
    await press('Close');
    await press('Receive Inventory');
    await page.getByLabel('Enter agent phone number').fill('9876500101');
    await press('PROCEED');
    await see('Choose Device Type');
    await press('Tonquil');
    // More than one PROCEED can be in the document at this point; the last one belongs to the
    // choice just made.
    await page.getByText('PROCEED').last().click();
    await add('Arjun’s speaker', 'Successfully scanned');
    // A card machine doesn't fit the chosen device type, so it is refused and three scans add up
    // to only 2 items.
    await add('Arjun’s card machine', 'Error: Incorrect inventory ID');
    await add('Arjun’s other speaker', 'Successfully scanned');
    await press('PROCEED');
    await see('2 items added');
    await press('Remove TQ1xxxxx0205');
    await see('YES, REMOVE');
    await press('YES, REMOVE');
    await see('1 items added');
    await press('REQUEST TRANSFER');
    await see('Please ask Arjun Reddy to approve the transfer request');
    await press('OK');
    await press('Close');
    await press('Requests Sent');
    await see('Arjun Reddy');
  });

  it('hands devices over', async () => {
    const { page, see, press } = await openInventory();
    await press('Close');
    await press('Requests Received');
    await see('Meera Kulkarni');
    await press('Meera Kulkarni');
    await page.getByRole('checkbox').click();
    await press('ACCEPT');
    await see('Inventory transfer successful!');
    await press('OK');
    await press('Close');
    // The request just accepted must not count as pending any more; it is looked for under History
    // instead.
    await see('1 requests pending');
    await see('23');
    await press('Requests Received');
    await press('History');
    await see('2 inventory');
  });

  it('signs in to the warehouse page where the flow is off', async () => {
    const { page, remote, see, press } = await openInventory({
      switches: ['Inventory on the outside warehouse page'],
    });
    // With the switch on, the inventory is a web page in an iframe whose button asks the phone for
    // a scan. The code is given through `remote` directly, as `scan` would wait for the heading of
    // the inventory's own scanner.
    const site = page.frameLocator('iframe');
    await site.getByText('Scan a device').click();
    await remote.scanCode('Inventory: lost speaker');
    await site.getByText('Booked in: TQ1000000123').waitFor();
    await press('Close');
    await press('OK');
    await see('Asha Nair');
  });
});
