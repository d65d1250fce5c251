import { type StackActionType, StackRouter } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { openRoute } from './navigation';

test('a second property gets a form of its own, and the dashboard is returned to', () => {
  const routeNames = ['userDashboard', 'AddProperty', 'Error'];
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({});
  let state = router.getInitialState(options);
  const navigation = {
    dispatch(action: unknown) {
      const next = router.getStateForAction(state, action as StackActionType, options);
      state = router.getRehydratedState(next ?? state, options);
    },
  };
  const shown = () => state.routes.map(({ name }) => name);

  openRoute(navigation, 'AddProperty');
  openRoute(navigation, 'AddProperty');
  openRoute(navigation, 'Error', { text: 'Lost' });
  expect(shown()).toEqual(['userDashboard', 'AddProperty', 'AddProperty', 'Error']);
  openRoute(navigation, 'userDashboard');
  expect(shown()).toEqual(['userDashboard']);
});
