import type { ReactNode } from 'react';
import { Box, Text } from '../../kit/base';

/** A part of the checkout under a band with its title. */
export function CheckoutSectionCard({
  title,
  subtitle,
  children,
}: {
  title: string;
  subtitle?: string;
  children: ReactNode;
}) {
  return (
    <Box borderWidth={0.5} borderColor="border" borderRadius="l" overflow="hidden" marginTop="sm">
      <Box backgroundColor="primary" padding="m">
        <Text role="heading" variant="text18" color="white">
          {title}
        </Text>
        {subtitle && (
          <Text variant="smallText" color="white">
            {subtitle}
          </Text>
        )}
      </Box>
      {children}
    </Box>
  );
}
