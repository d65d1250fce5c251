import { formatAmount } from '../../core/amounts';
import { Box, Card, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import { StepSlider } from '../../kit/StepSlider';
import { PlanStep } from './PlanStep';
import { incomeOf, type Tenure, tenures } from './planRules';

export const TenureStep = ({
  tenure,
  amount,
  onChange,
}: {
  tenure: Tenure;
  amount: string;
  onChange: (tenure: Tenure) => void;
}) => (
  <PlanStep step={2} title="Select investment tenure:">
    <StepSlider
      name="Investment tenure"
      value={tenures.indexOf(tenure)}
      valueText={`${tenure.years} years`}
      max={tenures.length - 1}
      onChange={position => onChange(tenures[position] ?? tenure)}
    />
    <Box flexDirection="row" justifyContent="space-between">
      {tenures.map(one => (
        <TenureLabel key={one.years} tenure={one} isChosen={one === tenure} />
      ))}
    </Box>
    <MarivelSipIncomeIllustration tenure={tenure} investmentAmount={amount} />
  </PlanStep>
);

function TenureLabel({ tenure, isChosen }: { tenure: Tenure; isChosen: boolean }) {
  const look = isChosen ? ({ fontWeight: 'bold', color: 'primary' } as const) : {};
  return (
    <Box alignItems="center">
      <Text variant="cardHeader" {...look}>
        {tenure.years} Yrs.
      </Text>
      <Text variant="cardHeader" {...look}>
        ({tenure.multiplier}x)
      </Text>
    </Box>
  );
}

/** What the chosen tenure makes of the amount. */
function MarivelSipIncomeIllustration({
  tenure,
  investmentAmount,
}: {
  tenure: Tenure;
  investmentAmount: string;
}) {
  const { years, multiplier, picture } = tenure;
  return (
    <Box marginTop="m">
      <Text variant="cardHeaderLarge" marginBottom="s">
        Your Monthly Income Will Look Like
      </Text>
      <Card variant="marivelSip" style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Picture name={picture} width={70} height={70} />
        <Box flex={1} alignItems="center" gap="xs">
          <Text variant="text14Bold">In {years} Years you will get</Text>
          <Text variant="text24" textAlign="center">
            ₹ {formatAmount(incomeOf(investmentAmount, tenure))}
            <Text variant="cardHeader"> ({multiplier}x Income)</Text>
          </Text>
          <Text variant="cardHeader">per month to your account</Text>
        </Box>
      </Card>
    </Box>
  );
}
