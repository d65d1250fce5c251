/*
 * Lays out the performance page as a column of sections. Each FundSection names the widgets it
 * needs and gets a function that turns their data into a chart or a table. The growth chart is
 * drawn as soon as either of its two series has entries. Holdings serve two sections: summed by
 * asset class in one, listed singly in the other. The last section checks its two widgets
 * separately and puts NoData in the place of the one that is missing, so the other still shows.
 */
import { notEmptyArray } from '../../core/amounts';
import { Text } from '../../kit/base';
import {
  AllocationBarChart,
  FundVsIndexChart,
  HistoricalPerformanceChart,
  SectorDonutChart,
} from '../charts/widgets';
import { FactsPage } from '../FactsPage';
import { FundSection, NoData } from '../FundSection';
import { HoldingsTable } from './HoldingsTable';
import { assetClasses } from './holdings';

/** How the fund has grown, and what it holds. */
export const Performance = ({ amfiCode }: { amfiCode: string }) => (
  <FactsPage>
    <FundSection
      amfiCode={amfiCode}
      title="Growth of Fund Vs Index"
      widgets={['benchmarksNav', 'fundNav']}
      intro="This widget shows the performance of the fund in terms of return comparison between the fund and the benchmark."
      outro="The past performance of the mutual funds is not necessarily indicative of the future performance of the scheme. The recommendations and reviews do not guarantee fund performance, nor should they be viewed as an assessment of a fund or the fund’s underlying securities creditworthiness. Please read the scheme information and other related documents before investing."
    >
      {({ benchmarksNav, fundNav }) =>
        (notEmptyArray(benchmarksNav) || notEmptyArray(fundNav)) && (
          <FundVsIndexChart benchmarksNav={benchmarksNav} fundNav={fundNav} />
        )
      }
    </FundSection>
    <FundSection
      amfiCode={amfiCode}
      title="Historical Performance"
      widgets={['historicalPerformance']}
      intro="This helps the user to compare the point to point performance of the fund with respect to the benchmark in a grouped column chart format."
    >
      {({ historicalPerformance }) =>
        historicalPerformance && (
          <HistoricalPerformanceChart historicalPerformance={historicalPerformance} />
        )
      }
    </FundSection>
    <FundSection amfiCode={amfiCode} title="Asset Allocation" widgets={['holdings']}>
      {({ holdings }) => {
        // Missing holdings count as an empty list, which gives no classes. Otherwise the weights
        // are added up by asset: Equity at 9.5 and 12.5 with Cash at 2 becomes two series, Equity
        // with 22 and Cash with 2.
        const classes = assetClasses(holdings?.instrumentsArr ?? []);
        // Without classes the result is false instead of a chart with no bars.
        return notEmptyArray(classes) && <AllocationBarChart data={classes} />;
      }}
    </FundSection>
    <FundSection
      amfiCode={amfiCode}
      title="Rating Classification"
      widgets={['ratingClassification']}
    >
      {({ ratingClassification }) =>
        notEmptyArray(ratingClassification) && (
          <AllocationBarChart
            data={ratingClassification.map(rating => ({
              ...rating,
              data: [rating.weight ?? null],
              name: rating.ratingName,
            }))}
          />
        )
      }
    </FundSection>
    <FundSection
      amfiCode={amfiCode}
      title="Sector Allocation and Constituents"
      widgets={['sectorConstituents', 'holdings']}
    >
      {({ sectorConstituents, holdings }) => (
        <>
          {notEmptyArray(sectorConstituents) ? (
            <SectorDonutChart data={sectorConstituents} />
          ) : (
            <NoData />
          )}
          <Text role="heading" variant="text14Bold" color="title">
            Holdings
          </Text>
          {holdings ? <HoldingsTable holdingsData={holdings} /> : <NoData />}
        </>
      )}
    </FundSection>
  </FactsPage>
);
