import { useEffect, useState } from 'react';
import { rentEventNames, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent, gaRentTrackView } from '../../core/analytics';
import { go, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { isOwnBank } from '../../core/party';
import { newPayment, rentFacts } from '../../core/payment';
import { rentDue } from '../../core/property';
import { type PayMode, rentStore, useRentState } from '../../core/store';
import { ownName } from '../../core/upi';
import { newUpiPayment } from '../../core/upiRoads';
import { useChain } from '../../core/useChain';
import { UpiQuestion } from '../../kit/UpiQuestion';
import { useUpiPress } from '../../kit/useOwnUpiAddress';
import { firstAccountChoice } from './accountChoice';
import { CardTerms } from './CardFields';
import { PayingAccount } from './PayingAccount';
import { RentCollectPage, type RentInHand } from './RentCollectPage';
import { usePaymentRecording } from './usePaymentRecording';
import { useUpiAddresses } from './useUpiAddresses';
import { WayCard } from './WayCard';

const creditCardNotice =
  'Dear Customer, due to a scheduled maintenance activity, rent payment using Credit card is currently unavailable in Dravolumen. To pay rent, please use Account or UPI as alternate mediums. Apologies for the inconvenience caused.';

/** The open way stands in the store, where `PropertyResultScreen` finds it after the first payment to a new landlord. */
function openWay(prexpanded: PayMode) {
  rentStore.dispatch({ type: 'UPDATE_PR_EXPANDED', payload: { prexpanded } });
}

/** A tenant pays the rent of a property: from an account or by UPI. */
export function PayRent({ rent }: { rent: RentInHand }) {
  const { property, party: landlord, isNew } = rent;
  const amount = rentDue(property);
  const way = useRentState(state => state.prexpanded);
  const [choice, setChoice] = useState(() => firstAccountChoice(amount));
  const [isAsked, setAsked] = useState(false);
  const chain = useChain();
  const navigation = useRentNavigation();
  const { open, finish } = navigation;
  const { own, other, ...upi } = useUpiAddresses(chain, landlord, true);
  const { landlordTenantId } = landlord;
  const transfer = { own, other, landlordTenantId, amount };
  const payment = { property, landlord, choice, isNew };
  const { paywithAccount, passwordSheet } = usePaymentRecording(chain, payment);
  useEffect(() => openWay(''), []);

  const roads: Record<PayMode, () => void> = {
    account: paywithAccount,
    vpa: useUpiPress(isNew ? passUpiValues : () => setAsked(true)),
    debitcard: () => chain.start(tell('Alert', creditCardNotice)),
    '': () => {},
  };

  function upiPayment() {
    const record = newPayment({
      ...rentFacts(property, landlord),
      payerName: ownName(),
      paymentMode: 'UPI',
    });
    const ends = {
      result: (paymentId: string) => go(() => openResult(paymentId)),
      refusal: 'It may take some time to reflect dont worry.',
    };
    const paying = () => newUpiPayment(record, transfer, { navigation, ends });
    if (!chain.start(upi.formCheck(paying))) return;
    setAsked(false);
    gaRentTrackView(rentScreenNames.PAYRENT_PAY_WITH_UPI_PAGE);
    gaRentTrackEvent(rentEventNames.PAYRENT_PAY_WITH_UPI_BUTTON);
  }

  function openResult(paymentId: string) {
    const { name: propertyName, propertyId, dueDt: dueDate } = property;
    const paid = { propertyName, propertyId, dueDate, paymentId, rentAmount: amount };
    finish('CRVpaConfirm', { PayRentVpaSuccessObj: { ...paid, landlordName: landlord.name } });
  }

  /** The next page pays a landlord who was only just added. */
  function passUpiValues() {
    const { payeeName, paymentDt, propertyName, ...record } = newPayment({
      ...rentFacts(property, landlord),
      payerName: landlord.name,
      paymentMode: 'UPI',
      frequency: 'Monthly',
    });
    const ConfirmationReqObj = {
      ...record,
      tranAmount: amount,
      propertName: propertyName,
      landLord: landlord,
      vpa: own,
      virtualAddress: other,
      dueDate: property.dueDt,
      agreementStartDate: property.aggrementStartDt,
      agreementEndDt: property.aggrementEndDt,
    };
    const confirm = () => open('AllPropertyPreConfirmation', { ConfirmationReqObj });
    if (chain.start(upi.formCheck(() => go(confirm)))) {
      gaRentTrackView(rentScreenNames.PAYRENT_PAY_WITH_UPI_PAGE);
    }
  }

  const card = (name: PayMode) => ({ isOpen: way === name, onOpen: () => openWay(name) });
  return (
    <RentCollectPage isTenant rent={rent} button="Pay Rent" isOff={way === ''} onPress={roads[way]}>
      <WayCard title="Account" {...card('account')}>
        <PayingAccount landlord={landlord} amount={amount} choice={choice} onChange={setChoice} />
      </WayCard>
      <WayCard title="VPA ID" {...card('vpa')}>
        {upi.fields}
      </WayCard>
      {isOwnBank(landlord.account) && (
        <WayCard title="Credit Card" {...card('debitcard')}>
          <CardTerms />
        </WayCard>
      )}
      <UpiQuestion
        transfer={transfer}
        isAsked={isAsked}
        onYes={upiPayment}
        onNo={() => setAsked(false)}
      />
      {passwordSheet}
    </RentCollectPage>
  );
}
