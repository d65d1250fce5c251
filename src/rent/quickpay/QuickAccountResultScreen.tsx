import { useScreenBackKey } from '../../common/navigation';
import { useRentNavigation } from '../core/navigation';
import type { RentScreenProps } from '../core/routes';
import { rentSession } from '../core/session';
import { ResultPage } from '../kit/paymentPages';
import { quickTransferFacts } from './quickAccount';

const roles = ['TNT', 'LRD', 'LNT'];

/** The money has reached an account that was typed in. */
export function QuickAccountResultScreen({ route }: RentScreenProps<'PayWithCollectSuccess'>) {
  const { open } = useRentNavigation();
  useScreenBackKey(() => open('WelcomeScreen'));
  const hasRole = roles.includes(rentSession.user.tagging ?? '');
  return (
    <ResultPage
      line="Your Transaction is successfully completed."
      facts={quickTransferFacts(route.params.payWithUpiObj)}
      goHome={() => open(hasRole ? 'userDashboard' : 'WelcomeScreen')}
    />
  );
}
