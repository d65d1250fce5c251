import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import type { Category } from '../../core/stores/CategoryList';
import { useStores } from '../../core/stores/StoreContext';
import { ModalError, useAlert, Waiting } from '../../kit';
import { CategoryGrid } from './CategoryGrid';
import { FEWEST_CATEGORIES } from './currentBudget';
import { useCategories } from './useCategories';
import { useWizardReport } from './useWizardReport';
import { WizardButton, WizardPage } from './WizardPage';

interface CategoryChoiceProps {
  navigation: PlentoraScreenProps<'budgetStep2'>['navigation'];
  amount: string;
  origin?: 'plentora' | 'budgetScreen';
}

const most = 20;

const tooFew = `Minimum ${FEWEST_CATEGORIES} categories needs to be selected for budget creation.`;

/** The second step to a budget: the categories that it covers. */
export const CategoryChoice = observer(function CategoryChoice(props: CategoryChoiceProps) {
  const { navigation, amount, origin } = props;
  const { hasBudget } = useStores().BudgetStore;
  const [chosen, choose] = useState<readonly Category[]>();
  const { report, tellCampaigns } = useWizardReport('budgetStep2Screen');
  const { categories, covered, texts, isThere, failure, loadAgain } = useCategories();
  const { tell, alert } = useAlert();

  const selection = chosen ?? covered;
  const isSelected = ({ catName }: Category) => selection.some(one => one.catName === catName);
  const isTooMany = selection.length > most;

  function toggle(category: Category) {
    const others = selection.filter(({ catName }) => catName !== category.catName);
    choose(isSelected(category) ? others : [...others, category]);
  }

  function goBack() {
    report('SelectCategory', 'BackButton');
    openRoute(navigation, 'createBudget', { redirectToBudget: 'plentora' });
  }

  function goOn() {
    if (selection.length === 0) tellCampaigns('Create_Budget SelectCategory Next');
    const names = selection.map(({ catName }) => catName);
    report('SelectCategory', `${JSON.stringify(names)}_Next`);
    if (selection.length < FEWEST_CATEGORIES) return tell({ text: tooFew });
    openRoute(navigation, 'budgetCategoryDistribution', {
      amount,
      selectedCat: [...selection],
      redirectToStep3: origin,
    });
  }

  return (
    <WizardPage
      step={2}
      title={texts.title}
      texts={[
        hasBudget ? 'Some categories are pre-selected as per your prior preference' : texts.intro,
        texts.desciption,
      ]}
      onBack={goBack}
      footer={
        <WizardButton
          text="Next"
          disabled={!isThere || isTooMany}
          isFaint={selection.length === 0}
          onPress={goOn}
        />
      }
    >
      {isThere ? (
        <CategoryGrid categories={categories} isMarked={isSelected} onPress={toggle} />
      ) : (
        <Waiting error={failure} onRetry={loadAgain} style={styles.waiting} />
      )}
      {alert}
      {isTooMany && (
        <ModalError
          message={`Maximum ${most} categories can be selected for budget creation.`}
          name="budget-2"
        />
      )}
    </WizardPage>
  );
});

const styles = StyleSheet.create({
  waiting: { minHeight: 280 },
});
