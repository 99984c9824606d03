import { LanguageContext } from './LanguageContext';
import { translate } from './translate';

it('gives the text of the language that the host set, else the key', () => {
  const language = LanguageContext.getInstance();
  expect(translate('button.got_it', 'UPPER')).toBe('GOT IT');
  expect(translate('payment.upi_mandate')).toBe('payment.upi_mandate');

  language.setLanguage('hi');
  language.setLanguage('');
  expect(translate('payment.payment')).toBe('भुगतान');

  language.setLanguage('fr');
  expect(translate('payment.payment')).toBe('payment.payment');
});
