import '../../host/fonts.css';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { G } from 'react-native-svg';
import { chartAmountUnit, currencyFormat } from '../../../src/finance/core/amounts';
import {
  Button,
  Callout,
  Header,
  palette,
  Screen,
  Text,
  typography,
} from '../../../src/finance/kit';
import { BarChart } from '../../../src/finance/kit/charts/BarChart';
import { LineChart } from '../../../src/finance/kit/charts/LineChart';
import { useRun } from '../../../src/finance/kit/charts/motion';
import { Pie } from '../../../src/finance/kit/charts/Pie';
import { Ring, RingKnob } from '../../../src/finance/kit/charts/Ring';
import { tickText } from '../../../src/finance/kit/charts/scales';
import { FinanceCard, FinancePage } from '../financePage';

const months = ['Oct', 'Nov', 'Dec', 'Jan', 'Feb', 'Mar', 'Apr'];

/** The chart cores of the personal-finance program, each with data that a button changes. */
function Charts() {
  const [round, setRound] = useState(0);
  return (
    <Screen
      preset="scroll"
      wallpaper="medium"
      backgroundColor={palette.offWhite}
      style={styles.page}
      footer={
        <Button
          preset="accent"
          text="Other data"
          style={styles.footer}
          onPress={() => setRound(round + 1)}
        />
      }
    >
      <Header headerText="Charts" titleStyle={styles.light} />
      <FinanceCard title="Rings">
        <Rings ratios={round % 2 ? [0.4, 0.75, 2.3] : [0.8, 1.35, 0.55]} />
      </FinanceCard>
      <FinanceCard title="Pie">
        <Categories shares={round % 2 ? [25, 25, 50] : [46, 24.5, 16, 9.5, 4]} />
      </FinanceCard>
      <FinanceCard title="Lines">
        <CashFlow shift={round % 2} />
      </FinanceCard>
      <FinanceCard title="Stacked bars">
        <MonthBars shift={round % 2} />
      </FinanceCard>
      <FinanceCard title="Bars side by side">
        <BudgetBars />
      </FinanceCard>
    </Screen>
  );
}

const ringColors = [
  { colors: ['#FFC535', '#FF8615'], track: '#FFECD9' },
  { colors: ['#FF925A', '#F03F18'], track: '#FCE6DF' },
  { colors: ['#55D079', '#179967'], track: '#DDF8EA' },
];

function Rings({ ratios }: { ratios: number[] }) {
  const run = useRun(ratios.join());
  return (
    <Svg width={220} height={220} style={styles.centred}>
      {ringColors.map(({ colors, track }, index) => {
        const turns = ratios[index] ?? 0;
        const ring = { centre: 110, radius: 96 - 27 * index, turns };
        return (
          <G key={track}>
            <Ring {...ring} width={24} track={track} colors={colors} run={run} />
            <RingKnob {...ring} size={12} color={colors[1] ?? ''} run={run} />
          </G>
        );
      })}
    </Svg>
  );
}

const sliceColors = ['#ee7b4d', '#e0598b', '#f2a33a', '#4a90c2', '#3fb8af'];

function Categories({ shares }: { shares: number[] }) {
  const [chosen, choose] = useState(0);
  const values = shares.map((value, index) => ({
    name: ['Food & Drinks', 'Shopping', 'Utilities', 'Commuting', 'Medical'][index] ?? '',
    value,
    color: sliceColors[index] ?? '',
  }));
  return (
    <View style={styles.centred}>
      <Pie
        size={280}
        inner={92}
        outer={116}
        growth={7}
        values={values}
        chosen={chosen}
        onPress={choose}
      >
        <Text preset="fieldLabel" text="Total" />
        <Text text="₹48,210" style={styles.total} />
      </Pie>
    </View>
  );
}

function CashFlow({ shift }: { shift: number }) {
  const width = useWindowDimensions().width - 64;
  const unit = chartAmountUnit(42_000);
  const own = shift ? [12, 18, 9, 22, 30, 26, 34] : [18, 24, 31, 22, 27, 35, 24];
  return (
    <LineChart
      width={width}
      height={280}
      range={[0, 45]}
      caption="Monthly balance"
      tickLabel={value => tickText(value, unit, 0)}
      labels={months}
      marked={6}
      series={[
        { name: 'Your cash flow', values: own, color: palette.orange, hasArea: true },
        {
          name: 'People like you',
          values: [20, 20, 21, 21, 20, 22, 21],
          color: palette.deepOrange,
          isDashed: true,
        },
      ]}
      callouts={([mine]) =>
        mine && (
          <Callout at={mine} room={width} tone="orange">
            <Text text="Your cash flow: ₹34,210" style={styles.small} />
          </Callout>
        )
      }
    />
  );
}

function MonthBars({ shift }: { shift: number }) {
  const [chosen, choose] = useState(6);
  const width = useWindowDimensions().width - 64;
  const unit = chartAmountUnit(45_000);
  const totals = [38, 45, 41, 30, 36, 44, 28].map(total => total - shift * 6);
  return (
    <BarChart
      isStacked
      width={width}
      height={280}
      range={[0, 45]}
      caption="Monthly expenses"
      tickLabel={value => (value ? tickText(value, unit, 1) : '00')}
      marked={chosen}
      onPress={choose}
      groups={months.map((label, index) => {
        const total = totals[index] ?? 0;
        const part = total * (0.2 + 0.05 * index);
        return {
          name: label,
          amounts: `₹${currencyFormat(part * 1000)} of ₹${currencyFormat(total * 1000)}`,
          label,
          bars: [
            { name: 'part', value: part, color: palette.orange },
            { name: 'rest', value: total - part, color: palette.lightOrange },
          ],
        };
      })}
      over={(bars, group) => {
        const top = bars.at(-1);
        if (group !== chosen || !top) return null;
        return (
          <Callout key={group} at={top} room={width} tone="white">
            <Text text={`₹${currencyFormat((totals[group] ?? 0) * 1000)}`} style={styles.small} />
          </Callout>
        );
      }}
    />
  );
}

function BudgetBars() {
  const [chosen, choose] = useState(-1);
  const width = useWindowDimensions().width - 64;
  return (
    <BarChart
      width={width}
      height={260}
      range={[0, 15]}
      tickLabel={value => (value ? `${Math.round(value)}k` : '00')}
      marked={chosen}
      onPress={choose}
      groups={sliceColors.map((color, index) => ({
        name: color,
        amounts: `₹${12 - index * 2}k`,
        bars: [
          { name: 'budget', value: 12 - index * 2, color: palette.lightOrange },
          { name: 'spent', value: 6 + ((index * 5) % 8), color },
        ],
      }))}
    />
  );
}

export default function FinanceChartsPage() {
  return <FinancePage Page={Charts} />;
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  light: { color: palette.white },
  centred: { alignSelf: 'center' },
  total: { fontFamily: typography.MulishExtraBold, fontSize: 26 },
  small: { fontFamily: typography.MulishBold, fontSize: 12 },
  footer: { flex: 1 },
});
