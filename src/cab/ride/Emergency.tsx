import { useState } from 'react';
import { useCallForHelp } from '../../common/TapShield';
import { OlaBankApi } from '../core/api';
import { showAlert, showFailure } from '../core/dialogs';
import { useCabDispatch } from '../core/store';
import { RideAction } from './RideAction';

/** Calls for help. It asks for no confirmation and covers nothing: it can be pressed again at any time. */
export function Emergency({ rideId }: { rideId: string }) {
  const dispatch = useCabDispatch();
  const [openCalls, setOpenCalls] = useState(0);
  // As the ride begins, it takes the place of "Cancel".
  const isNew = useCallForHelp();

  async function callEmergency() {
    setOpenCalls(count => count + 1);
    const answer = await OlaBankApi.sendSosSignal(rideId);
    setOpenCalls(count => count - 1);
    if (answer.ok) dispatch(showAlert('Emergency Signal send...', answer.message));
    else dispatch(showFailure('Failed', answer));
  }

  return (
    <RideAction
      urgent
      icon="warning"
      title="Emergency"
      disabled={isNew}
      busy={openCalls > 0}
      onPress={callEmergency}
    />
  );
}
