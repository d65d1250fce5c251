import { useEffect, useRef, useState } from 'react';
import { adviceRequest } from '../../core/adviser';
import {
  fetchAdvisoryPortfolio,
  fetchModelPortfolio,
  withDividends,
} from '../../core/services/advice';
import { useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { usePortfolio } from '../../core/usePortfolio';
import { suggestedTotal } from './shares';
import {
  firstSuggestion,
  type Suggestion,
  type SuggestionKind,
  suggestedAmountFault,
  suggestionKinds,
} from './suggestions';

/** What a client who holds nothing is shown first. */
const FIRST_AMOUNT = '10000';

/** An amount, and what the adviser suggests for it. Each kind keeps its own while the other is shown. */
export function useSuggestions(kind: SuggestionKind, isShown: boolean) {
  const { ask, isBusy } = useBank();
  const client = useMfSelector(state => state.user.clientCode);
  const { portfolio, isAwaited, reload } = usePortfolio();
  const holdsNothing = portfolio?.Portfoliodetails.length === 0;
  const [amount, setAmount] = useState('');
  /** The amount that the list is for, or that is being asked for. */
  const [askedAmount, setAskedAmount] = useState('');
  const [fault, setFault] = useState<string>();
  const [list, setList] = useState<Suggestion[]>();
  const [unanswered, setUnanswered] = useState<'risk profile' | 'advice'>();
  const hasBegun = useRef(false);
  const lastRequest = useRef(0);

  /** The total of the list is the amount from then on. */
  function show(next: Suggestion[]) {
    const total = String(suggestedTotal(next) || '');
    setList(next);
    setAmount(total);
    setAskedAmount(total);
    setFault(undefined);
  }

  /** Of several requests under way, the last one counts. */
  async function load(wanted: string) {
    if (!client) return;
    setAskedAmount(wanted);
    lastRequest.current += 1;
    const request = lastRequest.current;
    const answer = await ask(fetchSuggestions(kind, Number(wanted), holdsNothing));
    if (request !== lastRequest.current) return;
    if (answer?.ended === 'done') show(answer.result.map(firstSuggestion(client)));
    else setUnanswered(answer ? 'advice' : 'risk profile');
  }

  function take(wanted: string) {
    setAmount(wanted);
    setFault(undefined);
    if (wanted !== askedAmount) load(wanted);
  }

  function leaveField() {
    const found = suggestedAmountFault(kind, amount);
    setFault(found);
    if (!found && Number(amount) !== Number(askedAmount)) load(amount);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the kind is first shown and the holdings are known
  useEffect(() => {
    if (!isShown || !portfolio || hasBegun.current) return;
    hasBegun.current = true;
    if (holdsNothing) take(FIRST_AMOUNT);
  }, [isShown, portfolio]);

  return {
    kind,
    amount,
    fault,
    list,
    /** What could not be had: the advice, or what it is made for. */
    missing: portfolio || isAwaited ? unanswered : 'portfolio',
    retry() {
      if (!portfolio) return reload();
      setUnanswered(undefined);
      load(askedAmount);
    },
    isLoading: isBusy || isAwaited,
    /** What stands on the page is what would be ordered. */
    isSettled: !isBusy && !fault && Number(amount) === Number(askedAmount),
    type(text: string) {
      setAmount(text);
      setFault(undefined);
    },
    leaveField,
    take,
    show,
  };
}

export type Suggestions = ReturnType<typeof useSuggestions>;

/** Asks the adviser what suits the client's risk profile: nothing as long as that can't be loaded. */
export async function fetchSuggestions(
  kind: SuggestionKind,
  amount: number,
  holdsNothing: boolean,
) {
  const { goal, amountField, modelMinimum } = suggestionKinds[kind];
  const request = await adviceRequest();
  if (!request) return undefined;
  const advice = await (holdsNothing
    ? fetchModelPortfolio({
        ...request,
        Objective_Flag: '4',
        Investor_Changed_Amount: amount,
        Goal_Type: goal,
        Rebalance_Flag: amount < modelMinimum ? '1' : '0',
      })
    : fetchAdvisoryPortfolio({
        ...request,
        Type: '2',
        Bal_Flag: '0',
        CallType: '1',
        SubType: goal,
        [amountField]: amount,
      }));
  return advice.ended === 'done' ? withDividends(advice.result) : advice;
}
