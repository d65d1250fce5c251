/*
 * Draws one fund's return over a period against the lowest and highest of its category. The
 * figures and bar shares come from returnBar, which also rounds the returns, so the texts and the
 * bar rest on the same numbers. The bar is split twice: first the lowest's part against the rest,
 * then the fund's part within that rest. RatingDot shows the rating as a colour beside its text.
 */
import type { PeerReturn } from '../../core/fundCard';
import { Box, Text } from '../../kit/base';
import { periodLabel, returnBar } from './peerReturns';

/** From the worst rating to the best. */
export const ratingColors = ['#FF010A', '#F98D03', '#FFE811', '#75C511', '#0A6D30'];

/**
 * Ratings count from 1 and the colours from 0, so 5 takes the last one. A missing or zero rating
 * looks up index -1, finds nothing and turns black.
 */
export const RatingDot = ({ rating }: { rating?: number }) => (
  <Box
    width={10}
    height={10}
    borderRadius="l"
    style={{ backgroundColor: ratingColors[(rating ?? 0) - 1] ?? 'black' }}
  />
);

/** The return of the fund over a period, between the lowest and the highest of its category. */
export function ReturnRow({ record }: { record: PeerReturn }) {
  // For a fund at 15 between -10 and 30, lowestShare is 25 and fundShare 50: half of the remaining
  // 75 per cent.
  const { fund, lowest, highest, lowestShare, fundShare } = returnBar(record);
  return (
    <Box padding="s" gap="xs">
      <Text variant="text14Bold" color="title" textAlign="center">
        {periodLabel(record.period ?? 0)}
      </Text>
      <Box flexDirection="row" alignItems="center" justifyContent="center">
        <Text variant="cardHeader">[ </Text>
        <RatingDot rating={record.rating} />
        <Text variant="cardHeader">{` ${record.rating ? `${record.rating}/5` : '-'} ]`}</Text>
      </Box>
      <Text variant="text14Bold" textAlign="right">
        {fund}%
      </Text>
      <Box flexDirection="row" height={10} borderRadius="l" overflow="hidden">
        <Part width={lowestShare} color="#fcf5f5" border="#fca59f" />
        <Box flex={1} flexDirection="row">
          <Part width={fundShare} color={fund < 0 ? '#fc5347' : '#6c9e2e'} />
          <Part width={100 - fundShare} color="#edfad4" border="#a4d46a" />
        </Box>
      </Box>
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="cardHeader">{lowest}%</Text>
        <Text variant="cardHeader">{highest}%</Text>
      </Box>
    </Box>
  );
}

/** A part of the bar, in per cent of its room. */
const Part = ({ width, color, border }: { width: number; color: string; border?: string }) =>
  width > 0 && (
    <Box
      width={`${width}%`}
      borderWidth={border ? 1 : 0}
      style={{ backgroundColor: color, borderColor: border }}
    />
  );
