/*
 * Shows the figures of a fund's skills overview as cards, followed by a fixed text on alpha
 * sources. The list of skills drives the cards: each entry names the field to read, and its value
 * is handed to SkillCard along with the entry's own settings. SkillCard chooses the colour and
 * then either a ring or a plain percentage. When the overview is missing, the cards still appear,
 * with a dash for the value.
 */
import Svg, { Circle, Text as SvgText } from 'react-native-svg';
import type { SkillsOverview } from '../../core/fundCard';
import { Box, Card, Text } from '../../kit/base';
import { Fonts } from '../../kit/theme';
import { FactsPage } from '../FactsPage';
import { FundSection } from '../FundSection';

interface Skill {
  title: string;
  label?: string;
  /**
   * Says where the value is read and also serves as the React key, so no two entries may share a
   * field. Titles can't do this, as "Alpha Drivers" occurs twice.
   */
  field: keyof SkillsOverview;
  /** Otherwise the colour tells gain from loss. */
  color?: string;
  /**
   * Asks for a ring around the value. It gives way to plain text when the value is zero or
   * missing.
   */
  hasRing?: boolean;
}

/**
 * The cards appear in this order. A new entry needs no other change as long as its field exists in
 * SkillsOverview.
 */
const skills: Skill[] = [
  { title: 'Alpha Drivers', label: 'Sector Allocation', field: 'allocation' },
  { title: 'Alpha Drivers', label: 'Stock Selection', field: 'selection' },
  { title: 'Top 5 Alpha Contributors', field: 'top5AlphaContributors' },
  { title: 'Top 5 Alpha Detractors', field: 'top5AlphaDetractors' },
  {
    title: 'Right Picks',
    label: 'Percentage of picks from all stocks that went right.',
    field: 'rightPicksPercentage',
    hasRing: true,
  },
  {
    title: 'Active Weight',
    label: 'Measure of the active positions of fund w.r.t. benchmark.',
    field: 'activeWeight',
    color: '#97291E',
    hasRing: true,
  },
];

/** Where the manager's results come from. */
export const Skills = ({ amfiCode }: { amfiCode: string }) => (
  <FactsPage>
    <FundSection
      amfiCode={amfiCode}
      title="Skills Overview"
      widgets={['skillsOverview']}
      intro="The attribution analysis here analyses the sources of alpha of a fund. The benchmark considered for analysis is a synthetic category average benchmark. Comparison with such benchmark clearly shows the skills of the fund manager against the peers."
      withSpinner
    >
      {({ skillsOverview }) => (
        <Box flexDirection="row" flexWrap="wrap" gap="s">
          {skills.map(skill => (
            <SkillCard key={skill.field} {...skill} value={skillsOverview?.[skill.field]} />
          ))}
        </Box>
      )}
    </FundSection>
    <Card variant="small" style={{ gap: 5 }}>
      <Text role="heading" variant="text14Bold" color="title">
        Alpha Sources
      </Text>
      <Text variant="smallLight">
        The vizualization here shows the stocks and the alpha that the fund managers has generated
        from them. The size of a polygon indicates the weight of the stock in the fund and the color
        depicts the alpha generated (red implies negative alpha and green implies positive alpha).
        Mousover any polyThe details
      </Text>
    </Card>
  </FactsPage>
);

function SkillCard({ title, label, color, hasRing, value }: Skill & { value?: number }) {
  // A fixed colour wins over the sign. Without one, values above zero are green; zero, negative
  // and missing values are red, so the dash is red too.
  const ink = color ?? ((value ?? 0) > 0 ? '#00b836' : '#ff0000');
  return (
    <Box
      flexGrow={1}
      flexBasis="45%"
      borderWidth={0.5}
      borderColor="border"
      borderRadius={10}
      overflow="hidden"
    >
      <Box padding="s" style={{ backgroundColor: '#f1f1f1' }}>
        <Text role="heading" variant="switchBtn">
          {title}
        </Text>
      </Box>
      <Box padding="sm" gap="xs" alignItems="center">
        {hasRing && value ? (
          <ScoreRing value={value} color={ink} />
        ) : (
          <Text variant="bigText" style={{ color: ink }}>
            {value === undefined ? '-' : `${value.toFixed(2)}%`}
          </Text>
        )}
        {label && (
          <Text variant="smallLight" textAlign="center">
            {label}
          </Text>
        )}
      </Box>
    </Box>
  );
}

/**
 * The circle is complete whatever the value; it frames the number and doesn't measure it. With a
 * radius of 45 and half the stroke, 2.5, it reaches 47.5 from the centre and fits the 100 by 100
 * canvas. The text's y is its baseline, which is why it lies below the middle at 50.
 */
const ScoreRing = ({ value, color }: { value: number; color: string }) => (
  <Svg width={100} height={100}>
    <Circle cx={50} cy={50} r={45} stroke={color} strokeWidth={5} fill="none" />
    <SvgText
      x={50}
      y={59}
      textAnchor="middle"
      fontFamily={Fonts.regular}
      fontSize={25}
      fill={color}
    >
      {value.toFixed(2)}
    </SvgText>
  </Svg>
);
