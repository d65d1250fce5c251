import 'react-native-get-random-values';
import { AppRegistry } from 'react-native';
import { MutualFundRoot } from './core/MutualFundRoot';

/** The host starts the program by this name. */
export const appInfo = { name: 'Zelmarquin', displayName: 'Zelmarquin' };

// Logged errors must not stop the program with a red screen.
Object.assign(console, { reportErrorsAsExceptions: false });

AppRegistry.registerComponent(appInfo.name, () => MutualFundRoot);
