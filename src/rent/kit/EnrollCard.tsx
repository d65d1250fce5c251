import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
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
  /** A drawing or an image of up to 30 across. */
  imageUrl?: ReactNode;
}) {
  return (
    <View style={styles.card}>
      <Gradient from="#F7F9FB" to="#EBEDF0" end={[1, 1]} />
      <View style={styles.oval} />
      <View style={styles.texts}>
        <Text style={styles.header}>{header}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.line}>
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
    alignSelf: 'center',
    width: '94%',
    height: 82,
    paddingHorizontal: 18,
    overflow: 'hidden',
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
  },
  oval: {
    position: 'absolute',
    right: -36,
    width: 150,
    height: 110,
    borderRadius: 75,
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
  },
  texts: { flex: 1, gap: 4 },
  header: { fontSize: 10, fontWeight: '700', color: rentColors.ink },
  line: { fontSize: 18, color: rentColors.action },
  title: { fontWeight: '700' },
  picture: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#fff',
  },
});
