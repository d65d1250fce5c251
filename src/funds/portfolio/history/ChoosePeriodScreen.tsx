import { useState } from 'react';
import { returnTo } from '../../../common/navigation';
import { Button } from '../../kit/Button';
import { ScreenContainer } from '../../kit/frames';
import { useQuestions } from '../../kit/useQuestions';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { PeriodFields } from '../period/PeriodFields';
import {
  type ChosenPeriod,
  isComplete,
  orderHistoryPeriods,
  reportDateRange,
} from '../period/periods';

/** Chooses the period of one tab of the order history. */
export function ChoosePeriodScreen({ navigation, route }: FundScreenProps<'ChoosePeriod'>) {
  const { type, selectedPeriod } = route.params;
  const { put, dialogs } = useQuestions();
  const [chosen, setChosen] = useState<ChosenPeriod>({ period: selectedPeriod });

  const request = () =>
    returnTo(navigation, 'AppDrawer', {
      screen: 'OrderHistory',
      params: { [type]: { ...chosen, ...reportDateRange(chosen) } },
      // The other tabs keep theirs.
      merge: true,
    });

  return (
    <ScreenContainer
      header={<ScreenHeader navigation={navigation} name="Order History Report" leftIcon="back" />}
      footer={<Button label="Request Report" disabled={!isComplete(chosen)} onPress={request} />}
    >
      <PeriodFields
        title="Choose Time Period"
        periods={orderHistoryPeriods}
        chosen={chosen}
        onChoose={setChosen}
        put={put}
      />
      {dialogs}
    </ScreenContainer>
  );
}
