import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import { onDemand } from '../../common/onDemand';
import { IconButton } from '../../shell/kit/Button';
import { Page } from '../../shell/kit/Page';
import { Dialog } from '../../shell/kit/Sheet';
import { Tabs } from '../../shell/kit/Tabs';
import { backToHarlune } from '../../shell/sessionTimers';
import type { RailScreenProps } from '../core/routes';
import { BookTicket } from './BookTicket';
import { ContactUsPanel } from './ContactUsPanel';

const CheckPnr = onDemand(() => import('../bookings/CheckPnr'), 'CheckPnr');
const MyBookingsNavigator = onDemand(
  () => import('../bookings/MyBookingsNavigator'),
  'MyBookingsNavigator',
);

/** The rail home. */
export function IrctcM({ navigation }: RailScreenProps<'IrctcM' | 'Home'>) {
  const [contactVisible, setContactVisible] = useState(false);
  const container = use(NavigationContainerRefContext);
  const closeContact = () => setContactVisible(false);

  useScreenBackKey(goBack);

  /** One page back in the tab "My Bookings", out of the program from everywhere else. */
  function goBack() {
    if (container?.canGoBack()) container.goBack();
    else backToHarlune();
  }

  return (
    <Page
      ownScroll
      aboveTabs
      title="Rail Ticketing"
      onBack={goBack}
      action={<IconButton icon="phone" name="Contact Us" onPress={() => setContactVisible(true)} />}
    >
      <Tabs
        pages={[
          { title: 'Book Tickets', content: <BookTicket navigation={navigation} /> },
          { title: 'Check PNR', content: <CheckPnr /> },
          { title: 'My Bookings', content: <MyBookingsNavigator /> },
        ]}
      />
      <Dialog title="Contact Us" visible={contactVisible} onClose={closeContact}>
        <ContactUsPanel />
      </Dialog>
    </Page>
  );
}
