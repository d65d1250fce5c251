import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { AppStyles } from '../../shell/appStyles';
import { rentColors } from '../core/theme';
import { useStatusBarHeight } from './headers';
import { IconButton } from './IconButton';

interface RentPageProps {
  /** One of the rent headers. */
  header: ReactNode;
  /** The buttons. They stay at the foot, above the keyboard. */
  footer?: ReactNode;
  /** For children that scroll by themselves, like a list or tabs. */
  ownScroll?: boolean;
  /** Shows the first field with a fault, once a press has found one. */
  ref?: Ref<ScrollAreaHandle>;
  children: ReactNode;
}

/** The frame of every rent screen. */
export function RentPage(props: RentPageProps) {
  return (
    <PageFrame
      {...props}
      style={styles.page}
      contentStyle={!props.ownScroll && styles.content}
      footerStyle={styles.footer}
    />
  );
}

/** The header of the classic screens, in the colour of the customer's segment. */
export function ClassicHeader({ title, onBackPress }: { title: string; onBackPress: () => void }) {
  const paddingTop = 10 + useStatusBarHeight();
  return (
    <View style={[AppStyles.fStyles.header, styles.classic, { paddingTop }]}>
      <IconButton icon="back" name="Back" color="#fff" style={styles.side} onPress={onBackPress} />
      <Text accessibilityRole="header" style={[AppStyles.styles.headerText, styles.title]}>
        {title}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: rentColors.background },
  content: { padding: 20 },
  footer: {
    paddingTop: 14,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: rentColors.line,
    backgroundColor: '#fff',
  },
  classic: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 48 },
  title: { flex: 1 },
});
