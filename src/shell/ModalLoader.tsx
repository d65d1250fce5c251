import { StyleSheet, View } from 'react-native';
import { Cover } from '../common/Cover';
import { AppStyles } from './appStyles';
import { LoadingSpinner } from './LoadingSpinner';

/**
 * Covers a screen while it waits for a back end, so that nothing can be touched meanwhile. Only the
 * screen hides it again, on every outcome: the back key doesn't.
 */
export function ModalLoader({ visible }: { visible: boolean }) {
  return (
    <Cover visible={visible}>
      <LoaderBox />
    </Cover>
  );
}

/** The look of the loader, for whoever covers a screen without a modal. */
export function LoaderBox() {
  return (
    <View style={styles.backdrop}>
      <View style={styles.box}>
        <LoadingSpinner color={AppStyles.fStyles.secondaryColor} size={50} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000040',
  },
  box: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    width: 300,
    height: 100,
    padding: 10,
    paddingLeft: 20,
    borderRadius: 10,
    backgroundColor: '#ffffff',
  },
});
