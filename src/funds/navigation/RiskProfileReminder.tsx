import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import type { ClientCodeRecord } from '../core/records';
import { useWhileShown } from '../core/services/answer';
import { isRetailCustomer } from '../core/session';
import { useMfSelector } from '../core/store/store';
import { askRiskProfile, keepRiskProfile, type ProfileAnswer } from '../entry/riskProfileCheck';
import { CREATE_PROFILE, PROFILE_EXPIRED } from '../entry/texts';
import { AlertModal } from '../kit/AlertModal';

/** Looks after the chosen client's risk profile, and asks for one where it is missing or too old. */
export function RiskProfileReminder({
  navigation,
}: Pick<DrawerContentComponentProps, 'navigation'>) {
  const client = useMfSelector(state => state.user.clientCode);
  const changes = useMfSelector(state => state.riskProfile.changeRiskProfile);
  const whileShown = useWhileShown();
  const [reminder, setReminder] = useState('');
  const [alert, setAlert] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a saved profile flips `changes`
  useEffect(() => {
    if (!client?.MWIClientCode) return;
    let isLatest = true;
    whileShown(askRiskProfile(client)).then(answer => {
      if (!isLatest) return;
      const text = reminderFor(client, answer);
      if (answer.error !== undefined && !isRetailCustomer()) setAlert(text);
      else setReminder(text);
    });
    return () => {
      isLatest = false;
    };
  }, [client, changes]);

  function create() {
    setReminder('');
    navigation.navigate('RiskProfileResult');
    navigation.navigate('RiskProfile', { popOnSave: true, hideBackBtn: true });
  }

  return (
    <>
      <AlertModal
        isModalVisible={Boolean(reminder)}
        title="Create a Risk Profile"
        message={reminder}
        msgTextAlign="left"
        btnLabel="Create Now"
        onBtnPress={create}
      />
      <AlertModal isModalVisible={Boolean(alert)} message={alert} onBtnPress={() => setAlert('')} />
    </>
  );
}

/** Keeps a profile that holds; for any other answer, what the customer reads. */
function reminderFor(client: ClientCodeRecord, answer: ProfileAnswer): string {
  if (answer.error !== undefined) return answer.error;
  const { state, profile } = answer;
  const isRetail = isRetailCustomer();
  if (!profile || state === 'missing') {
    return isRetail ? 'Something went wrong, please try again later' : CREATE_PROFILE;
  }
  // A retail profile's age was looked at when the customer came in.
  if (state === 'expired' && !isRetail) return PROFILE_EXPIRED;
  keepRiskProfile(client, profile);
  return '';
}
