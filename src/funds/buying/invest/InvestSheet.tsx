import { useEffect, useMemo, useState } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';
import { useLock } from '../../../common/useLock';
import { formatOneDecimal, typedAmount } from '../../core/amounts';
import { dividendChoices } from '../../core/dividends';
import { earliestStart } from '../../core/orderDays';
import { cartLine, directOrder, type SaveOrderItem } from '../../core/orderLines';
import { PERPETUAL } from '../../core/planTerms';
import type { FolioRecord, PortfolioHolding } from '../../core/records';
import { store, useMfSelector } from '../../core/store/store';
import { usePortfolio } from '../../core/usePortfolio';
import { AlertModal } from '../../kit/AlertModal';
import { Box, Text } from '../../kit/base';
import { ChoiceChip } from '../../kit/ChoiceChip';
import { DateField } from '../../kit/DateField';
import { DropdownInput } from '../../kit/forms';
import { SheetHeader } from '../../kit/SheetHeader';
import { MissingPart } from '../../kit/status';
import { DividendChoice } from '../../ordering/DividendChoice';
import { sayAdded, useAddToCart } from '../../ordering/useAddToCart';
import { AmountPanel } from './AmountPanel';
import {
  amountFault,
  atFrequency,
  firstChoice,
  type InvestedFund,
  instalmentChoices,
  type Method,
  methods,
  offeredMethods,
  purchased,
  termsOf,
} from './investChoice';
import {
  type InvestButton,
  type InvestOrigin,
  reportButton,
  reportChoice,
  reportLanding,
} from './investEvents';

interface FolioChoice {
  label: string;
  value: string;
}

export interface Investment extends InvestOrigin {
  selectedFund: InvestedFund;
  /** What the customer holds of the fund, where they invest more. */
  portfolioDetails?: Pick<FolioRecord, 'CurrentValue' | 'LatestNAV' | 'CurrentUnits'>;
  /** Which folios of what the client holds can take the purchase. A new one is always offered. */
  foliosIn?: (held: PortfolioHolding[]) => FolioChoice[];
}

/** How the sheet ended. Without any of these it was closed, or the purchase went into the cart. */
export interface InvestOutcome {
  refusal?: string;
  /** The cart had lines: the purchase went there, and the customer goes on in the cart. */
  goesToCart?: boolean;
  /** To be ordered at once. */
  lines?: SaveOrderItem[];
}

const newFolio: FolioChoice = { label: 'New Folio', value: '' };

