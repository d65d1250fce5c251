import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { go } from '../core/endings';
import { openRoute } from '../core/navigation';
import { saveChosenRole } from '../core/role';
import type { RentRoutes } from '../core/routes';
import { useChain } from '../core/useChain';

/**
 * Tells the bank which role a new customer has chosen, whenever he opens the dashboard, until the bank has
 * taken it. He goes on meanwhile, and hears of a lost connection once.
 */
export function useRoleSaving(): void {
  const navigation = useNavigation<NavigationProp<RentRoutes>>();
  const chain = useChain();
  const isTold = useRef(false);

  useFocusEffect(
    useCallback(() => {
      function tellOnce() {
        if (isTold.current) return;
        isTold.current = true;
        openRoute(navigation, 'Error', { text: 'Registration Failed try again.' });
      }

      chain.ask('role', {
        send: () => saveChosenRole(navigation.isFocused),
        done: () => undefined,
        refused: () => undefined,
        unanswered: () => go(tellOnce),
      });
    }, [chain, navigation]),
  );
}
