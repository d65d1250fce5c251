/*
 * Lists accounts as radio buttons and shows the balance under the selected one. useBalances asks
 * for the balances of all accounts together, and a spinner stands in for the list until each has
 * an answer. A failed request counts as an answer without a balance, so it doesn't hold up the
 * list. The choice itself is kept by the caller.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { formatAmount } from '../core/amounts';
import type { DebitAccount } from '../core/records';
import { fetchBankBalance } from '../core/services/clients';
import { useBank } from '../core/useBank';
import { Box, Text, useMfTheme } from './base';
import { RadioRow } from './forms';

interface BankAccountRadioListProps {
  data: DebitAccount[];
  selectedRadioObj?: DebitAccount | null;
  /**
   * The account handed over is built anew from its number and the fetched balance; other fields of
   * the entry in data are not passed on.
   */
  onSelectRadio: (index: number, account: DebitAccount, balance: DebitAccount['balance']) => void;
  half?: boolean;
  separator?: boolean;
}

type Balances = Record<string, DebitAccount['balance']>;

/** The accounts that can pay, with the balance of the chosen one. */
export function BankAccountRadioList({
  data,
  selectedRadioObj,
  onSelectRadio,
  half,
  separator,
}: BankAccountRadioListProps) {
  const { colors } = useMfTheme();
  const balances = useBalances(data);
  if (!balances) {
    return (
      <Box height={50} paddingBottom="m" justifyContent="center">
        <ActivityIndicator color={colors.primary} />
      </Box>
    );
  }
  return (
    <Box role="radiogroup" flexDirection={half ? 'row' : 'column'} justifyContent="space-between">
      {data.map(({ acctNo }, index) => {
        const balance = balances[acctNo];
        const isSelected = acctNo === selectedRadioObj?.acctNo;
        // An amount that comes out empty reads "Unable to fetch".
        const amount = formatAmount(balance);
        return (
          <RadioRow
            key={acctNo}
            selected={isSelected}
            onPress={() => onSelectRadio(index, { acctNo, balance }, balance)}
            separator={separator && index < data.length - 1}
          >
            <Text variant="text18" color={isSelected ? 'primary' : 'text'}>
              {acctNo}
            </Text>
            {isSelected && (
              <Text variant="smallText">
                {`Available Balance : ${amount ? `₹${amount}` : 'Unable to fetch'}`}
              </Text>
            )}
          </RadioRow>
        );
      })}
    </Box>
  );
}

/** All balances at once; nothing until the last answer is there. */
function useBalances(accounts: DebitAccount[]): Balances | undefined {
  const { ask } = useBank();
  const [balances, setBalances] = useState<Balances>({});

  // Accounts are compared by identity: a new array with the same entries asks again. New answers
  // are merged into the known ones.
  useEffect(() => {
    ask(Promise.all(accounts.map(balanceOf))).then(answers =>
      setBalances(known => ({ ...known, ...Object.fromEntries(answers) })),
    );
  }, [ask, accounts]);

  // Looks for the key and not the value, since a failed request is stored as undefined. An empty
  // list is ready at once.
  return accounts.every(({ acctNo }) => acctNo in balances) ? balances : undefined;
}

async function balanceOf({ acctNo }: DebitAccount): Promise<[string, DebitAccount['balance']]> {
  const answer = await fetchBankBalance(acctNo);
  return [acctNo, answer.ended === 'done' ? answer.result : undefined];
}
