import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLock } from '../../../common/useLock';
import { useSteady } from '../../../common/useSteady';
import { trackEvent } from '../../core/analytics';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import type { Category } from '../../core/stores/CategoryList';
import { useStores } from '../../core/stores/StoreContext';
import { Button, cardLook, palette, Text, typography, useAlert, Waiting } from '../../kit';
import type { MoveTargetParams } from '../routes';
import { CategoryGrid } from './CategoryGrid';
import { type Budget, currentBudget, withCategory } from './currentBudget';
import { ExistingCategories } from './ExistingCategories';
import { useCategories } from './useCategories';
import { WizardButton, WizardPage } from './WizardPage';

interface MoveTargetPickerProps {
  navigation: PlentoraScreenProps<'budgetStep2'>['navigation'];
  move: MoveTargetParams;
}

/** The category outside the budget to which transactions are to move; the budget then covers it too. */
export const MoveTargetPicker = observer(function MoveTargetPicker(props: MoveTargetPickerProps) {
  const { navigation, move } = props;
  const stores = useStores();
  const { categories, covered, isThere, failure, loadAgain } = useCategories();
  const [target, setTarget] = useState<Category>();
  const [isSheetUp, raiseSheet] = useState(false);
  const { isBusy, run } = useLock();
  const { tell, alert } = useAlert();

  async function goOn() {
    const budget = await currentBudget(stores);
    if (!navigation.isFocused()) return;
    if (budget) openSplit(budget);
    else tell({ text: noBudget });
  }

  /** The budget is saved again as it is now, with the category that is marked once it has come. */
  const openSplit = useSteady((budget: Budget) => {
    if (!target) return;
    const event = {
      EventCategory: 'Create_Budget',
      EventAction: 'SelectCategory',
      screen_name: 'budgetStep2Screen',
      EventLabel: 'Add_Category_Save',
      category_name: target.catName,
      category_icon: target.budgetIconUrl || '_noIcon',
    };
    trackEvent('custom_event', event, stores.curatedStore.userData);
    const { accountNo, txnType, selectedTransaction, month, year, monthData } = move;
    openRoute(navigation, 'budgetCategoryDistribution', {
      redirectToStep3: 'allTransaction',
      acntNo: accountNo,
      newSelectedItem: [target],
      selectedCat: withCategory(budget.categories, target),
      amount: budget.amount,
      ...{ txnType, selectedTransaction, month, year, monthData },
      sortBy: 'date',
    });
  });

  return (
    <>
      <WizardPage
        title="Select a new category"
        texts={['Selected transaction(s) will be moved to the category you will select']}
        onBack={() => navigation.goBack()}
        footer={
          <WizardButton
            text={isBusy ? 'Loading your budget' : 'Next'}
            disabled={!target || isBusy}
            onPress={() => run(goOn)}
          />
        }
      >
        {isThere ? (
          <CategoryGrid
            role="radio"
            categories={categories.filter(({ budgetSelected }) => !budgetSelected)}
            isMarked={({ catName }) => catName === target?.catName}
            onPress={setTarget}
          />
        ) : (
          <Waiting error={failure} onRetry={loadAgain} style={styles.waiting} />
        )}
        <View style={styles.existing}>
          <Text
            text="Cant find the categories, that have already been added?"
            style={styles.question}
          />
          <Button
            preset="link"
            text="Show Existing Categories"
            textStyle={styles.link}
            onPress={() => raiseSheet(!isSheetUp)}
          />
        </View>
      </WizardPage>
      <ExistingCategories
        navigation={navigation}
        params={move}
        categories={covered}
        isShown={isSheetUp}
        onClose={() => raiseSheet(false)}
      />
      {alert}
    </>
  );
});

const noBudget = 'Your budget couldn’t be loaded. Please try again.';

const styles = StyleSheet.create({
  waiting: { minHeight: 280 },
  existing: { ...cardLook, alignItems: 'center', gap: 8 },
  question: {
    fontFamily: typography.MulishMedium,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
  link: { fontFamily: typography.MulishExtraBold, fontSize: 14, color: palette.darkRed },
});
