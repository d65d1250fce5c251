/*
 * Lets a tester start a purchase from several situations, each a button built from the places
 * table. The page first starts a session and selects a client, then Funds finds a fund, asks for
 * its order rules, opens the invest sheet and takes the resulting lines to checkout. The work of a
 * press runs inside order.press, and order.dialogs must stay rendered because the messages of the
 * flow are shown by the same order object.
 */
import { useState } from 'react';
import type { Investment } from '../../../src/funds/buying/invest/InvestSheet';
import type { Method } from '../../../src/funds/buying/invest/investChoice';
import { useInvestSheet } from '../../../src/funds/buying/invest/useInvestSheet';
import { buyingScreens } from '../../../src/funds/buying/screens';
import { fetchSIPOrderValidation } from '../../../src/funds/core/services/schemes';
import { startSession } from '../../../src/funds/core/startSession';
import { selectClientCode } from '../../../src/funds/core/store/actions';
import { store } from '../../../src/funds/core/store/store';
import { Button } from '../../../src/funds/kit/Button';
import { loadClientData } from '../../../src/funds/navigation/clientData';
import { useSaveOrder } from '../../../src/funds/ordering/useSaveOrder';
import { startProps } from '../../host/starts/Zelmarquin';
import { start } from '../../phone/start';
import { fundsCustomer } from '../../servers/funds/customers';
import { schemesAt } from '../../servers/funds/schemes';
import { FundsPage } from '../fundsPage';

/**
 * The figures belong together: 7667.5134 units at 24.03 come to about 184,250.35, which matches
 * CurrentValue to about 0.01.
 */
const holding = { CurrentValue: 184_250.36, LatestNAV: 24.03, CurrentUnits: 7667.5134 };
const foliosIn = () => ['9100340/28', '9100341/11'].map(folio => ({ label: folio, value: folio }));

/** The first fund of a category, and how the customer came to it. Each has other rules for purchases. */
const places: Record<string, Partial<Investment> & { category: string; invType?: Method }> = {
  'Large cap': { category: 'Large cap', eventAction: 'equity', foliosIn },
  'Mid cap': { category: 'Mid cap' },
  'Small cap': { category: 'Small cap' },
  Dividends: { category: 'Multi cap', isBalanced: true },
  'Without SIP': { category: 'Liquid' },
  'New offer': { category: 'NFO' },
  'Invest more': {
    category: 'Large cap',
    invType: 'SIP',
    portfolioDetails: holding,
    foliosIn,
    isMYMF: true,
    eventCategory: 'MY_MF_Invest_More_via',
  },
};

/** Opens the invest sheet as lists of funds do. */
export default function FundsInvestPage() {
  // Used as an initialiser, not for state: it runs during the first render, before Funds and its
  // hooks, so they find the session and client in place. An effect would run after the children
  // had rendered.
  useState(enterAsCustomer);
  return (
    <FundsPage title="Invest" screens={buyingScreens}>
      <Funds />
    </FundsPage>
  );
}

/**
 * The order matters: the session is started first, then the client is put in the store, then that
 * client's data is loaded. A customer without clients gets a session and nothing more.
 */
function enterAsCustomer() {
  startSession(startProps(start.choice));
  const [client] = fundsCustomer(start.choice.customer).clients;
  if (!client) return;
  store.dispatch(selectClientCode(client));
  loadClientData(client);
}

function Funds() {
  const order = useSaveOrder();
  const invest = useInvestSheet(order);

  // The category and invType are taken out of the place; what is left goes to the invest sheet
  // unchanged.
  const buy = ({ category, invType, ...place }: (typeof places)[string]) =>
    order.press(async () => {
      // Takes the first scheme of the category as of the moment of the press. Without one the
      // press ends silently.
      const fund = schemesAt(new Date()).find(one => one.SchemeCategory === category);
      if (!fund) return;
      const rules = await order.ask(fetchSIPOrderValidation(fund.SchemeCode));
      if (rules.ended !== 'done') return order.tell(rules.text);
      // For an NFO the rules are still asked for, and a failure still stops the press, but their
      // content is not merged.
      const offer = category === 'NFO' ? {} : rules.result;
      // Later spreads win: the fund's own fields override equal names in the rules, and invType
      // overrides both. It is 'SIP' for 'Invest more' and undefined for the other places.
      const lines = await invest({ selectedFund: { ...offer, ...fund, invType }, ...place });
      // Closing the sheet without lines skips the checkout.
      if (lines) await order.checkOut(lines);
    });

  return (
    <>
      {Object.entries(places).map(([label, place]) => (
        <Button key={label} label={label} type="light" onPress={() => buy(place)} />
      ))}
      {order.dialogs}
    </>
  );
}
