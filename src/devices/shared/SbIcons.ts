import { IconRegistry } from '../../constants/IconRegistry';

/** The drawings of the device screens, made when they are first asked for. */
export const SbIcons = {
  get Inventory() {
    return IconRegistry.Inventory;
  },
  get DeviceIcon() {
    return IconRegistry.DeviceIcon;
  },
};
