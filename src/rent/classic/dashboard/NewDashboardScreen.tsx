import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IconButton } from '../../../shell/kit/Button';
import { rentEventNames as events } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { ask } from '../../core/endings';
import { leaveToHost, restartSessionExpiry } from '../../core/keeper';
import { amountText } from '../../core/money';
import { useRentNavigation } from '../../core/navigation';
import { useCatchingUp } from '../../core/paid';
import { getFrequencyLabelByTag, getPropertiesByRole } from '../../core/property';
import { saveRole } from '../../core/role';
import { rentSession } from '../../core/session';
import { useRentState } from '../../core/store';
import type { OwnUpiAddresses } from '../../core/upi';
import { useChain } from '../../core/useChain';
import { tellComingSoon } from '../../home/comingSoon';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicPage } from '../../kit/pages';
import { ArrowListItem } from '../ArrowListItem';
import { EnrollItem } from '../EnrollItem';
import { useUpiCollection } from '../useUpiCollection';
import { DueRentCard } from './DueRentCard';
import { PropertySideSwitch } from './PropertySideSwitch';
import { useLinkedParties } from './useLinkedParties';

/** The home of the classic screens: what the customer rents or owns, and what he can do with it. */
export function NewDashboardScreen() {
  const { open } = useRentNavigation();
  const chain = useChain();
  const whenLinked = useLinkedParties();
  const { isTenant, properties } = useRentState(state => state);
  const collectByUpi = useUpiCollection(chain, {
    refusal: 'Please try again after some time',
    listed: reportAddresses,
  });
  useSavedRole();
  useCatchingUp();

  function payOrCollect() {
    restartSessionExpiry();
    gaRentTrackEvent(
      isTenant
        ? events.RENTED_PROPERTIES_PAYRENT_BUTTON
        : events.OWNED_PROPERTIES_COLLECTRENT_BUTTON,
    );
    whenLinked(() => (isTenant ? open('PayRent') : chooseCollection()));
  }

  function chooseCollection() {
    ask('Collection Request', 'Please select mode for collecting rent from your tenant.', [
      { text: 'Cards/Net banking', onPress: collectByCard },
      {
        text: 'UPI',
        onPress() {
          if (collectByUpi()) gaRentTrackEvent(events.COLLECTRENT_UPI);
        },
      },
    ]).show();
  }

  function collectByCard() {
    gaRentTrackEvent(events.COLLECTRENT_CARDS_NETBANKING);
    whenLinked(() => open('CollectRentCC'));
  }

  function afterPress(step: () => void) {
    return () => {
      restartSessionExpiry();
      step();
    };
  }

  const shown = getPropertiesByRole(properties, isTenant);
  return (
    <ClassicPage
      title="DashBoard"
      action={
        <IconButton
          icon="more"
          name="My Profile"
          onPress={() => open('UpdateProfile', { user: rentSession.user })}
        />
      }
      onBackPress={leaveToHost}
      onBackKey={leaveToHost}
      footer={
        <GradientButton title={isTenant ? 'Pay Rent' : 'Collect Rent'} onPress={payOrCollect} />
      }
    >
      <PropertySideSwitch isTenant={isTenant} />
      {shown.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.cards}
        >
          {shown.map(({ propertyId, name, dueDt, rentAmount, payFrequency }) => (
            <DueRentCard
              key={propertyId}
              name={name}
              dueDate={dueDt}
              rentAmount={`${amountText(rentAmount)}/${getFrequencyLabelByTag(payFrequency)}`}
            />
          ))}
        </ScrollView>
      )}
      <ArrowListItem
        picture="homes"
        title="Manage"
        description="Add/Modify properties details"
        onSelected={afterPress(() => open('Manage'))}
      />
      <ArrowListItem
        picture="locker"
        title="Locker"
        description="View/Store your documents"
        onSelected={afterPress(() => tellComingSoon('Locker'))}
      />
      <ArrowListItem
        picture="statement"
        title="Statement"
        description="View your transactions"
        onSelected={afterPress(() => open('TxnHistory'))}
      />
      {!isTenant && <EnrollItem goOn={collectByCard} />}
    </ClassicPage>
  );
}

/** Tells the bank the customer's role when the dashboard opens, which then shows the side of that role. */
function useSavedRole() {
  const navigation = useNavigation();
  useEffect(() => {
    const { tagging = '', fullName: name, pan } = rentSession.user;
    saveRole({ tagging, name, pan }, navigation.isFocused);
  }, [navigation]);
}

/** Which list came, not which host sent it, decides what the host hears. */
function reportAddresses({ va, vpasList }: Partial<OwnUpiAddresses>) {
  if (va?.length) gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_SUCCESS_KALVO);
  else if (vpasList?.length) gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_SUCCESS_HLN);
  else gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_FAILURE_HLN);
}

const styles = StyleSheet.create({
  // From edge to edge, over the margins of the page.
  strip: { flexGrow: 0, marginHorizontal: -12 },
  cards: { flexGrow: 1, gap: 12, paddingHorizontal: 12 },
});
