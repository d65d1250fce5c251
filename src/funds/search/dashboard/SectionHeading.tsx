import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Box, Text, useMfTheme } from '../../kit/base';
import { AngleRight } from '../../kit/icons';

/** The title of a section of the dashboard, with what can be done with all of it. */
export function SectionHeading({
  title,
  note,
  children,
}: {
  title: string;
  note?: string;
  children?: ReactNode;
}) {
  return (
    <Box flexDirection="row" alignItems="center" gap="s" minHeight={44}>
      <Box flex={1}>
        <Text role="heading" variant="text16Bold" color="title">
          {title}
        </Text>
        {note && (
          <Text variant="smallLight" marginTop={2}>
            {note}
          </Text>
        )}
      </Box>
      {children}
    </Box>
  );
}

/** Leads to the whole list of which a section shows a part. */
export function ViewAll({ onPress }: { onPress: () => void }) {
  const { colors } = useMfTheme();
  return (
    <Pressable role="button" aria-label="View All" onPress={onPress} style={room}>
      <Box style={[pill, { backgroundColor: colors.primaryOpaque0_05 }]}>
        <Text variant="cardHeader" color="primary">
          View All
        </Text>
        <AngleRight width={5} height={9} />
      </Box>
    </Pressable>
  );
}

const room = { minHeight: 44, justifyContent: 'center' } as const;
const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 6,
  paddingVertical: 6,
  paddingHorizontal: 12,
  borderRadius: 14,
} as const;
