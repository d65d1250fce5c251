import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { groupIndian } from '../../common/amounts';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { useLock } from '../../common/useLock';
import { Button, IconButton } from '../../shell/kit/Button';
import { colors, text } from '../../shell/kit/look';
import { SheetBody } from '../../shell/kit/Sheet';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { accountLabel } from '../core/accounts';
import { fareOf } from '../core/fare';
import { isPinAhead } from '../core/panels';
import type { CabNavigation } from '../core/routes';
import { useCabDispatch, useCabState } from '../core/store';
import { CategoryPicture } from '../kit/CategoryPicture';
import { confirmBooking } from './booking';
import { FareBreakUp } from './FareBreakUp';

/** What the ride costs and which account pays it. Confirmed, it is booked. */
export function FareView() {
  const navigation = useNavigation<CabNavigation>();
  const dispatch = useCabDispatch();
  const offer = useCabState(state => state.offer);
  const account = useCabState(state => state.selectedAccount);
  const [isExplained, setIsExplained] = useState(false);
  const isWaiting = useCabState(isPinAhead);
  const { isBusy, run } = useLock();
  useEffect(restartSessionExpiry, []);

  if (!offer) return null;
  const { ride, total, charges } = fareOf(offer);
  const chooseAccount = () => navigation.navigate('AccountSelection');

  function confirm() {
    if (isWaiting) return;
    if (account) run(() => dispatch(confirmBooking(account)));
    else chooseAccount();
  }

  return (
    <>
      <SheetBody
        footer={
          <Button
            look="primary"
            title="CONFIRM RIDE"
            busy={isBusy || isWaiting}
            onPress={confirm}
          />
        }
      >
        {ride === 0 && <Text style={text.label}>The fare is only known after the ride.</Text>}
        <View style={styles.row}>
          <CategoryPicture selected category={offer.category.id} />
          <Text style={styles.total}>₹ {groupIndian(total)}</Text>
          <IconButton icon="info" name="Fare details" onPress={() => setIsExplained(true)} />
          <Text style={styles.category}>{offer.category.id}</Text>
        </View>
        {charges > 0 && (
          <Text style={text.label}>
            Including previous cancellation charges ₹ {groupIndian(charges)}
          </Text>
        )}
        <Pressable accessibilityRole="button" style={styles.account} onPress={chooseAccount}>
          <Icon name="wallet" color={colors.muted} />
          <View style={styles.accountText}>
            <Text style={text.label}>Personal Account</Text>
            <Text style={text.strong}>{account ? accountLabel(account) : 'Select Account'}</Text>
          </View>
          <Icon name="chevronRight" size={18} color={colors.muted} />
        </Pressable>
      </SheetBody>
      <FareBreakUp offer={offer} visible={isExplained} onClose={() => setIsExplained(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  total: { marginLeft: 12, fontSize: 24, fontWeight: '700', color: colors.ink },
  category: {
    flex: 1,
    textAlign: 'right',
    fontSize: 13,
    fontWeight: '700',
    color: colors.muted,
    textTransform: 'uppercase',
  },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.line,
  },
  accountText: { flex: 1 },
});
