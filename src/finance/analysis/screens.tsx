import { onDemand } from '../../common/onDemand';
import { PlainPage } from '../../common/PlainPage';
import type { Screens } from '../core/navigation/routes';
import { DashboardScreen } from './home/DashboardScreen';
import type { AnalysisRoutes } from './routes';

export const analysisScreens: Screens<AnalysisRoutes> = {
  dashboard: DashboardScreen,
  relationship: () => <PlainPage name="Offers" />,
  plentora: onDemand(() => import('./months/PlentoraScreen').then(file => file.PlentoraScreen)),
  tovrix: () => <PlainPage name="Score" />,
};
