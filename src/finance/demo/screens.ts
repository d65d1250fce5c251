import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/navigation/routes';
import type { DemoRoutes } from './routes';

export const demoScreens: Screens<DemoRoutes> = {
  demo: onDemand(async () => (await import('./DemoScreen')).DemoScreen),
  demoList: onDemand(async () => (await import('./DemoListScreen')).DemoListScreen),
};
