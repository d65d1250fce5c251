import { useState } from 'react';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent, gaRentTrackView } from '../core/analytics';
import { go } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { newPayment, rentRemarks } from '../core/payment';
import { rentStore } from '../core/store';
import { ownName } from '../core/upi';
import { newUpiPayment, upiFormCheck } from '../core/upiRoads';
import { useChain, useFirstLoad } from '../core/useChain';
import { RevampAmountInput, RevampTextInput } from '../kit/fields';
import { useFields } from '../kit/fields/useFields';
import { RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { amountField, upiAddressField } from '../kit/paymentFields';
import { UpiAddressField } from '../kit/UpiAddressField';
import { UpiQuestion } from '../kit/UpiQuestion';
import { ownAddressesLoading, useOwnUpiAddress } from '../kit/useOwnUpiAddress';
import { plainRemarks, quickUpiFault, remarksField } from './quickUpi';

const landlordField = upiAddressField('Landlord', 'To', 'Please Enter Valid VPA');
const tenantField = upiAddressField('Tenant', 'Collect From', 'Please Enter Valid VPA');

/** Rent by UPI without a property: a tenant pays an address, an owner asks one for money. */
export function QuickUpiScreen() {
  const [isTenant] = useState(() => rentStore.read().isTenant);
  const { form, field } = useFields(
    { other: isTenant ? landlordField : tenantField, amount: amountField, remarks: remarksField },
    () => ({ other: '', amount: '', remarks: rentRemarks() }),
  );
  const [isAsked, setAsked] = useState(false);
  const chain = useChain();
  const navigation = useRentNavigation();
  const { open, back, finish } = navigation;
  const own = useOwnUpiAddress(isTenant ? 'From' : 'Deposit To');
  const { other, amount } = form;
  const remarks = form.remarks || rentRemarks();
  const transfer = { own: own.address, other, amount, note: plainRemarks(remarks) };
  useScreenView(rentScreenNames.QUICKPAY_PAY_WITH_UPI);
  useFirstLoad(chain, {
    ...ownAddressesLoading(''),
    unanswered: () => go(() => open('Error', { text: 'Something went wrong.' })),
  });

  function payRentUpi() {
    const faultOf = (isKnown: boolean) => quickUpiFault(own.address, form, isKnown);
    chain.start(upiFormCheck(other, faultOf, () => go(goOn)));
  }

  function goOn() {
    if (isTenant) return setAsked(true);
    const collectWithUpiObj = { fromVpa: other, toVPA: own.address, amount, remarks };
    open('CollectWithUpiPreConfirm', { collectWithUpiObj });
  }

  function upiPayment() {
    const payment = newPayment({
      payeeName: other,
      payerName: ownName(),
      amount,
      remarks,
      paymentMode: 'UPI',
    });
    const payWithUpiObj = { fromVpa: own.address, toVPA: other, amount, remarks };
    const counts = chain.start(
      newUpiPayment(payment, transfer, {
        navigation,
        quotesReasons: true,
        ends: {
          result: () => go(() => finish('PayWithUpiSuccess', { payWithUpiObj })),
          reloads: false,
          refusal: 'It may take some time to reflect dont worry.',
        },
      }),
    );
    if (!counts) return;
    setAsked(false);
    gaRentTrackView(rentScreenNames.PAYRENT_PAY_WITH_UPI_PAGE);
    gaRentTrackEvent(rentEventNames.QUICKPAY_UPI_PAYMENT_PAYRENT_BUTTON);
  }

  return (
    <RentPage
      header={<RevampHeader title="UPI" onBackPress={back} />}
      footer={
        <Button icon="chevronRight" title={isTenant ? 'Send' : 'Proceed'} onPress={payRentUpi} />
      }
    >
      <Card>
        {isTenant ? (
          <>
            {own.picker}
            <UpiAddressField chain={chain} {...field('other')} />
          </>
        ) : (
          <>
            <RevampTextInput {...field('other')} />
            {own.picker}
          </>
        )}
      </Card>
      <Card>
        <RevampAmountInput {...field('amount')} />
        <RevampTextInput {...field('remarks')} />
      </Card>
      <UpiQuestion
        transfer={transfer}
        isAsked={isAsked}
        onYes={upiPayment}
        onNo={() => setAsked(false)}
      />
    </RentPage>
  );
}
