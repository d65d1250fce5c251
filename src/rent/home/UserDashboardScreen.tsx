import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useKnown } from '../../common/bankCopy';
import { Gradient } from '../../common/Gradient';
import { useScreenBackKey } from '../../common/navigation';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { dashboard } from '../core/dashboard';
import { isHarlune } from '../core/hostApp';
import { leaveToHost, restartSessionExpiry } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { useCatchingUp } from '../core/paid';
import { collectionDateOf } from '../core/property';
import { knownReminders } from '../core/reminders';
import { rentSession } from '../core/session';
import { sideEvent, trackSideEvent } from '../core/sideEvents';
import { useRentState } from '../core/store';
import { useChain } from '../core/useChain';
import { Banner } from '../kit/Banner';
import { BannerCarousel } from '../kit/BannerCarousel';
import { Drawing } from '../kit/drawings';
import { AwaitedProperties, useKnownPress } from '../kit/known';
import { RentPage } from '../kit/pages';
import { useReminder } from '../kit/useReminder';
import { bannersOf } from './banners';
import { tellComingSoon } from './comingSoon';
import { DashboardPropertyCard } from './DashboardPropertyCard';
import { type PropertyDue, propertyDues } from './propertyDues';
import { QuickActionCard } from './QuickActionCard';
import { RoleHeader, RoleSwitch } from './RoleHeader';
import { useRoleSaving } from './useRoleSaving';
import { WelcomeScreen } from './WelcomeScreen';

/** The home of a customer. */
export function UserDashboardScreen() {
  useCatchingUp();
  return <Properties />;
}

/** His first properties and what to do next for each. */
function Properties() {
  const isTenant = useRentState(state => state.isTenant);
  const properties = useRentState(state => state.properties);
  const landLords = useRentState(state => state.landLords);
  const tenants = useRentState(state => state.tenants);
  const isKnown = useKnown(dashboard).is === 'here';
  useRoleSaving();

  const dues = propertyDues({ isTenant, properties, landLords, tenants });
  const hasNone = dues.length === 0 && isKnown;
  return hasNone ? <WelcomeScreen /> : <Dashboard isTenant={isTenant} dues={dues} />;
}

/**
 * The home of a new customer, who hasn't told the bank his role yet. With his first property it becomes the dashboard:
 * whoever comes back to it finds that property, and isn't invited to add it once more.
 */
export function NewcomerHomeScreen() {
  const hasProperty = useRentState(state => state.properties.length > 0);
  const isKnown = useKnown(dashboard).is === 'here';
  useCatchingUp();
  return isKnown && !hasProperty ? <WelcomeScreen /> : <Properties />;
}

