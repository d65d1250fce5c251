import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { groupIndian } from '../../../common/amounts';
import { removeComma, shownAmount } from '../../core/amounts';
import { triggerScreenGTMEvent } from '../../core/analytics';
import { calculateAmount } from '../../core/calculators';
import { useMfSelector } from '../../core/store/store';
import { Button } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { SvgIcons } from '../../kit/icons';
import { LabelledTextInput, type LabelledTextInputProps } from '../../kit/LabelledTextInput';
import { StepSlider } from '../../kit/StepSlider';
import { useUnfolding } from '../../kit/useUnfolding';
import type { RootNavigation } from '../../navigation/routes';
import { CalculatorModeSwitch } from './CalculatorModeSwitch';
import {
  amountInput,
  type Choice,
  investmentTypes,
  MAX_YEARS,
  modes,
  rateInput,
  yearsInput,
} from './calculatorInputs';

/** Shows what compounding does, for a sum that is wanted or for one that is there. */
export function InvestmentCalculator() {
  const { isOpen, toggle } = useUnfolding();
  const [mode, setMode] = useState<Choice>(0);
  const [type, setType] = useState<Choice>(0);
  const [amount, setAmount] = useState<string>(modes[0].usual[0]);
  const [years, setYears] = useState('15');
  const [rate, setRate] = useState('');
  const { kind, highest, asked } = modes[mode];

  function selectMode(next: Choice) {
    setMode(next);
    setAmount(next === mode ? '10000' : modes[next].usual[type]);
    report('investment_calculator', modes[next].event);
  }

  function selectType(next: Choice) {
    setType(next);
    if (next !== type) setAmount(modes[mode].usual[next]);
    report('investment_type', investmentTypes[next].event);
  }

  // A single point is no number yet.
  const [sum, percent, time] = [amount, rate, years].map(removeComma);
  const result = calculateAmount(sum, percent, time, kind, type === 0);

  return (
    <Card variant="marivelSip">
      <Header isOpen={isOpen} onPress={toggle} />
      {isOpen && (
        <Box gap="m" marginTop="sm">
          <CalculatorModeSwitch options={modes} selected={mode} onSelect={selectMode} />
          <CalculatorModeSwitch options={investmentTypes} selected={type} onSelect={selectType} />
          <Box flexDirection="row" gap="sm">
            <Input
              flex={2.2}
              before="₹"
              bottomLabel={asked[type]}
              value={shownAmount(amount)}
              onChangeText={text => setAmount(amountInput(text, highest))}
              keyboardType="numeric"
            />
            <Input
              flex={1}
              bottomLabel="No. of Years"
              value={years}
              onChangeText={text => setYears(yearsInput(text))}
              keyboardType="number-pad"
            />
            <Input
              flex={1}
              after="%"
              bottomLabel="ERR"
              value={rate}
              onChangeText={text => setRate(rateInput(text))}
              keyboardType="decimal-pad"
            />
          </Box>
          <Box>
            <StepSlider
              name="Years"
              value={Math.min(Math.max(Number(time), 1), MAX_YEARS)}
              valueText={`${years} years`}
              min={1}
              max={MAX_YEARS}
              onChange={value => setYears(String(value))}
            />
            <Box flexDirection="row" justifyContent="space-between">
              <Text variant="smallLight">1 Y</Text>
              <Text variant="smallLight">{`${MAX_YEARS} Y`}</Text>
            </Box>
          </Box>
          <Box
            alignItems="center"
            padding="sm"
            borderRadius="lm"
            backgroundColor="primaryOpaque0_05"
          >
            <Text variant="cardHeaderLarge">Current Value</Text>
            <Text
              variant="bigText"
              textAlign="center"
              maxWidth="100%"
              accessibilityLiveRegion="polite"
            >
              {`₹${groupIndian(result)}`}
            </Text>
          </Box>
          <SuggestionsButton />
        </Box>
      )}
    </Card>
  );
}

const Header = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label="Investment Calculator"
    aria-expanded={isOpen}
    onPress={onPress}
    style={header}
  >
    <SvgXml xml={SvgIcons.calculatorIcon} width={48} height={48} />
    <Box flex={1}>
      <Text role="heading" variant="text16Bold" color="title">
        Investment Calculator
      </Text>
      <Text variant="smallLight">Reap the benefits of power of compounding</Text>
    </Box>
    <SvgXml xml={isOpen ? SvgIcons.arrowUpBrown : SvgIcons.arrowDownBrown} />
  </Pressable>
);

/** A number with its sign. A tap into it begins anew. */
function Input({
  flex,
  before,
  after,
  onChangeText,
  ...field
}: LabelledTextInputProps & { flex: number; before?: string; after?: string }) {
  return (
    <Box flex={flex} flexDirection="row">
      {before && <Sign text={before} />}
      <LabelledTextInput
        {...field}
        aria-label={field.bottomLabel}
        containerStyle={{ flex: 1 }}
        boxStyle={{ width: '100%' }}
        onFocus={() => onChangeText?.('')}
        onChangeText={onChangeText}
        returnKeyType="done"
      />
      {after && <Sign text={after} />}
    </Box>
  );
}

const Sign = ({ text }: { text: string }) => (
  <Text variant="text18" style={{ lineHeight: 44 }}>
    {text}
  </Text>
);

/** Non-resident clients get no suggestions. */
function SuggestionsButton() {
  const navigation = useNavigation<RootNavigation>();
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  if (clientType === 'NRI') return null;
  return (
    <Button
      type="light"
      label="View Suggested Portfolio"
      onPress={() => navigation.navigate('Suggestions')}
    />
  );
}

const report = (eventAction: string, eventLabel: string) =>
  triggerScreenGTMEvent('MF_dashboard', { eventAction, eventLabel });

const header = { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 } as const;
