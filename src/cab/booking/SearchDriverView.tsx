import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { useLock } from '../../common/useLock';
import { Button } from '../../shell/kit/Button';
import { pageLook, text } from '../../shell/kit/look';
import { useCabDispatch, useCabState } from '../core/store';
import { CategoryPicture } from '../kit/CategoryPicture';
import { withdrawSearch } from './booking';
import { RunningBar } from './RunningBar';

/** Shows that a driver is looked for, and takes the request back. */
export function SearchDriverView() {
  const dispatch = useCabDispatch();
  const cabType = useCabState(state => state.search?.cabType ?? '');
  const { isBusy, run } = useLock();

  return (
    <>
      <RunningBar />
      <View style={styles.row}>
        <CategoryPicture selected category={cabType} />
        <Text style={[text.title, styles.words]}>Finding Driver...</Text>
      </View>
      <View style={pageLook.footer}>
        <Button
          look="plain"
          title="Cancel Request"
          busy={isBusy}
          onPress={() => run(() => dispatch(withdrawSearch()))}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 20 },
  words: { flex: 1 },
});
