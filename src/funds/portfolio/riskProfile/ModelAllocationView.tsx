import { memo } from 'react';
import { ScrollView } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { AllocationRecord } from '../../core/records';
import type { RiskProfileKind } from '../../core/riskProfiles';
import { Box, Card, Text, useMfTheme } from '../../kit/base';
import { palette } from '../../kit/palette';
import { Picture } from '../../kit/pictures/Picture';
import { weightOf } from './allocation';

/** One risk profile: what it means, and how the adviser would spread the money for it. */
export const ModelAllocationView = memo(function ModelAllocationView({
  item,
  chartData = [],
}: {
  item: RiskProfileKind;
  /** The rows of this profile. */
  chartData?: AllocationRecord[];
}) {
  return (
    <ScrollView contentContainerStyle={content}>
      <Box alignItems="center" gap={8}>
        <Picture name={item.image} height={84} />
        <Text role="heading" variant="text22Bold" color="title">
          {item.label}
        </Text>
        <Text variant="text14Bold" color="primary" textAlign="center">
          {item.definition}
        </Text>
        <Text variant="cardHeaderLarge" textAlign="center" lineHeight={20}>
          {item.detail}
        </Text>
      </Box>
      {chartData.length > 0 && (
        <Card variant="marivelSip" style={card}>
          <Donut equity={weightOf(chartData, 'Equity')} debt={weightOf(chartData, 'Debt')} />
          <Box flex={1} gap={8}>
            {chartData.map((row, index) => (
              <Box
                // biome-ignore lint/suspicious/noArrayIndexKey: categories may repeat, and the list stays
                key={index}
                flexDirection="row"
                gap={8}
              >
                <Box
                  backgroundColor={row.asset_type === 'Equity' ? 'primary' : 'chartBg'}
                  style={dot}
                />
                <Text variant="cardHeader" flex={1}>
                  {`${row.scheme_category} (${Number(row.weightage)}%)`}
                </Text>
              </Box>
            ))}
          </Box>
        </Card>
      )}
    </ScrollView>
  );
});

const SIZE = 136;
const BAND = 20;
const RADIUS = (SIZE - BAND) / 2;
const ROUND = 2 * Math.PI * RADIUS;

/** A ring of two parts, which stand for all of the money that is in either. */
function Donut({ equity, debt }: { equity: number; debt: number }) {
  const { colors } = useMfTheme();
  const parts = [
    { label: 'Equity', weight: equity, color: 'primary' as const },
    { label: 'Debt', weight: debt, color: 'chartBg' as const },
  ].filter(({ weight }) => weight > 0);
  const total = parts.reduce((sum, { weight }) => sum + weight, 0);
  if (total === 0) return null;
  return (
    <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center">
      <Svg width={SIZE} height={SIZE} style={fromTheTop}>
        {parts.map(({ label, weight, color }, index) => (
          <Circle
            key={label}
            cx={SIZE / 2}
            cy={SIZE / 2}
            r={RADIUS}
            fill="none"
            stroke={colors[color]}
            strokeWidth={BAND}
            strokeDasharray={[(weight / total) * ROUND, ROUND]}
            strokeDashoffset={index > 0 ? (weight / total - 1) * ROUND : 0}
          />
        ))}
      </Svg>
      {parts.map(({ label, weight, color }) => (
        <Text
          key={label}
          variant="text12Bold"
          style={{ color: color === 'primary' ? colors.primary : palette.darkAmber }}
        >
          {`${label} - ${weight}%`}
        </Text>
      ))}
    </Box>
  );
}

const fromTheTop = { position: 'absolute', transform: [{ rotate: '-90deg' }] } as const;

const content = { paddingVertical: 20, paddingHorizontal: 4, gap: 20 } as const;
const card = { flexDirection: 'row', alignItems: 'center', gap: 16, borderRadius: 12 } as const;
const dot = { width: 10, height: 10, borderRadius: 5, marginTop: 2 } as const;
