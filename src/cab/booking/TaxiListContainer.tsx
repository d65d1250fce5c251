import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { pageLook, text } from '../../shell/kit/look';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { getEstimates, lookForCabs, ridesNow } from '../core/journey';
import { isPinAhead } from '../core/panels';
import type { CabNavigation } from '../core/routes';
import { type CabThunk, useCabDispatch, useCabState } from '../core/store';
import { openPlacePicker } from '../places/choosing';
import { TaxiListView } from './TaxiListView';

/** The cabs near the pickup. What is still missing for a ride is asked for when the customer wants one. */
export function TaxiListContainer() {
  const navigation = useNavigation<CabNavigation>();
  const dispatch = useCabDispatch();
  const products = useCabState(state => state.products);
  const hasNoProducts = useCabState(state => state.hasNoProducts);
  const category = useCabState(state => state.category);
  const isWaiting = useCabState(isPinAhead);

  if (!products && !hasNoProducts) return <ThreeBounceSpinner />;
  if (!products || ridesNow(products).length === 0) {
    return (
      <View style={styles.empty}>
        <Text style={[text.body, styles.words]}>
          {products ? 'No cabs were found near your pickup.' : 'The cabs could not be loaded.'}
        </Text>
        <Button
          look="plain"
          title={products ? 'Look again' : 'Try Again'}
          onPress={() => dispatch(lookForCabs())}
        />
      </View>
    );
  }
  return (
    <>
      <TaxiListView cabs={ridesNow(products)} />
      {category && (
        <View style={pageLook.footer}>
          <Button
            look="primary"
            title="RIDE NOW"
            busy={isWaiting}
            onPress={() => dispatch(rideNow(navigation))}
          />
        </View>
      )}
    </>
  );
}

function rideNow(navigation: CabNavigation): CabThunk<void> {
  return (dispatch, read) => {
    const { pickupLocation, dropoffLocation } = read();
    if (isPinAhead(read())) return;
    if (!pickupLocation) dispatch(openPlacePicker(navigation, 'pickup'));
    else if (!dropoffLocation) dispatch(openPlacePicker(navigation, 'dropoff'));
    else dispatch(getEstimates());
  };
}

const styles = StyleSheet.create({
  empty: { gap: 16, padding: 20 },
  words: { textAlign: 'center' },
});
