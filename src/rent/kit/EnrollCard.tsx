import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { rentColors } from '../core/theme';

/** A short summary with a picture. */
export function EnrollCard({
  header,
  title,
  subHeading,
  imageUrl,
}: {
  header: string;
  title?: string;
  subHeading?: string;
  /** A drawing, 48 across. */
  imageUrl?: ReactNode;
}) {
  return (
    <View style={styles.card}>
      <Gradient from="#FDE7D0" to="#DCE8F3" end={[1, 1]} />
      <View style={styles.texts}>
        <Text style={text.muted}>{header}</Text>
        <Text style={[text.heading, styles.line]}>
          {title ? <Text style={styles.title}>{`${title} `}</Text> : null}
          {subHeading}
        </Text>
      </View>
      <View style={styles.picture}>{imageUrl}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    overflow: 'hidden',
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4 },
  line: { color: rentColors.action },
  title: { fontSize: 22 },
  picture: { padding: 14, borderRadius: 38, backgroundColor: '#fff' },
});
