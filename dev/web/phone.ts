import { installBrowserHost } from '../host/installBrowserHost';

// The host is there before the app loads, as on a phone.
installBrowserHost();

// The phone's "sans-serif" is Roboto, a browser's is not.
const { AppTheme } = require('../../src/uikit/AppTheme') as typeof import('../../src/uikit/AppTheme');
Object.assign(AppTheme, { fontFamily: 'Roboto', modalBodyFontFamily: 'Roboto' });

const { AppRegistry } = require('react-native') as typeof import('react-native');
require('../../index.js');

const payload = new URLSearchParams(window.location.search).get('payload');

AppRegistry.runApplication('zub', {
  rootTag: document.getElementById('root'),
  initialProps: payload ? { payload } : {},
});
