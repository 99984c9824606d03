import { type Artwork, disc, glyph, scene } from '../../constants/icons/artwork';
import { darkGreen, green, ink, orange, red } from '../../constants/icons/colours';
import { createDrawing } from '../../constants/icons/createDrawing';
import * as paths from '../../constants/icons/paths';

/** An open circle that takes its colour from the stroke, with room for a number in it. */
const openCircle: Artwork = scene(24, 24, ink, [{ d: disc(12, 12, 11), fill: 'none' }]);

/** The kit's own icons. */
export const KitIcons = {
  icons: {
    chevronDown: createDrawing(glyph(paths.mdiChevronDown)),
    backButton: createDrawing(glyph(paths.mdiArrowLeft)),
    search: createDrawing(glyph(paths.mdiMagnify)),
    addImage: createDrawing(glyph(paths.mdiImagePlusOutline)),
    cross: createDrawing(glyph(paths.mdiClose)),
    help: createDrawing(glyph(paths.mdiHelpCircleOutline)),
    arrowDownSm: createDrawing(scene(16, 16, ink, [{ d: paths.mdiChevronDown }], '4 4 16 16')),
    checkBoxChecked: createDrawing(glyph(paths.mdiCheckboxMarked, darkGreen)),
    checkBoxUnChecked: createDrawing(glyph(paths.mdiCheckboxBlankOutline)),
    checkBoxRed: createDrawing(glyph(paths.mdiCheckboxMarked, red)),
    checkTickMark: createDrawing(glyph(paths.mdiCheckBold, green)),
    error: createDrawing(glyph(paths.mdiAlertCircle, red)),
    arrowDownFilled: createDrawing(glyph(paths.mdiMenuDown)),
    step: createDrawing(openCircle),
    radioButtonChecked: createDrawing(glyph(paths.mdiRadioboxMarked, darkGreen)),
    successCircle: createDrawing(glyph(paths.mdiCheckCircle, green)),
    failureCircle: createDrawing(glyph(paths.mdiCloseCircle, red)),
    pendingClock: createDrawing(glyph(paths.mdiClock, orange)),
  },
};