/** Sets up the purchase of one fund. `useInvestSheet` shows it. */
export function InvestSheet({
  isModalVisible,
  onEnd,
  selectedFund: fund,
  portfolioDetails,
  foliosIn,
  ...origin
}: Investment & { isModalVisible: boolean; onEnd: (outcome: InvestOutcome) => void }) {
  const { height } = useWindowDimensions();
  const { run: press, isBusy } = useLock();
  const { add, isLoading } = useAddToCart();
  const client = useMfSelector(state => state.user.clientCode);
  const { portfolio, isAwaited, reload } = usePortfolio();
  const earliest = earliestStart(client, fund.NFOISSUECLOSURE);
  const [choice, setChoice] = useState(() =>
    firstChoice(fund, fund.invType ?? (fund.SIPAllowed ? 'SIP' : 'Lumpsum'), earliest),
  );
  const [folio, setFolio] = useState(newFolio);
  const [dividend, setDividend] = useState(dividendChoices(fund)[0]);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const [pressed, setPressed] = useState<InvestButton>();

  const { method, terms, amount } = choice;
  const isPlan = method !== 'Lumpsum';
  const fault = amountFault(choice, fund);
  const cannotInvest = Boolean(fault) || isLoading || (isPlan && !choice.start);
  const instalments = useMemo(
    () => instalmentChoices(terms.leastInstalments),
    [terms.leastInstalments],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every opening
  useEffect(() => reportLanding('sip', origin), []);

  const report = (what: string) => reportChoice(what, fund.SCM_SCHEME_NAME, origin);

  function chooseMethod(name: string) {
    const next = name as Method;
    reportLanding(next, origin);
    // Who taps on what is chosen keeps the rest of his choice.
    if (next !== method) setChoice(firstChoice(fund, next, earliest));
    report(next.toLowerCase());
  }

  function changeAmount(text: string) {
    const next = typedAmount(text);
    setChoice({ ...choice, amount: next });
    report(next);
  }

  const invest = (button: InvestButton) =>
    press(async () => {
      Keyboard.dismiss();
      setPressed(button);
      reportButton(button, { fund: fund.SCM_SCHEME_NAME, method, amount }, origin);
      onEnd(await outcomeOf(button));
      // The sheet goes: a finger that is on a button already starts nothing more.
      await new Promise(() => {});
    });

  async function outcomeOf(button: InvestButton): Promise<InvestOutcome> {
    const details = { folio: folio.value, dividendOption: dividend?.value };
    const line = cartLine(purchased(fund, choice, { amount: Number(amount), ...details }));
    // By the cart that the program has: a purchase waits for nothing.
    if (button === 'buyNow' && store.getState().cart.cartItems.length === 0) {
      const bought = purchased(fund, choice, { amount: String(Number(amount)), ...details });
      return { lines: [directOrder(bought)] };
    }
    const answer = await add(line);
    if (answer.ended !== 'done') return { refusal: answer.text };
    if (button === 'addToCart') sayAdded();
    return { goesToCart: button === 'buyNow' };
  }

  /** Not while a purchase is on its way into the cart: the customer learns what becomes of it. */
  const close = () => !isBusy && onEnd({});

  return (
    <AlertModal
      isModalVisible={isModalVisible}
      title={fund.SCM_SCHEME_NAME}
      customHeader={<SheetHeader title={fund.SCM_SCHEME_NAME} onPress={close} />}
      position="bottom"
      maxHeight={height * 0.8}
      backButtonEnabled
      onCloseModal={close}
      multipleBtns
      leftBtnLabel="Add to Cart"
      leftBtnDisabled={cannotInvest}
      leftBtnLoading={isLoading && pressed === 'addToCart'}
      onLeftBtnPress={() => invest('addToCart')}
      btnLabel="Buy Now"
      btnDisabled={cannotInvest}
      btnLoading={isLoading && pressed === 'buyNow'}
      onBtnPress={() => invest('buyNow')}
      isCalendarVisible={isCalendarOpen}
      minDate={earliest}
      selectedStartDate={choice.start}
      enabledDates={terms.days}
      onDateSelect={start => setChoice({ ...choice, start })}
      onCalendarClose={() => setIsCalendarOpen(false)}
    >
      {/* What was pressed is what goes out: it stays as it is seen. */}
      <Box gap={16} style={{ pointerEvents: isBusy ? 'none' : 'auto' }}>
        {fund.invType ? (
          <HoldingFacts holding={portfolioDetails} />
        ) : (
          <MethodChoice offered={offeredMethods(fund)} chosen={method} onChoose={chooseMethod} />
        )}
        {isPlan && (
          <DropdownInput
            topLabel="Frequency"
            containerStyle={flush}
            items={termsOf(fund, method)}
            value={terms}
            onSelectItem={next => {
              setChoice(atFrequency(choice, next, earliest));
              report(next.label);
            }}
          />
        )}
        <AmountPanel
          amount={amount}
          terms={terms}
          fault={fault}
          onChange={changeAmount}
          onFocus={() => setChoice({ ...choice, amount: '' })}
          onBlur={() => report(amount)}
        />
        <DropdownInput
          topLabel="Folio Number"
          containerStyle={flush}
          items={[newFolio, ...(foliosIn?.(portfolio?.Portfoliodetails ?? []) ?? [])]}
          value={folio}
          onSelectItem={next => {
            setFolio(next);
            // Its number is the customer's account at the fund house, and none of a tracker's business.
            report(next.value ? 'Existing Folio' : next.label);
          }}
        />
        {foliosIn && !portfolio && (
          <MissingPart
            isAwaited={isAwaited}
            message="Your folios could not be loaded."
            onRetry={reload}
          />
        )}
        {isPlan && (
          <Box flexDirection="row" gap="m">
            <Box flex={1}>
              <DropdownInput
                topLabel="No. of Instalments"
                bottomLabel={
                  choice.instalments === PERPETUAL.value
                    ? `Tenure of ${method} will be 999`
                    : undefined
                }
                items={instalments}
                value={instalments.find(({ value }) => value === choice.instalments)}
                onSelectItem={next => {
                  setChoice({ ...choice, instalments: next.value });
                  report(next.label);
                }}
              />
            </Box>
            <Box flex={1}>
              <DateField
                topLabel="Start Date"
                date={choice.start}
                openCalender={() => setIsCalendarOpen(true)}
              />
            </Box>
          </Box>
        )}
        <DividendChoice
          fund={fund}
          chosen={dividend}
          onChoose={option => {
            setDividend(option);
            report(option.label);
          }}
        />
      </Box>
    </AlertModal>
  );
}

const flush = { marginBottom: 0 } as const;

function MethodChoice({
  offered,
  chosen,
  onChoose,
}: {
  offered: Method[];
  chosen: Method;
  onChoose: (name: string) => void;
}) {
  const { title, description } = methods[chosen];
  return (
    <Box gap="s">
      <Text variant="cardHeaderLarge">Select The Method of Investment</Text>
      <Box role="radiogroup" flexDirection="row" gap="s">
        {offered.map(name => (
          <ChoiceChip key={name} name={name} selectedItem={chosen} onSelectItem={onChoose} />
        ))}
      </Box>
      <Text variant="smallLight">
        {title} - {description}
      </Text>
    </Box>
  );
}

function HoldingFacts({ holding }: { holding: Investment['portfolioDetails'] }) {
  const facts = [
    { label: 'Current Value', value: holding?.CurrentValue },
    { label: 'Current NAV', value: holding?.LatestNAV },
    { label: 'Total Units', value: holding?.CurrentUnits },
  ];
  return (
    <Box flexDirection="row">
      {facts.map(({ label, value }) => (
        <Box key={label} flex={1} alignItems="center">
          <Text variant="text18">{formatOneDecimal(value)}</Text>
          <Text variant="smallText">{label}</Text>
        </Box>
      ))}
    </Box>
  );
}
