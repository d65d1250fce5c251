import { StyleSheet, View } from 'react-native';
import { Cover } from '../../common/Cover';
import { AlertBox } from '../../shell/kit/AlertBox';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { closeAlert } from '../core/dialogs';
import { useCabDispatch, useCabState } from '../core/store';

/** The busy sign and the alerts of the whole feature, over whatever screen shows. */
export function PogressDialog() {
  const dispatch = useCabDispatch();
  const isLoading = useCabState(state => state.loading > 0);
  const alert = useCabState(state => state.alert);
  // Before the home there is nothing to go back to, and an iPhone has no key that leads out.
  const canStay = useCabState(state => !state.alert?.exits || state.mapRegion !== undefined);
  return (
    <>
      <Cover visible={isLoading}>
        <View style={styles.backdrop}>
          <View style={styles.box}>
            <ThreeBounceSpinner />
          </View>
        </View>
      </Cover>
      <AlertBox
        message={alert && { title: alert.title, text: alert.message }}
        visible={alert !== undefined}
        onClose={() => dispatch(closeAlert())}
        onBackdropPress={canStay ? () => dispatch(closeAlert(true)) : undefined}
      />
    </>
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
