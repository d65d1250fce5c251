import { useTapShield } from '../../common/TapShield';
import { AlertBox } from '../../shell/kit/AlertBox';
import { closeAlert } from '../core/dialogs';
import { useCabDispatch, useCabState } from '../core/store';
import { BusySign } from './BusySign';

/** The busy sign and the alerts of the whole feature, over whatever screen shows. */
export function PogressDialog() {
  const dispatch = useCabDispatch();
  const isLoading = useCabState(state => state.loading > 0);
  const alert = useCabState(state => state.alerts[0]);
  useTapShield(alert);
  // Before the home there is nothing to go back to, and an iPhone has no key that leads out.
  const isAtHome = useCabState(state => state.mapRegion !== undefined);
  const canStay = isAtHome || !alert?.exits;
  return (
    <>
      <BusySign visible={isLoading} />
      <AlertBox
        message={alert && { title: alert.title, text: alert.message }}
        visible={alert !== undefined}
        onClose={() => dispatch(closeAlert())}
        onBackdropPress={canStay ? () => dispatch(closeAlert(true)) : undefined}
      />
    </>
  );
}
