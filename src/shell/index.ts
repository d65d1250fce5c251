import 'react-native-get-random-values';
import { AppRegistry } from 'react-native';
import { App } from './App';
import { AppIdentity } from './appIdentity';

AppRegistry.registerComponent(AppIdentity.name, () => App);
