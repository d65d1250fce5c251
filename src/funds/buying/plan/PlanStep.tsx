import type { ReactNode } from 'react';
import { Box, Text } from '../../kit/base';

/** One of the steps in which the plan is set up. */
export const PlanStep = ({
  step,
  title,
  children,
}: {
  step: number;
  title: string;
  children: ReactNode;
}) => (
  <Box paddingVertical="m" borderColor="border" style={{ borderTopWidth: step > 1 ? 0.5 : 0 }}>
    <MarivelSipStepTitle step={step} title={title} />
    {children}
  </Box>
);

const MarivelSipStepTitle = ({ step, title }: { step: number; title: string }) => (
  <Box marginBottom={12}>
    <Text variant="cardHeader">Step {step}</Text>
    <Text role="heading" variant="largeLight" textAlign="left" marginTop="xs">
      {title}
    </Text>
  </Box>
);
