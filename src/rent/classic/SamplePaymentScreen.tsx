import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { Tick } from '../../shell/kit/Tick';
import { useRentNavigation } from '../core/navigation';
import { GradientButton } from '../kit/GradientButton';
import { PickerDropdown } from '../kit/PickerDropdown';
import { ClassicPage } from '../kit/pages';

const ways = ['Savings Account', 'Dunsela', 'Credit Card', 'UPI'];
const accounts = ['Saving Account', 'Current Account'].map((label, id) => ({
  id,
  name: label,
  label,
}));

/** Shows how a payment could look. Nothing is paid here. */
export function SamplePaymentScreen() {
  const { back } = useRentNavigation();
  const [way, setWay] = useState(ways[0]);
  const [account, setAccount] = useState('');
  return (
    <ClassicPage
      title="Payment"
      view={false}
      onBackKey={back}
      footer={<GradientButton title="Proceed" onPress={() => {}} />}
    >
      <Card style={styles.payee}>
        <Text style={styles.amount}>
          ₹ 25000<Text style={text.heading}>.00</Text>
        </Text>
        <Text style={text.strong}>XYZ</Text>
        <Text style={text.muted}>xyz@upi</Text>
      </Card>
      <Card title="Pay Using">
        <View accessibilityRole="radiogroup" style={styles.ways}>
          {ways.map(label => (
            <View key={label} style={styles.way}>
              <Tick oneOf label={label} ticked={label === way} onPress={() => setWay(label)} />
            </View>
          ))}
        </View>
        <PickerDropdown
          items={accounts}
          value={account}
          config={{ label: 'Paying From', placeholder: 'Paying From' }}
          onItemSelect={({ name }) => setAccount(name)}
        />
        <Text style={text.muted}>Available Balance Rs. 00000000</Text>
      </Card>
    </ClassicPage>
  );
}

const styles = StyleSheet.create({
  payee: { alignItems: 'center', gap: 4 },
  amount: { ...text.title, fontSize: 28 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  way: { width: '50%' },
});
