import '../../host/fonts.css';
import { ActivityErrorBoundary } from '../../../src/finance/core/navigation/ActivityErrorBoundary';
import { FinancePage } from '../financePage';

function BrokenScreen(): never {
  throw new Error('This screen can’t be drawn');
}

const Failure = () => (
  <ActivityErrorBoundary>
    <BrokenScreen />
  </ActivityErrorBoundary>
);

/** What the customer sees when a screen of the personal-finance program can't be drawn. */
export default function FinanceFailurePage() {
  return <FinancePage Page={Failure} />;
}
