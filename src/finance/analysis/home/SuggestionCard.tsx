import { ScrollView, StyleSheet, View } from 'react-native';
import { mainBridge } from '../../core/hostBridge';
import { ActionLink, Button, cardLook, palette, RemotePicture, Text, typography } from '../../kit';
import { useReport } from '../useReport';

/** What the customer could do next; each list fills the fields that it has. */
export interface Suggestion {
  actionText?: string;
  benefitText?: string;
  imageUrl?: string;
  iconURL?: string;
  button?: { text?: string; url?: string };
  link?: { text?: string };
  linkText?: string;
  linkURL?: string;
}

interface SuggestionCardProps {
  dataValue: Suggestion;
  size: 'small' | 'big';
  /** "link" leads to the address of the link, else a button leads to its own. */
  actionType?: 'link';
}

/** Suggestions side by side. */
export function SuggestionStrip({
  suggestions,
  ...look
}: Omit<SuggestionCardProps, 'dataValue'> & { suggestions: readonly Suggestion[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {suggestions.map(suggestion => (
        <SuggestionCard key={suggestion.actionText} dataValue={suggestion} {...look} />
      ))}
    </ScrollView>
  );
}

export function SuggestionCard({ dataValue, size, actionType }: SuggestionCardProps) {
  const { report } = useReport('SuggestionCard');
  const { actionText = '', benefitText, imageUrl, iconURL, button, linkURL } = dataValue;
  const label = actionLabel(dataValue);
  const isSmall = size === 'small';

  function openLink() {
    mainBridge()?.openPlentoraDeeplink(linkURL ?? '');
    const event = ['Personal_Profile', 'Complete_Your_Profile', `${actionText}_Click`] as const;
    report(event, { withSegment: false });
  }

  function openButton() {
    mainBridge()?.openPlentoraDeeplink(button?.url ?? '');
    const event = ['Service_Recommendations', 'Recommendation_Click', actionText] as const;
    report(event, { withSegment: false });
  }

  return (
    <View style={[styles.card, isSmall ? styles.small : styles.big]}>
      <RemotePicture
        url={imageUrl || iconURL}
        style={isSmall ? styles.smallPicture : styles.bigPicture}
      />
      <Text style={[styles.text, isSmall && styles.smallText]}>
        {actionText && `${actionText} `}
        {actionText && benefitText && (
          <Text text={`${benefitText} `} style={[styles.benefit, isSmall && styles.smallText]} />
        )}
      </Text>
      {actionType === 'link' ? (
        <ActionLink text={label} onPress={openLink} />
      ) : (
        <Button text={label} textStyle={styles.action} onPress={openButton} />
      )}
    </View>
  );
}

function actionLabel({ button, link, linkText }: Suggestion): string {
  const { text = '' } = button ?? link ?? { text: linkText || 'UPDATE' };
  return text;
}

const styles = StyleSheet.create({
  // As wide as the card or page around it, whose padding is 16.
  strip: { marginHorizontal: -16 },
  cards: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  card: { ...cardLook, alignItems: 'flex-start', gap: 10 },
  small: { width: 148, padding: 14 },
  big: { width: 245, padding: 12 },
  smallPicture: { width: 40, height: 40 },
  bigPicture: { width: 221, height: 138, borderRadius: 10, overflow: 'hidden' },
  text: { flexGrow: 1, fontFamily: typography.MulishBold, fontSize: 14, lineHeight: 20 },
  smallText: { fontSize: 13, lineHeight: 18 },
  benefit: {
    fontFamily: typography.MulishMedium,
    fontSize: 14,
    lineHeight: 20,
    color: palette.blue,
  },
  action: { color: palette.darkRed },
});
