import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { collectionDateOf, type RentProperty } from '../core/property';
import { reminderDateOf } from '../core/reminders';
import type { RentStatus } from '../core/rentStatus';
import { sideEvent } from '../core/sideEvents';
import { useRentState } from '../core/store';
import type { Chain } from '../core/useChain';
import { useKnownPress } from '../kit/known';
import { useReminder } from '../kit/useReminder';
import { Notice } from './Notice';
import { UpcomingPaymentRow } from './PaymentRows';

const sides = {
  tenant: {
    title: 'Upcoming Payment',
    paid: ['You have no upcoming payments.'],
    nobody: ['You have no upcoming Payment.', 'Add a new landlord to this property.'],
    button: 'Pay Now',
    pressed: rentEventNames.RENTED_PROPERTY_DETAILS_PAY_RENT_BUTTON,
  },
  owner: {
    title: 'Upcoming Collection',
    paid: ['You have no upcoming Collection for this tenant.'],
    nobody: ['You have no upcoming Collection.', 'Add a new tenant to this property.'],
    button: 'Collect Now',
    pressed: rentEventNames.OWNED_PROPERTY_DETAILS_COLLECT_RENT_BUTTON,
  },
} as const;

/** The next rent of a property, to pay or to be reminded of; or why there is none. */
export function UpcomingPayment({
  chain,
  isTenant,
  property,
  rent,
}: {
  chain: Chain;
  isTenant: boolean;
  property: RentProperty;
  rent: RentStatus;
}) {
  const { open } = useRentNavigation();
  const reminders = useRentState(state => state.reminders);
  const side = sides[isTenant ? 'tenant' : 'owner'];
  const reminder = useReminder(chain, {
    pressed: sideEvent('RENTED_PROPERTY_DETAILS_SET_REMINDER_BUTTON'),
    refused: ({ bodyText }) =>
      tell('Failure', bodyText || 'Set reminder failed. Please try after sometime.'),
  });

  const openRent = useKnownPress(() => {
    if (rent !== 'due') return;
    open('RentCollect', { properties: property, collectionDate: collectionDateOf(property) });
  });

  function pay() {
    gaRentTrackEvent(side.pressed);
    openRent();
  }

  return (
    <>
      {rent !== 'nobody' && (
        <Text accessibilityRole="header" style={text.heading}>
          {side.title}
        </Text>
      )}
      {rent === 'due' ? (
        <UpcomingPaymentRow
          property={property}
          reminderDate={reminderDateOf(property.propertyId, reminders)}
          reminderClick={() => reminder.askFor(property)}
          payButton={side.button}
          payClick={pay}
        />
      ) : (
        <Notice lines={side[rent]} />
      )}
      {reminder.sheet}
    </>
  );
}
