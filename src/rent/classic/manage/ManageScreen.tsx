import { type ComponentType, useEffect, useState } from 'react';
import { useKeyboardHeight } from '../../../common/useKeyboardHeight';
import type { AnalyticsEvent } from '../../../shell/analyticsEvent';
import { rentEventNames as events, rentScreenNames as views } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { tell } from '../../core/endings';
import { restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { getPropertiesByRole } from '../../core/property';
import { sideEvent, trackSideEvent } from '../../core/sideEvents';
import { rentStore, useRentState } from '../../core/store';
import { GradientButton } from '../../kit/GradientButton';
import { useKnownPress } from '../../kit/known';
import { ClassicPage } from '../../kit/pages';
import { RentTabView } from '../../kit/RentTabView';
import { ManageOwner, ManageTenent } from './ManageParties';
import { ManageProperty } from './ManageProperty';
import { ManageReminder } from './ManageReminder';

interface ManageTab {
  title: string;
  List: ComponentType;
  /** The button at the foot, and the form that it opens. */
  button: string;
  pressed: () => AnalyticsEvent;
  form: 'FormProperty' | 'FormTenant' | 'FormOwner' | 'FormReminder';
}

const properties: ManageTab = {
  title: 'Properties',
  List: ManageProperty,
  button: 'ADD PROPERTY',
  pressed: () => sideEvent('RENTED_PROPERTIES_MANAGE_ADD_PROPERTY_BUTTON'),
  form: 'FormProperty',
};

const tenants: ManageTab = {
  title: 'Tenants',
  List: ManageTenent,
  button: 'ADD TENANT',
  pressed: () => events.ADD_TENANT_BUTTON,
  form: 'FormTenant',
};

const landlords: ManageTab = {
  title: 'Landlords',
  List: ManageOwner,
  button: 'ADD LANDLORD',
  pressed: () => events.ADD_LANDLORD_BUTTON,
  form: 'FormOwner',
};

const reminders: ManageTab = {
  title: 'Reminders',
  List: ManageReminder,
  button: 'ADD REMINDER',
  pressed: () => sideEvent('ADD_REMINDER_RENTED_PROPERTIES'),
  form: 'FormReminder',
};

/** What the customer has entered for the side shown, and the way to add to it. */
export function ManageScreen() {
  const isTenant = useRentState(state => state.isTenant);
  // The screen may wait below another while the customer changes his role, and then has other tabs.
  return <ManagePage key={String(isTenant)} isTenant={isTenant} />;
}

function ManagePage({ isTenant }: { isTenant: boolean }) {
  const { open } = useRentNavigation();
  const tabs = [properties, isTenant ? landlords : tenants, reminders];
  const [shown, setShown] = useState(properties);

  // Beside the keyboard, a small phone has room for what is found only without the button.
  const isSearching = useKeyboardHeight() > 0;

  // The host counts every drawing of the screen.
  useEffect(() => trackSideEvent('RENTED_PROPERTIES_MANAGE_BUTTON'));

  function add() {
    restartSessionExpiry();
    gaRentTrackEvent(shown.pressed());
    if (shown === properties) open(shown.form);
    else addToProperty();
  }

  const addToProperty = useKnownPress(() => {
    const hasProperty = getPropertiesByRole(rentStore.read().properties, isTenant).length > 0;
    if (shown === reminders || hasProperty) return open(shown.form);
    const text = "You don't have any properties added. Please add properties to proceed";
    tell('No Properties Added', text).show();
  });

  return (
    <ClassicPage
      ownScroll
      title="Manage"
      view={isTenant ? views.RENTED_PROPERTIES_MANAGE_PAGE : views.OWNED_PROPERTIES_MANAGE_PAGE}
      footer={!isSearching && <GradientButton title={shown.button} onPress={add} />}
    >
      <RentTabView
        routes={tabs.map(({ title }) => ({ key: title, title }))}
        scenes={Object.fromEntries(tabs.map(({ title, List }) => [title, <List key={title} />]))}
        onChange={index => setShown(tabs[index] ?? properties)}
      />
    </ClassicPage>
  );
}
