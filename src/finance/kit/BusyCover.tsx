import { StyleSheet, View } from 'react-native';
import { Cover } from '../../common/Cover';
import { Loader } from './Loader';
import { palette } from './theme';

interface BusyCoverProps {
  visible: boolean;
  /** What the customer waits for. */
  text: string;
}

/** Keeps the customer from pressing anything while the bank carries out the last press. */
export function BusyCover({ visible, text }: BusyCoverProps) {
  return (
    <Cover visible={visible}>
      <View style={styles.page}>
        <Loader loadingText={text} style={styles.card} />
      </View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(105, 66, 66, 0.35)',
  },
  card: {
    // As large as its content.
    flex: -1,
    minWidth: 180,
    padding: 28,
    borderRadius: 20,
    backgroundColor: palette.white,
    boxShadow: '0px 12px 40px rgba(65, 65, 65, 0.25)',
  },
});
