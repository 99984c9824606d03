const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const shims = path.join(__dirname, 'dev/web/shims');

/** What the browser takes instead of a package that only runs on the phone. */
const webModules = {
  'react-native': 'react-native.ts',
  'react-native/Libraries/Utilities/codegenNativeComponent': 'codegenNativeComponent.ts',
  '@maplibre/maplibre-react-native': 'maplibre-react-native.ts',
  'react-native-webview': 'react-native-webview.tsx',
  '@react-native-community/datetimepicker': 'datetimepicker.tsx',
};

const resolveRequest = (context, moduleName, platform) => {
  // The QR codes' package brings a style sheet parser along, for drawn logos: the app has none.
  if (moduleName === 'react-native-svg/css') return { type: 'empty' };
  if (platform === 'web' && !context.originModulePath.startsWith(shims)) {
    const shim = webModules[moduleName];
    if (shim && fs.existsSync(path.join(shims, shim))) {
      return { type: 'sourceFile', filePath: path.join(shims, shim) };
    }
  }
  // A browser takes a package's general file, not the one for phones; only the phone's back key is wanted here too.
  const isForPhone = platform !== 'web' || context.originModulePath.includes('@react-navigation/native/');
  return context.resolveRequest({ ...context, preferNativePlatform: isForPhone }, moduleName, platform);
};

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  resolver: {
    platforms: ['android', 'ios', 'web'],
    unstable_conditionsByPlatform: { web: ['browser'] },
    resolveRequest,
  },
  transformer: {
    // The default is a full path, which becomes part of the cache key: every checkout would translate all anew.
    asyncRequireModulePath: 'metro-runtime/src/modules/asyncRequire',
    getTransformOptions: async () => ({
      transform: { experimentalImportSupport: false, inlineRequires: true },
    }),
  },
});
