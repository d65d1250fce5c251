import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { RentApi } from '../../../src/rent/core/api';
import { ask, endingOf, go, tell } from '../../../src/rent/core/endings';
import { useRentNavigation } from '../../../src/rent/core/navigation';
import type { KalvoTransfer, UpiPayment } from '../../../src/rent/core/transfers';
import { ChainLoader, useChain } from '../../../src/rent/core/useChain';
import { ActionButton } from '../../../src/rent/kit/ActionButton';
import { RevampAmountInput } from '../../../src/rent/kit/fields';
import { RevampHeader } from '../../../src/rent/kit/headers';
import { OtpSheet } from '../../../src/rent/kit/otpSheets';
import { RentPage } from '../../../src/rent/kit/pages';

/** Payments as the screens make them: a press, a question or a password, a request, an outcome. */
function Payment() {
  const chain = useChain();
  const { open } = useRentNavigation();
  const [isAsking, setAsking] = useState(false);
  const paid = () => go(() => open('PayConfirmation'));
  const lost = () => tell('Check your account', 'The payment may have gone through.');

  function pay() {
    chain.start(async () =>
      endingOf(await RentApi.makeUpiPayment({ amount: 28_500 } as UpiPayment), {
        done: paid,
        codes: { 120: () => ask('Add the payee?', '', [{ text: 'Yes', onPress: pay }]) },
        refused: ({ text }) => tell('Failure', text),
        unanswered: lost,
      }),
    );
  }

  function askPassword() {
    chain.start(async () =>
      endingOf(await RentApi.generateOtp({}), {
        done: () => go(() => setAsking(true)),
        refused: ({ text }) => tell('Failure', text),
        unanswered: () => tell('Failure', 'Please try after sometime.'),
      }),
    );
  }

  function transfer(otpValue: string) {
    chain.start(async () => {
      setAsking(false);
      return endingOf(await RentApi.makeKalvoTransfer({ otpValue } as KalvoTransfer), {
        done: paid,
        refused: ({ text }) => tell('Failure', text),
        unanswered: lost,
      });
    });
  }

  return (
    <RentPage
      header={<RevampHeader title="Pay Rent" />}
      footer={<ActionButton chevron title="Pay" onPress={pay} />}
    >
      <RevampAmountInput config={{ label: 'Amount', regexp: /^\d+$/ }} value="28500" />
      <ActionButton title="Pay with a password" onPress={askPassword} />
      <OtpSheet
        visible={isAsking}
        onOtpEntered={transfer}
        resendOtp={askPassword}
        close={() => setAsking(false)}
      />
    </RentPage>
  );
}

const Stack = createStackNavigator();

export default function RentChains() {
  return (
    <ChainLoader>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Payment" component={Payment} />
          <Stack.Screen name="PayConfirmation" component={Paid} />
        </Stack.Navigator>
      </NavigationContainer>
    </ChainLoader>
  );
}

function Paid() {
  return <Text style={styles.page}>Paid</Text>;
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 24, backgroundColor: '#fff' } });
