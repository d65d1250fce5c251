import type {
  HistoricalPerformance,
  NavRecord,
  RiskReturnRecord,
  RollingAlphaRecord,
  SectorRecord,
} from '../../core/fundCard';
import { Box, Text } from '../../kit/base';
import { ChartFrame } from './ChartFrame';
import type { ChartConfig, ChartSeries } from './message';
import { allocationBar, historicalColumns, riskReturnBubbles, sectorRing } from './plainCharts';
import { growthLines, rollingAlphaLines } from './timeCharts';

const plain = (config: ChartConfig) => ({ config, type: 'chart' }) as const;

export const AllocationBarChart = ({ data }: { data: ChartSeries[] }) => (
  <ChartFrame height={80} message={() => plain(allocationBar(data))} />
);

export const FundVsIndexChart = ({
  benchmarksNav,
  fundNav,
  title,
}: {
  benchmarksNav?: NavRecord[];
  fundNav?: NavRecord[];
  title?: string;
}) => (
  <ChartFrame
    height={420}
    title={title}
    message={() => ({ config: growthLines(benchmarksNav, fundNav) })}
  />
);

export const HistoricalPerformanceChart = ({
  historicalPerformance,
  title,
}: {
  historicalPerformance: HistoricalPerformance;
  title?: string;
}) => (
  <ChartFrame
    height={400}
    title={title}
    message={() => plain(historicalColumns(historicalPerformance))}
  />
);

export const SectorDonutChart = ({ data }: { data: SectorRecord[] }) => (
  <ChartFrame height={400} message={() => plain(sectorRing(data))} />
);

/** Draws anew when the customer chooses another period. */
export const RiskReturnMatrixChart = ({
  data,
  selectedPeriod,
  fundId,
}: {
  data: RiskReturnRecord[];
  /** In months. */
  selectedPeriod: number;
  fundId?: string | number;
}) => (
  <Box>
    <Corners left="High Return" right="High Return/High Risk" />
    <ChartFrame
      height={450}
      message={() => plain(riskReturnBubbles(data, selectedPeriod, fundId))}
      choice={selectedPeriod}
    />
    <Corners left="Low Return/Low Risk" right="High Risk" />
    <Text variant="smallLight" marginTop="s">
      The scatter plot shows position of the fund amongst its peers. The selected fund is shaded.
      The size of the circle depicts the AUM of the fund.
    </Text>
  </Box>
);

const Corners = ({ left, right }: { left: string; right: string }) => (
  <Box flexDirection="row" justifyContent="space-between" paddingVertical="xs">
    <Text variant="cardHeader">{left}</Text>
    <Text variant="cardHeader">{right}</Text>
  </Box>
);

export const RollingAlphaChart = ({
  rollingAlphaData,
  period,
  title,
}: {
  rollingAlphaData: RollingAlphaRecord[];
  /** In months. */
  period: number;
  title?: string;
}) => (
  <ChartFrame
    height={430}
    title={title}
    message={() => ({ config: rollingAlphaLines(rollingAlphaData, period) })}
  />
);
