/*
 * Fills the investment tab when the month has no categories: a month picker, an invitation and the
 * offers of the account. The picker stays on top so that the customer can move on to another month
 * from here. It gets its props untouched and renders nothing when there is a budget or no month to
 * offer.
 */
import type { SnapshotOut } from 'mobx-state-tree';
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import type { SummaryOfferModel } from '../../core/stores/accountSummary';
import { PictureDisc, palette, Text, typography } from '../../kit';
import { DetailsCard } from '../offers/OfferCard';
import { MonthPicker, type MonthPickerProps } from './MonthPicker';

interface ZeroValueProps extends MonthPickerProps {
  /** What the account's customer could invest in. */
  data?: readonly SnapshotOut<typeof SummaryOfferModel>[];
}

/** Invites a customer who invested nothing in the month. */
export function ZeroValue({ data = [], ...picker }: ZeroValueProps) {
  // A missing list counts as empty and brings the note. An offer needs both a title and a picture
  // to get a card, and the title serves as key when there is no id. The card's type follows the
  // place in the list: 0 is even, 1 odd, 2 even.
  return (
    <ScrollArea contentContainerStyle={styles.page}>
      <View style={styles.picker}>
        <MonthPicker {...picker} />
      </View>
      <View style={styles.invitation}>
        <PictureDisc icon="investment" />
        <Text text="Put your money to work and build wealth!" style={styles.text} />
        <Text text="Explore what we have for you!" style={styles.text} />
      </View>
      {data.length === 0 && <Text text="No offers available" style={styles.none} />}
      {data.map(
        ({ id, title, desc, button, backgroundImageUrl }, index) =>
          title &&
          backgroundImageUrl && (
            <DetailsCard
              key={id ?? title}
              type={index % 2 === 0 ? 'even' : 'odd'}
              fromWhere="investmentLanding"
              dataValue={{ heading: title, desc, button, backgroundImageUrl }}
            />
          ),
      )}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingTop: 12, gap: 20 },
  picker: { alignItems: 'flex-end' },
  invitation: { alignItems: 'center', gap: 8 },
  text: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
  },
  none: { color: palette.red, textAlign: 'center' },
});
