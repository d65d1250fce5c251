import { useEffect, useState } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import { PlainPage } from '../../common/PlainPage';
import { IconButton } from '../../shell/kit/Button';
import { Page } from '../../shell/kit/Page';
import { Dialog } from '../../shell/kit/Sheet';
import { Tabs } from '../../shell/kit/Tabs';
import { backToHarlune, startSessionTimer } from '../../shell/sessionTimers';
import { MyBookingsNavigator } from '../bookings/MyBookingsNavigator';
import type { RailScreenProps } from '../core/routes';
import { BookTicket } from './BookTicket';

/** The rail home. */
export function IrctcM({ navigation }: RailScreenProps<'IrctcM' | 'Home'>) {
  const [contactVisible, setContactVisible] = useState(false);
  const closeContact = () => setContactVisible(false);

  useEffect(startSessionTimer, []);
  useScreenBackKey(backToHarlune);

  return (
    <Page
      ownScroll
      title="Rail Ticketing"
      onBack={backToHarlune}
      action={<IconButton icon="phone" name="Contact Us" onPress={() => setContactVisible(true)} />}
    >
      <Tabs
        pages={[
          { title: 'Book Tickets', content: <BookTicket navigation={navigation} /> },
          { title: 'Check PNR', content: <PlainPage name="Check PNR" /> },
          { title: 'My Bookings', content: <MyBookingsNavigator /> },
        ]}
      />
      <Dialog title="Contact Us" visible={contactVisible} onClose={closeContact}>
        <PlainPage name="Contact Us" />
      </Dialog>
    </Page>
  );
}
