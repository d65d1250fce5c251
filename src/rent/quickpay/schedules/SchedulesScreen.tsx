import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { useScreenBackKey } from '../../../common/navigation';
import { Text } from '../../../common/Text';
import { Card } from '../../../shell/kit/Card';
import { Fact } from '../../../shell/kit/Fact';
import { colors, text } from '../../../shell/kit/look';
import { ThreeBounceSpinner } from '../../../shell/kit/ThreeBounceSpinner';
import { RentApi } from '../../core/api';
import { counterpartOf } from '../../core/counterpart';
import { dateValidator } from '../../core/dates';
import { quiet } from '../../core/endings';
import { amountText } from '../../core/money';
import { useRentNavigation } from '../../core/navigation';
import type { RentSchedule } from '../../core/payment';
import { useRentState } from '../../core/store';
import { rentColors } from '../../core/theme';
import { useChain } from '../../core/useChain';
import { Drawing } from '../../kit/drawings';
import { EmptyList } from '../../kit/EmptyList';
import { GradientHeader } from '../../kit/headers';
import { RentPage } from '../../kit/pages';

const sides = {
  tenant: {
    title: 'Scheduled Payments',
    counted: 'Active Scheduled Payments',
    unloaded: 'Your scheduled payments could not be loaded.',
    kind: 'P',
  },
  owner: {
    title: 'Scheduled Collections',
    counted: 'Scheduled Collections',
    unloaded: 'Your scheduled collections could not be loaded.',
    kind: 'C',
  },
};

/** The payments or collections that wait for their day. */
export function SchedulesScreen() {
  const { open } = useRentNavigation();
  const state = useRentState(all => all);
  const { title, counted, unloaded, kind } = sides[state.isTenant ? 'tenant' : 'owner'];
  const { schedules, hasFailed, load } = useSchedules(kind);
  const openDashboard = () => open('userDashboard');
  useScreenBackKey(openDashboard);

  return (
    <RentPage header={<GradientHeader title={title} onBackPress={openDashboard} />}>
      {!schedules && !hasFailed && <ThreeBounceSpinner />}
      {hasFailed && <EmptyList picture="calendar" line={unloaded} onRetry={load} />}
      {schedules?.length === 0 && (
        <EmptyList picture="calendar" line="No Transaction done for this category." />
      )}
      {schedules && schedules.length > 0 && (
        <Card style={styles.row}>
          <View style={styles.words}>
            <Text style={text.label}>{title}</Text>
            <Text style={text.heading}>{`${schedules.length} ${counted}`}</Text>
          </View>
          <Drawing name="calendar" size={48} />
        </Card>
      )}
      {schedules?.map(schedule => (
        <ScheduleCard
          key={schedule.paymentId}
          schedule={schedule}
          party={counterpartOf(schedule, state)?.name}
          onPress={() => open('CollectionScheduled', { rTransRec: schedule })}
        />
      ))}
    </RentPage>
  );
}

/** Loaded whenever the list comes to the front: what was opened from it may have been changed or deleted. */
function useSchedules(kind: string) {
  const chain = useChain();
  const [{ schedules, hasFailed }, setLoaded] = useState<Loaded>({});

  const load = useCallback(() => {
    setLoaded({});
    chain.ask('schedules', {
      send: RentApi.getSchedulePaymentTransactions,
      done({ schedulePayment = [] }) {
        setLoaded({ schedules: schedulePayment.filter(({ payOrColl }) => payOrColl === kind) });
        return undefined;
      },
      unanswered() {
        setLoaded({ hasFailed: true });
        return quiet();
      },
    });
  }, [chain, kind]);

  useFocusEffect(load);
  return { schedules, hasFailed, load };
}

/** Both are missing while the list is on its way. */
interface Loaded {
  schedules?: RentSchedule[];
  hasFailed?: boolean;
}

function ScheduleCard({
  schedule,
  party,
  onPress,
}: {
  schedule: RentSchedule;
  party?: string;
  onPress: () => void;
}) {
  const { propertyName, amount, scheduledDt } = schedule;
  const day = dateValidator(scheduledDt, 'DD MMMM YYYY');
  const rent = `₹ ${amountText(amount)}/month`;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${propertyName}, ${day}`}
      accessibilityValue={{ text: party ? `${party}, ${rent}` : rent }}
      style={({ pressed }) => pressed && styles.pressed}
      onPress={onPress}
    >
      <Card style={styles.card}>
        <View style={[styles.row, styles.half]}>
          <View style={styles.words}>
            <Text style={text.heading}>{propertyName}</Text>
            {party && <Text style={text.muted}>{party}</Text>}
          </View>
          <Icon name="chevronRight" size={20} color={rentColors.action} />
        </View>
        <View style={[styles.row, styles.half, styles.lower]}>
          <Fact stacked name="Rent Amount" value={rent} />
          <Fact stacked name="Scheduled for" value={day} />
        </View>
      </Card>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  card: { gap: 0, padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { padding: 16 },
  lower: {
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  words: { flex: 1, gap: 2 },
});
