import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollArea } from '../../../common/ScrollArea';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import type { Category } from '../../core/stores/CategoryList';
import { BottomSheet, CloseButton, color, Text, typography } from '../../kit';
import { MoveTarget } from '../MoveTarget';
import type { MoveTargetParams } from '../routes';
import { useMove } from '../useMove';

interface ExistingCategoriesProps {
  navigation: PlentoraScreenProps<'budgetStep2'>['navigation'];
  params: MoveTargetParams;
  categories: readonly Category[];
  isShown: boolean;
  onClose: () => void;
}

/** The categories of the budget. A press moves the transactions there at once. */
export function ExistingCategories(props: ExistingCategoriesProps) {
  const { navigation, params, categories, isShown, onClose } = props;
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { move, progress } = useMove();

  function moveTo(targetCatName: string) {
    const { accountNo: accountNumber, txnType, selectedTransaction: transactions } = params;
    const { month, year, monthData, sortBy } = params;
    move({ accountNumber, txnType, transactions, targetCatName }, tnxCategory => {
      onClose();
      openRoute(navigation, 'allTransaction', {
        type: 'expense',
        ...{ tnxCategory, accountNumber, month, year, monthData, sortBy },
      });
    });
  }

  return (
    <>
      <BottomSheet
        show={isShown}
        height={Math.min(440, window.height * 0.7)}
        onOuterClick={onClose}
      >
        <View style={styles.header}>
          <View style={styles.words}>
            <Text accessibilityRole="header" text="Move transactions" style={styles.title} />
            <Text text="Add the selected transactions to any category." style={styles.text} />
          </View>
          <CloseButton style={styles.close} onPress={onClose} />
        </View>
        <ScrollArea contentContainerStyle={[styles.targets, { paddingBottom: bottom }]}>
          {categories.map(({ catName, iconUrl }) => (
            <MoveTarget
              key={catName}
              name={catName}
              iconUrl={iconUrl}
              onPress={() => moveTo(catName)}
            />
          ))}
        </ScrollArea>
      </BottomSheet>
      {progress}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingLeft: 20, paddingTop: 20, paddingBottom: 8 },
  words: { flex: 1, gap: 2 },
  title: { fontFamily: typography.MulishExtraBold, fontSize: 18, lineHeight: 24 },
  text: { fontFamily: typography.MulishMedium, fontSize: 13, lineHeight: 18, color: color.dim },
  close: { marginTop: -12, marginRight: 8 },
  targets: { paddingHorizontal: 20 },
});
