import { useState } from 'react';
import { LayoutAnimation, Pressable, ScrollView } from 'react-native';
import type { Day } from '../../../common/kolkata';
import type { SchemeRecord } from '../../core/records';
import { Text } from '../../kit/base';
import { AngleDown, AngleUp } from '../../kit/icons';
import { MarivelSipFundCard, MarivelSipFundCardSmall } from './FundCards';
import { PlanStep } from './PlanStep';

interface FundStepProps {
  step: number;
  title: string;
  funds: SchemeRecord[];
  chosen?: SchemeRecord;
  onChoose: (fund: SchemeRecord) => void;
  /** For funds whose SIP starts on a day. */
  startOf?: (fund: SchemeRecord) => Day | undefined;
  onOpenCalendar?: (fund: SchemeRecord) => void;
  onLearnMore: (fund: SchemeRecord) => void;
}

/** Suggests a fund. The others show when they are asked for. */
export function FundStep({ step, title, funds, chosen, ...actions }: FundStepProps) {
  const { onChoose, startOf, onOpenCalendar, onLearnMore } = actions;
  const [showsOthers, setShowsOthers] = useState(false);
  const [first, ...others] = funds;
  const Angle = showsOthers ? AngleUp : AngleDown;

  const cardOf = (fund: SchemeRecord) => ({
    item: fund,
    isSelected: fund === chosen,
    onSelectFund: () => onChoose(fund),
    start: startOf?.(fund),
    onOpenCalendar: onOpenCalendar && (() => onOpenCalendar(fund)),
    onLearnMore: () => onLearnMore(fund),
  });

  function toggle() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setShowsOthers(!showsOthers);
  }

  return (
    <PlanStep step={step} title={title}>
      {first && <MarivelSipFundCard {...cardOf(first)} />}
      {showsOthers && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={row}
          contentContainerStyle={cards}
        >
          {others.map(fund => (
            <MarivelSipFundCardSmall key={fund.SchemeCode} {...cardOf(fund)} />
          ))}
        </ScrollView>
      )}
      {others.length > 0 && (
        <Pressable role="button" aria-expanded={showsOthers} onPress={toggle} style={more}>
          <Text variant="cardHeaderLarge" color="primary">
            See {showsOthers ? 'less' : 'more'} Funds
          </Text>
          <Angle width={12} height={12} />
        </Pressable>
      )}
    </PlanStep>
  );
}

// The cards move under the edges of the page, and keep room for their shadow.
const row = { marginHorizontal: -20, marginTop: 8 } as const;
const cards = { gap: 12, paddingHorizontal: 20, paddingVertical: 6 } as const;
const more = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'center',
  gap: 8,
  minHeight: 44,
} as const;
