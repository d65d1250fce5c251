import { Box, Card, Text } from '../../kit/base';
import { Term } from './Term';
import { ratioLabels } from './terms';

/** Ratios of what the fund holds. */
export function RatiosCard({ ratios }: { ratios: Record<string, string | number> }) {
  if (!Object.keys(ratioLabels).some(name => Number(ratios[name]))) return null;
  const cells = Object.entries(ratios);
  return (
    <Card variant="small" style={{ gap: 15 }}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xs">
        <Text role="heading" variant="text16Bold" color="title">
          Fundamental Ratios
        </Text>
        <Text variant="smallLight">(based on latest portfolio)</Text>
      </Box>
      <Ratios cells={cells.slice(0, 3)} width="33.3%" />
      {cells.length > 3 && <Ratios cells={cells.slice(3)} width="50%" />}
    </Card>
  );
}

/** A ratio of 0 is left blank, but keeps its place. */
const Ratios = ({
  cells,
  width,
}: {
  cells: [string, string | number][];
  width: '33.3%' | '50%';
}) => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="center">
    {cells.map(([name, value]) => (
      <Box key={name} width={width} alignItems="center">
        {Boolean(Number(value)) && (
          <>
            <Text variant="text18">{Number(value).toFixed(2)}</Text>
            {ratioLabels[name] && <Term name={ratioLabels[name]} isCentred />}
          </>
        )}
      </Box>
    ))}
  </Box>
);
