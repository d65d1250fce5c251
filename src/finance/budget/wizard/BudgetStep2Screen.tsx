import type { PlentoraScreenProps } from '../../core/navigation/routes';
import { CategoryChoice } from './CategoryChoice';
import { MoveTargetPicker } from './MoveTargetPicker';

/** The categories of a budget, or the one that transactions are to move to. */
export function BudgetStep2Screen({
  navigation,
  route: { params },
}: PlentoraScreenProps<'budgetStep2'>) {
  if (params?.screen === 'allTransaction') {
    return <MoveTargetPicker navigation={navigation} move={params} />;
  }
  return (
    <CategoryChoice
      navigation={navigation}
      amount={params?.amount ?? ''}
      origin={params?.redirectTostep2}
    />
  );
}
