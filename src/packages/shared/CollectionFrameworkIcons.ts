import { IconRegistry } from '../../constants/IconRegistry';
import { glyph } from '../../constants/icons/artwork';
import { createDrawing } from '../../constants/icons/createDrawing';
import { mdiAutorenew } from '../../constants/icons/paths';
import { GlobalHelp } from './kit/GlobalHelp';

/** The drawings of both packages' screens. */
export const CollectionFrameworkIcons = {
  Close: IconRegistry.Close,
  GlobalHelp,
  AutoPay: createDrawing(glyph(mdiAutorenew)),
  BankIcon: IconRegistry.Bank,
  Zorvane: IconRegistry.ZorvaneLogo,
  RadioButtonChecked: IconRegistry.RadioChecked,
  RadioButtonUnchecked: IconRegistry.Radio,
  MapIcon: IconRegistry.Location,
};
