import { observer } from 'mobx-react-lite';
import { use } from 'react';
import type { MonthOption } from '../core/months';
import { useStores } from '../core/stores/StoreContext';
import { Dropdown } from '../kit';
import { DropDownContext } from './choices';

export interface MonthPickerProps {
  monthData: readonly MonthOption[];
  /** The key of the month that the page shows. */
  selected?: string;
  /** The analysis, which then shows that month on all its tabs. */
  parentTabCall: (monthKey: string) => void;
  /** Told first, to report the choice. */
  onPick?: () => void;
}

/** Chooses the month of the analysis while there is no budget; with one, the rings above the tabs do. */
export const MonthPicker = observer(function MonthPicker(props: MonthPickerProps) {
  const { monthData, selected, parentTabCall, onPick } = props;
  const { dispatch } = use(DropDownContext);
  const hasBudget = useStores().BudgetStore.budget.isBudgetCreated === true;
  if (hasBudget || monthData.length === 0) return null;

  function pick(monthKey: string) {
    onPick?.();
    parentTabCall(monthKey);
    dispatch(monthKey);
  }

  return <Dropdown title="Month" data={monthData} defaultValue={selected} parentCallback={pick} />;
});
