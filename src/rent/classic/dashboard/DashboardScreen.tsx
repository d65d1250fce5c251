import { ask } from '../../core/endings';
import { leaveToHost } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { rentSession } from '../../core/session';
import { useChain } from '../../core/useChain';
import { useUpiCollection } from '../useUpiCollection';
import { MonthDashboard } from './MonthDashboard';

/** The months as they were paid, one by one. */
export function DashboardScreen() {
  const { open } = useRentNavigation();
  const collectByUpi = useUpiCollection(useChain());

  function chooseCollection() {
    ask('Collection Request', 'Two options for collection of rent.', [
      { text: 'CREDIT CARD', onPress: () => open('CollectRentCC') },
      { text: 'UPI', onPress: collectByUpi },
    ]).show();
  }

  return (
    <MonthDashboard
      onBackPress={confirmExit}
      onBackKey={confirmExit}
      openProfile={() => open('UpdateProfile', { user: rentSession.user })}
      legend={{ tenant: ['Rent Paid', 'Rent Unpaid'], owner: ['Rent Collected', 'Rent Due'] }}
      collect={chooseCollection}
    />
  );
}

function confirmExit() {
  ask('Exit', 'Are you sure you want to exit from Dravolumen?', [
    { text: 'Ok', onPress: leaveToHost },
    { text: 'Cancel' },
  ]).show();
}
