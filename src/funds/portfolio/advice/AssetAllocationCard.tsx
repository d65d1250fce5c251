import { Box, Text, useMfTheme } from '../../kit/base';
import { palette } from '../../kit/palette';
import type { Shares } from './shares';

/** How money is spread between equity and debt, as a bar. */
export function AssetAllocationCard({
  caption,
  equityPercent,
  debtPercent,
}: Shares & { caption: string }) {
  const { colors } = useMfTheme();
  const isEmpty = !equityPercent && !debtPercent;
  const shown = (share: number) => `${Math.round(share * 100)}%`;
  return (
    <Box role="group" aria-label={caption} gap="xs">
      <Text variant="smallLight">{caption}</Text>
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="text14Bold" color="primary">{`Equity ${shown(equityPercent)}`}</Text>
        <Text
          variant="text14Bold"
          style={{ color: palette.darkAmber }}
        >{`Debt ${shown(debtPercent)}`}</Text>
      </Box>
      <Box
        height={5}
        style={{ borderRadius: 3, backgroundColor: isEmpty ? colors.border : palette.amber }}
        overflow="hidden"
      >
        <Box
          height={5}
          backgroundColor="primary"
          style={{ width: `${Math.min(equityPercent, 1) * 100}%` }}
        />
      </Box>
    </Box>
  );
}
