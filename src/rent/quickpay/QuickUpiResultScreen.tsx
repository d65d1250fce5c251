import { dayOf, formatDay } from '../../common/kolkata';
import type { RentScreenProps } from '../core/routes';
import { useRentState } from '../core/store';
import { ResultPage } from '../kit/paymentPages';

/** A tenant has paid by UPI without a property, or an owner has asked for money. */
export function QuickUpiResultScreen({ route }: RentScreenProps<'PayWithUpiSuccess'>) {
  const { fromVpa, toVPA, amount, remarks } = route.params.payWithUpiObj;
  const isTenant = useRentState(state => state.isTenant);
  return (
    <ResultPage
      line={
        isTenant
          ? 'Your Transaction is successfully completed.'
          : 'Your Collection request has been successfully completed.'
      }
      facts={[
        ['From VPA ID', fromVpa],
        ['To VPA ID', toVPA],
        ['Transaction Amount', `₹${amount}`],
        ['Transaction Date', formatDay(dayOf(), 'DD/MM/YYYY')],
        ['Remarks', remarks],
      ]}
    />
  );
}
