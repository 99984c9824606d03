import { box, scene } from '../../../constants/icons/artwork';
import { white } from '../../../constants/icons/colours';
import { createDrawing } from '../../../constants/icons/createDrawing';
import { mdiHelpCircleOutline } from '../../../constants/icons/paths';

/** A pill with a question mark and the word "Help". */
export const GlobalHelp = createDrawing(
  scene(72, 32, white, [
    { d: box(0.75, 0.75, 70.5, 30.5, 15.25), line: 1.5 },
    { d: mdiHelpCircleOutline, at: [8, 6, 20 / 24] },
    { d: 'M33 11V21M40 11V21M33 16H40', line: 1.6 },
    { d: 'M43.6 17.8H50A3.2 3.2 0 1 0 48.9 20.3', line: 1.6 },
    { d: 'M54 11V21', line: 1.6 },
    { d: 'M58 14.6V24M58 17.8a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0', line: 1.6 },
  ]),
);
