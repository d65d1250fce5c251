import { useRef } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { Card } from '../../../shell/kit/Card';
import { rentScreenNames } from '../../../shell/rentAnalytics';
import { invalid } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import type { RentScreenProps } from '../../core/routes';
import { upiPayment } from '../../core/upiRoads';
import { useChain } from '../../core/useChain';
import { firstChoice } from '../../kit/dropdownRules';
import { ValidationTextInput } from '../../kit/fields';
import { firstFault, isValidText } from '../../kit/fields/inputConfig';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { classicEnds } from './classicEnds';
import {
  classicAmountField,
  classicRemarksField,
  classicUpiAddressField,
  ownAddressItems,
} from './rentEntry';

const payeeField = {
  ...classicUpiAddressField,
  label: 'payee Vpa',
  placeholder: 'Please select payee Vpa',
  errorMsgs: [
    'VPA cannot be blank',
    'Please enter minimum 10 characters',
    'Please enter valid VPA',
  ],
} as const;

const checks = [
  ['own', 'Please Select your vpa.'],
  ['other', 'Please Enter valid vpa.'],
  ['amount', 'Please Enter Valid rent amount.'],
] as const;

/** How the business host titles what has gone wrong. */
const titles = { payment: 'Failure 1', account: 'Failure 3' };

/** Between which UPI addresses a recorded payment goes. */
export function UpiTransferScreen({ route }: RentScreenProps<'UpiTransferPage'>) {
  const { landLord, paymentId, vpas, ...typed } = route.params.upiTransferDataObj;
  const addresses = ownAddressItems(vpas);
  const { form, fields, edit, field } = useFields(
    { other: payeeField, amount: classicAmountField, note: classicRemarksField },
    () => ({
      own: firstChoice(addresses)?.name ?? '',
      other: landLord.vpa,
      amount: typed.amount,
      note: typed.remarks,
    }),
  );
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const navigation = useRentNavigation();

  /** The bank judges the landlord's address before the form is looked through. */
  function proceed() {
    const fault = firstFault(checks, {
      own: !form.own,
      other: !isValidText(form.other, fields.other),
      amount: !isValidText(form.amount, classicAmountField),
    });
    chain.start(
      upiPayment(
        paymentId,
        { ...form, landlordTenantId: landLord.landlordTenantId },
        {
          navigation,
          unknownAddress: ({ bodyText }) => bodyText || 'Please try again later',
          check: () => invalid(fault, page),
          quotesReasons: true,
          titles,
          ends: classicEnds,
        },
      ),
    );
  }

  return (
    <ClassicPage
      ref={page}
      title="Pay Rent"
      view={rentScreenNames.PAYRENT_PAY_WITH_UPI_PAGE}
      footer={<GradientButton title="PROCEED" onPress={proceed} />}
    >
      <Card>
        <PickerDropdown
          items={addresses}
          value={form.own}
          config={{ label: 'Select your Vpa', placeholder: 'Please select your VPA address' }}
          onItemSelect={({ name }) => edit('own')(name)}
        />
        <ValidationTextInput {...field('other')} />
      </Card>
      <Card>
        <ValidationTextInput {...field('amount')} />
        <ValidationTextInput {...field('note')} />
      </Card>
    </ClassicPage>
  );
}
