import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useScreenBackKey } from '../../../common/navigation';
import { Text } from '../../../common/Text';
import { Button, IconButton, LinkButton } from '../../../shell/kit/Button';
import { pageLook, text } from '../../../shell/kit/look';
import { rentEventNames as events, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { type Ending, go, invalid, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { useScreenView } from '../../core/opening';
import type { ListedPayment } from '../../core/payment';
import { rentSession } from '../../core/session';
import { useRentState } from '../../core/store';
import { rentColors } from '../../core/theme';
import { useChain, useFirstLoad } from '../../core/useChain';
import { EmptyList } from '../../kit/EmptyList';
import { RevampHeader } from '../../kit/headers';
import { RentPage } from '../../kit/pages';
import { SwitchBar } from '../../kit/SideSwitch';
import {
  filterFault,
  isForProperty,
  noChoices,
  propertyOptions,
  type StatementChoices,
  searchOf,
} from './choices';
import { DownloadSheet } from './DownloadSheet';
import { FilterSheet } from './FilterSheet';
import { StatementRow } from './StatementRow';

/** The kinds of payments that each tab lists. */
const tabs = [
  { title: 'All', kinds: ['P', 'C'] },
  { title: 'Credits', kinds: ['C'] },
  { title: 'Debits', kinds: ['P'] },
] as const;

/** The payments that the customer made and received, to look through and to save as a statement. */
export function StatementsScreen() {
  const { open, back } = useRentNavigation();
  const chain = useChain();
  const isTenant = useRentState(state => state.isTenant);
  const [listed, setListed] = useState<{ payments: ListedPayment[]; filter?: StatementChoices }>();
  const [hasFailed, setFailed] = useState(false);
  const [tab, setTab] = useState(0);
  const [choices, setChoices] = useState(noChoices);
  const [sheet, setSheet] = useState<'filter' | 'download'>();
  const hasKnownPayments = useRef(false);
  const kinds: readonly string[] = tabs[tab]?.kinds ?? [];
  const rows = listed?.payments.filter(
    payment => kinds.includes(payment.txnType) && isForProperty(payment, listed.filter?.property),
  );
  const { knownPayments } = rentSession;

  useScreenView(
    isTenant
      ? rentScreenNames.RENTED_PROPERTIES_STATEMENTS_PAGE
      : rentScreenNames.OWNED_PROPERTIES_STATEMENTS_PAGE,
  );
  useScreenBackKey(() => open('NewDashboard'));

  const failures = {
    refused: () => tell('Failure', 'Please try again after sometime', undefined, 'Ok'),
    unanswered: () => go(() => open('Error', { text: 'Something went wrong.' })),
  };
  useFirstLoad(chain, loading());

  /** What the list shows and what its filter says change together. */
  function loading(filter?: StatementChoices) {
    function failed(ending: Ending) {
      setFailed(true);
      return ending;
    }
    return {
      send() {
        gaRentTrackEvent(events.STATEMENTS_LAST_10_TRANSACTIONS);
        return RentApi.getPayments(searchOf(filter ?? noChoices));
      },
      done({ payments = [] }: { payments?: ListedPayment[] }) {
        if (payments.length > 0 && !hasKnownPayments.current) {
          hasKnownPayments.current = true;
          rentSession.knownPayments = payments;
        }
        setListed({ payments, filter });
        return undefined;
      },
      refused: () => failed(failures.refused()),
      unanswered: () => failed(failures.unanswered()),
    };
  }

  function showTab(chosen: number) {
    setTab(chosen);
    chain.load(loading(listed?.filter));
  }

  function clearFilter() {
    setChoices(noChoices);
    chain.load(loading());
  }

  function applyFilter() {
    gaRentTrackEvent(events.STATEMENTS_APPLY_FILTER);
    const fault = invalid(filterFault(choices));
    if (fault) {
      chain.start(fault);
      return;
    }
    setSheet(undefined);
    chain.load(loading(choices));
  }

  function emptyList() {
    if (listed) return <EmptyList picture="statement" line="No Transactions done yet" />;
    if (!hasFailed) return null;
    const line = 'Your transactions could not be loaded.';
    return <EmptyList picture="statement" line={line} onRetry={() => chain.load(loading())} />;
  }

  const shared = {
    choices,
    onChange: setChoices,
    properties: propertyOptions(knownPayments),
    onClose: () => setSheet(undefined),
  };

  return (
    <RentPage
      ownScroll
      header={<RevampHeader title="Statement" onBackPress={back} />}
      footer={
        knownPayments.length > 0 && (
          <Button icon="download" title="Download Statement" onPress={() => setSheet('download')} />
        )
      }
    >
      <View style={styles.top}>
        <View style={styles.bar}>
          <Text accessibilityRole="header" style={[text.heading, styles.heading]}>
            Recent Transactions
          </Text>
          {listed?.filter ? (
            <View style={styles.chip}>
              <LinkButton
                icon="filter"
                title={listed.filter.range ?? ''}
                onPress={() => setSheet('filter')}
              />
              <IconButton icon="close" name="Clear Filter" size={18} onPress={clearFilter} />
            </View>
          ) : (
            <IconButton icon="filter" name="Filter" onPress={() => setSheet('filter')} />
          )}
        </View>
        <SwitchBar texts={tabs.map(({ title }) => title)} chosen={tab} onPress={showTab} />
      </View>
      <FlatList
        data={rows}
        keyExtractor={({ paymentId }, index) => paymentId || String(index)}
        renderItem={({ item }) => <StatementRow payment={item} />}
        contentContainerStyle={pageLook.content}
        ListEmptyComponent={emptyList()}
      />
      <FilterSheet {...shared} visible={sheet === 'filter'} onApply={applyFilter} />
      <DownloadSheet {...shared} visible={sheet === 'download'} chain={chain} failures={failures} />
    </RentPage>
  );
}

const styles = StyleSheet.create({
  top: { gap: 8, paddingTop: 8, paddingHorizontal: 12 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, minHeight: 46 },
  heading: { flexGrow: 1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: rentColors.edge,
    backgroundColor: '#fff',
  },
});
