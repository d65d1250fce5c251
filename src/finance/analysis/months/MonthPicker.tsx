import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { type MonthOption, withMonth } from '../../core/months';
import { useStores } from '../../core/stores/StoreContext';
import { Dropdown } from '../../kit';
import { DropDownContext } from './choices';

export interface MonthPickerProps {
  monthData: readonly MonthOption[];
  /** Told first, to report the choice. */
  onPick?: () => void;
}

/** Chooses the month of all tabs while there is no budget; with one, the rings above them do. */
export const MonthPicker = observer(function MonthPicker({ monthData, onPick }: MonthPickerProps) {
  const { dropdownVal, dispatch } = use(DropDownContext);
  const { hasBudget } = useStores().BudgetStore;
  if (hasBudget || monthData.length === 0) return null;

  function pick(monthKey: string) {
    onPick?.();
    dispatch(monthKey);
  }

  return (
    <Dropdown
      title="Month"
      // Nothing of the month is known when it has just begun, or for an account without payments.
      data={withMonth(monthData, dropdownVal)}
      defaultValue={dropdownVal}
      parentCallback={pick}
    />
  );
});
