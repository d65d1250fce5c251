import { useEffect, useState } from 'react';
import { Pressable, StatusBar } from 'react-native';
import { SvgXml } from 'react-native-svg';
import {
  triggerCleverTapEvent,
  triggerLandingGTMEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import { reloadCart } from '../../core/services/cart';
import { endDeclaring, nameRegistered, setOrdering } from '../../core/store/actions';
import { useMfDispatch, useMfSelector } from '../../core/store/store';
import { categoryOf, isBuy } from '../../core/transactionTypes';
import { AlertModal } from '../../kit/AlertModal';
import { Button } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { Disclaimer, SvgIcons } from '../../kit/icons';
import { palette } from '../../kit/theme';
import { returnToTab } from '../../navigation/enter';
import type { FundScreenProps } from '../../navigation/routes';
import { GroupedLines } from '../../ordering/GroupedLines';
import { isPlaced, outcomeOf } from '../../ordering/orderStatus';
import { KycNotice } from './KycNotice';
import { OrderResultCard } from './OrderResultCard';
import { DISCLAIMER } from './texts';
import { whatFollows } from './whatFollows';

const headlines = {
  placed: { title: 'Transaction Successful', picture: SvgIcons.txnSuccess },
  refused: { title: 'Transaction Failed', picture: SvgIcons.txnFail },
  unknown: { title: 'Transaction Not Confirmed', picture: SvgIcons.txnUnknown },
};

/** What became of an order. The only way from here is home: the navigator refuses to go back. */
export function CartOrderStatusScreen({
  navigation,
  route: { params },
}: FundScreenProps<'CartOrderStatus'>) {
  const lines = params?.orderStatus ?? [];
  const dispatch = useMfDispatch();
  const client = useMfSelector(state => state.user.clientCode);
  const nominees = useMfSelector(state => state.fatca.nominee.existingNomineeDetails);
  const [isReading, setIsReading] = useState(false);
  const outcomes = lines.map(outcomeOf);
  // While nobody knows of one line, nothing is said of the whole.
  const whole = (['unknown', 'refused'] as const).find(one => outcomes.includes(one)) ?? 'placed';
  const { title, picture } = headlines[whole];
  const account = lines.find(line => line.BankAccountNumber)?.BankAccountNumber;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the order that the page opened with
  useEffect(() => {
    triggerCleverTapEvent({ eventname: 'MF Investment Success' });
    for (const category of ['Buy', 'Sell', 'Switch']) {
      if (!lines.some(line => categoryOf(line) === category)) continue;
      triggerCleverTapEvent({ eventname: `MF Investment Success ${category}` });
    }
    reportOpening(whole === 'placed' ? 'success' : 'failure');
    // The next order starts with the registered nominees.
    dispatch(nameRegistered(nominees));
    // Every purchase takes along what the customer has declared.
    if (lines.some(line => isBuy(line) && isPlaced(line))) dispatch(endDeclaring());
    return () => void dispatch(setOrdering(false));
  }, []);

  function readDisclaimer() {
    setIsReading(true);
    reportOpening('disclaimer');
  }

  function goHome() {
    triggerScreenGTMEvent('MF_transaction_successful', { eventAction: 'Go_to_dashboard' });
    reloadCart();
    returnToTab(navigation, 'HomeScreen');
  }

  return (
    <ScreenContainer footer={<Button label="Go To Dashboard" onPress={goHome} />}>
      <StatusBar barStyle="dark-content" backgroundColor={palette.white} />
      <Box alignItems="center" paddingVertical="m" paddingHorizontal="s" gap="s">
        <SvgXml xml={picture} width={120} height={120} />
        <Text role="heading" variant="text22Bold" textAlign="center">
          {title}
        </Text>
        <Text variant="cardHeaderLarge" textAlign="center">
          {whatFollows(lines, client)}
        </Text>
        {account && (
          <Box alignItems="center" marginTop="s">
            <Text variant="smallLight">Debit Account</Text>
            <Text variant="text14Bold">{account}</Text>
          </Box>
        )}
      </Box>
      <GroupedLines lines={lines}>
        {group => (
          <Card variant="regular">
            {group.lines.map((line, index) => (
              <Box
                // biome-ignore lint/suspicious/noArrayIndexKey: plans that were stopped have no reference, and the list stays
                key={index}
                {...(index > 0 && rule)}
              >
                <OrderResultCard line={line} />
              </Box>
            ))}
          </Card>
        )}
      </GroupedLines>
      <Pressable role="button" onPress={readDisclaimer} style={disclaimerRow}>
        <Disclaimer />
        <Text variant="cardHeaderLarge" color="primary">
          Disclaimer
        </Text>
      </Pressable>
      <AlertModal
        isModalVisible={isReading}
        title="Disclaimer"
        showDiscalimerIcon
        message={DISCLAIMER}
        msgTextAlign="justify"
        btnLabel="OK"
        onBtnPress={() => setIsReading(false)}
      />
      <KycNotice />
    </ScreenContainer>
  );
}

const rule = {
  borderTopWidth: 0.5,
  borderColor: 'border',
  marginTop: 'sm',
  paddingTop: 'sm',
} as const;

const disclaimerRow = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 6,
  minHeight: 44,
} as const;

const reportOpening = (what: string) => triggerLandingGTMEvent(`order_status_${what}_landing_page`);
