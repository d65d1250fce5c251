import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Alert, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { cleverTapTrackEvent, gaTrackEvent, gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import { formatDepature } from '../core/journeyTimes';
import type { KnownPassenger } from '../core/records';
import type { ReplyRules } from '../core/replies';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { Button, IconButton, LinkButton } from '../kit/Button';
import { Card } from '../kit/Card';
import { useDialogs } from '../kit/dialogs';
import { TextField } from '../kit/Field';
import { segmentColors, text } from '../kit/look';
import { Page } from '../kit/Page';
import { Tick } from '../kit/Tick';
import { hasOpenDebit } from '../payment/debits';
import { AdditionalPreferences } from './AdditionalPreferences';
import { BerthPreferenceNote } from './BerthPreferenceNote';
import {
  addressFault,
  type BookingDetails,
  type CheckName,
  type ContactField,
  faultsOf,
} from './bookingDetails';
import { bookingRules, createTravellerReqObj, getAvlFareenquiryPaymentReq } from './bookingEnquiry';
import { DestinationAddress } from './DestinationAddress';
import { GstSection } from './GstSection';
import {
  addPassenger,
  closeForm,
  commitForm,
  describeAdult,
  filterDuplicates,
  openForm,
  type PartyChange,
  partyOf,
  removeAdult,
  removeChild,
} from './party';
import { TravellerDetails } from './TravellerDetails';
import type { TravellerForm } from './travellerForm';
import { UserDetailPopup } from './UserDetailPopup';

const savedListRules: ReplyRules<KnownPassenger[]> = {
  none: { '205': [] },
  read: data => (Array.isArray(data) ? data : undefined),
};

const meals: Record<string, string> = { V: 'Vegetarian', N: 'Non-Vegetarian', D: 'No choice' };

/** Who travels, how to reach the customer, and on which terms he books. */
export function PassengerDetailsM({ navigation, route }: RailScreenProps<'PassengerDetailsM'>) {
  const { avlFeeDayList, applicableBerthTypes, snrCtznDiscountAppl } = route.params;
  const { travelInsuranceEnabled, foodChoiceEnabled, foodDetails } = avlFeeDayList.bkgCfg ?? {};
  const needsAddress = route.params.captureDstAddress === '1';
  const asksMeal = foodChoiceEnabled ?? false;
  const { searchForm, selectedTrain, userDtl } = RailData;

  const dialogs = useDialogs();
  const [party, setParty] = useState(() => partyOf(RailData.quickBookPsgnDtlList, asksMeal).party);
  const [details, setDetails] = useState<BookingDetails>(() => ({
    mobileNumber: userDtl.mobile,
    emailId: userDtl.email,
    irctcTCagreed: true,
    travelInsuranceOpted: false,
    autoUpgradationSelected: false,
    reservationChoice: 99,
    gstDetails: {},
    tktAddress: {},
  }));
  const [flagged, setFlagged] = useState<ContactField[]>([]);
  const [savedPassengerList, setSavedPassengerList] = useState<KnownPassenger[]>([]);
  const [userDialog, setUserDialog] = useState<'edit' | 'proceed'>();
  const [showsBerthNote, setShowsBerthNote] = useState(false);
  const [irctcUserId, setIrctcUserId] = useState(userDtl.irctcUserId);
  const { adults, children, form } = party;

  // The registration comes back here with a new user id.
  const refreshUserId = useCallback(() => setIrctcUserId(RailData.userDtl.irctcUserId), []);
  useFocusEffect(refreshUserId);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    RailData.PassengerDetailsMKey = route.key;
    loadSavedPassengers();
    gaTrackView('ADD_PASSENGER');
  }, []);

  async function loadSavedPassengers() {
    const { userId, bayUserId } = userDtl;
    const passengers = await dialogs.askQuietly(
      () => RailApi.getSavedList({ userId, bayUserId }),
      savedListRules,
    );
    if (passengers) setSavedPassengerList(filterDuplicates(passengers));
  }

  function apply(change: PartyChange) {
    setParty(change.party);
    if (change.text) dialogs.showError(change.text);
  }

  function addTraveller(type: TravellerForm['type']) {
    if (form) gaTrackEvent('PASSENGERDTL_ADD_DETAILS');
    apply(openForm(party, type, asksMeal));
  }

  function closeTraveller() {
    if (adults.length === 0) gaTrackEvent('PASSENGERDTL_ADD_DETAILS');
    apply(closeForm(party, asksMeal));
  }

  function change(values: Partial<BookingDetails>) {
    setDetails(current => ({ ...current, ...values }));
    setFlagged(fields => fields.filter(field => !(field in values)));
  }

  /** Marks the fields that fail and gives the first fault's text. */
  function check(names: CheckName[], checked = details, adultCount = adults.length) {
    const faults = faultsOf(checked, adultCount, names);
    const fields = faults.flatMap(({ field }) => field ?? []);
    setFlagged(current => [...new Set([...current, ...fields])]);
    return faults[0]?.text;
  }

  const checkMobile = () => check(['mobileNumber']);

  function toggleInsurance() {
    change({ travelInsuranceOpted: !details.travelInsuranceOpted });
    const fault = check(['mobileNumber', 'emailId', 'agreement']);
    if (fault) dialogs.showError(fault);
  }

  function toggleAgreement() {
    change({ irctcTCagreed: !details.irctcTCagreed });
    check(['mobileNumber', 'emailId']);
  }

  /** Everything must be complete before the customer is asked for his login at the operator. */
  function showUserDetails() {
    const committed = form ? commitForm(party, asksMeal) : { party, done: adults.length > 0 };
    apply(committed);
    // Travellers of a past booking may still wait for their meals.
    if (committed.done && !committed.party.form) {
      const everything: CheckName[] = ['adults', 'mobileNumber', 'emailId', 'agreement'];
      const fault = check(everything, details, committed.party.adults.length);
      if (fault) dialogs.showError(fault);
      else setUserDialog('proceed');
    }
    gaTrackEvent('PASSENGERDTL_PROCEED_BUTTON');
    cleverTapTrackEvent('Submit Passenger Details');
  }

  function proceed() {
    closeUserDialog();
    if (!hasOpenDebit()) return goToReviewItenary();
    Alert.alert(
      'Your last booking',
      'Money for your last booking may have left your account, and its result is not known yet. Please check your account and your bookings before you book again.',
      [{ text: 'Cancel' }, { text: 'Book again', onPress: goToReviewItenary }],
    );
  }

  /** Prices the booking. What comes back can be paid. */
  async function goToReviewItenary() {
    const fault = needsAddress ? addressFault(details.tktAddress) : undefined;
    if (fault) return dialogs.showError(fault);
    const passengerList = adults.map((adult, index) =>
      createTravellerReqObj(adult, index + 1, snrCtznDiscountAppl),
    );
    const request = getAvlFareenquiryPaymentReq(passengerList, children, details);
    const priced = await dialogs.ask(() => RailApi.getAvlFareenquiry(request), bookingRules);
    if (!priced) return;
    Object.assign(RailData, priced, { passengerList });
    navigation.navigate('ReviewItenary');
  }

  function closeUserDialog() {
    setUserDialog(undefined);
    refreshUserId();
  }

  return (
    <Page
      title="Rail Ticketing"
      onBack={navigation.goBack}
      footer={<Button title="Proceed to Book" onPress={showUserDetails} />}
    >
      <Card>
        <View style={styles.row}>
          <View style={styles.grow}>
            <Text style={text.label}>IRCTC User ID</Text>
            <Text style={text.strong}>{irctcUserId}</Text>
          </View>
          <LinkButton title="Edit" name="Edit user id" onPress={() => setUserDialog('edit')} />
        </View>
      </Card>
      <Card>
        <View>
          <Text style={text.label}>Boarding Station</Text>
          <Text style={text.strong}>
            {`${searchForm.selectedfrmStName}  -  (${searchForm.selectedFromSt}), ${formatDepature(searchForm.selectedDate, selectedTrain?.departureTime ?? '')}`}
          </Text>
        </View>
      </Card>
      <Card title="Traveller Information">
        <View>
          <Text style={text.label}>Name should be same as on Government ID proof.</Text>
          <Text style={text.label}>Click to add passenger or select from saved list.</Text>
        </View>
        {adults.map((adult, index) => (
          <TravellerRow
            key={describeAdult(adult)}
            sno={index + 1}
            name={describeAdult(adult)}
            onRemove={() => setParty(removeAdult(party, index))}
          />
        ))}
        {children.map((child, index) => (
          <TravellerRow
            key={child.passengerName}
            sno={adults.length + index + 1}
            name={[child.passengerName, child.passengerGender, child.passengerAge].join(', ')}
            onRemove={() => setParty(removeChild(party, index))}
          />
        ))}
        {form && (
          <TravellerDetails
            form={form}
            sno={adults.length + children.length + 1}
            berthOptions={applicableBerthTypes.map(code => ({
              code,
              name: RailData.berthsKV[code] ?? code,
            }))}
            foodOptions={
              asksMeal
                ? (foodDetails ?? []).map(code => ({ code, name: meals[code] ?? '' }))
                : undefined
            }
            seniorCitizenApplicable={snrCtznDiscountAppl}
            savedPassengerList={savedPassengerList}
            onChange={changed => setParty({ ...party, form: changed })}
            onSavedSelect={known => apply(addPassenger(party, known, asksMeal))}
            onClose={closeTraveller}
          />
        )}
        <View style={styles.row}>
          <Button
            small
            look="plain"
            title="Add child (0-4yrs)"
            style={styles.grow}
            onPress={() => addTraveller('KID')}
          />
          <Button
            small
            look="plain"
            title="Add adult (5+ Yrs)"
            style={styles.grow}
            onPress={() => addTraveller('ADULT')}
          />
        </View>
      </Card>
      <LinkButton
        title=" Have specific berth requirements?"
        icon={<Icon name="bulb" size={20} color={segmentColors().primary} />}
        onPress={() => setShowsBerthNote(true)}
      />
      <AdditionalPreferences details={details} onChange={change} />
      <GstSection
        gstDetails={details.gstDetails}
        onChange={changeGst =>
          setDetails(now => ({ ...now, gstDetails: changeGst(now.gstDetails) }))
        }
        onFocus={checkMobile}
      />
      {needsAddress && (
        <DestinationAddress
          tktAddress={details.tktAddress}
          onChange={changeAddress =>
            setDetails(now => ({ ...now, tktAddress: changeAddress(now.tktAddress) }))
          }
          onFocus={checkMobile}
        />
      )}
      <Card title="Contact Information">
        <Text style={text.label}>Your ticket will be sent to below mobile number and email ID</Text>
        <TextField
          mandatory
          label="Mobile"
          placeholder="Enter Mobile Number"
          inputMode="numeric"
          maxLength={10}
          value={details.mobileNumber}
          error={flagged.includes('mobileNumber') ? 'Enter valid mobile number' : undefined}
          onChangeText={mobileNumber => {
            if (!Number.isNaN(Number(mobileNumber))) change({ mobileNumber });
          }}
        />
        <TextField
          mandatory
          label="Email"
          placeholder="Enter email Id"
          inputMode="email"
          autoCapitalize="none"
          value={details.emailId}
          error={flagged.includes('emailId') ? 'Enter valid email ID' : undefined}
          onChangeText={emailId => change({ emailId })}
          onFocus={checkMobile}
        />
      </Card>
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
      <BerthPreferenceNote visible={showsBerthNote} onClose={() => setShowsBerthNote(false)} />
      <UserDetailPopup
        mode={userDialog}
        onProceed={proceed}
        onClose={closeUserDialog}
        onNewUserSelect={() => {
          closeUserDialog();
          navigation.navigate('IRCTCAccountCreationStep1');
        }}
      />
    </Page>
  );
}

function TravellerRow(props: { sno: number; name: string; onRemove: () => void }) {
  return (
    <View style={styles.row}>
      <Text style={text.strong}>#{props.sno}</Text>
      <Text style={[text.body, styles.grow]}>{props.name}</Text>
      <IconButton icon="delete" name={`Remove ${props.name}`} onPress={props.onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
});
