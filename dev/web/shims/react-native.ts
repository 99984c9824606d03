// The browser's "react-native": react-native-web, and what it lacks.
// biome-ignore-all lint/performance/noBarrelFile: it takes the place of a package

export * from 'react-native-web';
export { Alert } from './Alert';
export { BackHandler } from './BackHandler';
export { default as codegenNativeComponent } from './codegenNativeComponent';
export { Image, ImageBackground } from './Image';
export { Linking } from './Linking';
export { Modal } from './Modal';
export { RefreshControl } from './RefreshControl';
export { requireNativeComponent } from './requireNativeComponent';
export { Share } from './Share';
export { ToastAndroid } from './ToastAndroid';
export { TurboModuleRegistry } from './TurboModuleRegistry';
export { FlatList, ScrollView } from './withMomentum';
