import { type CommonActions, StackRouter } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { openRoute, type PlentoraRoutes } from './routes';

test('a screen on the stack comes back, with new parameters or with its own', () => {
  const routeNames = ['dashboard', 'plentora', 'createBudget', 'budgetStep2'];
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({});
  let state = router.getInitialState(options);
  const navigation = {
    dispatch(action: ReturnType<typeof CommonActions.navigate>) {
      const next = router.getStateForAction(state, action, options);
      state = router.getRehydratedState(next ?? state, options);
    },
  };
  const shown = () => state.routes.map(({ name, params }) => [name, params]);

  openRoute(navigation, 'plentora', { fromWhere: 'income', toTab: '' });
  openRoute(navigation, 'createBudget', { redirectToBudget: 'plentora' });
  openRoute(navigation, 'budgetStep2', { amount: '24000' });
  openRoute(navigation, 'createBudget');
  expect(shown().slice(1)).toEqual([
    ['plentora', { fromWhere: 'income', toTab: '' }],
    ['createBudget', { redirectToBudget: 'plentora' }],
  ]);
  const saved: PlentoraRoutes['plentora'] = { budgetCreatedNow: true };
  openRoute(navigation, 'plentora', saved);
  expect(shown()).toEqual([
    ['dashboard', undefined],
    ['plentora', saved],
  ]);
});
