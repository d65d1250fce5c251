import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { phoneAlert } from '../../common/phoneAlert';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { useLock } from '../../common/useLock';
import { Button, LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { Page } from '../../shell/kit/Page';
import { Tick } from '../../shell/kit/Tick';
import { cleverTapTrackEvent, gaTrackEvent, gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import { isBookable } from '../core/availability';
import { formatDepature } from '../core/journeyTimes';
import { getBookingHistory } from '../core/pastBookings';
import type { RailScreenProps } from '../core/routes';
import { type Debit, RailData } from '../core/session';
import { useRailDialogs } from '../kit/useRailDialogs';
import { closeListed, journeyOf, openDebits } from '../payment/debits';
import { AdditionalPreferences } from './AdditionalPreferences';
import { BerthPreferenceNote } from './BerthPreferenceNote';
import { addressFault } from './bookingDetails';
import { bookingRules, createTravellerReqObj, getAvlFareenquiryPaymentReq } from './bookingEnquiry';
import { ContactCard } from './ContactCard';
import { DestinationAddress } from './DestinationAddress';
import { GstSection } from './GstSection';
import { commitForm, type PartyChange, partyOf } from './party';
import { TravellerCard } from './TravellerCard';
import { UserDetailPopup } from './UserDetailPopup';
import { useBookingDetails } from './useBookingDetails';

const meals: Record<string, string> = { V: 'Vegetarian', N: 'Non-Vegetarian', D: 'No choice' };

/** From the pricing of the booking on, the customer has ten minutes. */
const timeToBook = 10 * 60_000;

/** Who travels, how to reach the customer, and on which terms he books. */
export function PassengerDetailsM({ navigation, route }: RailScreenProps<'PassengerDetailsM'>) {
  const { avlFeeDayList, applicableBerthTypes, snrCtznDiscountAppl } = route.params;
  const { travelInsuranceEnabled, foodChoiceEnabled, foodDetails } = avlFeeDayList.bkgCfg;
  const needsAddress = route.params.captureDstAddress === '1';
  const { searchForm, selectedTrain } = RailData;

  const dialogs = useRailDialogs();
  const { run } = useLock();
  const form = useBookingDetails();
  const { details, contact, change, check } = form;
  const checkMobile = () => contact.checkAbove('emailId');
  const [party, setParty] = useState(() =>
    partyOf(RailData.quickBookPsgnDtlList, foodChoiceEnabled),
  );
  const [openDialog, setOpenDialog] = useState<'edit' | 'proceed' | 'berths'>();
  const [irctcUserId, setIrctcUserId] = useState(RailData.userDtl.irctcUserId);
  const [checksAddress, setChecksAddress] = useState(false);
  const page = useRef<ScrollAreaHandle>(null);

  // The registration at the operator comes back here with a new login.
  const refreshUserId = useCallback(() => setIrctcUserId(RailData.userDtl.irctcUserId), []);
  useFocusEffect(refreshUserId);

  useEffect(() => {
    RailData.PassengerDetailsMKey = route.key;
    gaTrackView('ADD_PASSENGER');
  }, [route.key]);

  function refuse(text: string) {
    dialogs.showError(text);
    page.current?.showFirstFault();
  }

  function apply(changed: PartyChange) {
    setParty(changed.party);
    if (changed.text) refuse(changed.text);
  }

  function toggleAgreement() {
    change({ irctcTCagreed: !details.irctcTCagreed });
    contact.checkAbove();
  }

  function toggleInsurance() {
    change({ travelInsuranceOpted: !details.travelInsuranceOpted });
    const fault = check();
    if (fault) refuse(fault);
  }

  /** Everything must be complete before the customer is asked for his login at the operator. */
  function showUserDetails() {
    const committed = commitForm(party, foodChoiceEnabled);
    apply(committed);
    // A message may tell of a traveller who was left out; the next one of a past booking may have taken
    // the form.
    if (!committed.done || committed.text || committed.party.form) return;
    gaTrackEvent('PASSENGERDTL_PROCEED_BUTTON');
    cleverTapTrackEvent('Submit Passenger Details');
    const fault = check();
    if (committed.party.adults.length === 0) refuse('Add atleast one adult or senior passenger');
    else if (fault) refuse(fault);
    else setOpenDialog('proceed');
  }

  function closeDialog() {
    setOpenDialog(undefined);
    refreshUserId();
  }

  async function proceed() {
    closeDialog();
    const { length } = openDebits();
    if (length > 0) {
      const reply = await dialogs.whileLoading(getBookingHistory);
      if (!dialogs.isHere()) return;
      // The list may take minutes. Who waits no longer decides without it.
      if (reply) closeListed(reply);
      // He reads of a ticket that he has before he books another.
      if (openDebits().length < length) return;
    }
    askAbout(openDebits());
  }

  /** Each of the earlier payments may still bring its ticket. */
  function askAbout([debit, ...others]: Debit[]) {
    if (!debit) return goToReviewItenary();
    const { transactionId } = debit;
    phoneAlert(
      journeyOf(debit),
      'Money for this earlier booking may have left your account, and its result is not known yet. Please check your account and your bookings before you book again. If you were debited and have no ticket, sign in to IRCTC to get it without paying again.',
      [
        { text: 'Cancel' },
        { text: 'Book again', onPress: () => askAbout(others) },
        { text: 'Sign in', onPress: () => navigation.navigate('WaitPage', { transactionId }) },
      ],
    );
  }

  /** Prices the booking. What comes back can be paid. */
  async function goToReviewItenary() {
    const fault = needsAddress ? addressFault(details.tktAddress) : undefined;
    setChecksAddress(true);
    if (fault) return refuse(fault.text);
    const passengerList = party.adults.map((adult, index) =>
      createTravellerReqObj(adult, index + 1, snrCtznDiscountAppl),
    );
    const request = getAvlFareenquiryPaymentReq(passengerList, party.children, details);
    const priced = await dialogs.ask(() => RailApi.getAvlFareenquiry(request), bookingRules);
    if (!priced) return;
    const timeoutTime = Date.now() + timeToBook;
    function goOn() {
      Object.assign(RailData, priced, { passengerList, timeoutTime });
      navigation.navigate('ReviewItenary');
    }
    const [day] = priced.avlFeeDayList.avlDayList;
    if (!day || isBookable(day)) return goOn();
    // Seats go while the customer types. What the list of trains has shown of this day holds no more.
    RailData.avlFeeDayList = undefined;
    phoneAlert(
      'Your ticket',
      `This day now shows "${day.availablityStatus}": there may be no ticket for it. You can go back and choose another day, class or train.`,
      [{ text: 'Cancel' }, { text: 'Continue', onPress: goOn }],
    );
  }

  function goToNewUserRegistration() {
    closeDialog();
    navigation.navigate('IRCTCAccountCreationStep1');
  }

  return (
    <Page
      ref={page}
      title="Rail Ticketing"
      onBack={navigation.goBack}
      footer={<Button title="Proceed to Book" onPress={showUserDetails} />}
    >
      <Card style={styles.row}>
        <View style={styles.grow}>
          <Fact stacked name="IRCTC User ID" value={irctcUserId} />
        </View>
        <LinkButton title="Edit" name="Edit user id" onPress={() => setOpenDialog('edit')} />
      </Card>
      <Card>
        <Fact
          stacked
          name="Boarding Station"
          value={`${searchForm.selectedfrmStName}  -  (${searchForm.selectedFromSt}), ${formatDepature(searchForm.selectedDate, selectedTrain?.departureTime ?? '')}`}
        />
      </Card>
      <TravellerCard
        party={party}
        berthOptions={applicableBerthTypes.map(code => ({
          code,
          name: RailData.berthsKV[code] ?? code,
        }))}
        foodOptions={
          foodChoiceEnabled
            ? foodDetails.map(code => ({ code, name: meals[code] ?? '' }))
            : undefined
        }
        seniorCitizenApplicable={snrCtznDiscountAppl}
        onChange={apply}
      />
      <LinkButton
        title=" Have specific berth requirements?"
        icon="bulb"
        onPress={() => setOpenDialog('berths')}
      />
      <AdditionalPreferences details={details} onChange={change} />
      <GstSection
        gstDetails={details.gstDetails}
        onChange={form.changeRecord('gstDetails')}
        onFocus={checkMobile}
      />
      {needsAddress && (
        <DestinationAddress
          tktAddress={details.tktAddress}
          fault={checksAddress ? addressFault(details.tktAddress) : undefined}
          onChange={form.changeRecord('tktAddress')}
          onFocus={checkMobile}
        />
      )}
      <ContactCard contact={contact} />
      <Card>
        <Tick
          label="I agree to the Cancellation and Refund Policy"
          ticked={details.irctcTCagreed}
          onPress={toggleAgreement}
        />
        {travelInsuranceEnabled && route.params.showInsurance && (
          <Tick
            label="Do you want to take Travel Insurance?"
            ticked={details.travelInsuranceOpted}
            onPress={toggleInsurance}
          />
        )}
      </Card>
      <BerthPreferenceNote visible={openDialog === 'berths'} onClose={closeDialog} />
      <UserDetailPopup
        mode={openDialog === 'berths' ? undefined : openDialog}
        onProceed={() => run(proceed)}
        onClose={closeDialog}
        onNewUserSelect={goToNewUserRegistration}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
});
