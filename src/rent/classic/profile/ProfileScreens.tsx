import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { next } from '../../core/chain';
import { dashboard } from '../../core/dashboard';
import { go, invalid, tell } from '../../core/endings';
import { leaveToHost, restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { beginsAsTenant, roles, saveRole } from '../../core/role';
import type { RentScreenProps } from '../../core/routes';
import { type RentUser, rentSession } from '../../core/session';
import { rentStore } from '../../core/store';
import { launchRentTermsAndConditions } from '../../core/terms';
import { useChain } from '../../core/useChain';
import { UpperTextInput, ValidationTextInput } from '../../kit/fields';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { RoundDrawing } from '../../kit/RoundDrawing';
import { classicProfileFields } from './profileFields';

/** What the customer can change. A name that looks odd keeps nobody from going on. */
type Person = Required<Pick<RentUser, 'fullName' | 'pan'>>;

const nameFault = ({ fullName }: Person) => (fullName ? undefined : 'Name cannot be blank');

/** Registers the customer in the role that he has. */
export function RegistrationScreen() {
  const { open } = useRentNavigation();
  const chain = useChain();
  const { user } = rentSession;
  const { rentUserId, tagging = '' } = user;
  const role = roles.find(({ name }) => name === tagging) ?? roles[0];

  function register(person: Person) {
    const failed = (button: string) =>
      tell('Failure', 'Registration Failed. Please try again.', undefined, button);
    chain.start({
      check: () => invalid(nameFault(person)),
      send: () => saveRole({ rentUserId, tagging }),
      done() {
        Object.assign(user, person);
        return loading();
      },
      refused: () => failed('Ok'),
      unanswered: () => failed('OK'),
    });
  }

  function loading() {
    return next({
      send: () => dashboard.changed(),
      done: () => go(() => open('NewDashboard')),
      unanswered: () => tell('Failure', 'Please try after sometime.', leaveToHost, 'Ok'),
    });
  }

  return (
    <ProfilePage
      mayChangePan
      title="Profile"
      user={user}
      onBackKey={() => open('Home')}
      onNext={register}
    >
      <ValidationTextInput config={classicProfileFields.tagging} value={role?.label} />
    </ProfilePage>
  );
}

/** Changes the customer's role and name. An owner comes to the enrolment for collections by card next. */
export function ProfileChangeScreen({ route }: RentScreenProps<'UpdateProfile'>) {
  const { user } = route.params;
  const { open } = useRentNavigation();
  const chain = useChain();
  const [tagging, setTagging] = useState(user.tagging ?? '');

  function save(person: Person) {
    const isEnrolled = rentStore.read().dashboardData.merchantDetails !== undefined;
    const mayEnrol = !beginsAsTenant(tagging) && !isEnrolled;
    const failed = (button: string) =>
      tell(
        'Failure',
        mayEnrol ? 'Registration Failed try again.' : 'Registration Failed. Please try again.',
        undefined,
        button,
      );
    const hasRole = roles.some(({ name }) => name === tagging);
    chain.start({
      check: () => invalid(hasRole ? nameFault(person) : 'Select Tagging'),
      send: () => saveRole({ tagging, name: person.fullName, pan: person.pan }),
      done() {
        Object.assign(rentSession.user, person);
        return go(() => open(mayEnrol ? 'Enroll' : 'NewDashboard'));
      },
      refused: () => failed('Ok'),
      unanswered: () => failed('OK'),
    });
  }

  return (
    <ProfilePage
      title="Update Profile"
      user={user}
      onBackKey={() => open('NewDashboard')}
      onNext={save}
    >
      <PickerDropdown
        items={roles}
        value={tagging}
        config={{ label: 'Tagging', placeholder: 'Select Tagging' }}
        onItemSelect={({ name }) => {
          restartSessionExpiry();
          setTagging(name);
        }}
      />
    </ProfilePage>
  );
}

interface ProfilePageProps {
  title: string;
  user: RentUser;
  mayChangePan?: boolean;
  onBackKey: () => void;
  onNext: (person: Person) => void;
  /** The role. */
  children: ReactNode;
}

function ProfilePage({
  title,
  user,
  mayChangePan = false,
  onBackKey,
  onNext,
  children,
}: ProfilePageProps) {
  const { name, pan } = classicProfileFields;
  const { form: person, field } = useFields(
    { fullName: name, pan: { ...pan, disabled: !mayChangePan } },
    () => ({ fullName: user.fullName ?? '', pan: user.pan?.trim() ?? '' }),
  );

  return (
    <ClassicPage
      title={title}
      onBackKey={onBackKey}
      footer={<GradientButton title="NEXT" onPress={() => onNext(person)} />}
    >
      <View style={styles.picture}>
        <RoundDrawing name="person" size={100} />
      </View>
      <Card>
        <ValidationTextInput {...field('fullName')} />
        <ValidationTextInput config={classicProfileFields.mobileNo} value={user.mobileNo} />
        <ValidationTextInput config={classicProfileFields.emailId} value={user.emailId} />
        <UpperTextInput {...field('pan')} />
        {children}
      </Card>
      <View style={styles.terms}>
        <LinkButton title="Terms & Conditions" onPress={() => launchRentTermsAndConditions()} />
      </View>
    </ClassicPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  terms: { alignItems: 'center', paddingVertical: 8 },
});
