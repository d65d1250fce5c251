import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../common/Text';
import { useSteady } from '../../../common/useSteady';
import { useWhenOpened } from '../../../common/useWhenOpened';
import { Button } from '../../../shell/kit/Button';
import { text } from '../../../shell/kit/look';
import { RentApi } from '../../core/api';
import { counterpartOf } from '../../core/counterpart';
import { dashboard } from '../../core/dashboard';
import { dateValidator } from '../../core/dates';
import { go, tell } from '../../core/endings';
import { amountText } from '../../core/money';
import { useRentNavigation } from '../../core/navigation';
import { useScreenView } from '../../core/opening';
import { getPropertiesByRole } from '../../core/property';
import type { RentScreenProps } from '../../core/routes';
import { scheduleSending } from '../../core/schedules';
import { useRentState } from '../../core/store';
import { useChain } from '../../core/useChain';
import { DoneSheet } from '../../kit/DoneSheet';
import { Scene } from '../../kit/drawings';
import { FactsCard } from '../../kit/FactsCard';
import { RevampHeader } from '../../kit/headers';
import { OverlayModal } from '../../kit/OverlayModal';
import { RentPage } from '../../kit/pages';
import { Band, Moment } from '../../kit/paymentPages';

const sides = {
  tenant: {
    title: 'Payment Scheduled',
    party: 'Landlord Name',
    unlinked: 'No linked landLords to this property.',
    question: 'Are you sure you want to remove this Scheduled payment?',
    deleted: 'Scheduled Payment Deleted',
    what: 'scheduled Payment',
  },
  owner: {
    title: 'Collection Scheduled',
    party: 'Tenant Name',
    unlinked: 'No linked tenants to this property.',
    question: 'Are you sure you want to remove this Collection payment?',
    deleted: 'Scheduled Collection Deleted',
    what: 'scheduled Collection',
  },
};

/**
 * A payment or collection that waits for its day. Of a collection the amount can be changed; the bank takes no other account
 * for a payment, so a tenant deletes it and plans anew.
 */
export function ScheduledItemScreen({ route }: RentScreenProps<'CollectionScheduled'>) {
  const { open, back } = useRentNavigation();
  const chain = useChain();
  const state = useRentState(all => all);
  const { isTenant, properties } = state;
  const [shown, setShown] = useState<'question' | 'deleted'>();
  const schedule = route.params.rTransRec;
  const { paymentId, propertyId, propertyName, amount } = schedule;
  const side = sides[isTenant ? 'tenant' : 'owner'];
  const day = dateValidator(schedule.scheduledDt, 'DD MMM YY');
  const when = `Scheduled for ${day}`;
  const property = getPropertiesByRole(properties, isTenant).find(
    one => one.propertyId === propertyId,
  );
  const party = counterpartOf(schedule, state);

  useScreenView();
  const tellUnlinked = useSteady(() => party || chain.start(tell('Info', side.unlinked)));
  useWhenOpened(async () => {
    if (await dashboard.need()) tellUnlinked();
  });

  function modify() {
    const rent = { name: propertyName, rentAmount: amount, dueDt: property?.dueDt };
    open('RentCollect', {
      buttonChange: 'CollectionScheduled',
      properties: { ...schedule, ...rent },
    });
  }

  function remove() {
    const send = () => RentApi.deleteSchedulePaymentTransactions({ paymentId, propertyId });
    const done = () => go(() => setShown('deleted'));
    if (chain.start(scheduleSending('deleted', send, { done, showList }))) close();
  }

  function showList() {
    close();
    open('ScheduledPayCollect');
  }

  const close = () => setShown(undefined);

  return (
    <RentPage
      header={<RevampHeader title="Send Money" onBackPress={back} />}
      footer={
        <View style={styles.buttons}>
          <View style={styles.row}>
            <Button
              look="plain"
              icon="delete"
              title="Delete"
              onPress={() => setShown('question')}
            />
            {!isTenant && <Button look="plain" icon="edit" title="Modify" onPress={modify} />}
          </View>
          <Button icon="home" title="Back to Home" onPress={back} />
        </View>
      }
    >
      <View style={styles.top}>
        <Scene name="receipt" size={104} />
        <Text accessibilityRole="header" style={text.title}>
          {side.title}
        </Text>
      </View>
      <Band>{when}</Band>
      <Moment />
      <FactsCard
        facts={[
          ['Property name', propertyName],
          [side.party, party?.name ?? ''],
          ['Rent Amount', `₹${amountText(amount)}`],
          ['Due Date', dateValidator(property?.dueDt, 'DD/MM/YYYY')],
        ]}
      />
      <OverlayModal
        showOverlay={shown === 'question'}
        overlayConfig={{
          overlayHeader: 'Confirmation',
          overlayInfo: side.question,
          overlayBtn: 'Yes',
          overlayBtn1: 'No',
          iscloseAvailable: true,
        }}
        btnAction={remove}
        close={close}
      />
      <DoneSheet
        visible={shown === 'deleted'}
        title={side.deleted}
        text={`Your ${side.what} for ${propertyName} for ${day} is deleted.`}
        onOkay={showList}
      />
    </RentPage>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 8 },
  buttons: { flex: 1, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
});
