import type { RentScreenProps } from '../core/routes';
import { CardCollectionPage, UpiCollectionPage } from './NewPartyCollections';
import { AccountPaymentPage, UpiPaymentPage } from './NewPartyPayments';

/** The last look at the first payment to a new landlord, or at the first collection from a new tenant. */
export function NewPartyConfirmationScreen({
  route: { params },
}: RentScreenProps<'AllPropertyPreConfirmation'>) {
  if ('mode' in params) return <CardCollectionPage record={params.ConfirmationReqObj} />;
  if ('payWithAccount' in params) return <AccountPaymentPage params={params} />;

  const { ConfirmationReqObj: record } = params;
  if ('payees' in record) return <AccountPaymentPage params={{ ConfirmationReqObj: record }} />;
  if ('payOrCollect' in record) return <UpiCollectionPage record={record} />;
  return <UpiPaymentPage record={record} />;
}
