import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text } from '../../shell/kit/look';
import { isHarlune } from '../core/hostApp';
import { leaveToHost } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { rentColors } from '../core/theme';
import { useChain } from '../core/useChain';
import type { DrawingName } from '../kit/drawings';
import { ClassicHeader, RentPage } from '../kit/pages';
import { RoundDrawing } from '../kit/RoundDrawing';
import { useUpiCollection } from './useUpiCollection';

/** What an owner can do in the classic screens. */
export function LandlordHomeScreen() {
  const { open } = useRentNavigation();
  const collectByUpi = useUpiCollection(useChain(), {
    refusal: 'Please try again later',
    none: "Seems you dont have registered vpa's. Please register to make rent payment with upi",
  });

  return (
    <ClassicHome userIcon="owner" userType="Owner">
      <HomeTile title="Manage" img="homes" onPress={() => open('Manage')} />
      <HomeTile title="Collect" title1="Rent" img="upi" onPress={collectByUpi} />
      <HistoryTile />
    </ClassicHome>
  );
}

/** The same for a tenant. */
export function TenantHomeScreen() {
  const { open } = useRentNavigation();
  return (
    <ClassicHome userIcon="tenant" userType="Tenant">
      <HomeTile title="Manage" img="homes" onPress={() => open('Manage')} />
      <HomeTile title="Pay Rent" img="upi" onPress={() => open('PayRent')} />
      {isHarlune() && (
        <HomeTile
          title="Schedule"
          title1="Payment"
          img="calendar"
          onPress={() => open('SchedulePayRent', { schedule: 'S' })}
        />
      )}
      <HistoryTile />
    </ClassicHome>
  );
}

function HistoryTile() {
  const { open } = useRentNavigation();
  return (
    <HomeTile
      title="Transaction"
      title1="History"
      img="statement"
      onPress={() => open('TxnHistory')}
    />
  );
}

/** Says in which role the customer is here. Its arrow leaves the rent feature. */
function ClassicHome({
  userIcon,
  userType,
  children,
}: {
  userIcon: DrawingName;
  userType: string;
  children: ReactNode;
}) {
  return (
    <RentPage header={<ClassicHeader title={userType} onBackPress={leaveToHost} />}>
      <View style={styles.role}>
        <RoundDrawing name={userIcon} size={120} />
      </View>
      <View style={styles.tiles}>{children}</View>
    </RentPage>
  );
}

function HomeTile({
  title,
  title1,
  img,
  onPress,
}: {
  title: string;
  /** Its second line. */
  title1?: string;
  img: DrawingName;
  onPress: () => void;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title1 ? `${title} ${title1}` : title}
      android_ripple={{ color: 'rgba(0, 0, 0, 0.12)' }}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      onPress={onPress}
    >
      <RoundDrawing name={img} size={64} />
      <Text style={styles.title}>{title1 ? `${title}\n${title1}` : title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  role: { alignItems: 'center', marginVertical: 28 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 16,
    // Two to a row at most, also on a tablet.
    maxWidth: 320,
  },
  tile: {
    width: 140,
    minHeight: 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: rentColors.brand,
    backgroundColor: colors.card,
  },
  pressed: { backgroundColor: colors.line },
  title: { ...text.strong, textAlign: 'center' },
});
