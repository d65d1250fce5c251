import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Chevron } from './BackNav';
import { Button } from './Button';
import { Text } from './Text';
import { palette, smallCaps, typography } from './theme';

interface ActionLinkProps {
  text: string;
  /** Of the text and its chevron. */
  ink?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Words in small capitals with a chevron, which lead on. */
export function ActionLink({ text, ink = palette.darkRed, style, onPress }: ActionLinkProps) {
  return (
    <Button preset="link" accessibilityLabel={text} style={[styles.link, style]} onPress={onPress}>
      <Text text={text} style={[smallCaps, styles.linkText, { color: ink }]} />
      <Chevron ink={ink} />
    </Button>
  );
}

interface SectionHeadingProps {
  title: string;
  subtitle?: string;
  /** A link at the right of the title. */
  action?: Omit<ActionLinkProps, 'ink' | 'style'>;
}

/** Stands at the top of a card or a panel. */
export function SectionHeading({ title, subtitle, action }: SectionHeadingProps) {
  return (
    <View style={styles.heading}>
      <View style={styles.row}>
        <Text accessibilityRole="header" text={title} style={styles.title} />
        {action && <ActionLink {...action} />}
      </View>
      {subtitle && <Text preset="fieldLabel" text={subtitle} />}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
  linkText: { flexShrink: 1 },
  heading: { gap: 2 },
  // A large title takes the row, and its link the next.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  title: { flexShrink: 1, fontFamily: typography.MulishBold, fontSize: 17, lineHeight: 23 },
});
