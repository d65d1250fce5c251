import { Pressable } from 'react-native';
import { isStartSip } from '../../core/adviceLines';
import { formatAmount } from '../../core/amounts';
import type { RebalancingLine } from '../../core/records';
import { Box, Card, Text } from '../../kit/base';
import { DotsMenu, MenuEntries } from '../../kit/DotsMenu';
import { StarIcon } from '../../kit/icons';
import { Fact, FactRow, FactText } from '../../ordering/LineFacts';

interface RowAction {
  key: string;
  label: string;
}

/** A suggested fund. Its name leads to its facts. */
export function SuggestedFundRow<Action extends RowAction>({
  item,
  actionData,
  onActionClick,
  onSelectFund,
}: {
  item: RebalancingLine;
  actionData: Action[];
  onActionClick: (key: Action['key']) => void;
  onSelectFund: (item: RebalancingLine) => void;
}) {
  return (
    <Card variant="marivelSip" role="group" aria-label={item.scheme_name}>
      <Box flexDirection="row" gap="s">
        <FundName item={item} onPress={onSelectFund} />
        <DotsMenu name={`Actions for ${item.scheme_name}`} longest={44 * actionData.length + 10}>
          {close => (
            <MenuEntries
              actions={actionData}
              onChoose={({ key }) => {
                close();
                onActionClick(key);
              }}
            />
          )}
        </DotsMenu>
      </Box>
      <FactRow>
        <Rating item={item} />
        {isStartSip(item) && <Fact value={item.sip_start_date ?? '-'} label="Start Date" />}
        <Fact
          value={`₹${formatAmount(Math.round(Number(item.txnamount)))}`}
          label="Investment amt"
        />
      </FactRow>
    </Card>
  );
}

export const FundName = ({
  item,
  note = item.category,
  onPress,
}: {
  item: RebalancingLine;
  /** Stands below the name. */
  note?: string;
  onPress: (item: RebalancingLine) => void;
}) => (
  <Pressable role="link" onPress={() => onPress(item)} style={{ flex: 1, minHeight: 44 }}>
    <Text variant="text14Bold" color="title">
      {item.scheme_name}
    </Text>
    <Text variant="smallLight" marginTop="xs">
      {note}
    </Text>
  </Pressable>
);

export function Rating({ item: { value_research_rating: rating } }: { item: RebalancingLine }) {
  const isRated = Number(rating) > 0;
  return (
    <Box flex={1}>
      <FactText
        value={isRated ? String(rating) : '-'}
        label="Value Research"
        sign={isRated ? <StarIcon value={rating} width={12} /> : undefined}
      />
    </Box>
  );
}
