/*
 * Composes the vector drawings for the ID photo and card from shared path data, once, when the
 * module loads. Each scene gives its size and main colour, then its shapes from back to front; a
 * shape may bring its own fill, as the white disc that shows as a rim around the blue one.
 */
import { box, disc, glyph, scene } from '../../../../constants/icons/artwork';
import { blue, green, grey, ink, orange, red, white } from '../../../../constants/icons/colours';
import { createDrawing } from '../../../../constants/icons/createDrawing';
import {
  mdiCameraOutline,
  mdiClockOutline,
  mdiClose,
  mdiCloseCircle,
  mdiInformation,
  mdiShieldCheckOutline,
} from '../../../../constants/icons/paths';

/**
 * The mdi paths are drawn on a grid of 24: at a scale of 0.8 the half is 9.6, and -1.6 + 9.6 = 8
 * is the middle of the 16-wide scene.
 */
const mark = (colour: string, d: string) =>
  createDrawing(scene(16, 16, colour, [{ d, at: [-1.6, -1.6, 0.8] }]));

/** Small drawings around the agent's ID photo. */
export const AgentIdDrawings = {
  CameraIcon: createDrawing(
    scene(28, 28, blue, [
      { d: disc(14, 14, 14), fill: white },
      { d: disc(14, 14, 12.5) },
      { d: mdiCameraOutline, fill: white, at: [6.8, 6.8, 0.6] },
    ]),
  ),
  /** Covers a whole photo, which stays visible beneath it. */
  PendingStatusIcon: createDrawing(
    scene(64, 64, 'rgba(33, 33, 33, 0.6)', [
      { d: disc(32, 32, 32) },
      { d: mdiClockOutline, fill: white, at: [18, 18, 1.17] },
    ]),
  ),
  InfoIcon: mark(red, mdiInformation),
  LiteInfoIcon: mark(orange, mdiInformation),
  CancelledIcon: mark(red, mdiCloseCircle),
  CerifiedPartner: createDrawing(
    scene(146, 32, grey, [
      { d: box(0.5, 0.5, 145, 31, 15.5), line: 1 },
      { d: mdiShieldCheckOutline, fill: green, at: [8, 6, 0.84] },
    ]),
  ),
  close: createDrawing(glyph(mdiClose, ink)),
};
