/*
 * Shows MonthPage with sample data: three months to choose from, a pie as its content and a list
 * of categories as its panel. The month picked in MonthPage comes back through parentTabCall as a
 * value, is looked up in the list and returns as the month prop. The pie and the panel read the
 * same five values, so names and colours agree between them. AppContext wraps MonthPage to supply
 * the expense tab.
 */
import '../../host/fonts.css';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext } from '../../../src/finance/analysis/choices';
import { MonthPage } from '../../../src/finance/analysis/MonthPage';
import { monthOption } from '../../../src/finance/core/months';
import {
  Header,
  palette,
  Screen,
  SectionHeading,
  Text,
  Tile,
  typography,
} from '../../../src/finance/kit';
import { Pie } from '../../../src/finance/kit/charts/Pie';
import { categories } from '../../servers/finance/ledger';
import { FinancePage } from '../financePage';

/**
 * April comes first, and the first entry is the month chosen at the start.
 */
const monthData = [4, 3, 2].map(month => monthOption(month, 2026));
/**
 * The first five expense categories are paired with the numbers by position, and these add up to
 * 100. The slice keeps index between 0 and 4, so the fallback to 0 serves the type of an indexed
 * read.
 */
const values = categories
  .filter(({ kind }) => kind === 'expense')
  .slice(0, 5)
  .map(({ name, color }, index) => ({ name, color, value: [41, 24, 18, 12, 5][index] ?? 0 }));

/** The frame of a month of the analysis, with a chart and a panel in it. */
function Month() {
  // The state holds the value of an option, not the option itself, because that is what setMonth
  // gets from MonthPage.
  const [month, setMonth] = useState(monthData[0]?.value);
  const [chosen, choose] = useState(0);
  // Turns the value back into its month and year, with April 2026 when none matches. Choosing
  // February makes hasCategories false, which is how the page without categories can be seen.
  const shown = monthData.find(({ value }) => value === month) ?? { month: 4, year: 2026 };
  return (
    <Screen wallpaper="small" statusBar="light-content">
      <Header headerText="A month" titleStyle={styles.light} />
      <AppContext value={{ tab: 'expense' }}>
        <MonthPage
          type="expense"
          month={shown}
          monthData={monthData}
          parentTabCall={setMonth}
          hasCategories={shown.month !== 2}
          panel={({ isExpanded, handleToggle }) => (
            <View style={styles.panel}>
              <SectionHeading
                title="Categories"
                subtitle="Outflows based on categories"
                action={{
                  text: isExpanded ? 'Less' : 'More',
                  // The panel holds no state of its own: it is told whether it is expanded and
                  // passes back the state it wants, so 'More' sends true and 'Less' sends false.
                  onPress: () => handleToggle(!isExpanded),
                }}
              />
              {values.map(({ name, color }) => (
                <Tile key={name} name={name} color={color} />
              ))}
            </View>
          )}
        >
          <View style={styles.chart}>
            <Pie
              size={320}
              inner={104}
              outer={130}
              growth={8}
              values={values}
              chosen={chosen}
              onPress={choose}
            >
              <Text preset="fieldLabel" text="Total" />
              <Text text="₹48,210" style={styles.total} />
            </Pie>
          </View>
        </MonthPage>
      </AppContext>
    </Screen>
  );
}

export default function FinanceMonthPage() {
  return <FinancePage Page={Month} />;
}

const styles = StyleSheet.create({
  light: { color: palette.white },
  chart: { alignItems: 'center', paddingTop: 16 },
  total: { fontFamily: typography.MulishExtraBold, fontSize: 28 },
  panel: { padding: 20, gap: 12 },
});
