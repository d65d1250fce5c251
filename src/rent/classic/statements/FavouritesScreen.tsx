import { RentApi } from '../../core/api';
import { useRentNavigation } from '../../core/navigation';
import { ClassicPage } from '../../kit/pages';
import { PaymentList } from './PaymentList';

const none = 'No Favourite Transactions....';

/** The latest payments; the customer marks none of them. */
export function FavouritesScreen() {
  const { back } = useRentNavigation();
  return (
    <ClassicPage title="Favourites" view={false} onBackKey={back}>
      <PaymentList name="Name" load={() => RentApi.getPayments()} none={none} />
    </ClassicPage>
  );
}
