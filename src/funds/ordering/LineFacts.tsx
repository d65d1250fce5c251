import type { ReactNode } from 'react';
import { Box, Text } from '../kit/base';
import type { MfTheme } from '../kit/theme';

/** What is said of a line of the cart or of an order: a value, and what it is. */
export interface LineFact {
  value: string;
  label: string;
  /** In small print. */
  note?: string;
}

/** Facts side by side. */
export const FactRow = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" gap="s" marginTop={12}>
    {children}
  </Box>
);

/** A fact that shares a row with others. */
export const Fact = (fact: FactTextProps) => (
  <Box flex={1}>
    <FactText {...fact} />
  </Box>
);

/** Facts of which four fit side by side on a small phone. */
export const SmallFacts = ({ facts }: { facts: LineFact[] }) => (
  <FactRow>
    {facts.map(fact => (
      <Fact key={fact.label} variant="text12Bold" {...fact} />
    ))}
  </FactRow>
);

interface FactTextProps extends LineFact {
  variant?: 'cardHeaderLarge' | 'text14Bold' | 'text12Bold';
  color?: keyof MfTheme['colors'];
  /** Stands after the value. */
  sign?: ReactNode;
}

export function FactText({
  value,
  label,
  note,
  variant = 'cardHeaderLarge',
  color = 'title',
  sign,
}: FactTextProps) {
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Text variant={variant} color={color} flexShrink={1}>
          {value}
        </Text>
        {sign}
      </Box>
      <Text variant="smallLight">{label}</Text>
      {note && <Text variant="smallText">{note}</Text>}
    </>
  );
}
