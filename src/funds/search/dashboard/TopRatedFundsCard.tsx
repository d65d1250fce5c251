/*
 * Shows the given funds as cards under one of two headings. One period from useReturnYears is
 * handed to each card, so a press of the button changes the returns on all of them together, while
 * the order of the funds stays as the caller gave it.
 */
import { useNavigation } from '@react-navigation/native';
import type { SchemeRecord } from '../../core/records';
import { Box, Text } from '../../kit/base';
import type { RootNavigation } from '../../navigation/routes';
import { DashboardFundCard, type FundBuying } from './DashboardFundCard';
import { ReturnYearsButton, useReturnYears } from './returnYears';
import { SectionHeading, ViewAll } from './SectionHeading';

/** The best of the rated funds, or those with which a newcomer may start. */
export function TopRatedFundsCard({
  data,
  isHide,
  ...buying
}: FundBuying & {
  /**
   * Already chosen and sorted by the caller. SchemeCode is the key of a card, so a fund may occur
   * only once.
   */
  data: SchemeRecord[];
  /** The customer has chosen to start a SIP, and the rest of the dashboard is hidden. */
  isHide: boolean;
}) {
  const navigation = useNavigation<RootNavigation>();
  // Presses lead from 3 to 5 to 1 and back to 3. While isHide is set no button is drawn, so the
  // period cannot change.
  const { years, step } = useReturnYears([3, 5, 1]);

  const viewAll = () =>
    navigation.navigate('Funds', { title: 'Top Rated Funds', fundType: 'Equity', key: 'topRated' });

  return (
    <Box gap="s">
      {isHide ? (
        <SectionHeading title="Best 3 year return SIP Schemes" />
      ) : (
        <Box>
          <SectionHeading
            title="Top Rated Funds"
            note="4 star & above rated funds handpicked by experts"
          >
            <ViewAll onPress={viewAll} />
          </SectionHeading>
          <Box flexDirection="row" alignItems="center" justifyContent="space-between">
            <Text variant="cardHeader">Filter-Sort</Text>
            <ReturnYearsButton years={years} onPress={step} />
          </Box>
        </Box>
      )}
      {data.map(fund => (
        <DashboardFundCard key={fund.SchemeCode} item={fund} years={years} {...buying} />
      ))}
    </Box>
  );
}
