/*
 * Installs the browser host, then exposes its connectivity functions' results and `Api` as
 * globals, with `seen` collecting what the listener is told.
 */
import { installBrowserHost } from '../host/installBrowserHost';
installBrowserHost();
const { addConnectivityListener, fetchConnectivity } = require('../../src/host/network');
const seen: unknown[] = [];
Object.assign(globalThis, { seen, fetchConnectivity, Api: require('../../src/host/Api').Api });
addConnectivityListener((s: unknown) => seen.push(s));
