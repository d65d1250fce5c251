import 'react-native-get-random-values';
import { AppRegistry, LogBox } from 'react-native';
import { AppRoot } from './core/AppRoot';

LogBox.ignoreAllLogs();
// Lines of `console.info` and `console.error` remain.
console.log = () => {};
console.debug = () => {};

AppRegistry.registerComponent('Plentora', () => AppRoot);
