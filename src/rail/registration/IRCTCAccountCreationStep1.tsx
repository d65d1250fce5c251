import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { sayAloud } from '../../common/sayAloud';
import { Text } from '../../common/Text';
import { useWhenOpened } from '../../common/useWhenOpened';
import { LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { TextField } from '../../shell/kit/Field';
import { colors, text } from '../../shell/kit/look';
import { PickerField } from '../../shell/kit/PickerField';
import { gaTrackView } from '../core/analytics';
import { getInitialData, masterDataRules, setValues } from '../core/masterData';
import { nameOf } from '../core/names';
import type { RailScreenProps } from '../core/routes';
import { type MasterData, RailData } from '../core/session';
import { useAvailability } from '../kit/useAvailability';
import { useCheckedForm } from '../kit/useCheckedForm';
import { useRailDialogs } from '../kit/useRailDialogs';
import { accountRules } from './detailRules';
import { RegistrationPage } from './RegistrationPage';

/** A customer without an account at the rail operator chooses how he will sign in there. */
export function IRCTCAccountCreationStep1({
  navigation,
  route,
}: RailScreenProps<'IRCTCAccountCreationStep1'>) {
  const dialogs = useRailDialogs();
  const [{ questions, languages }, setLists] = useState<MasterData>(RailData);
  const { isFree, ask } = useAvailability('userid');
  const { values, change, input, checkAbove, check, errorOf } = useCheckedForm(
    { userName: '', securityQuestion: '', securityAns: '', prefLanguage: '' },
    [
      ...accountRules,
      {
        field: 'userName',
        accepts: { test: userName => isFree(userName) !== false },
        fault: 'username not available',
        // The line below the field says so already.
        note: '',
      },
      {
        field: 'userName',
        accepts: { test: userName => isFree(userName) !== undefined },
        fault: 'Please check user availability',
      },
    ],
  );
  const isNameFree = isFree(values.userName);

  useEffect(() => {
    // The end of the registration leads back to the screen below this one.
    RailData.PassengerDetailsMKey = route.key;
    gaTrackView('REGISTRATION_USERNAME_AVAIL');
  }, [route.key]);

  useWhenOpened(async () => {
    const lists = await dialogs.ask(() => getInitialData(listsOfRegistration()), masterDataRules);
    if (!lists) return;
    setValues(lists);
    setLists({ ...RailData });
  });

  function choose(field: 'securityQuestion' | 'prefLanguage', code: string) {
    change({ [field]: code });
    checkAbove(field);
  }

  async function checkUserAvailability() {
    const answer = await dialogs.whileLoading(() => ask(values.userName));
    if (answer?.fault) dialogs.showError(answer.fault);
    if (answer?.isFree !== undefined) sayAloud(verdictOn(answer.isFree));
  }

  async function goToPersonalDetails() {
    const fault = check();
    if (!fault) navigation.navigate('IRCTCAccountCreationStep2', { regForm: values });
    return fault;
  }

  return (
    <RegistrationPage
      step={0}
      onBack={navigation.goBack}
      button="Next"
      onPress={goToPersonalDetails}
    >
      <View style={styles.warning}>
        <Icon name="warning" size={22} color={colors.bad} />
        <View style={styles.grow}>
          <Text style={[text.body, styles.bold]}>
            {'GARBAGE/JUNK VALUES IN PROFILE  MAY LEAD TO DEACTIVATION'}
          </Text>
          <Text style={text.body}>
            Please use a valid E-Mail ID and mobile number in registration.
          </Text>
        </View>
      </View>
      <Card title="Individual Registration">
        <Text style={text.note}>
          Between 3 to 10 character. Only letter, number and underscore are allowed.
        </Text>
        <View style={styles.userName}>
          <TextField
            mandatory
            label="Username"
            placeholder="Username"
            takes="word"
            {...input('userName')}
            onBlur={() => ask(values.userName)}
          />
          <View style={styles.availability}>
            {isNameFree !== undefined && (
              <Text style={[text.label, styles.answer, isNameFree ? styles.free : styles.taken]}>
                {verdictOn(isNameFree)}
              </Text>
            )}
            <LinkButton title="Check User Availability" onPress={checkUserAvailability} />
          </View>
        </View>
        <Text style={text.note}>
          If you forget your password, we will identify you with this information
        </Text>
        <PickerField
          mandatory
          label="Security Question"
          title="Select your question"
          placeholder="-- Select your question --"
          options={questions}
          value={nameOf(questions, values.securityQuestion)}
          error={errorOf('securityQuestion')}
          onSelect={code => choose('securityQuestion', code)}
        />
        <TextField
          mandatory
          label="Security Answer"
          placeholder="Security Answer"
          {...input('securityAns')}
          onFocus={() => checkAbove('securityAns')}
        />
        <PickerField
          mandatory
          label="Preffered Language"
          title="Select your preffered language"
          placeholder="-- Select your preffered language --"
          options={languages}
          value={nameOf(languages, values.prefLanguage)}
          error={errorOf('prefLanguage')}
          onSelect={code => choose('prefLanguage', code)}
        />
      </Card>
    </RegistrationPage>
  );
}

/** What the three pages offer to choose from. */
function listsOfRegistration() {
  const { userId, bayUserId } = RailData.userDtl;
  return {
    stationsFlag: 'false',
    stationName: 'NEL',
    userId,
    bayUserId,
    countriesFlag: 'false',
    quotasFlag: 'false',
    clazzesFlag: 'false',
    berthsFlag: 'false',
    serviceTaxsFlag: 'true',
    accountsFlag: 'false',
    questionsFlag: 'true',
    popularStationsFlag: 'true',
    occupationFlag: 'true',
    languageFlag: 'true',
  };
}

const verdictOn = (isFree: boolean) =>
  isFree ? 'Username is available' : 'Username not Available,choose different one';

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.warnShade,
  },
  grow: { flex: 1 },
  bold: { fontWeight: '700' },
  userName: { gap: 8 },
  availability: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    rowGap: 8,
  },
  answer: { flexGrow: 1, flexBasis: 130 },
  free: { color: colors.good },
  taken: { color: colors.bad },
});
