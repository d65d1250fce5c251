import { useState } from 'react';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import { CategoryGrid } from './CategoryGrid';
import { WizardButton, WizardPage } from './WizardPage';

const entries = [
  'Salary',
  'Bonus',
  'Business',
  'Freelance',
  'Interest',
  'Dividends',
  'Rent',
  'Pension',
  'Refunds',
  'Cashback',
  'Gifts',
  'Others',
].map(catName => ({ catName }));

/** A fixed page: nothing opens it, and the bank keeps no categories of incomes that it could save. */
export function AddCategoryScreen({ navigation }: PlentoraScreenProps<'addCategory'>) {
  const [marked, mark] = useState<readonly string[]>([]);

  function toggle({ catName }: { catName: string }) {
    const others = marked.filter(name => name !== catName);
    mark(others.length < marked.length ? others : [...marked, catName]);
  }

  return (
    <WizardPage
      title="Your income categories"
      texts={['Select/deselect categories based on your incomes']}
      onBack={() => openRoute(navigation, 'plentora')}
      footer={<WizardButton text="Save" />}
    >
      <CategoryGrid
        categories={entries}
        isMarked={({ catName }) => marked.includes(catName)}
        onPress={toggle}
      />
    </WizardPage>
  );
}
