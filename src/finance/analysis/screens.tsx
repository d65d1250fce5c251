import { PlainPage } from '../../common/PlainPage';
import type { Screens } from '../core/navigation/routes';
import type { AnalysisRoutes } from './routes';

export const analysisScreens: Screens<AnalysisRoutes> = {
  dashboard: () => <PlainPage name="Dashboard" />,
  relationship: () => <PlainPage name="Offers" />,
  plentora: () => <PlainPage name="Spending and budget analysis" />,
  tovrix: () => <PlainPage name="Score" />,
};
