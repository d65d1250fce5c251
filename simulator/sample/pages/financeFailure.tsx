import '../../host/fonts.css';
import { ActivityErrorBoundary } from '../../../src/finance/core/navigation/ActivityErrorBoundary';
import { startSession } from '../../../src/finance/core/session';
import { createEnvironment } from '../../../src/finance/core/stores/environment';
import { RootStoreModel } from '../../../src/finance/core/stores/RootStore';
import { RootStoreProvider } from '../../../src/finance/core/stores/StoreContext';

const environment = createEnvironment(startSession({}));
const userData = { FedID: 'FED-ASHA01', userSegment: 'DF' };
const store = RootStoreModel.create({ curatedStore: { userData } }, environment);

function BrokenScreen(): never {
  throw new Error('This screen can’t be drawn');
}

/** What the customer sees when a screen of the personal-finance program can't be drawn. */
export default function FinanceFailurePage() {
  return (
    <RootStoreProvider value={store}>
      <ActivityErrorBoundary>
        <BrokenScreen />
      </ActivityErrorBoundary>
    </RootStoreProvider>
  );
}
