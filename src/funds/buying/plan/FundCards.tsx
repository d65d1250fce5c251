import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import type { Day } from '../../../common/kolkata';
import { usePageWidth } from '../../../common/pageSides';
import type { SchemeRecord } from '../../core/records';
import { Box, Card, Text, useMfTheme } from '../../kit/base';
import { AngleRight, EditIcon, RadioBtn, StarIcon } from '../../kit/icons';
import { ordinalDay } from './planRules';

interface FundCardProps {
  item: SchemeRecord;
  isSelected: boolean;
  onSelectFund: () => void;
  /** Opens the calendar for the day on which a SIP of the fund starts; other cards have no such day. */
  onOpenCalendar?: () => void;
  start?: Day;
  onLearnMore: () => void;
}

/** One of the plan's funds over the whole width. */
export function MarivelSipFundCard(props: FundCardProps) {
  const { item, isSelected, onOpenCalendar, start, onLearnMore } = props;
  const { colors } = useMfTheme();
  return (
    <FundTarget {...props}>
      <Choice {...props} style={named}>
        <RadioBtn selected={isSelected} />
        <Box flex={1}>
          <Text variant="text14Bold" color="title">
            {item.SCM_SCHEME_NAME}
          </Text>
          <Text variant="smallLight">{item.SchemeCategory}</Text>
        </Box>
      </Choice>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginTop={12}>
        <Rating value={item.ValueResearchRating} />
        {onOpenCalendar && <StartDate start={start} onPress={onOpenCalendar} />}
        <LearnMore onPress={onLearnMore} style={[pill, { borderColor: colors.primary }]} />
      </Box>
    </FundTarget>
  );
}

/** One of the other funds, in a row that moves sideways. */
export function MarivelSipFundCardSmall(props: FundCardProps) {
  const { item, onOpenCalendar, start, onLearnMore } = props;
  const width = usePageWidth();
  return (
    <FundTarget {...props} width={width * 0.45}>
      <Choice {...props} style={{ flexGrow: 1 }}>
        <Box
          alignSelf="flex-end"
          backgroundColor="primaryOpaque0_1"
          paddingHorizontal="xs"
          paddingVertical={3}
          borderRadius="s"
        >
          <Text variant="text10" color="primary">
            {item.SchemeCategory}
          </Text>
        </Box>
        <Text variant="text14Bold" color="title" marginVertical="s">
          {item.SCM_SCHEME_NAME}
        </Text>
      </Choice>
      <Box gap="s">
        <Rating value={item.ValueResearchRating} />
        {onOpenCalendar && <StartDate start={start} onPress={onOpenCalendar} />}
      </Box>
      <LearnMore onPress={onLearnMore} style={atEnd} />
    </FundTarget>
  );
}

/** A tap anywhere on the card chooses its fund. */
function FundTarget({
  isSelected,
  onSelectFund,
  width,
  children,
}: FundCardProps & { width?: number; children: ReactNode }) {
  const { colors } = useMfTheme();
  return (
    <Pressable accessible={false} onPress={onSelectFund} style={{ width }}>
      <Card
        variant="marivelSip"
        style={{
          flexGrow: 1,
          borderColor: isSelected ? colors.primary : colors.border,
          backgroundColor: isSelected ? colors.marivelSipBg : colors.white,
        }}
      >
        {children}
      </Card>
    </Pressable>
  );
}

/** What a screen reader chooses: the card has more that can be pressed. */
const Choice = ({
  item,
  isSelected,
  onSelectFund,
  style,
  children,
}: FundCardProps & { style: ViewStyle; children: ReactNode }) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    aria-label={item.SCM_SCHEME_NAME}
    aria-valuetext={item.SchemeCategory}
    onPress={onSelectFund}
    style={style}
  >
    {children}
  </Pressable>
);

const Rating = ({ value }: { value: SchemeRecord['ValueResearchRating'] }) => (
  <Box>
    <Box flexDirection="row" alignItems="center" gap="xs">
      <Text variant="cardHeaderLarge" color="title">
        {value || '-'}
      </Text>
      <StarIcon width={12} value={value} />
    </Box>
    <Text variant="smallText">Value Research</Text>
  </Box>
);

function StartDate({ start, onPress }: { start?: Day; onPress: () => void }) {
  const shown = start ? ordinalDay(start) : '-- -- ----';
  return (
    <Pressable
      role="button"
      aria-label="Change the SIP start date"
      aria-valuetext={shown}
      onPress={onPress}
      style={field}
    >
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Text variant="cardHeaderLarge" color="title">
          {shown}
        </Text>
        <EditIcon width={12} height={12} />
      </Box>
      <Text variant="smallText">SIP Start Date</Text>
    </Pressable>
  );
}

const LearnMore = ({ onPress, style }: { onPress: () => void; style: StyleProp<ViewStyle> }) => (
  <Pressable role="link" onPress={onPress} style={[link, style]}>
    <Text variant="cardHeader" color="primary">
      Learn More
    </Text>
    <AngleRight width={6} height={10} />
  </Pressable>
);

const named = { flexDirection: 'row', gap: 12 } as const;
const field = { minHeight: 44, justifyContent: 'center' } as const;
const link = { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 } as const;
const pill = { minHeight: 34, paddingHorizontal: 12, borderWidth: 1, borderRadius: 17 };
const atEnd = { alignSelf: 'flex-end' } as const;
