/*
 * Draws one offer of the bank and, in DetailsCard, makes its button work. OfferCard is only the
 * look and leaves the press to its caller; DetailsCard wraps it, opens the offer's link through
 * the host bridge and then sends the events that offerClickEvents derives from the offer and its
 * place.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { trackEvent } from '../../core/analytics';
import { mainBridge } from '../../core/hostBridge';
import { useStores } from '../../core/stores/StoreContext';
import { Button, cardLook, palette, RemotePicture, Text, typography } from '../../kit';
import { type OfferPlace, offerClickEvents } from './offerEvents';

/** An offer of the bank; each kind has its own names for texts and picture. */
export interface Offer {
  /**
   * Each text is drawn only if present. The heading and productName share the title style, so an
   * offer with both shows two titles; description and desc likewise share the smaller one.
   */
  heading?: string;
  productName?: string;
  description?: string;
  desc?: string;
  button?: { text?: string; url?: string };
  /**
   * Preferred to backgroundImageUrl, which is used only when this one is null or undefined.
   */
  bckgImageUrl?: string;
  backgroundImageUrl?: string;
}

interface OfferCardProps {
  offer: Offer;
  /** Every other card of a list is. */
  isTinted?: boolean;
  /**
   * Runs for the button alone; the rest of the card doesn't react to a press.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What the bank offers, with its picture and a button. */
export function OfferCard({ offer, isTinted, onPress, style }: OfferCardProps) {
  const { heading, productName, description, desc, button } = offer;
  return (
    <View style={[styles.card, isTinted && styles.tinted, style]}>
      <View style={styles.words}>
        {heading && <Text text={heading} style={styles.title} />}
        {productName && <Text text={productName} style={styles.title} />}
        {description && <Text text={description} style={styles.text} />}
        {desc && <Text text={desc} style={styles.text} />}
        <Button
          preset={isTinted ? 'secondary' : 'primary'}
          text={button?.text}
          textStyle={styles.buttonText}
          style={styles.button}
          onPress={onPress}
        />
      </View>
      <RemotePicture url={offer.bckgImageUrl ?? offer.backgroundImageUrl} style={styles.picture} />
    </View>
  );
}

/**
 * The fields of OfferPlace say where the card stands. They are gathered as the rest of the props
 * and serve only the reports.
 */
interface DetailsCardProps extends OfferPlace {
  dataValue: Offer;
  /**
   * Only "even" tints the card; "odd" and no type look the same.
   */
  type?: 'odd' | 'even';
  style?: StyleProp<ViewStyle>;
}

/** An offer whose button opens its place in the host app, and reports that. */
export function DetailsCard({ dataValue, type, style, ...place }: DetailsCardProps) {
  const { curatedStore } = useStores();

  function open() {
    mainBridge()?.openPlentoraDeeplink(dataValue.button?.url ?? '');
    // A place may yield no event at all, in which case the link still opens.
    for (const event of offerClickEvents(dataValue, place)) {
      trackEvent('custom_event', event, curatedStore.userData);
    }
  }

  return <OfferCard offer={dataValue} isTinted={type === 'even'} style={style} onPress={open} />;
}

/**
 * In the card's style list the tint follows the base look and the caller's style comes last, so
 * each can override what precedes it.
 */
const styles = StyleSheet.create({
  card: { ...cardLook, flexDirection: 'row', alignItems: 'center', gap: 14 },
  tinted: { backgroundColor: palette.bgOrange, borderWidth: 1, borderColor: palette.borderOrange },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { fontFamily: typography.MulishBold, fontSize: 16, lineHeight: 21, color: palette.blue },
  text: { fontFamily: typography.MulishMedium, fontSize: 12, lineHeight: 17 },
  button: { marginTop: 8, paddingHorizontal: 6 },
  buttonText: { color: palette.darkRed },
  picture: { width: 120, height: 75, borderRadius: 12, overflow: 'hidden' },
});
