import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenedPlace } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { useWhenOpened } from '../../common/useWhenOpened';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { ChipField } from '../../shell/kit/ChipField';
import { Input } from '../../shell/kit/Field';
import { DashedLine, TextDivider } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { OlaApi } from '../core/api';
import type { CabScreenProps } from '../core/routes';
import { CategoryPicture } from '../kit/CategoryPicture';
import { DriverPicture } from '../kit/DriverPicture';
import { PointDot } from '../kit/TripPoints';
import { RideRatingBar } from './RideRatingBar';

const reasons = ['Tester', 'Tester1', 'Tester2', 'Tester3', 'Tester4'];

/** Shows how a ride will be rated, on a sample of a bill. Nothing of it is sent. */
export function RateRide({ navigation }: CabScreenProps<'RateRide'>) {
  const [position, setPosition] = useState(0);
  const [showProcessIndicator, setShowProcessIndicator] = useState(true);
  useWhenOpened(getFeedbackOPtions);

  /** Goes on waiting for the five options that a rating needs. */
  async function getFeedbackOPtions() {
    const answer = await OlaApi.getFeedbackOptions();
    const { driver_feedback_options: options } = answer.ok ? answer.body : {};
    const isMissing = options ? options.length < 5 : !answer.ok && answer.isLost;
    setShowProcessIndicator(isMissing);
  }

  return (
    <Page
      title="Your Bill"
      action={<Text style={styles.support}>Support</Text>}
      onBack={navigation.goBack}
      banner={showProcessIndicator && <ThreeBounceSpinner />}
      footer={<Button title="SUBMIT" onPress={() => undefined} />}
    >
      <Card style={styles.centred}>
        <Text style={styles.amount}>₹ 171</Text>
        <TextDivider />
        <Text style={text.muted}>Sat, Mar 14, 08:44 PM</Text>
        <View style={styles.way}>
          <PointDot field="pickup" />
          <View style={styles.share}>
            <DashedLine />
          </View>
          <CategoryPicture category="mini" />
          <View style={styles.share}>
            <DashedLine />
          </View>
          <PointDot field="dropoff" />
        </View>
        <Text style={text.strong}>MINI</Text>
        <View style={styles.addresses}>
          <Text style={[text.label, styles.share]}>12 Garden Road, Civil Lines...</Text>
          <Text style={[text.label, styles.share, styles.right]}>Tech Park, University...</Text>
        </View>
      </Card>
      <Card style={styles.centred}>
        <DriverPicture size={56} />
        <Text style={text.heading}>How was your ride?</Text>
        <RideRatingBar position={position} selectedInPosition={setPosition} />
      </Card>
      {position > 0 && <RatingReason />}
    </Page>
  );
}

function RatingReason() {
  const place = useOpenedPlace();
  const [language, setLanguage] = useState<string>();
  return (
    <View ref={place} collapsable={false}>
      <Card>
        <ChipField
          label="Reason"
          options={reasons.map(name => ({ code: name, name }))}
          selected={language}
          onSelect={setLanguage}
        />
        <Input multiline accessibilityLabel="Comments" placeholder="Comments" />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  support: { paddingRight: 8, fontSize: 14, color: colors.card },
  centred: { alignItems: 'center' },
  amount: { fontSize: 28, fontWeight: '700', color: colors.ink },
  way: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 8 },
  addresses: { flexDirection: 'row', alignSelf: 'stretch', gap: 24 },
  share: { flex: 1 },
  right: { textAlign: 'right' },
});
