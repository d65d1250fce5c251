import { StyleSheet, View } from 'react-native';
import { Cover } from '../common/Cover';
import { AppStyles } from './appStyles';
import { IconButton } from './kit/Button';
import { LoadingSpinner } from './LoadingSpinner';

interface LoaderProps {
  /** The customer doesn't want to wait any more. Without it, he has to. */
  onStop?: () => void;
}

/**
 * Covers a screen while it waits for a back end, so that nothing can be touched meanwhile. The screen hides
 * it again, on every outcome.
 */
export function ModalLoader({ visible, onStop }: LoaderProps & { visible: boolean }) {
  return (
    <Cover visible={visible} onBackPress={onStop}>
      <LoaderBox onStop={onStop} />
    </Cover>
  );
}

/** The look of the loader, for whoever covers a screen without a modal. */
export function LoaderBox({ onStop }: LoaderProps) {
  return (
    <View style={styles.backdrop}>
      <View style={styles.box}>
        <LoadingSpinner color={AppStyles.fStyles.secondaryColor} size={50} />
        {onStop && (
          <View style={styles.stop}>
            <IconButton icon="close" name="Stop waiting" onPress={onStop} />
          </View>
        )}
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
  stop: { alignSelf: 'center', marginLeft: 'auto' },
});
