import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dialogMargin, Overlay } from '../../../common/Overlay';
import type { PortfolioHolding } from '../../core/records';
import { fetchAvailableTransactions } from '../../core/services/schemes';
import { fetchSystematicTransactions } from '../../core/services/systematic';
import { useBank } from '../../core/useBank';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { Picture } from '../../kit/pictures/Picture';
import { type HoldingAction, type HoldingState, holdingActions } from './holdingActions';

export type OnHoldingAction = (
  action: HoldingAction,
  holding: PortfolioHolding,
  allowed: HoldingState['allowed'],
) => void;

/** Three dots that open a menu beside them: below, or above where the screen ends. */
export function HoldingActionMenu({
  item,
  onItemClick,
}: {
  item: PortfolioHolding;
  onItemClick: OnHoldingAction;
}) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const dots = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [opening, setOpening] = useState(0);
  const [place, setPlace] = useState<ViewStyle>();

  function open() {
    dots.current?.measureInWindow((x, y, width, height) => {
      const below = window.height - bottom - y;
      const hasRoom = below - height > LONGEST_MENU;
      const beside = hasRoom ? { top: y + height } : { bottom: below - dialogMargin };
      setPlace({ ...beside, right: window.width - x - width });
      setOpening(opening + 1);
      setIsOpen(true);
    });
  }

  const close = () => setIsOpen(false);
  return (
    <View ref={dots} collapsable={false}>
      <IconButton name={`Actions for ${item.SchemeName}`} onPress={open}>
        <Picture name="ThreeDots" />
      </IconButton>
      <Overlay
        visible={isOpen}
        name="Actions"
        backdropColor="rgba(0, 0, 0, 0.15)"
        style={[panel, place]}
        onBackdropPress={close}
        onBackPress={close}
      >
        <Actions
          key={opening}
          schemeCode={item.SchemeCode}
          onChoose={(action, allowed) => {
            close();
            onItemClick(action, item, allowed);
          }}
        />
      </Overlay>
    </View>
  );
}

const LONGEST_MENU = 240;

const panel = {
  position: 'absolute',
  width: 220,
  borderRadius: 8,
  boxShadow: '0 6px 18px rgba(0, 0, 0, 0.18)',
} as const;

/** Each opening asks the bank anew. */
function Actions({
  schemeCode,
  onChoose,
}: {
  schemeCode: string;
  onChoose: (action: HoldingAction, allowed: HoldingState['allowed']) => void;
}) {
  const state = useHoldingState(schemeCode);
  const actions = holdingActions(state);
  const isComplete = state.allowed !== undefined && state.hasPlans !== undefined;
  if (state.allowed === undefined || (actions.length === 0 && !isComplete)) {
    return <ActivityIndicator aria-label="Loading" style={{ height: 60 }} />;
  }
  return (
    <Box role="menu" paddingVertical="xs">
      {actions.map(action => (
        <Pressable
          key={action.key}
          role="menuitem"
          onPress={() => onChoose(action, state.allowed)}
          style={entry}
        >
          <Text variant="cardHeaderLarge" color="title">
            {action.label}
          </Text>
        </Pressable>
      ))}
      {actions.length === 0 && (
        <Box style={entry}>
          <Text variant="cardHeaderLarge">No Transaction Allowed</Text>
        </Box>
      )}
    </Box>
  );
}

const entry = { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 } as const;

function useHoldingState(schemeCode: string): HoldingState {
  const { ask } = useBank();
  const [state, setState] = useState<HoldingState>({});

  useEffect(() => {
    const learn = (more: HoldingState) => setState(known => ({ ...known, ...more }));
    ask(fetchAvailableTransactions(schemeCode)).then(answer =>
      learn({ allowed: answer.ended === 'done' ? answer.result : null }),
    );
    // The page that stops plans shows what the store gets of them here.
    ask(fetchSystematicTransactions(schemeCode)).then(answer => {
      const plans = answer.ended === 'done' ? Object.values(answer.result) : [];
      learn({ hasPlans: plans.some(list => list.length > 0) });
    });
  }, [ask, schemeCode]);

  return state;
}
