import { useEffect } from 'react';
import { showExitAlert } from '../core/dialogs';
import { positionOfPhone } from '../core/position';
import type { CabScreenProps } from '../core/routes';
import { cabRecalled, OlaUtil } from '../core/session';
import { useCabDispatch } from '../core/store';
import { FetchingLocationView } from './FetchingLocationView';
import { getUserToken } from './signIn';

/** Signs the customer in and opens the home. */
export function OlaInitView({ navigation }: CabScreenProps<'OlaInitView'>) {
  const dispatch = useCabDispatch();

  useEffect(() => {
    let isHere = true;

    async function start() {
      const position = positionOfPhone();
      const account = await getUserToken();
      await cabRecalled();
      if (!isHere) return;
      // Who links his account first may be elsewhere by then.
      if (account?.olaTokenAvailable) OlaUtil.position = position;
      if (account) navigation.replace(account.olaTokenAvailable ? 'OlaHome' : 'WaitPage');
      else dispatch(showExitAlert('Failed', 'Something went wrong, Please try after sometime'));
    }

    start();
    return () => {
      isHere = false;
    };
  }, [dispatch, navigation]);

  return <FetchingLocationView />;
}
