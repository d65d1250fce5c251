import { StyleSheet, View } from 'react-native';
import { Cover } from '../../common/Cover';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';

/** Covers the screen while a request is out; from within a sheet it covers that too. */
export function BusySign({ visible }: { visible: boolean }) {
  return (
    <Cover visible={visible}>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <ThreeBounceSpinner />
        </View>
      </View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0000004d',
  },
  box: { padding: 12, borderRadius: 16, backgroundColor: '#ffffff' },
});
