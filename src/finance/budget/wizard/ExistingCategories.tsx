import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollArea } from '../../../common/ScrollArea';
import { useLock } from '../../../common/useLock';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import {
  BottomSheet,
  BusyCover,
  Button,
  color,
  ErrorAlert,
  Icon,
  ModalPop,
  Text,
  typography,
} from '../../kit';
import { MoveTarget } from '../MoveTarget';
import { moveFailure, moveTransactions } from '../moveTransactions';
import type { MoveTargetParams } from '../routes';

interface ExistingCategoriesProps {
  navigation: PlentoraScreenProps<'budgetStep2'>['navigation'];
  move: MoveTargetParams;
  isShown: boolean;
  onClose: () => void;
}

/** The categories of the budget. A press moves the transactions there at once. */
export function ExistingCategories(props: ExistingCategoriesProps) {
  const { navigation, move, isShown, onClose } = props;
  const stores = useStores();
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { isBusy, run } = useLock();
  const [isAlertShown, showAlert] = useState(false);

  async function moveTo(catName: string) {
    const { accountNo, txnType, selectedTransaction, month, year, monthData, sortBy } = move;
    const { ended } = await moveTransactions(stores, {
      accountNumber: accountNo,
      txnType,
      transactions: selectedTransaction,
      targetCatName: catName,
    });
    if (ended !== 'done') return showAlert(true);
    onClose();
    const monthList = { month, year, monthData, sortBy };
    openRoute(navigation, 'allTransaction', {
      type: 'expense',
      tnxCategory: catName,
      ...monthList,
    });
  }

  return (
    <>
      <BottomSheet show={isShown} height={Math.min(440, window.height * 0.7)}>
        <View style={styles.header}>
          <View style={styles.words}>
            <Text accessibilityRole="header" text="Move transactions" style={styles.title} />
            <Text text="Add the selected transactions to any category." style={styles.text} />
          </View>
          <Button
            preset="link"
            accessibilityLabel="Close"
            hitSlop={0}
            style={styles.close}
            onPress={onClose}
          >
            <Icon icon="close" style={styles.cross} />
          </Button>
        </View>
        <ScrollArea contentContainerStyle={[styles.targets, { paddingBottom: bottom }]}>
          {move.dataExisting.map(({ id, catName, iconUrl }) => (
            <MoveTarget
              key={id}
              name={catName}
              iconUrl={iconUrl}
              onPress={() => run(() => moveTo(catName))}
            />
          ))}
        </ScrollArea>
      </BottomSheet>
      <BusyCover visible={isBusy} text="Moving your transactions" />
      <ModalPop visible={isAlertShown} onClose={() => showAlert(false)}>
        <ErrorAlert message={moveFailure} removeFAQScreen={showAlert} />
      </ModalPop>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingLeft: 20, paddingTop: 20, paddingBottom: 8 },
  words: { flex: 1, gap: 2 },
  title: { fontFamily: typography.MulishExtraBold, fontSize: 18, lineHeight: 24 },
  text: { fontFamily: typography.MulishMedium, fontSize: 13, lineHeight: 18, color: color.dim },
  close: {
    width: 44,
    height: 44,
    marginTop: -12,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 20, height: 20 },
  targets: { paddingHorizontal: 20 },
});
