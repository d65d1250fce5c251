import { Encryptor } from './bridges/Encryptor';
import { HostNativeLibrary } from './bridges/HostNativeLibrary';
import { MainBridge } from './bridges/MainBridge';
import { RNBridge } from './bridges/RNBridge';

/** The host's native modules by the names under which a program finds them. */
export const nativeModules = { Encryptor, HostNativeLibrary, MainBridge, RNBridge };
