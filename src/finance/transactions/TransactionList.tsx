import { memo, type ReactElement, useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import {
  Pressable,
  SectionList,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { EmptyNote } from '../analysis/months/EmptyNote';
import { listRupees, writeRupees } from '../core/amounts';
import { monthName } from '../core/months';
import type { TransactionRecord } from '../core/stores/AllTransactionList';
import { sideBySide } from '../core/texts';
import { Checkbox, color, palette, RemotePicture, Text, Tile, typography } from '../kit';
import { type TransactionSection, tickedOf, withTick } from './sections';

interface TransactionListProps {
  finalFilteredListData: readonly TransactionSection[];
  /** Transactions can be ticked. */
  showManage: boolean;
  /** The month that the list is of. */
  selectedMonth: number;
  selectedYear: number;
  /** Given all sections after each tick; one that stays the same spares the other rows. */
  parentSendSelected: (sections: readonly TransactionSection[]) => void;
  /** Scrolls with the list. */
  header?: ReactElement;
  /** Shows while there are no transactions, in place of the words that there are none. */
  placeholder?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** The transactions of a month, by day or by merchant. */
export function TransactionList(props: TransactionListProps) {
  const { finalFilteredListData: sections, showManage, parentSendSelected, header, style } = props;
  const { selectedMonth, selectedYear, placeholder } = props;
  const list = useRef<SectionList<TransactionRecord, TransactionSection>>(null);
  const shown = useRef(sections);

  useLayoutEffect(() => {
    shown.current = sections;
  }, [sections]);

  const showTop = useCallback(() => list.current?.getScrollResponder()?.scrollTo({ y: 0 }), []);

  // Other transactions begin at the top; before they come, the list is empty.
  const isEmpty = sections.length === 0;
  useEffect(() => {
    if (isEmpty) showTop();
  }, [isEmpty, showTop]);

  const tick = useCallback(
    (txnId?: string) => {
      const ticked = withTick(shown.current, txnId);
      parentSendSelected(ticked);
      if (tickedOf(ticked).length === 0) showTop();
    },
    [parentSendSelected, showTop],
  );

  return (
    <SectionList
      ref={list}
      sections={sections}
      keyExtractor={({ txnId = '' }) => txnId}
      initialNumToRender={20}
      windowSize={7}
      // Headings that stay in sight keep all rows above them mounted.
      stickySectionHeadersEnabled={false}
      style={style}
      contentContainerStyle={showManage ? styles.aboveSheet : styles.content}
      ListHeaderComponent={header}
      ListEmptyComponent={
        placeholder ?? (
          <EmptyNote
            text={` No transactions done in ${monthName(selectedMonth)} ${selectedYear}`}
          />
        )
      }
      renderSectionHeader={({ section }) => <SectionHeader section={section} />}
      renderItem={({ item, section, index }) => (
        <Row
          transaction={item}
          isOfDay={section.filterType === 'date'}
          isFirst={index === 0}
          onTick={showManage ? tick : undefined}
        />
      )}
    />
  );
}

function SectionHeader({ section }: { section: TransactionSection }) {
  const { sortBy, filterBy, filterType, total } = section;
  return (
    <View style={styles.heading}>
      <Text
        text={sideBySide([sortBy, filterBy], ' | ')}
        style={[styles.headingText, styles.what]}
      />
      {filterType !== 'date' && (
        <Text text={writeRupees('callout', total)} style={styles.headingText} />
      )}
    </View>
  );
}

interface RowProps {
  transaction: TransactionRecord;
  isOfDay: boolean;
  isFirst: boolean;
  /** Left out, the row can't be ticked. */
  onTick?: (txnId?: string) => void;
}

const Row = memo(function Row({ transaction, isOfDay, isFirst, onTick }: RowProps) {
  const { txnId, merchantName, date, time, categoryName, categorySelect } = transaction;
  const isTicked = categorySelect === true;
  const about = sideBySide(isOfDay ? [time, categoryName] : [date, time]);
  return (
    <Pressable
      accessibilityRole={onTick ? 'checkbox' : undefined}
      aria-checked={onTick && isTicked}
      focusable={onTick !== undefined}
      style={[styles.row, !isFirst && styles.next, onTick && isTicked && styles.ticked]}
      onPress={onTick && (() => onTick(txnId))}
    >
      {onTick && <Checkbox isChecked={isTicked} style={styles.box} />}
      <MerchantTile transaction={transaction} />
      <View style={styles.words}>
        <Text text={merchantName} style={styles.name} />
        <Text text={about} style={styles.about} />
      </View>
      <Text text={listRupees(transaction.amountText, transaction.amount)} style={styles.amount} />
    </Pressable>
  );
});

/** A merchant whose picture the bank lacks has its first letters; an empty frame tells that none was named. */
function MerchantTile({ transaction }: { transaction: TransactionRecord }) {
  const { merchantIconUrl: url, merchantName } = transaction;
  if (url === '') return <Tile name={merchantName} />;
  return (
    <View style={styles.tile}>
      <RemotePicture url={url} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 24 },
  // The last rows can be brought above the sheet.
  aboveSheet: { flexGrow: 1, paddingBottom: 450 },
  heading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: palette.offWhite,
  },
  what: { flex: 1 },
  headingText: {
    fontFamily: typography.MulishBold,
    fontSize: 12,
    lineHeight: 17,
    color: color.dim,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: palette.white,
  },
  next: { borderTopWidth: 1, borderTopColor: '#f5ede6' },
  ticked: { backgroundColor: palette.selectedRowBg },
  box: { marginRight: 0 },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: palette.white,
    boxShadow: '0px 1px 4px rgba(65, 65, 65, 0.18)',
  },
  picture: { width: 28, height: 28 },
  words: { flex: 1, gap: 1 },
  name: { fontFamily: typography.MulishBold, fontSize: 14, lineHeight: 19 },
  about: { fontFamily: typography.MulishMedium, fontSize: 12, lineHeight: 17, color: color.dim },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 15, lineHeight: 20 },
});
