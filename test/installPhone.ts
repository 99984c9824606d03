import { installHost, putModule } from '../dev/host/installHost';
import { installPictureServer } from '../dev/host/installPictureServer';
import { platformModules } from '../dev/host/platformModules';

/** A fresh stand-in host and sample backend. */
export function installPhone(): void {
  // Configuration comes only when a test delivers it: the app's own values are what most tests are about.
  const host = installHost({ config: {} });
  installPictureServer(() => Promise.reject(new TypeError('Network request failed')));
  for (const [name, module] of Object.entries(platformModules(host))) {
    putModule(name, module);
  }
}
