import type { FundCardData } from '../../core/fundCard';
import { Card, Text } from '../../kit/base';
import { FactsPage } from '../FactsPage';
import { DetailsCard } from './DetailsCard';
import { OverviewCard } from './OverviewCard';
import { RatiosCard } from './RatiosCard';
import { StatisticsCard } from './StatisticsCard';
import { Explained } from './Term';

/** What the fund is, what it is worth and how it has done. */
export function About({
  fundOverview = {},
  // Without them nobody knows what it costs to leave the fund.
  fundDetails = { exitRemarks: '-' },
  riskReturnStatistics = [],
  fundamentalRatios = {},
}: FundCardData) {
  return (
    <Explained own={{ 'Exit Load': fundDetails.exitRemarks || 'Nil' }}>
      <FactsPage>
        <Card variant="small" style={{ gap: 5 }}>
          <Text role="heading" variant="text18">
            {fundOverview.name || '-'}
          </Text>
          <Text variant="smallLight">{fundOverview.fundDescription || '-'}</Text>
        </Card>
        <OverviewCard {...fundOverview} />
        <DetailsCard {...fundDetails} />
        <StatisticsCard records={riskReturnStatistics} />
        <RatiosCard ratios={fundamentalRatios} />
      </FactsPage>
    </Explained>
  );
}
