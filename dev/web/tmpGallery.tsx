/*
 * Shows the `KitGallery` component in the page's root element, loading it by `require` once
 * `installHost` has run.
 */
import { AppRegistry } from 'react-native';
import { installHost } from '../host/installHost';

installHost();
const { KitGallery } = require('./KitGallery');
AppRegistry.registerComponent('gallery', () => KitGallery);
AppRegistry.runApplication('gallery', { rootTag: (globalThis as any).document.getElementById('root') });
