import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { returnTo } from '../../common/navigation';
import { profileState } from '../core/clients';
import type { RiskProfileRecord } from '../core/records';
import { riskProfile } from '../core/services/riskProfile';
import { isRetailCustomer } from '../core/session';
import { useMfSelector } from '../core/store/store';
import { useBank } from '../core/useBank';
import { CREATE_PROFILE, PROFILE_EXPIRED } from '../entry/texts';
import { AlertModal } from '../kit/AlertModal';
import { ExitDialog } from './ExitDialog';
import type { RootNavigation } from './routes';

/**
 * Looks after the chosen client's risk profile, and asks for one where it is missing or too old. Nobody invests without:
 * it stands above all screens, since an iPhone shows no window of one that is covered. Only the end of an order goes first.
 */
export function RiskProfileReminder() {
  const navigation = useNavigation<RootNavigation>();
  const { ask } = useBank();
  const isOrdering = useMfSelector(state => state.user.isOrdering);
  const [reminder, setReminder] = useState('');
  const [alert, setAlert] = useState('');
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    // It may have been made anew: the former one counts no more.
    ask(riskProfile.changed()).then(answer => {
      if (answer.ended === 'done') setReminder(reminderFor(answer.result));
      else setAlert(answer.text);
    });
  }, [ask]);

  function create() {
    setReminder('');
    returnTo(navigation, 'AppDrawer', { screen: 'RiskProfileResult' });
    navigation.navigate('RiskProfile', { popOnSave: true, hideBackBtn: true });
  }

  return (
    <>
      <AlertModal
        isModalVisible={Boolean(reminder) && !isLeaving && !isOrdering}
        title="Create a Risk Profile"
        message={reminder}
        msgTextAlign="left"
        btnLabel="Create Now"
        onBtnPress={create}
        showCvlKycCancelIcon
        onPressCancel={() => setIsLeaving(true)}
      />
      <ExitDialog isVisible={isLeaving} onStay={() => setIsLeaving(false)} />
      <AlertModal isModalVisible={Boolean(alert)} message={alert} onBtnPress={() => setAlert('')} />
    </>
  );
}

/** What the customer reads about a profile; nothing about one that holds. */
function reminderFor(profile: RiskProfileRecord | undefined): string {
  const state = profileState(profile);
  if (state === 'missing') return CREATE_PROFILE;
  // A retail profile's age was looked at when the customer came in.
  return state === 'expired' && !isRetailCustomer() ? PROFILE_EXPIRED : '';
}
