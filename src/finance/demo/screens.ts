import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/navigation/routes';
import type { DemoRoutes } from './routes';

export const demoScreens: Screens<DemoRoutes> = {
  demo: onDemand(() => import('./DemoScreen'), 'DemoScreen'),
  demoList: onDemand(() => import('./DemoListScreen'), 'DemoListScreen'),
};
