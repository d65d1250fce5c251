import { AppRegistry } from 'react-native';
import { MutualFundRoot } from './core/MutualFundRoot';

AppRegistry.registerComponent('Zelmarquin', () => MutualFundRoot);
