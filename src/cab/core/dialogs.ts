import { backToHarlune } from '../../shell/sessionTimers';
import { type CabAlert, type CabThunk, change } from './store';

/** Tells the customer one thing, once he has read the former and no request covers the screen any more. */
export function showAlert(title: string, message: string): CabThunk<void> {
  return addAlert({ title, message, exits: false });
}

/** Tells why something wasn't done. When no answer has come, nobody knows. */
export function showFailure(
  title: string,
  { isLost, message }: { isLost: boolean; message: string },
): CabThunk<void> {
  return showAlert(title, isLost ? 'Please try again' : message);
}

/** For what the feature can't go on after: closing it returns to the host. */
export function showExitAlert(title: string, message: string): CabThunk<void> {
  return addAlert({ title, message, exits: true });
}

function addAlert(alert: CabAlert): CabThunk<void> {
  return (dispatch, read) => void dispatch(change({ alerts: [...read().alerts, alert] }));
}

/** Closes the alert. One that exits can also be passed by, with a tap beside it. */
export function closeAlert(isPassedBy = false): CabThunk<void> {
  return (dispatch, read) => {
    const [alert, ...others] = read().alerts;
    dispatch(change({ alerts: others }));
    if (alert?.exits && !isPassedBy) backToHarlune();
  };
}

/** Covers the screen until the work has ended. */
export function whileLoading<Result>(work: () => Promise<Result>): CabThunk<Promise<Result>> {
  return async (dispatch, read) => {
    dispatch(change({ loading: read().loading + 1 }));
    try {
      return await work();
    } finally {
      dispatch(change({ loading: read().loading - 1 }));
    }
  };
}
