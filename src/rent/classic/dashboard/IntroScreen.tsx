import { StyleSheet } from 'react-native';
import { createMMKV } from 'react-native-mmkv';
import { leaveToHost } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { useTagging } from '../../home/RoleHeader';
import { BarPicture, barItems, WithBottomBar } from './bottomBar';
import { MonthDashboard } from './MonthDashboard';
import { Spot, Walkthrough, type WalkthroughStep } from './Walkthrough';

const legend = ['Paid', 'Unpaid'] as const;

/** The classic dashboard, explained step by step. From here the customer comes to the real one. */
export function IntroScreen() {
  const { open, replace, back } = useRentNavigation();
  const tagging = useTagging();
  const side = tagging === 'TNT' ? barItems.tenant : barItems.owner;
  const bar = [barItems.dashboard, side, barItems.favourites, barItems.locker];

  function stop() {
    rememberEnd();
    replace('MainContainer');
  }

  return (
    <Walkthrough steps={walkthroughSteps(tagging)} onStop={stop}>
      <WithBottomBar
        bar={bar.map(item => (
          <Spot key={item.title} name={item.title} style={styles.item}>
            <BarPicture {...item} />
          </Spot>
        ))}
      >
        <MonthDashboard
          onBackPress={leaveToHost}
          onBackKey={back}
          openProfile={() => open('Profile')}
          legend={{ tenant: legend, owner: legend }}
          collect={() => open('CollectRent')}
        />
      </WithBottomBar>
    </Walkthrough>
  );
}

function walkthroughSteps(tagging: string): WalkthroughStep[] {
  const isOwner = tagging === 'LRD' || tagging === 'LNT';
  return [
    { name: 'Dashboard', text: 'Tab for Dashboard' },
    tagging === 'TNT'
      ? { name: 'Tenant', text: 'Tab for Tenant' }
      : { name: 'Owner', text: 'Tab for Owner' },
    { name: 'Favourites', text: 'Tab for Favourites' },
    { name: 'Locker', text: 'Tab for Locker' },
    { name: 'switch', text: 'Switch between Owner and Tenant' },
    { name: 'bars', text: 'Properties bars shows paid amount and unpaid amounts' },
    { name: 'manage', text: 'Manage Accounts' },
    { name: 'rent', text: isOwner ? 'send collect request to tenant' : 'Pay rent to owner' },
  ];
}

/** For the host: which of its customers have seen the walkthrough. */
function rememberEnd() {
  try {
    createMMKV({ id: 'rent' }).set('copilot', 'completed');
  } catch (error) {
    console.warn(error);
  }
}

const styles = StyleSheet.create({ item: { flex: 1 } });
