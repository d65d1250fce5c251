import type { ReactNode, Ref } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { AppStyles } from '../../shell/appStyles';
import { IconButton } from '../../shell/kit/Button';
import { pageLook } from '../../shell/kit/look';
import { useStatusBarHeight } from './headers';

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
      style={pageLook.page}
      contentStyle={!props.ownScroll && pageLook.content}
      footerStyle={pageLook.footer}
    />
  );
}

/** The header of the classic screens, in the colour of the customer's segment. */
export function ClassicHeader({ title, onBackPress }: { title: string; onBackPress: () => void }) {
  const paddingTop = 10 + useStatusBarHeight();
  return (
    <View style={[AppStyles.fStyles.header, styles.classic, { paddingTop }]}>
      <StatusBar barStyle="light-content" />
      <IconButton icon="back" name="Back" color="#fff" onPress={onBackPress} />
      <Text accessibilityRole="header" style={[AppStyles.styles.headerText, styles.title]}>
        {title}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  classic: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 44 },
  title: { flex: 1 },
});
