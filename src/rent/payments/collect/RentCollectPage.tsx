import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addMonths, dayOf, formatDay } from '../../../common/kolkata';
import { Text } from '../../../common/Text';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { Fact } from '../../../shell/kit/Fact';
import { colors, text } from '../../../shell/kit/look';
import { dateValidator, dayIn } from '../../core/dates';
import { useRentNavigation } from '../../core/navigation';
import type { LandlordTenant } from '../../core/party';
import { type RentProperty, rentDueText } from '../../core/property';
import { rentColors } from '../../core/theme';
import { FieldRow } from '../../kit/FieldRow';
import { FormPage } from '../../kit/FormPage';
import { RevampDropdown } from '../../kit/RevampDropdown';
import { monthOptions, yearOptions } from './months';

/** Whose rent is paid or collected. */
export interface RentInHand {
  property: RentProperty;
  /** The landlord whom a tenant pays, or the tenant from whom an owner collects. */
  party: LandlordTenant;
  /** Chooses another party, where the property has several. */
  chooser: ReactNode;
  /** The day of the last payment, else today. */
  collectionDate: string;
  /** The party was only just added. */
  isNew: boolean;
}

/** The page under all ways to pay and to collect, which are its children. */
export function RentCollectPage({
  isTenant,
  rent,
  button,
  isOff,
  onPress,
  children,
}: {
  isTenant: boolean;
  rent: RentInHand;
  button: string;
  isOff?: boolean;
  onPress: () => void;
  children: ReactNode;
}) {
  const { back } = useRentNavigation();
  const { property, party, chooser, isNew } = rent;
  return (
    <FormPage
      title={isTenant ? 'Pay Rent' : 'Collect Rent'}
      isTenant={isTenant}
      banner={isNew ? (isTenant ? 'rented' : 'owned') : undefined}
      onBackPress={back}
      footer={<Button icon="chevronRight" title={button} disabled={isOff} onPress={onPress} />}
    >
      {chooser}
      {!isNew && (
        <Card style={styles.summary}>
          <View style={styles.facts}>
            <Half name="Property Name" value={property.name} />
            <Half name={isTenant ? 'Landlord Name' : 'Tenant Name'} value={party.name} />
          </View>
          <View style={[styles.facts, styles.lower]}>
            <Half name="Due Date" value={dateValidator(property.dueDt, 'DD/MM/YYYY')} />
            <View style={styles.half}>
              <Text style={text.label}>
                {isTenant ? 'Rent to be Paid' : 'Rent to be collected'}
              </Text>
              <Text
                style={[text.title, isTenant && styles.toPay]}
              >{`₹${rentDueText(property)}`}</Text>
            </View>
          </View>
        </Card>
      )}
      <Months isTenant={isTenant} rent={rent} />
      <Text accessibilityRole="header" style={text.heading}>
        {isTenant ? 'Pay Through' : 'Collect Through'}
      </Text>
      {children}
    </FormPage>
  );
}

function Half({ name, value }: { name: string; value: string }) {
  return (
    <View style={styles.half}>
      <Fact stacked name={name} value={value} />
    </View>
  );
}

/** Shows the month after the last payment; what the customer picks instead nobody reads, so this is no field to copy. */
function Months({
  isTenant,
  rent: { property, collectionDate },
}: {
  isTenant: boolean;
  rent: RentInHand;
}) {
  const [lastPaid] = useState(() => dayIn(collectionDate) ?? dayOf());
  const end = dayIn(property.aggrementEndDt) ?? dayOf();
  const due = addMonths(lastPaid, 1);
  const [month, setMonth] = useState(() => formatDay(due, 'MMM'));
  const [year, setYear] = useState(() => formatDay(due, 'YYYY'));
  const what = isTenant ? 'Payment' : 'Collection';
  return (
    <FieldRow needs={[122, 112]}>
      <RevampDropdown
        label={`${what} Month`}
        options={monthOptions(end)}
        value={month}
        config={{ placeholder: `${what} Month` }}
        onItemSelect={({ label }) => setMonth(label)}
      />
      <RevampDropdown
        label={`${what} Year`}
        options={yearOptions(lastPaid, end)}
        value={year}
        config={{ placeholder: `${what} Year` }}
        onItemSelect={({ label }) => setYear(label)}
      />
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 0, padding: 0 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8, padding: 16 },
  lower: { borderTopWidth: 1, borderTopColor: colors.line },
  // Each takes half, unless its text needs more: an amount stays in one piece.
  half: { flexGrow: 1, flexShrink: 1, minWidth: '45%', gap: 2 },
  toPay: { color: rentColors.due },
});
