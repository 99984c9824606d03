/*
 * A single journey orders a speaker and then delivers it. The same store is scanned twice: the
 * first time it has no order and the agent places one, the second time the paid order has become a
 * task to fulfil.
 */
import { openPhone } from './phone';
import { button, choose, finishWithMandate, fulfilOrder, scan } from './speakerSteps';
import { goToTask } from './steps';

it('orders a speaker for a merchant, and fulfils the order from its task', async () => {
  const phone = await openPhone({ switches: ['Speaker by order'] });
  const { remote, see, press } = phone;
  await press('Tonquil');
  await press('START NOW');
  await button(phone, 'CONTINUE');
  await scan(phone, 'Step 1: ', 'Store without a device');
  await see('No orders to fulfill');
  // With no order to fulfil, this question opens the way to placing one for the merchant.
  await button(phone, 'Merchant does not have a smartphone?');
  await see('You can deploy Tonquil via your Zub app');
  await button(phone, 'OKAY, UNDERSTAND');

  await choose(phone, 'Select Variant', 'TONQUIL 2.0', 'SELECT DEVICE TYPE');
  await choose(phone, 'Select Language', 'Hindi', 'CONFIRM');
  await choose(phone, 'Choose Rental Plan', '1 MONTH', 'SAVE PLAN');
  await button(phone, 'PROCEED');
  await see('Step 3: ');
  // The order counts once it is paid, and the task follows from it.
  await remote.happen('The merchant pays');
  await see('Please wait for a while before you can access the task');
  await button(phone, 'CONTINUE');

  await press('START NOW');
  await button(phone, 'CONTINUE');
  await scan(phone, 'Step 1: ', 'Store without a device');
  // The scan now leads to the tasks instead of a new order.
  await press('VIEW MY TASKS');
  await see('Deliver the speaker that the merchant ordered');
  await goToTask(phone, 'Deliver the speaker that the merchant ordered');
  await press('DEPLOY SPEAKER');
  await fulfilOrder(phone);
  await finishWithMandate(phone);
  await see('MARK COMPLETE');
}, 150000);
