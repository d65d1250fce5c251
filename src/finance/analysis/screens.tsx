import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/navigation/routes';
import { DashboardScreen } from './home/DashboardScreen';
import type { AnalysisRoutes } from './routes';

export const analysisScreens: Screens<AnalysisRoutes> = {
  dashboard: DashboardScreen,
  relationship: onDemand(() => import('./offers/RelationshipScreen'), 'RelationshipScreen'),
  plentora: onDemand(() => import('./months/PlentoraScreen'), 'PlentoraScreen'),
  tovrix: onDemand(() => import('./score/TovrixScreen'), 'TovrixScreen'),
};
