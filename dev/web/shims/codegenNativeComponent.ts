/*
 * Makes a native component from its name alone, ignoring further arguments.
 */
import { requireNativeComponent } from './requireNativeComponent';

const codegenNativeComponent = (name: string) => requireNativeComponent(name);

export default codegenNativeComponent;
