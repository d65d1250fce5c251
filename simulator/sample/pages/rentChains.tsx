import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../src/common/ScrollArea';
import { RentApi } from '../../../src/rent/core/api';
import { signIn } from '../../../src/rent/core/authentication';
import { next } from '../../../src/rent/core/chain';
import { reloadDashboard } from '../../../src/rent/core/dashboard';
import { ask, go, invalid, quiet, tell } from '../../../src/rent/core/endings';
import { isHarlune } from '../../../src/rent/core/hostApp';
import { leaveToHost, sessionEnd, startSessionTimer } from '../../../src/rent/core/keeper';
import { useRentNavigation } from '../../../src/rent/core/navigation';
import { rentKitColors } from '../../../src/rent/core/theme';
import { kalvoTransfer } from '../../../src/rent/core/transfers';
import {
  ownUpiAddressesIn,
  ownUpiAddressesRequest,
  retailUpiPayment,
  upiAddressRules,
} from '../../../src/rent/core/upi';
import { ChainLoader, useChain } from '../../../src/rent/core/useChain';
import { RevampAmountInput } from '../../../src/rent/kit/fields';
import { isValidText } from '../../../src/rent/kit/fields/inputConfig';
import { GradientHeader, RevampHeader } from '../../../src/rent/kit/headers';
import { RentPage } from '../../../src/rent/kit/pages';
import { ResultPage } from '../../../src/rent/kit/paymentPages';
import { UpiAddressField } from '../../../src/rent/kit/UpiAddressField';
import { usePassword } from '../../../src/rent/kit/usePassword';
import { Button } from '../../../src/shell/kit/Button';
import { Card } from '../../../src/shell/kit/Card';
import { Fact } from '../../../src/shell/kit/Fact';
import { KitColorsContext } from '../../../src/shell/kit/look';
import { setAccounts } from '../../../src/shell/setAccounts';
import { startProps } from '../../host/starts/QorviIrt';
import { start } from '../../phone/start';

const later = 'Please try after sometime.';
const amountField = { label: 'Amount', regexp: /^[1-9]\d*$/, errorMsg: 'Not an amount' };
const landlord = { name: 'Suresh Kulkarni', vpa: 'suresh.k@okpay' };
const payee = {
  accNum: '309811227744',
  accName: landlord.name,
  payeeListId: 'L-P1002',
  beneficiaryID: '',
};

/**
 * Payments as the screens make them: a press, a question or a password, the money, the new dashboard, the
 * outcome. The retail host pays by UPI, the business host (`from=KALVO`) with a password.
 */
function Payment() {
  const chain = useChain();
  const { open } = useRentNavigation();
  const [ownAddress, setOwnAddress] = useState('');
  const password = usePassword(chain);
  const page = useRef<ScrollAreaHandle>(null);
  const [amount, setAmount] = useState('28500');

  useEffect(() => {
    chain.load({
      send: () => RentApi.getUpiList(ownUpiAddressesRequest()),
      done: body => {
        setOwnAddress(ownUpiAddressesIn(body)[0] ?? '');
      },
      unanswered: quiet,
    });
  }, [chain]);

  function check() {
    const fault = isValidText(amount, amountField) ? undefined : 'Please Enter valid rent amount.';
    return invalid(fault, () => page.current?.showFirstFault());
  }

  function pay() {
    chain.start({
      check,
      send: () =>
        RentApi.makeUpiPayment(retailUpiPayment({ own: ownAddress, other: landlord.vpa, amount })),
      done: showPaid,
      codes: { 120: () => ask('Add the payee?', '', [{ text: 'Yes', onPress: pay }]) },
      refused: ({ bodyText }) => tell('Failure', bodyText),
      unconfirmed,
    });
  }

  const unconfirmed = {
    text: later,
    tell: (text: string) => tell('Failure', text, () => open('userDashboard')),
  };

  /** The money has moved: also without a new dashboard the payment was a success. */
  function showPaid() {
    const paid = () => go(() => open('PayConfirmation'));
    return next({ send: reloadDashboard, done: paid, unanswered: paid });
  }

  function payWithPassword() {
    const fault = check();
    chain.start(fault ?? password.ask(transfer));
  }

  function transfer(otpValue: string) {
    return next({
      send: () =>
        RentApi.makeKalvoTransfer(
          kalvoTransfer('IFS', { amount, fromAccount: '50200087654321', payee }, otpValue),
        ),
      done: showPaid,
      refused: ({ text }) => tell('Failure', text),
      unconfirmed,
    });
  }

  return (
    <RentPage
      ref={page}
      header={<RevampHeader title="Pay Rent" onBackPress={leaveToHost} />}
      footer={
        <Button icon="chevronRight" title="Pay" onPress={isHarlune() ? pay : payWithPassword} />
      }
    >
      <RevampAmountInput config={amountField} value={amount} onChangeText={setAmount} />
      {password.sheet}
    </RentPage>
  );
}

const Stack = createStackNavigator();

/** Begins like the feature itself: with a customer who is signed in. */
export default function RentChains() {
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => {
    setAccounts(startProps(start.choice));
    startSessionTimer();
    signIn().then(() => setSignedIn(true));
    return sessionEnd();
  }, []);
  if (!isSignedIn) return null;

  return (
    <KitColorsContext value={rentKitColors}>
      <ChainLoader>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Payment" component={Payment} />
            <Stack.Screen name="PayConfirmation">{() => <Paid />}</Stack.Screen>
            <Stack.Screen name="userDashboard">{() => <Dashboard />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ChainLoader>
    </KitColorsContext>
  );
}

function Paid() {
  const { open } = useRentNavigation();
  const facts = [['Landlord', landlord.name]] as const;
  return (
    <ResultPage headline="Paid" facts={facts} goHome={() => open('userDashboard')}>
      <OtherAddress />
    </ResultPage>
  );
}

function OtherAddress() {
  const config = { ...upiAddressRules, label: 'Pay another landlord', placeholder: 'VPA ID' };
  const [address, setAddress] = useState('nobody@nowhere');
  return (
    <UpiAddressField chain={useChain()} config={config} value={address} onChangeText={setAddress} />
  );
}

function Dashboard() {
  const { back } = useRentNavigation();
  return (
    <RentPage header={<GradientHeader title="Result" onBackPress={back} />}>
      <Card title="Dashboard">
        <Fact name="Landlord" value={landlord.name} />
      </Card>
    </RentPage>
  );
}
