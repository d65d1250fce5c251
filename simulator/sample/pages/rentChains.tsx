import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../src/common/ScrollArea';
import { RentApi } from '../../../src/rent/core/api';
import { signIn } from '../../../src/rent/core/authentication';
import { next } from '../../../src/rent/core/chain';
import { reloadDashboard } from '../../../src/rent/core/dashboard';
import { ask, go, invalid, quiet, tell } from '../../../src/rent/core/endings';
import {
  businessSession,
  isHarlune,
  rentServiceCodes,
  retailIds,
} from '../../../src/rent/core/hostApp';
import { leaveToHost, sessionEnd, startSessionTimer } from '../../../src/rent/core/keeper';
import { useRentNavigation } from '../../../src/rent/core/navigation';
import { KELMOTP } from '../../../src/rent/core/payee';
import { rentKitColors } from '../../../src/rent/core/theme';
import {
  ownUpiAddressesIn,
  ownUpiAddressesRequest,
  upiAddressOf,
} from '../../../src/rent/core/upi';
import { ChainLoader, useChain } from '../../../src/rent/core/useChain';
import { type FieldHandle, RevampAmountInput } from '../../../src/rent/kit/fields';
import { GradientHeader, RevampHeader } from '../../../src/rent/kit/headers';
import { RentPage } from '../../../src/rent/kit/pages';
import { usePassword } from '../../../src/rent/kit/usePassword';
import { Button } from '../../../src/shell/kit/Button';
import { Card } from '../../../src/shell/kit/Card';
import { Fact } from '../../../src/shell/kit/Fact';
import { KitColorsContext } from '../../../src/shell/kit/look';
import { setAccounts } from '../../../src/shell/setAccounts';
import { startProps } from '../../host/starts/QorviIrt';
import { start } from '../../phone/start';

const later = 'Please try after sometime.';
const landlord = { name: 'Suresh Kulkarni', vpa: 'suresh.k@okpay', accNo: '309811227744' };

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
  const amount = useRef<FieldHandle>(null);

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
    const isValid = amount.current?.isValidInput();
    const fault = isValid ? undefined : 'Please Enter valid rent amount.';
    return invalid(fault, () => page.current?.showFirstFault());
  }

  function pay() {
    chain.start({
      check,
      send: () =>
        RentApi.makeUpiPayment({
          ...retailIds(rentServiceCodes.upiPayment),
          amount: amount.current?.getValue() ?? '',
          payerVirtualAddr: upiAddressOf(ownAddress),
          payeeVirtualAddr: landlord.vpa,
        }),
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
        RentApi.makeKalvoTransfer({
          ...businessSession(),
          appName: 'RENTAL',
          amount: amount.current?.getValue() ?? '',
          fromAccount: '50200087654321',
          toAccount: 'L-P1001',
          payeeAccNum: landlord.accNo,
          payeeName: landlord.name,
          payementRemark: '',
          txnType: 'IFS',
          otpType: KELMOTP,
          otpValue,
        }),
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
      <RevampAmountInput
        ref={amount}
        config={{ label: 'Amount', regexp: /^[1-9]\d*$/, errorMsg: 'Not an amount' }}
        value="28500"
      />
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
            <Stack.Screen name="PayConfirmation">{() => <Result text="Paid" />}</Stack.Screen>
            <Stack.Screen name="userDashboard">{() => <Result text="Dashboard" />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ChainLoader>
    </KitColorsContext>
  );
}

function Result({ text }: { text: string }) {
  const { back } = useRentNavigation();
  return (
    <RentPage header={<GradientHeader title="Result" onBackPress={back} />}>
      <Card title={text}>
        <Fact name="Landlord" value={landlord.name} />
      </Card>
    </RentPage>
  );
}
