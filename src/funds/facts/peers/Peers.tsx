import { useState } from 'react';
import { notEmptyArray } from '../../core/amounts';
import { Box, Text } from '../../kit/base';
import { RiskReturnMatrixChart, RollingAlphaChart } from '../charts/widgets';
import { FactsPage } from '../FactsPage';
import { FundSection } from '../FundSection';
import { ManagerTable } from './ManagerTable';
import { PeriodSwitch } from './PeriodSwitch';
import { RatingDot, ReturnRow, ratingColors } from './ReturnRow';

interface SectionProps {
  amfiCode: string;
}

/** The fund among the others of its category. */
export const Peers = ({ amfiCode }: SectionProps) => (
  <FactsPage>
    <PeerReturns amfiCode={amfiCode} />
    <RiskReturnMatrix amfiCode={amfiCode} />
    <FundSection
      amfiCode={amfiCode}
      title="Fund Manager Performance"
      widgets={['fundManagerAnalysis']}
      withSpinner
    >
      {({ fundManagerAnalysis }) =>
        notEmptyArray(fundManagerAnalysis) && <ManagerTable records={fundManagerAnalysis} />
      }
    </FundSection>
    <RollingAlpha amfiCode={amfiCode} />
  </FactsPage>
);

const PeerReturns = ({ amfiCode }: SectionProps) => (
  <FundSection
    amfiCode={amfiCode}
    title="Return (Compared to Peers)"
    widgets={['peerReturns']}
    withSpinner
    intro={
      <>
        <Text variant="smallLight">Annualized returns are displayed for 1 year and above.</Text>
        <RatingLegend />
        <Text variant="smallLight">
          Funds are bunketed on various parameters with respect to other funds in their category.
        </Text>
      </>
    }
    outro="The return of fund is compared with the minimum and maximum return of the category. The percentage at the top of the bar is the fund's return and the fill color signifies the same. The numbers at bottom-left and bottom-right are the minimum and maximum return of funds in the category."
  >
    {({ peerReturns }) =>
      notEmptyArray(peerReturns) &&
      peerReturns.map((record, place) => (
        <Box key={record.period} borderTopWidth={place > 0 ? 0.5 : 0} borderColor="border">
          <ReturnRow record={record} />
        </Box>
      ))
    }
  </FundSection>
);

const RatingLegend = () => (
  <Box
    flexDirection="row"
    alignItems="center"
    alignSelf="center"
    gap="s"
    borderWidth={0.5}
    borderColor="border"
    borderRadius="lm"
    paddingVertical="xs"
    paddingHorizontal="sm"
  >
    <Text variant="cardHeader">Worst</Text>
    {ratingColors.map((color, index) => (
      <RatingDot key={color} rating={index + 1} />
    ))}
    <Text variant="cardHeader">Best</Text>
  </Box>
);

const periods = [
  { label: '1Y', value: 12 },
  { label: '2Y', value: 24 },
  { label: '3Y', value: 36 },
  { label: '5Y', value: 60 },
];

function RiskReturnMatrix({ amfiCode }: SectionProps) {
  const [months, setMonths] = useState(12);
  return (
    <FundSection
      amfiCode={amfiCode}
      title="Risk Return Matrix"
      widgets={['riskReturnMatrix']}
      choice={({ riskReturnMatrix }) =>
        notEmptyArray(riskReturnMatrix) && (
          <PeriodSwitch
            options={periods}
            selected={months}
            onSelect={({ value }) => setMonths(value)}
          />
        )
      }
    >
      {({ riskReturnMatrix, fundId }) =>
        notEmptyArray(riskReturnMatrix) && (
          <RiskReturnMatrixChart data={riskReturnMatrix} selectedPeriod={months} fundId={fundId} />
        )
      }
    </FundSection>
  );
}

const alphaCharts = [
  { period: 1, title: 'Monthly Alpha' },
  { period: 3, title: 'Quarterly Alpha' },
  { period: 6, title: 'Half Year Alpha' },
  { period: 12, title: 'Yearly Alpha' },
  { period: 36, title: '3 Year Alpha' },
  { period: 60, title: '5 Year Alpha' },
];

const RollingAlpha = ({ amfiCode }: SectionProps) => (
  <FundSection
    amfiCode={amfiCode}
    title="Rolling Alpha"
    widgets={['rollingAlpha']}
    intro="Rolling Alpha section shows fund’s consistency in generating out-performace. It helps the user to make decisions of investment on the basis of fund’s monthly, quarterly, half-yearly and annual out performance."
  >
    {({ rollingAlpha }) =>
      notEmptyArray(rollingAlpha) &&
      alphaCharts.map(chart => (
        <RollingAlphaChart key={chart.period} rollingAlphaData={rollingAlpha} {...chart} />
      ))
    }
  </FundSection>
);