function Dashboard({ isTenant, dues }: { isTenant: boolean; dues: PropertyDue[] }) {
  const { open } = useRentNavigation();
  const reminder = useReminder(useChain(), {
    pressed: sideEvent('DASHBOARD_RENTED_PROPERTIES_SET_REMINDER_BUTTON'),
  });
  useScreenBackKey(leaveToHost);
  useEffect(() => void knownReminders.need(), []);

  function addProperty() {
    trackSideEvent('DASHBOARD_RENTED_PROPERTIES_ADD_PROPERTY_BUTTON');
    open('AddProperty');
  }

  function showAll() {
    trackSideEvent('DASHBOARD_RENTED_PROPERTIES_SEE_MORE_PROPERTIES_BUTTON');
    open(isTenant ? 'PropertyTnt' : 'allProperty');
  }

  const press = useKnownPress((seen: PropertyDue) => {
    const due = dues.find(({ property }) => property.propertyId === seen.property.propertyId);
    if (due?.action === seen.action) goOn(due);
  });

  function goOn({ property, action }: PropertyDue) {
    if (action === 'Set Reminder') return reminder.askFor(property);
    if (action === 'Add Tenant' || action === 'Add Landlord') {
      trackSideEvent('DASHBOARD_RENTED_PROPERTIES_ADD_TENANT_BUTTON');
      return open('AddTenantRevamp', { property });
    }
    const { RENTED_PROPERTIES_PAYRENT_BUTTON, OWNED_PROPERTIES_COLLECTRENT_BUTTON } =
      rentEventNames;
    gaRentTrackEvent(
      isTenant ? RENTED_PROPERTIES_PAYRENT_BUTTON : OWNED_PROPERTIES_COLLECTRENT_BUTTON,
    );
    open('RentCollect', { properties: property, collectionDate: collectionDateOf(property) });
  }

  return (
    <RentPage
      header={<RoleHeader />}
      footer={dues.length > 0 && <Button icon="plus" title="Add Property" onPress={addProperty} />}
    >
      <Greeting />
      {dues.length === 0 && <AwaitedProperties />}
      {dues.slice(0, 2).map(due => (
        <DashboardPropertyCard
          key={due.property.propertyId}
          property={due.property}
          isPaid={due.rent === 'paid'}
          buttonName={due.action}
          onSelected={() => press(due)}
        />
      ))}
      {dues.length > 2 && (
        <View style={styles.more}>
          <Button
            small
            look="plain"
            icon="chevronDown"
            title="See More Properties "
            onPress={showAll}
          />
        </View>
      )}
      <Text accessibilityRole="header" style={text.heading}>
        Do more with Dravolumen
      </Text>
      <QuickActions isTenant={isTenant} />
      {isTenant ? <TenantBanners /> : <OwnerBanner />}
      {reminder.sheet}
    </RentPage>
  );
}

function Greeting() {
  const { open } = useRentNavigation();
  return (
    <View style={styles.greeting}>
      <Gradient from="#20446C" to="#3A6EA5" end={[1, 1]} />
      <View style={styles.welcome}>
        <Text style={styles.words}>Welcome Back!</Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="My Profile"
          style={styles.user}
          onPress={() => open('userProfile', { user: rentSession.user })}
        >
          <Drawing name="person" size={36} />
        </Pressable>
      </View>
      <RoleSwitch rented="Rented Properties" />
    </View>
  );
}

function QuickActions({ isTenant }: { isTenant: boolean }) {
  const { open } = useRentNavigation();

  function announce(what: string) {
    restartSessionExpiry();
    tellComingSoon(what);
  }

  function openStatements() {
    restartSessionExpiry();
    open('Statements');
  }

  return (
    <View style={styles.actions}>
      {(isHarlune() || !isTenant) && (
        <QuickActionCard
          picture="calendar"
          heading="Scheduled"
          line={isTenant ? 'Payments' : 'Collections'}
          onPress={() => announce(isTenant ? 'Schedule Payment' : 'Schedule Collection')}
        />
      )}
      <QuickActionCard picture="locker" heading="Locker" onPress={() => announce('Locker')} />
      <QuickActionCard picture="statement" heading="Statement" onPress={openStatements} />
    </View>
  );
}

const tenantBanners = bannersOf([
  ['Pay with landlord details', 'Straight to a bank account', 'landlord'],
  ['Pay to a UPI ID', 'Rent in a few seconds', 'phone'],
]);

function TenantBanners() {
  const { open } = useRentNavigation();

  function pay(slide: number) {
    if (slide === 1) open('PayWithUpi');
    else if (isHarlune()) tellComingSoon('Pay With Landlord Details');
    else open('PayWithCollect');
  }

  return <BannerCarousel images={tenantBanners} nextPress={pay} />;
}

function OwnerBanner() {
  const { open } = useRentNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Collect by UPI"
      onPress={() => open('PayWithUpi')}
    >
      <Banner title="Collect by UPI" line="All you need is a UPI ID" scene="collect" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  greeting: { gap: 12, padding: 16, overflow: 'hidden', borderRadius: 12 },
  welcome: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  words: { flex: 1, fontSize: 20, fontWeight: '700', color: '#fff' },
  user: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  more: { alignItems: 'center' },
  actions: { flexDirection: 'row', gap: 12 },
});
