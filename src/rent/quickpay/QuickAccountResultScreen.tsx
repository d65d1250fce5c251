import type { RentScreenProps } from '../core/routes';
import { ResultPage } from '../kit/paymentPages';
import { quickTransferFacts } from './quickAccount';

/** The money has reached an account that was typed in. */
export function QuickAccountResultScreen({ route }: RentScreenProps<'PayWithCollectSuccess'>) {
  return (
    <ResultPage
      line="Your Transaction is successfully completed."
      facts={quickTransferFacts(route.params.payWithUpiObj)}
    />
  );
}
