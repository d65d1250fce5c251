import type { ComponentType, ReactNode } from 'react';
import { FlatList } from 'react-native';
import type { RequestId, SystematicTransaction, SystematicType } from '../../core/records';
import { Button } from '../../kit/Button';
import { Box } from '../../kit/base';
import type { MfImageName } from '../../kit/pictures/mfImages';
import { EmptyState } from '../../kit/status';
import type { PlanCardProps } from './PlanCards';
import { tickedPlans } from './stopPlans';

/** The plans of one kind, of which the customer ticks those to stop. */
export function PlanList({
  kind,
  plans,
  ticked,
  onTick,
  onStop,
  PlanCard,
  picture,
  emptyButton,
}: {
  kind: SystematicType;
  plans: SystematicTransaction[];
  ticked: RequestId[];
  /** Keep it the same, so that only the ticked card is drawn anew. */
  onTick: PlanCardProps['onTick'];
  onStop: (plans: SystematicTransaction[]) => void;
  PlanCard: ComponentType<PlanCardProps>;
  /** For a list without plans, and what takes the place of its button. */
  picture: MfImageName;
  emptyButton?: ReactNode;
}) {
  const chosen = tickedPlans(plans, ticked);
  const stopButton = (
    <Button
      label="Stop Selected Transaction"
      disabled={chosen.length === 0}
      onPress={() => onStop(chosen)}
    />
  );
  if (plans.length === 0) {
    return (
      <Box flex={1}>
        <EmptyState
          image={picture}
          message={`You currently do not have any ${kind} transactions`}
        />
        {emptyButton === undefined ? stopButton : emptyButton}
      </Box>
    );
  }
  return (
    <Box flex={1}>
      <FlatList
        data={plans}
        extraData={ticked}
        keyExtractor={({ RequestID }) => String(RequestID)}
        renderItem={({ item }) => (
          <PlanCard
            plan={item}
            kind={kind}
            isTicked={ticked.includes(item.RequestID)}
            onTick={onTick}
          />
        )}
        contentContainerStyle={{ padding: 12, gap: 12 }}
      />
      {stopButton}
    </Box>
  );
}
