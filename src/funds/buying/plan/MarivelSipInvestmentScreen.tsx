import { useState } from 'react';
import { addMonths, type Day, dayOf } from '../../../common/kolkata';
import { earliestStart, getFirstAvailableDate } from '../../core/orderDays';
import { cartLine, directOrder } from '../../core/orderLines';
import type { CartItem, SchemeRecord } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { Button } from '../../kit/Button';
import { Box } from '../../kit/base';
import { CalendarPicker } from '../../kit/CalendarPicker';
import { ScreenContainer } from '../../kit/frames';
import { ErrorView, OverlayLoader } from '../../kit/status';
import { LandingHeader } from '../../navigation/LandingHeader';
import type { FundScreenProps } from '../../navigation/routes';
import { joinsCart } from '../../ordering/joinsCart';
import { useAddToCart } from '../../ordering/useAddToCart';
import { useSaveOrder } from '../../ordering/useSaveOrder';
import { AmountStep } from './AmountStep';
import { FundStep } from './FundStep';
import { MarivelSipReview } from './MarivelSipReview';
import {
  type IncomePlan,
  isInCart,
  monthlyStartDays,
  planAmountFault,
  planAmounts,
  planPurchase,
  USUAL_TENURE,
} from './planRules';
import { TenureStep } from './TenureStep';
import { usePlanFunds } from './usePlanFunds';

/** A SIP can't be planned further ahead. */
const MONTHS_AHEAD = 2;

/** Sets up the branded SIP in four steps, and orders it. */
export function MarivelSipInvestmentScreen({
  navigation,
}: FundScreenProps<'MarivelSipInvestment'>) {
  const order = useSaveOrder();
  const { put, tell } = order;
  const { add, isLoading: isAdding } = useAddToCart();
  const { sipFunds, incomeFunds, isLoading, reload } = usePlanFunds(order);
  const client = useMfSelector(state => state.user.clientCode);
  const earliest = earliestStart(client);
  const [amount, setAmount] = useState(String(planAmounts[0]));
  const [tenure, setTenure] = useState(USUAL_TENURE);
  const [sipFund = sipFunds[0], setSipFund] = useState<SchemeRecord>();
  const [incomeFund = incomeFunds[0], setIncomeFund] = useState<SchemeRecord>();
  const [chosenDays, setChosenDays] = useState<Record<string, Day>>({});

  const startOf = (fund: SchemeRecord) =>
    chosenDays[fund.SchemeCode] ?? getFirstAvailableDate(monthlyStartDays(fund), earliest);
  const start = sipFund && startOf(sipFund);
  const fault = planAmountFault(amount);
  const plan: IncomePlan | undefined =
    sipFund && start && incomeFund ? { sipFund, start, incomeFund, amount, tenure } : undefined;

  async function chooseDay(fund: SchemeRecord) {
    const day = await put<Day | undefined>((answer, isOpen) => (
      <CalendarPicker
        isModalVisible={isOpen}
        minDate={earliest}
        maxDate={addMonths(dayOf(), MONTHS_AHEAD)}
        selectedStartDate={startOf(fund)}
        enabledDates={monthlyStartDays(fund)}
        onDateSelect={answer}
        onClose={() => answer(undefined)}
      />
    ));
    if (day) setChosenDays(days => ({ ...days, [fund.SchemeCode]: day }));
  }

  const invest = (reviewed: IncomePlan) =>
    order.press(async () => {
      const isSure = await put<boolean>((answer, isOpen) => (
        <MarivelSipReview
          visible={isOpen}
          plan={reviewed}
          onCloseModal={() => answer(false)}
          onSubmit={() => answer(true)}
        />
      ));
      if (!isSure) return;
      const purchase = planPurchase(reviewed);
      const isIn = (cart: CartItem[]) => isInCart(cart, reviewed);
      const joins = await order.ask(joinsCart({ isIn, text: 'Already added in cart' }));
      if (joins.ended !== 'done') return tell(joins.text);
      if (!joins.result) {
        if (await order.confirmCutOff()) await order.checkOut([directOrder(purchase)]);
        return;
      }
      const answer = await add(cartLine(purchase));
      if (answer.ended !== 'done') return tell(answer.text);
      navigation.navigate('Cart');
    });

  const openFacts = ({ Amficode }: SchemeRecord) =>
    navigation.navigate('FundFactSheet', { amfiCode: Amficode });

  const isEmpty = sipFunds.length === 0 || incomeFunds.length === 0;
  return (
    <ScreenContainer
      ownScroll={isEmpty}
      isBusy={isAdding || order.isBusy}
      header={<LandingHeader onPressLeftIcon={navigation.goBack} />}
      innerBodystyle={{ paddingHorizontal: 20 }}
      footer={
        !isEmpty && (
          <Box paddingHorizontal="m" paddingVertical="s">
            <Button
              marivelSip
              label="INVEST NOW"
              disabled={!plan || Boolean(fault)}
              onPress={() => plan && invest(plan)}
            />
          </Box>
        )
      }
    >
      {isEmpty && !isLoading && <ErrorView onRetry={reload} />}
      {!isEmpty && (
        <>
          <AmountStep amount={amount} fault={fault} onChange={setAmount} />
          <TenureStep tenure={tenure} amount={amount} onChange={setTenure} />
          <FundStep
            step={3}
            title="Your SIP Fund:"
            funds={sipFunds}
            chosen={sipFund}
            onChoose={setSipFund}
            startOf={startOf}
            onOpenCalendar={chooseDay}
            onLearnMore={openFacts}
          />
          <FundStep
            step={4}
            title="The fund from which you will receive monthly income:"
            funds={incomeFunds}
            chosen={incomeFund}
            onChoose={setIncomeFund}
            onLearnMore={openFacts}
          />
        </>
      )}
      <OverlayLoader isLoading={isLoading} isGrayBG />
      {order.dialogs}
    </ScreenContainer>
  );
}
