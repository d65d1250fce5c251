import { observer } from 'mobx-react-lite';
import { getSnapshot, type SnapshotOut } from 'mobx-state-tree';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../../../common/Gradient';
import { mainBridge } from '../../core/hostBridge';
import type { ProfileModel } from '../../core/stores/ProfileStore';
import { useStores } from '../../core/stores/StoreContext';
import { useAbsence } from '../../core/stores/useLoad';
import {
  ActionLink,
  Button,
  cardLook,
  Icon,
  palette,
  RemotePicture,
  smallCaps,
  Text,
  typography,
  Waiting,
} from '../../kit';
import { useReport } from '../useReport';
import { SuggestionStrip } from './SuggestionCard';

/** The customer's profile in the host app. */
const profilePlace = '#MeSection';

interface ProfileProps {
  style?: StyleProp<ViewStyle>;
  /** Told whether the suggestions are open. */
  profileShow?: (isOpen: boolean) => void;
}

/** How complete the customer's profile is, and what would complete it. */
export const Profile = observer(function Profile({ style, profileShow }: ProfileProps) {
  const { profileStore } = useStores();
  const { report } = useReport('Profile');
  const [isOpen, setOpen] = useState(false);
  const absence = useAbsence(profileStore);
  const profile = getSnapshot(profileStore.profile);
  const { description, profileIconUrl, profileCompletion } = profile;

  useEffect(() => {
    profileStore.getProfile();
  }, [profileStore]);

  function view() {
    mainBridge()?.openPlentoraDeeplink(profilePlace);
    report(['Plentora', 'Personal_Profile', 'View_Your_Profile'], { withSegment: false });
  }

  function toggle() {
    report(['Plentora', 'Personal_Profile', 'Complete_Your_Profile'], { withSegment: false });
    setOpen(!isOpen);
    profileShow?.(!isOpen);
  }

  return (
    <View style={[styles.card, style]}>
      <View style={styles.heading}>
        <View style={styles.words}>
          <Text preset="header" tx="plentora.profile.heading" />
          {description && <Text preset="fieldLabel" text={description} />}
        </View>
        {description && <RemotePicture url={profileIconUrl} style={styles.picture} />}
      </View>
      {profileCompletion ? <Progress dataValue={profileCompletion} /> : null}
      {!description && <Waiting error={absence} onRetry={profileStore.getProfile} />}
      {description && profileCompletion === 100 && (
        <Button
          tx="plentora.profile.buttonComplete"
          textStyle={styles.action}
          style={styles.button}
          onPress={view}
        />
      )}
      {description && profileCompletion !== 100 && (
        <Button aria-expanded={isOpen} style={styles.button} onPress={toggle}>
          <Text tx="plentora.profile.button" style={styles.toggle} />
          <Icon icon="arrow" style={[styles.arrow, isOpen && styles.turned]} />
        </Button>
      )}
      {isOpen && <ProfileSuggestion dataValue={profile} />}
    </View>
  );
});

/** A bar for a share in percent. */
export function Progress({ dataValue = 0 }: { dataValue?: number }) {
  const [from, to] = dataValue === 100 ? ['#35855e', '#44a587'] : ['#fd772f', '#fe9953'];
  const label = `${dataValue}% Completed`;
  const hasRoom = dataValue >= 40;
  return (
    <View style={styles.track}>
      <View style={[styles.filled, { width: `${dataValue}%` }]}>
        <Gradient from={from} to={to} end={[0, 1]} />
        {hasRoom && <Text text={label} style={styles.completed} />}
      </View>
      {!hasRoom && <Text text={label} style={[styles.completed, styles.beside]} />}
    </View>
  );
}

/** What would complete the profile, side by side. */
export function ProfileSuggestion({ dataValue }: { dataValue: SnapshotOut<typeof ProfileModel> }) {
  const { report } = useReport('Profile');
  const { items = [] } = dataValue;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the suggestions open
  useEffect(() => {
    for (const { actionText = '' } of items) {
      const event = ['Personal_Profile', 'Complete_Your_Profile', `${actionText}_View`] as const;
      report(event, { withSegment: false });
    }
  }, []);

  return (
    <>
      {items.length > 0 && <SuggestionStrip suggestions={items} size="small" actionType="link" />}
      <ActionLink
        text="view your profile"
        style={styles.view}
        onPress={() => mainBridge()?.openPlentoraDeeplink(profilePlace)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 14 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  picture: { width: 64, height: 64 },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    height: 22,
    borderRadius: 11,
    backgroundColor: '#eceffa',
  },
  filled: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 11,
  },
  completed: {
    fontFamily: typography.MulishBold,
    fontSize: 12,
    lineHeight: 16,
    color: palette.white,
  },
  beside: { marginLeft: 8, color: palette.black },
  button: { alignSelf: 'center', minHeight: 44 },
  action: { color: palette.darkRed },
  toggle: { ...smallCaps, paddingHorizontal: 8, fontSize: 12 },
  arrow: { width: 16, height: 16, tintColor: palette.darkRed },
  turned: { transform: [{ rotate: '180deg' }] },
  view: { alignSelf: 'center' },
});
