import { installBrowserHost } from '../host/installBrowserHost';
import { showOneText } from './oneText';

// As on the app's page: what the stand-in costs is no part of the app's start.
installBrowserHost({ latency: 0 });
showOneText();
