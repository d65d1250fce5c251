import { IconButton } from '../../../shell/kit/Button';
import { useRentNavigation } from '../../core/navigation';
import { rentSession } from '../../core/session';
import { ClassicPage } from '../../kit/pages';
import { EnrollItem } from '../EnrollItem';

/** Offers an owner who has just saved his profile to collect rent by card and net banking. */
export function EnrollScreen() {
  const { open, back } = useRentNavigation();
  return (
    <ClassicPage
      title="Enroll"
      onBackKey={back}
      action={
        <IconButton
          icon="more"
          name="My Profile"
          onPress={() => open('UpdateProfile', { user: rentSession.user })}
        />
      }
    >
      <EnrollItem goOn={() => open('Profile')} />
    </ClassicPage>
  );
}
