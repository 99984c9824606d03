import { DefaultGeneralConfig } from '../../config/families/general/DefaultGeneralConfig';
import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../config/families/general/getGeneralConfigValue';

/** Tests a whole text against the pattern that a general setting holds; a broken one gives way to the built-in. */
export const matchesSetting = (
  key: 'BUSINESS_NAME_REGEX' | 'DISPLAY_NAME_REGEX' | 'ADDRESS_REGEX',
  text: string,
): boolean => {
  const builtIn = DefaultGeneralConfig[key];
  const setting = getGeneralConfigValue(GeneralConfigKeys[key]);
  // Delivered patterns may repeat a repeated class, "([a-z]+)*", on which a long text would stall the screen.
  const pattern = (typeof setting === 'string' ? setting : builtIn)
    .replace(/\((\[[^\]]*\])[*+]\)\*/g, '$1*')
    .replace(/\((\[[^\]]*\])([*+])\)\+/g, '$1$2');
  try {
    return text !== '' && new RegExp(pattern).test(text);
  } catch {
    return new RegExp(builtIn).test(text);
  }
};
