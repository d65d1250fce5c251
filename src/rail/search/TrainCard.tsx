import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { recordOf, textOf } from '../../common/reading';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Chip } from '../../shell/kit/Chip';
import { TextDivider } from '../../shell/kit/Lines';
import { colors } from '../../shell/kit/look';
import { cleverTapTrackEvent, gaTrackEvent } from '../core/analytics';
import { RailApi } from '../core/api';
import { availabilityRules, getAvlFareenquiryReq, isWaitListed } from '../core/availability';
import { formatAvailablityDate } from '../core/journeyTimes';
import { titleCase } from '../core/names';
import type { AvlFeeDayList, DayAvailability, TrainEntry } from '../core/records';
import { FETCH_FAILED, type ReplyRules } from '../core/replies';
import type { RailNavigation } from '../core/routes';
import { RailData, type RailUser } from '../core/session';
import { TrainSummary } from '../kit/TrainSummary';
import { useRailDialogs } from '../kit/useRailDialogs';
import { Availability } from './Availability';

/** The customer as the rail operator knows him; nothing when he comes for the first time. */
const userRules: ReplyRules<Partial<RailUser>> = {
  none: { '202': {} },
  lost: ` ${FETCH_FAILED}`,
  read(data) {
    const user = recordOf(data);
    return (
      user && {
        irctcUserId: textOf(user.irctcLoignId),
        email: textOf(user.emailId),
        mobile: textOf(user.mobileNO),
      }
    );
  },
};

/** One train of the list: its classes, and for the chosen one the fare and the days to book. */
export function TrainCard({
  navigation,
  train,
}: {
  navigation: RailNavigation;
  train: TrainEntry;
}) {
  const dialogs = useRailDialogs();
  const [collapsed, setCollapsed] = useState(true);
  const [selectedClass, setSelectedClass] = useState('');
  const [avlFeeDayList, setAvlFeeDayList] = useState<AvlFeeDayList>();

  // Who comes back from a day that has closed meanwhile isn't offered it again.
  useFocusEffect(
    useCallback(() => {
      if (RailData.selectedTrain !== train || RailData.avlFeeDayList) return;
      setSelectedClass('');
      setAvlFeeDayList(undefined);
    }, [train]),
  );

  // Both presses change nothing before it is their turn: a second one during a request is dropped.
  async function selectClazz(clazz: string) {
    const answer = await dialogs.ask(() => {
      setSelectedClass(clazz);
      // Nobody books one class at the fare of another, also when no answer comes.
      setAvlFeeDayList(undefined);
      gaTrackEvent('AVAILABILITY_CLASS_OPTION');
      return RailApi.getAvlFareenquiry(getAvlFareenquiryReq(clazz, train));
    }, availabilityRules);
    if (answer) setAvlFeeDayList(answer);
  }

  async function goToPassengerDetails(day: DayAvailability) {
    if (!avlFeeDayList) return;
    const user = await dialogs.ask(() => {
      keepChoice(day, avlFeeDayList);
      const { userId, bayUserId } = RailData.userDtl;
      return RailApi.getUserDetails({ userId, bayUserId });
    }, userRules);
    if (!user) return;
    // A login that he has given meanwhile stays: the bank may still have the former one.
    const { irctcUserId } = RailData.userDtl;
    Object.assign(RailData.userDtl, user, irctcUserId && { irctcUserId });
    RailData.avlFeeDayList = avlFeeDayList;
    const { bkgCfg } = avlFeeDayList;
    navigation.navigate('PassengerDetailsM', {
      avlFeeDayList,
      applicableBerthTypes: bkgCfg.applicableBerthTypes ?? [],
      showInsurance: !isWaitListed(day.availablityStatus),
      snrCtznDiscountAppl: bkgCfg.seniorCitizenApplicable,
      captureDstAddress: bkgCfg.captureAddress,
    });
  }

  function keepChoice(day: DayAvailability, { fromStationName, toStationName }: AvlFeeDayList) {
    RailData.selectedTrain = train;
    RailData.searchForm = {
      ...RailData.searchForm,
      selectedClass,
      selectedDate: formatAvailablityDate(day.availablityDate),
      selectedFromSt: train.fromStnCode,
      selectedToSt: train.toStnCode,
      trainNo: train.trainNumber,
      selectedfrmStName: titleCase(fromStationName),
      selectedtoStName: titleCase(toStationName),
    };
    gaTrackEvent('AVAILABILITY_BOOK_BUTTON');
    cleverTapTrackEvent('Start Booking', { Class: selectedClass });
  }

  return (
    <Card role="listitem" aria-label={train.trainName}>
      <TrainSummary
        train={train}
        journeyDate={RailData.searchForm.jDate}
        from={train.fromStnCode}
        to={train.toStnCode}
      />
      <TextDivider />
      <View style={styles.classes}>
        {train.avlClasses?.map(clazz => (
          <Chip
            oneOf
            key={clazz}
            label={clazz}
            name={`Class ${clazz}`}
            chosen={clazz === selectedClass}
            onPress={() => selectClazz(clazz)}
          />
        ))}
        {Boolean(Number(avlFeeDayList?.baseFare)) && (
          <Text style={styles.fare}>₹ {avlFeeDayList?.totalFare}</Text>
        )}
      </View>
      {avlFeeDayList && (
        <Availability
          days={avlFeeDayList.avlDayList}
          collapsed={collapsed}
          onCollapse={setCollapsed}
          onBook={goToPassengerDetails}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  classes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  fare: { marginLeft: 'auto', fontSize: 18, fontWeight: '800', color: colors.ink },
});
