import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { go } from '../core/endings';
import { openRoute } from '../core/navigation';
import { saveRole } from '../core/role';
import type { RentRoutes } from '../core/routes';
import { rentSession } from '../core/session';
import { rentStore } from '../core/store';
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
      if (rentStore.read().tagging !== 'NON') return;
      const { tagging = '', fullName: name, pan } = rentSession.user;

      function tellOnce() {
        if (isTold.current) return;
        isTold.current = true;
        openRoute(navigation, 'Error', { text: 'Registration Failed try again.' });
      }

      chain.ask('role', {
        send: () => saveRole({ tagging, name, pan }, navigation.isFocused),
        done: () => undefined,
        refused: () => undefined,
        unanswered: () => go(tellOnce),
      });
    }, [chain, navigation]),
  );
}
