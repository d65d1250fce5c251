// What packages get as "react-native": the web version, with the parts that it lacks.
export * from 'react-native-web';
export { BackHandler } from './backKey';
export { Keyboard } from './keyboard';
export { Modal } from './Modal';
export { Text, TextInput } from './textSize';

export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing(name: string) {
    throw new Error(`The simulated phone has no native module "${name}"`);
  },
};
