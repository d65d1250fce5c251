import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { useScreenBackKey } from '../../common/navigation';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { dashboard } from '../core/dashboard';
import { leaveToHost, restartSessionExpiry } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { rentSession } from '../core/session';
import { rentStore } from '../core/store';
import { rentColors } from '../core/theme';
import { BannerCarousel } from '../kit/BannerCarousel';
import { Drawing } from '../kit/drawings';
import { RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { bannersOf } from './banners';

interface Role {
  tagging: 'LRD' | 'TNT' | 'LNT';
  title: string;
  description: string;
  picture: 'owner' | 'tenant' | 'both';
  event: keyof typeof rentEventNames;
  /** The side that is shown from now on. Who is both stays on the one that he is on. */
  isTenant?: boolean;
}

const roles: Role[] = [
  {
    tagging: 'LRD',
    title: 'Landlord',
    description: 'Manage your properties & collections',
    picture: 'owner',
    event: 'PROPERTY_OWNER_REG_BUTTON',
    isTenant: false,
  },
  {
    tagging: 'TNT',
    title: 'Tenant',
    description: 'Manage payments with reminders & alerts',
    picture: 'tenant',
    event: 'PROPERTY_TENANT_REG_BUTTON',
    isTenant: true,
  },
  {
    tagging: 'LNT',
    title: 'Landlord & Tenant',
    description: 'Manage your properties & payments',
    picture: 'both',
    event: 'PROPERTY_OWNER_AND_TENANT_REG_BUTTON',
  },
];

const banners = bannersOf([
  ['Rent, always on time', 'Reminders before every due date', 'home'],
  ['Pay the way you like', 'By UPI, card or from your account', 'phone'],
  ['Receipts at hand', 'And a statement whenever you need it', 'receipt'],
]);

/** Asks a new customer how he uses the rent feature. The dashboard tells the bank later. */
export function RoleChoiceScreen() {
  const { open } = useRentNavigation();
  useScreenView(rentScreenNames.REGISTRATION_PAGE);
  useScreenBackKey(leaveToHost);

  function choose({ tagging, isTenant, event }: Role) {
    restartSessionExpiry();
    rentSession.user.tagging = tagging;
    // The bank may have refused his role in an earlier start, and has what he added then.
    dashboard.load();
    if (isTenant !== undefined) rentStore.dispatch({ type: 'USER_TYPE', payload: isTenant });
    gaRentTrackEvent(rentEventNames[event]);
    const isEnrolled = rentStore.read().dashboardData.merchantDetails !== undefined;
    open(tagging === 'TNT' || isEnrolled ? 'WelcomeScreen' : 'merchantEnrollment');
  }

  return (
    <RentPage
      header={
        <RevampHeader
          title="Dravolumen"
          onBackPress={leaveToHost}
          infoPress={() => open('HelperIndex', { screen: 'LNT' })}
        />
      }
      footer={
        <View style={styles.banners}>
          <BannerCarousel images={banners} />
        </View>
      }
    >
      {roles.map(role => (
        <RoleCard key={role.tagging} role={role} onPress={() => choose(role)} />
      ))}
    </RentPage>
  );
}

function RoleCard({ role, onPress }: { role: Role; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={role.title}
      style={({ pressed }) => pressed && styles.pressed}
      onPress={onPress}
    >
      <Card style={styles.card}>
        <Drawing name={role.picture} />
        <View style={styles.words}>
          <Text style={text.heading}>{role.title}</Text>
          <Text numberOfLines={1} style={text.label}>
            {role.description}
          </Text>
        </View>
        <Icon name="chevronRight" size={18} color={rentColors.action} />
      </Card>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 18,
    paddingHorizontal: 12,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1, gap: 4 },
  banners: { flex: 1 },
});
