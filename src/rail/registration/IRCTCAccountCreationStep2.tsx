import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { addMonths, dayOf, formatDay } from '../../common/kolkata';
import { MonthCalendar } from '../../common/MonthCalendar';
import { textOf } from '../../common/reading';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { ChipField } from '../../shell/kit/ChipField';
import { ChoiceField, TextField } from '../../shell/kit/Field';
import { colors, text, useKitColors } from '../../shell/kit/look';
import { PickerField } from '../../shell/kit/PickerField';
import { Dialog } from '../../shell/kit/Sheet';
import { gaTrackView } from '../core/analytics';
import { dayOfJourney } from '../core/journeyTimes';
import { nameOf } from '../core/names';
import type { PersonalDetails } from '../core/records';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { useAvailability } from '../kit/useAvailability';
import { useCheckedForm } from '../kit/useCheckedForm';
import { useRailDialogs } from '../kit/useRailDialogs';
import { INDIA, personalRules } from './detailRules';
import { RegistrationPage } from './RegistrationPage';

const genders = [
  { code: 'M', name: 'Male' },
  { code: 'F', name: 'Female' },
  { code: 'T', name: 'Transgender' },
];

const maritalStatuses = [
  { code: 'U', name: 'Single' },
  { code: 'M', name: 'Married' },
];

const nobody: PersonalDetails = {
  firstName: '',
  lastName: '',
  gender: '',
  dob: '',
  martialStatus: '',
  occupation: '',
  uidNumber: undefined,
  countryId: INDIA,
  nationalityId: INDIA,
  email: '',
  mobile: '',
};

/** Who the new customer of the rail operator is, and how it reaches him. */
export function IRCTCAccountCreationStep2({
  navigation,
  route,
}: RailScreenProps<'IRCTCAccountCreationStep2'>) {
  const dialogs = useRailDialogs();
  const { secondary } = useKitColors();
  const { values, change, input, checkAbove, check, errorOf } = useCheckedForm(
    nobody,
    personalRules,
  );
  const [pan, setPan] = useState('');
  const [country, setCountry] = useState('India');
  const [nationality, setNationality] = useState('Indian');
  const [choosesDob, setChoosesDob] = useState(false);
  const emails = useAvailability('email');
  const mobiles = useAvailability('mobile');

  useEffect(() => gaTrackView('REGISTRATION_PERSONAL'), []);

  /** Takes a value that is chosen, not typed. */
  function choose(field: keyof PersonalDetails, value: string) {
    change({ [field]: value });
    checkAbove(field);
  }

  function typeMobile(mobile: string) {
    change({ mobile });
    askForMobile(mobile);
  }

  function askForMobile(mobile: string) {
    if (mobile.length === 10) mobiles.ask(mobile);
  }

  async function goToAddressDetails() {
    const fault = check();
    if (fault) return fault;
    // The operator takes a mobile number only once. An e-mail address that it knows stops nobody.
    const { mobile } = values;
    if (!mobiles.isFree(mobile)) {
      const answer = await dialogs.whileLoading(() => mobiles.ask(mobile));
      if (!answer || !dialogs.isHere()) return undefined;
      if (!answer.isFree) return answer.fault ?? 'mobile number not available';
    }
    const regForm = { ...route.params.regForm, ...values };
    navigation.navigate('IRCTCAccountCreationStep3', { regForm });
  }

  const today = dayOf();
  const latestBirth = addMonths(today, -18 * 12);

  return (
    <RegistrationPage
      step={1}
      onBack={navigation.goBack}
      button="Next"
      onPress={goToAddressDetails}
    >
      <Card title="Personal Details">
        <TextField mandatory label="First Name" placeholder="First Name" {...input('firstName')} />
        <TextField
          mandatory
          label="Last Name"
          placeholder="Last Name"
          {...input('lastName')}
          onFocus={() => checkAbove('lastName')}
        />
        <ChipField
          mandatory
          label="Gender"
          options={genders}
          selected={values.gender}
          error={errorOf('gender')}
          onSelect={gender => choose('gender', gender)}
        />
        <ChipField
          mandatory
          label="Marital Status"
          options={maritalStatuses}
          selected={values.martialStatus}
          error={errorOf('martialStatus')}
          onSelect={status => choose('martialStatus', status)}
        />
        <ChoiceField
          mandatory
          label="Date Of Birth"
          placeholder="-- Select your DoB --"
          value={values.dob}
          error={errorOf('dob')}
          onPress={() => setChoosesDob(true)}
        />
        <PickerField
          mandatory
          label="Occupation"
          title="Select your occupation"
          placeholder="-- Select your occupation --"
          options={RailData.occupations}
          value={nameOf(RailData.occupations, values.occupation)}
          error={errorOf('occupation')}
          onSelect={occupation => choose('occupation', occupation)}
        />
        <TextField
          label="Aadhar (Optional)"
          placeholder="Aadhar No"
          inputMode="numeric"
          {...input('uidNumber')}
        />
        <TextField
          label="PAN Card (Optional)"
          placeholder="PAN no"
          autoCapitalize="none"
          value={pan}
          onChangeText={setPan}
        />
        <PickerField
          mandatory
          label="Country"
          title="Select Country"
          placeholder="-- Select Country --"
          options={RailData.addressCountries}
          value={country}
          error={errorOf('countryId')}
          onSelect={(_, name, id) => {
            setCountry(name);
            choose('countryId', textOf(id));
          }}
        />
        <PickerField
          mandatory
          label="Nationality"
          title="Select Nationality"
          placeholder="-- Select Nationality --"
          options={RailData.countries}
          value={nationality}
          error={errorOf('nationalityId')}
          onSelect={(_, name, id) => {
            setNationality(name);
            choose('nationalityId', textOf(id));
          }}
        />
        <TextField
          mandatory
          label="Email Id"
          action={<Availability isFree={emails.isFree(values.email)} />}
          placeholder="Email Id"
          inputMode="email"
          {...input('email')}
          onFocus={() => checkAbove('email')}
          onBlur={() => emails.ask(values.email)}
        />
        <TextField
          mandatory
          label="ISD - Mobile"
          action={<Availability isFree={mobiles.isFree(values.mobile)} />}
          placeholder="Mobile"
          inputMode="tel"
          value={values.mobile}
          error={errorOf('mobile') ?? (mobiles.isFree(values.mobile) === false ? '' : undefined)}
          onChangeText={typeMobile}
          onFocus={() => checkAbove('mobile')}
          onBlur={() => askForMobile(values.mobile)}
        />
      </Card>
      <Dialog title="Date Of Birth" visible={choosesDob} onClose={() => setChoosesDob(false)}>
        <MonthCalendar
          earliest={addMonths(today, -105 * 12)}
          latest={latestBirth}
          opensOn={latestBirth}
          selected={dayOfJourney(values.dob)}
          look={{ accent: secondary }}
          onSelect={day => {
            setChoosesDob(false);
            choose('dob', formatDay(day, 'DD-MM-YYYY'));
          }}
        />
      </Dialog>
    </RegistrationPage>
  );
}

/** What the operator has said of an e-mail address or a mobile number. */
function Availability({ isFree }: { isFree?: boolean }) {
  if (isFree === undefined) return null;
  return (
    <Text style={[text.label, isFree ? styles.free : styles.taken]}>
      {isFree ? 'Available' : 'Not available'}
    </Text>
  );
}

const styles = StyleSheet.create({
  free: { fontWeight: '700', color: colors.good },
  taken: { fontWeight: '700', color: colors.bad },
});
