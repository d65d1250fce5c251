import type { ReactNode } from 'react';
import { Box } from './base';
import { CheckboxField } from './forms';

/** A statement with the box that the customer ticks for it. */
export function TickRow({
  name,
  isTicked,
  onTick,
  children,
}: {
  /** What a screen reader calls the box. */
  name: string;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
  children: ReactNode;
}) {
  return (
    <Box flexDirection="row" gap="sm" marginVertical="s">
      <CheckboxField name={name} value={isTicked} onValueChange={onTick} />
      <Box flex={1}>{children}</Box>
    </Box>
  );
}
