import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenBackKey } from '../../common/navigation';
import { useTapShield } from '../../common/TapShield';
import { Button, IconButton, LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { TextField } from '../../shell/kit/Field';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { partyEmail } from '../core/emailPatterns';
import { type Ending, go, invalid, tell } from '../core/endings';
import { restartSessionExpiry } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { roles, saveRole } from '../core/role';
import type { RentScreenProps } from '../core/routes';
import { rentStore } from '../core/store';
import { launchRentTermsAndConditions } from '../core/terms';
import { useChain } from '../core/useChain';
import { ChangesSavedSheet } from '../kit/DoneSheet';
import { GradientHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { RevampDropdown } from '../kit/RevampDropdown';
import { RoundDrawing } from '../kit/RoundDrawing';

const views: Record<string, string> = {
  LNT: rentScreenNames.LANDLORD_TENANT_PROFILE_PAGE,
  LRD: rentScreenNames.LANDLORD_PROFILE_PAGE,
};

/** Who the customer is, and his role. Who isn't enrolled for collections by card goes on to that. */
export function ProfileScreen({ route }: RentScreenProps<'userProfile'>) {
  const { user } = route.params;
  const { open, replace, back } = useRentNavigation();
  const chain = useChain();
  const [emailId, setEmailId] = useState(user.emailId ?? '');
  const [tagging, setTagging] = useState(user.tagging ?? '');
  const [isEditing, setEditing] = useState(false);
  const [isSaved, setSaved] = useState(false);
  // The session takes the new role when it is saved; the screen was opened only once.
  const [view] = useState(views[user.tagging ?? ''] ?? rentScreenNames.TENANT_PROFILE_PAGE);
  useScreenView(view);
  useScreenBackKey(() => open('NewDashboard'));
  useTapShield(isEditing);

  const role = roles.find(({ name }) => name === tagging);
  const label = role?.label ?? 'Tenant';

  /** `afterFailure` comes when the customer has read that nothing was saved. */
  function save(saved: () => Ending, afterFailure?: () => void) {
    const typed = emailId.trim();
    const isValid = typed === user.emailId || partyEmail.test(typed);
    const { UPDATEPROFILE_TENANT_SUCCESS, UPDATEPROFILE_TENANT_FAILURE } = rentEventNames;

    function failed(button: string) {
      if (!isEnrolled()) {
        return tell('Failure', 'Registration Failed try again.', afterFailure, button);
      }
      gaRentTrackEvent(UPDATEPROFILE_TENANT_FAILURE);
      return tell('Failure', 'Registration Failed. Please try again.', afterFailure);
    }

    chain.start({
      check: () => invalid(typed && isValid ? undefined : 'Please enter valid email-id.'),
      send: () => saveRole({ tagging, email_id: typed }),
      done() {
        if (isEnrolled()) gaRentTrackEvent(UPDATEPROFILE_TENANT_SUCCESS);
        return saved();
      },
      refused: () => failed('Ok'),
      unanswered: () => failed('OK'),
    });
  }

  function isEnrolled() {
    return role !== undefined && rentStore.read().dashboardData.merchantDetails !== undefined;
  }

  function saveChanges() {
    save(() =>
      go(() => {
        setEditing(false);
        setSaved(true);
      }),
    );
  }

  function goOn() {
    // In place of the profile: from there the way back would lead to the enrolment once more.
    if (isEnrolled()) open('userDashboard');
    else replace('merchantEnrollment');
  }

  function openTerms() {
    gaRentTrackEvent(rentEventNames.UPDATEPROFILE_TERMS_AND_CONDITIONS);
    launchRentTermsAndConditions();
  }

  return (
    <RentPage
      header={<GradientHeader title="My Profile" onBackPress={() => save(() => go(goOn), back)} />}
      footer={
        <View style={styles.footer}>
          <LinkButton title="Terms and Conditions." onPress={openTerms} />
          <View style={styles.next}>
            <Button
              title="Next"
              onPress={() => save(() => go(goOn), isEnrolled() ? back : undefined)}
            />
          </View>
        </View>
      }
    >
      <Card style={styles.identity}>
        <RoundDrawing name="person" size={72} />
        <View style={styles.facts}>
          <Fact stacked name="User Name" value={user.fullName} />
          <Fact stacked name="PAN Number" value={user.pan?.trim()} />
          <Fact stacked name="Mobile Number" value={`+91 ${user.mobileNo ?? ''}`} />
        </View>
      </Card>
      <Card>
        <TextField
          label="Email ID"
          value={emailId}
          readOnly={!isEditing}
          inputMode="email"
          maxLength={50}
          onChangeText={setEmailId}
          action={
            isEditing ? (
              <LinkButton icon="check" title="Save Changes" onPress={saveChanges} />
            ) : (
              <View style={styles.pencil}>
                <IconButton icon="edit" name="Edit" size={20} onPress={() => setEditing(true)} />
              </View>
            )
          }
        />
        {isEditing ? (
          <RevampDropdown
            label="Tagging"
            options={roles}
            value={label}
            config={{ placeholder: 'Select Tagging' }}
            onItemSelect={({ name }) => {
              restartSessionExpiry();
              setTagging(name);
            }}
          />
        ) : (
          <TextField readOnly label="Tagging" value={label} />
        )}
      </Card>
      <ChangesSavedSheet
        what="profile"
        title="Changes Saved."
        visible={isSaved}
        onOkay={() => setSaved(false)}
      />
    </RentPage>
  );
}

const styles = StyleSheet.create({
  identity: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  facts: { flex: 1, gap: 10 },
  // As high as "Save Changes", so that the fields stay where they are.
  pencil: { marginVertical: -12, marginRight: -12 },
  footer: { flex: 1, alignItems: 'center', gap: 12 },
  next: { flexDirection: 'row', alignSelf: 'stretch' },
});
