import { useIsFocused } from '@react-navigation/native';
import { triggerCustomGTMEvent } from '../core/analytics';
import { AlertModal } from '../kit/AlertModal';
import { NriAccountPicker } from './NriAccountPicker';
import type { Admission } from './useAdmission';

/** What stops a customer on the way in, and what can be done about it. */
export function AdmissionDialogs({
  dialogs,
  onClose,
}: {
  dialogs: Admission['dialogs'];
  /** After the customer has closed one of them. */
  onClose?: () => void;
}) {
  // The screen may lie below the questionnaire, which its dialog must not cover.
  const isFocused = useIsFocused();
  const { alert, profileNotice, accountChoice } = dialogs;

  function createProfile() {
    const userType = dialogs.isNewCustomer ? 'new_user' : 'existing_user';
    triggerCustomGTMEvent('Create_Now_Click', false, 'MF_risk_profile_popup', userType);
    triggerCustomGTMEvent('create_now_click', 'risk_profile', 'MF_dashboard_new');
    dialogs.openRiskProfile();
  }

  function close() {
    dialogs.close();
    onClose?.();
  }

  return (
    <>
      <AlertModal
        isModalVisible={isFocused && Boolean(profileNotice)}
        title="Create a Risk Profile"
        message={profileNotice}
        msgTextAlign="left"
        btnLabel="Create Now"
        onBtnPress={createProfile}
        showCvlKycCancelIcon
        onPressCancel={close}
      />
      <AlertModal
        isModalVisible={isFocused && Boolean(alert)}
        message={alert}
        msgTextAlign={dialogs.isLeftAligned ? 'left' : undefined}
        onBtnPress={close}
      />
      {accountChoice && (
        <NriAccountPicker
          isVisible
          accounts={accountChoice.accounts}
          onBtnPress={accountChoice.choose}
          onCancel={close}
        />
      )}
    </>
  );
}
