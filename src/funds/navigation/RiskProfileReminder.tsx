import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { tryLater } from '../core/failureTexts';
import type { ClientCodeRecord, RiskProfileRecord } from '../core/records';
import { isRetailCustomer } from '../core/session';
import { useBank } from '../core/useBank';
import { profileState } from '../entry/admission';
import { askRiskProfile, keepRiskProfile } from '../entry/riskProfileCheck';
import { CREATE_PROFILE, PROFILE_EXPIRED } from '../entry/texts';
import { AlertModal } from '../kit/AlertModal';
import { ExitDialog } from './ExitDialog';

/** Looks after the chosen client's risk profile, and asks for one where it is missing or too old. */
export function RiskProfileReminder({
  client,
  navigation,
}: Pick<DrawerContentComponentProps, 'navigation'> & { client: ClientCodeRecord }) {
  const { ask } = useBank();
  const [reminder, setReminder] = useState('');
  const [alert, setAlert] = useState('');
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    ask(askRiskProfile(client)).then(answer => {
      if (answer.ended === 'done') setReminder(reminderFor(client, answer.result));
      else setAlert(answer.text);
    });
  }, [ask, client]);

  function create() {
    setReminder('');
    navigation.navigate('RiskProfileResult');
    navigation.navigate('RiskProfile', { popOnSave: true, hideBackBtn: true });
  }

  return (
    <>
      <AlertModal
        isModalVisible={Boolean(reminder) && !isLeaving}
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

/** Keeps a profile that holds; for any other, what the customer reads. */
function reminderFor(client: ClientCodeRecord, profile: RiskProfileRecord | undefined): string {
  const state = profileState(profile);
  const isRetail = isRetailCustomer();
  if (!profile || state === 'missing') {
    return isRetail ? tryLater : CREATE_PROFILE;
  }
  // A retail profile's age was looked at when the customer came in.
  if (state === 'expired' && !isRetail) return PROFILE_EXPIRED;
  keepRiskProfile(client, profile);
  return '';
}
