// What the project's own files get as "react-native": the web version, with the parts that only a phone
// has played by this folder.
import { NativeModules as WebModules } from 'react-native-web';
import { nativeModules } from '../host/nativeModules';

export * from 'react-native-web';
export { Alert } from './alerts';
export { Animated } from './animated';
export { BackHandler } from './backKey';
export { AccessibilityInfo, Linking, PermissionsAndroid } from './device';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { Keyboard } from './keyboard';
export { Modal } from './Modal';
export { Platform } from './platform';
export { TurboModuleRegistry } from './reactNativeForPackages';
export { StatusBar } from './statusBar';
export { Text, TextInput } from './textSize';
export { ToastAndroid } from './toasts';

export const NativeModules = { ...WebModules, ...nativeModules };
