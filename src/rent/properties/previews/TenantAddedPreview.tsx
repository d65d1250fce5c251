import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Day } from '../../../common/kolkata';
import { Text } from '../../../common/Text';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { Fact } from '../../../shell/kit/Fact';
import { text } from '../../../shell/kit/look';
import { momentInWords } from '../../core/dates';
import { useRentNavigation } from '../../core/navigation';
import { Celebration } from '../../kit/Celebration';
import { DaySheet } from '../../kit/DaySheet';
import { DoneSheet } from '../../kit/DoneSheet';
import { RevampHeader } from '../../kit/headers';
import { RentPage } from '../../kit/pages';
import { sample } from './sample';

const offered = { earliest: '2018-02-01', latest: '2050-07-03' };

/** A preview of what follows when a tenant was added. It keeps no reminder. */
export function TenantAddedPreview() {
  const { open } = useRentNavigation();
  const [shown, setShown] = useState<'sheet' | 'success'>();
  const [day, setDay] = useState<Day>();
  const close = () => setShown(undefined);

  return (
    <RentPage
      header={
        <RevampHeader
          title="Confirmation"
          headerType="withHome"
          goHome={() => open('userDashboard')}
        />
      }
      footer={<Button title="Collect Now" onPress={() => {}} />}
    >
      <Card style={styles.success}>
        <Celebration />
        <Text accessibilityRole="header" style={text.title}>
          Success!
        </Text>
        <Text style={[text.body, styles.line]}>
          {`Your tenant ${sample.tenant} was successfully added.`}
        </Text>
        <Text style={text.label}>{momentInWords()}</Text>
      </Card>
      <Card>
        <Fact name="Property Name" value={sample.property} />
        <Fact name="Rent Amount" value="₹10,000" />
        <Fact name="Due Date" value="23/10/2020" />
        <Fact name="Frequency" value="Monthly" />
        <Fact name="Agreement End Date" value="23/10/2020" />
      </Card>
      <View style={styles.reminder}>
        <Button look="plain" icon="bell" title="Set Reminder" onPress={() => setShown('sheet')} />
      </View>
      <DaySheet
        title="Set Remainder"
        visible={shown === 'sheet'}
        onClose={close}
        day={day}
        onPick={setDay}
        offered={offered}
        buttons={['Set Remainder']}
        onDone={() => setShown('success')}
      >
        <Card style={styles.facts}>
          <Fact stacked name="Due Date" value="10/12/2020" />
          <Fact stacked name="Frequency" value="Half" />
        </Card>
      </DaySheet>
      <DoneSheet
        visible={shown === 'success'}
        title="Remainder Successfully Set"
        text="You have successfully set the remainder for your payment."
        onOkay={close}
      />
    </RentPage>
  );
}

const styles = StyleSheet.create({
  success: { alignItems: 'center' },
  line: { textAlign: 'center' },
  reminder: { flexDirection: 'row' },
  facts: { flexDirection: 'row', justifyContent: 'space-between' },
});
