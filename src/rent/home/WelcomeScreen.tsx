import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { useScreenBackKey } from '../../common/navigation';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { DashedLine } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import { rentScreenNames } from '../../shell/rentAnalytics';
import { isHarlune } from '../core/hostApp';
import { leaveToHost } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { useRentState } from '../core/store';
import { rentColors } from '../core/theme';
import { Scene, type SceneName } from '../kit/drawings';
import { RentPage } from '../kit/pages';
import { tellComingSoon } from './comingSoon';
import { QuickActionCard } from './QuickActionCard';
import { RoleHeader, RoleSwitch, useTagging } from './RoleHeader';

interface Side {
  offer: string;
  advantages: string[];
  scene: SceneName;
  steps: [string, string][];
}

const tenantSide: Side = {
  offer: 'Pay Rent with ease ',
  advantages: [
    'Manage Multiple Properties',
    'Automatic alerts on due dates',
    'Get Rent Receipt and Customized Statements',
    'Pay using Credit Card, UPI and Accounts',
  ],
  scene: 'phone',
  steps: [
    ['Add property', 'Details'],
    ['Add Landlord', 'Details'],
    ['Pay your ', 'Rent'],
  ],
};

const ownerSide: Side = {
  offer: 'Collect Rent with ease ',
  advantages: [
    'Manage Multiple Properties',
    'Automatic alerts on due dates',
    'Collect using Credit Card, UPI and Accounts',
  ],
  scene: 'collect',
  steps: [
    ['Add Property', ' Details'],
    ['Add Tenant ', 'Details'],
    ['Collect your', 'Rent'],
  ],
};

const views: Record<string, string> = {
  LNT: rentScreenNames.LANDLORD_AND_TENANT_WELCOME_SCREEN,
  LRD: rentScreenNames.LANDLORD_WELCOME_SCREEN,
};

/** What a customer sees of a side on which he has no property yet. */
export function WelcomeScreen() {
  const { open } = useRentNavigation();
  const isTenant = useRentState(state => state.isTenant);
  const addProperty = () => open('AddProperty');
  useScreenView(views[useTagging()] ?? rentScreenNames.TENANT_WELCOME_SCREEN);
  useScreenBackKey(leaveToHost);

  const side = isTenant ? tenantSide : ownerSide;
  return (
    <RentPage
      header={<RoleHeader />}
      footer={!isTenant && <Button icon="plus" title="Add Property" onPress={addProperty} />}
    >
      <RoleSwitch rented="Rented Property" />
      <Offer side={side} />
      <Steps steps={side.steps} />
      {isTenant && (
        <>
          <Card style={styles.property}>
            <View style={styles.plus}>
              <Icon name="plus" size={28} color={rentColors.action} />
            </View>
            <Text style={[text.strong, styles.centred]}>
              Get started by adding your property now!
            </Text>
            <View style={styles.button}>
              <Button title="Add Property" onPress={addProperty} />
            </View>
          </Card>
          <QuickPay />
        </>
      )}
    </RentPage>
  );
}

function Offer({ side }: { side: Side }) {
  return (
    <Card>
      <Text accessibilityRole="header" style={[text.title, styles.heading]}>
        {`${side.offer}\nthrough Dravolumen`}
      </Text>
      <View style={styles.offer}>
        <View style={styles.advantages}>
          {side.advantages.map(advantage => (
            <View key={advantage} style={styles.advantage}>
              <Icon name="check" size={18} color={colors.good} />
              <Text style={[text.body, styles.words]}>{advantage}</Text>
            </View>
          ))}
        </View>
        <View style={styles.circle}>
          <Scene name={side.scene} size={72} />
        </View>
      </View>
    </Card>
  );
}

function Steps({ steps }: { steps: Side['steps'] }) {
  return (
    <Card title="Just follow the below steps">
      <View style={styles.steps}>
        {steps.map(([what, detail], index) => (
          <View key={what} style={styles.step}>
            {index > 0 && (
              <View style={styles.way}>
                <DashedLine dashColor={rentColors.action} />
              </View>
            )}
            <View style={styles.number}>
              <Text style={styles.digit}>{index + 1}</Text>
            </View>
            <Text style={[text.body, styles.centred]}>{`${what.trim()}\n${detail.trim()}`}</Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

/** Paying without a property. */
function QuickPay() {
  const { open } = useRentNavigation();

  function payToAccount() {
    if (isHarlune()) tellComingSoon('Pay With Landlord Details');
    else open('PayWithCollect');
  }

  return (
    <>
      <Text accessibilityRole="header" style={text.heading}>
        Want to Pay Rent Quicker?*
      </Text>
      <View style={styles.quick}>
        <QuickActionCard
          picture="upi"
          heading="Pay to"
          line="UPI ID"
          onPress={() => open('PayWithUpi')}
        />
        <QuickActionCard
          picture="person"
          heading="Pay with"
          line="Landlord Details"
          onPress={payToAccount}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  advantages: { flex: 1, gap: 8 },
  heading: { color: rentColors.action },
  advantage: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
  circle: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: '#FDEBD8',
  },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 8 },
  way: { position: 'absolute', top: 17, left: '-50%', right: '50%', paddingHorizontal: 22 },
  number: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: rentColors.action,
  },
  digit: { fontSize: 15, fontWeight: '700', color: '#fff' },
  centred: { textAlign: 'center' },
  property: { alignItems: 'center' },
  plus: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 26,
    borderColor: rentColors.action,
  },
  button: { flexDirection: 'row', alignSelf: 'stretch' },
  quick: { flexDirection: 'row', gap: 12 },
});
