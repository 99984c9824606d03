import { openPhone } from './phone';
import { button, deployUpToTheFee, submitSurvey } from './speakerSteps';

it('deploys a speaker, with a second SIM and a second try to pay', async () => {
  const phone = await openPhone({ switches: ['Speaker without a mandate'] });
  const { remote, see, press } = phone;
  await deployUpToTheFee(phone);
  await remote.endPolls();
  await see('Mapping will fail if not completed in');
  await remote.happen('The payment fails');
  await button(phone, 'CHECK STATUS');
  await press('RETRY');
  await see('Step 9: ');
  await remote.happen('The merchant pays');
  await see('Payment is successful');
  await button(phone, 'CONTINUE');

  await submitSurvey(phone);
  await see('Your Tonquil is ready to use.');
  await button(phone, 'PROCEED');
  await see('START NOW');
  await remote.pressBack();
  await see('Asha Nair');
}, 120000);
