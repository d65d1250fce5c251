/*
 * Puts a menu on a holding and asks the bank what it may offer. Two requests go out together, each
 * answer is merged into one state, and holdingActions turns that state into entries, so the first
 * ones can show before the second answer is in. The choice goes up to the screen together with the
 * holding and the permissions.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useSteady } from '../../../common/useSteady';
import type { PortfolioHolding } from '../../core/records';
import { fetchAvailableTransactions } from '../../core/services/schemes';
import type { Answer } from '../../core/services/service';
import { fetchSystematicTransactions } from '../../core/services/systematic';
import { useBank } from '../../core/useBank';
import { Box } from '../../kit/base';
import { DotsMenu, MenuEntries } from '../../kit/DotsMenu';
import { MissingPart } from '../../kit/status';
import { type HoldingAction, type HoldingState, holdingActions } from './holdingActions';

export type OnHoldingAction = (
  action: HoldingAction,
  holding: PortfolioHolding,
  allowed: HoldingState['allowed'],
) => void;

/** What can be done with a holding, behind three dots. */
export const HoldingActionMenu = ({
  item,
  onItemClick,
}: {
  item: PortfolioHolding;
  onItemClick: OnHoldingAction;
}) => (
  <DotsMenu name={`Actions for ${item.SchemeName}`} longest={290}>
    {(close, opening) => (
      <Actions
        key={opening}
        schemeCode={item.SchemeCode}
        onChoose={(action, allowed) => {
          // The menu closes before the action starts, since the action may open a sheet or leave
          // the screen.
          close();
          onItemClick(action, item, allowed);
        }}
      />
    )}
  </DotsMenu>
);

/** Each opening asks the bank anew. */
function Actions({
  schemeCode,
  onChoose,
}: {
  schemeCode: string;
  onChoose: (action: HoldingAction, allowed: HoldingState['allowed']) => void;
}) {
  const { state, load } = useHoldingState(schemeCode);
  const actions = holdingActions(state);
  // Undefined means not answered yet. A null in allowed is an answer too: the request ended
  // without permissions.
  const isComplete = state.allowed !== undefined && state.hasPlans !== undefined;
  // Permissions are always waited for, plans only while there is nothing to list. If the
  // permissions yield no entry and the plans are still out, the spinner stays, because the plans
  // may yet add one.
  if (state.allowed === undefined || (actions.length === 0 && !isComplete)) {
    return <ActivityIndicator aria-label="Loading" style={{ height: 60 }} />;
  }
  // The text for an empty menu is left out when an answer was lost, for then it is not known that
  // nothing is allowed; only the retry shows.
  return (
    <>
      {(actions.length > 0 || !state.isLost) && (
        <MenuEntries
          actions={actions}
          onChoose={action => onChoose(action, state.allowed)}
          empty="No Transaction Allowed"
        />
      )}
      {state.isLost && (
        <Box padding="s">
          <MissingPart message="Not all transactions could be loaded." onRetry={load} />
        </Box>
      )}
    </>
  );
}

function useHoldingState(schemeCode: string) {
  const { ask } = useBank();
  const [state, setState] = useState<HoldingState>({});

  // The effect below depends on load, so it must stay the same function between renders. A new one
  // each time would clear the state and ask the bank without end.
  const load = useSteady(() => {
    setState({});
    // The answers may come in either order, so each is merged into what is known by then. Once
    // isLost is true, a good second answer does not clear it; only a new load does.
    const learn = ({ ended }: Answer<unknown>, more: HoldingState) =>
      setState(known => ({ ...known, ...more, isLost: known.isLost || ended === 'unknown' }));
    ask(fetchAvailableTransactions(schemeCode)).then(answer =>
      learn(answer, { allowed: answer.ended === 'done' ? answer.result : null }),
    );
    ask(fetchSystematicTransactions(schemeCode)).then(answer => {
      // The result holds several lists, and one with an entry is enough: [] and [x] give true. A
      // failed request counts as no plans.
      const plans = answer.ended === 'done' ? Object.values(answer.result) : [];
      learn(answer, { hasPlans: plans.some(list => list.length > 0) });
    });
  });

  useEffect(load, [load]);

  return { state, load };
}
