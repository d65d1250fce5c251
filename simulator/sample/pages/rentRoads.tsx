import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet, Text, View } from 'react-native';
import { RentApi } from '../../../src/rent/core/api';
import { ask, endingOf, go, tell } from '../../../src/rent/core/endings';
import { useRentNavigation } from '../../../src/rent/core/navigation';
import { RoadLoader, useRoad } from '../../../src/rent/core/useRoad';
import { ActionButton } from '../../../src/rent/core/widgets/ActionButton';

/** A payment as the screens make it: a press, a question, a request, an outcome. */
function Payment() {
  const road = useRoad();
  const { open } = useRentNavigation();

  function pay() {
    return road.start(async () => {
      const answer = await RentApi.makeUpiPayment({ amount: 28_500 });
      return endingOf(answer, {
        done: () => go(() => open('PayConfirmation')),
        codes: { 120: () => ask('Add the payee?', '', [{ text: 'Yes', onPress: pay }]) },
        refused: ({ text }) => tell('Failure', text),
        unanswered: () => tell('Check your account', 'The payment may have gone through.'),
      });
    });
  }

  return (
    <View style={styles.page}>
      <ActionButton title="Pay" onPress={pay} />
    </View>
  );
}

const Stack = createStackNavigator();

export default function RentRoads() {
  return (
    <RoadLoader>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Payment" component={Payment} />
          <Stack.Screen name="PayConfirmation" component={Paid} />
        </Stack.Navigator>
      </NavigationContainer>
    </RoadLoader>
  );
}

function Paid() {
  return <Text style={styles.page}>Paid</Text>;
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 24, backgroundColor: '#fff' } });
