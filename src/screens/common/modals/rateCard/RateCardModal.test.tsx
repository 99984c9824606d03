/*
 * Checks that the rate card names the merchant's category and size, shows its picture and steps
 * back on "DONE".
 */
import { screen } from '@testing-library/react-native';
import { openRoutes, renderScreen } from '../../../../../test/renderScreen';
import { press } from '../../../../../test/steps';
import { RateCardModal } from './RateCardModal';

// The anchored patterns cover a whole tag, label and value together, so the second row proves that
// missing details leave the label with nothing but space behind it.
it.each([
  [
    { superCategory: 'Grocery', derivedBusinessSize: 'SMALL' },
    /^Category: Grocery$/,
    /^Merchant Type: SMALL$/,
  ],
  [undefined, /^Category:\s*$/, /^Merchant Type:\s*$/],
])('for %j it names category and size, and "DONE" leads back', async (posMerchantDetails, category, size) => {
  await renderScreen({
    route: 'RateCardModal',
    screen: RateCardModal,
    params: { posMerchantDetails },
    beneath: ['PosPlanDetails'],
  });
  expect(screen.getByText(category)).toBeOnTheScreen();
  expect(screen.getByText(size)).toBeOnTheScreen();
  expect(screen.getByLabelText('Rate card')).toBeOnTheScreen();
  await press('DONE');
  expect(openRoutes()).toHaveLength(1);
});
