import { Pressable } from 'react-native';
import { formatTwoDecimals } from '../../core/amounts';
import { frequencyMapping } from '../../core/frequencies';
import { hasBegun, shownDate } from '../../core/orderDays';
import type { CartItem } from '../../core/records';
import { Box, Card, Text, useMfTheme } from '../../kit/base';
import { EditIcon, TrashBin } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';
import { incomePlanDates, WHICHEVER_IS_EARLIER } from '../../ordering/incomePlan';
import { Fact, FactRow, FactText } from '../../ordering/LineFacts';

/** What a customer can do with a line of the cart. */
export interface LineActions {
  openFund: (amfiCode: string | undefined) => void;
  openIncomeFund: (item: CartItem) => void;
  changeStart: (item: CartItem) => void;
  remove: (item: CartItem) => void;
}

interface CartItemCardProps {
  item: CartItem;
  /** What is done with the fund: "SIP", "Sell". */
  kind: string;
  isUnits: boolean;
  actions: LineActions;
}

export function CartItemCard({ item, kind, isUnits, actions }: CartItemCardProps) {
  const { colors } = useMfTheme();
  const isTransfer = item.TransactionType === 2 || item.TransactionType === 5;
  const isPlan = [1, 2, 3, 6].includes(item.TransactionType ?? 0);
  const isLate = hasBegun(item);
  const source = (
    <Fund
      caption={isTransfer ? 'From Fund' : undefined}
      name={item.FundName}
      category={item.FundCategory}
      onOpen={() => actions.openFund(item.Amficode)}
    />
  );
  return (
    <Card variant="regular" style={[card, isLate && { borderColor: colors.error }]}>
      {isTransfer ? (
        <Box flexDirection="row" gap="s">
          <Box flex={1}>{source}</Box>
          <Picture name="CardArrowRight" width={20} height={20} style={{ alignSelf: 'center' }} />
          <Box flex={1}>
            <Fund
              caption="To Fund"
              name={item.TargetFundName}
              onOpen={() => actions.openFund(item.TargetAmficode)}
            />
          </Box>
        </Box>
      ) : (
        source
      )}
      <FactRow>
        <Fact
          value={formatTwoDecimals(item.TxnAmountUnit)}
          label={`${kind} ${isUnits ? 'Unit' : 'Amt'}`}
        />
        {isPlan && (
          <>
            <StartDate item={item} isLate={isLate} onPress={actions.changeStart} />
            <Frequency {...item} />
          </>
        )}
        <DeleteButton item={item} onPress={actions.remove} />
      </FactRow>
    </Card>
  );
}

const card = { marginBottom: 10, borderWidth: 1 };

/** A SIP, and below it the income that it pays afterwards. */
export function IncomePlanCard({ item, actions }: Pick<CartItemCardProps, 'item' | 'actions'>) {
  const { StartDate: start, MarivelSIPTenure: years } = item;
  const { sipEnds, incomeStarts } = incomePlanDates(start, years, FULL_DATE);
  return (
    <Card variant="regular" style={card}>
      <Fund
        caption="SIP FUND:"
        name={item.FundName}
        category={item.FundCategory}
        onOpen={() => actions.openFund(item.Amficode)}
      />
      <FactRow>
        <Fact value={formatTwoDecimals(item.TxnAmountUnit)} label="SIP Amt" />
        <StartDate item={item} withYear onPress={actions.changeStart} />
        <Frequency {...item} />
        <DeleteButton item={item} onPress={actions.remove} />
      </FactRow>
      <FactRow>
        <Fact value={sipEnds} label="End Date" />
        <Fact value={String(years ?? '')} label="Tenure(Years)" />
      </FactRow>
      <Box borderTopWidth={0.5} borderColor="border" marginVertical="sm" />
      <Fund
        caption="INCOME FUND:"
        name={item.MarivelSWPScheme}
        onOpen={() => actions.openIncomeFund(item)}
      />
      <FactRow>
        <Fact value={formatTwoDecimals(item.MarivelSWPAmount)} label="Income Amt" />
        <Fact value={incomeStarts} label="Start Date" />
        <Frequency {...item} />
      </FactRow>
      <FactRow>
        <Fact value={shownDate(item.MarivelSWPEndDate, FULL_DATE)} label="End Date" />
      </FactRow>
      <Text variant="smallText">{WHICHEVER_IS_EARLIER}</Text>
    </Card>
  );
}

const FULL_DATE = 'DD-MMM-YYYY';

/** The name leads to the facts of the fund. */
function Fund({
  caption,
  name = '',
  category,
  onOpen,
}: {
  caption?: string;
  name?: string;
  category?: string;
  onOpen: () => void;
}) {
  return (
    <Pressable role="link" onPress={onOpen} style={{ minHeight: 36 }}>
      {caption && <Text variant="smallLight">{caption}</Text>}
      <Text variant="text14Bold" color="primary">
        {name}
      </Text>
      {Boolean(category) && <Text variant="smallLight">{category}</Text>}
    </Pressable>
  );
}

function StartDate({
  item,
  withYear = false,
  isLate,
  onPress,
}: {
  item: CartItem;
  withYear?: boolean;
  isLate?: boolean;
  onPress: LineActions['changeStart'];
}) {
  const day = shownDate(item.StartDate, withYear ? FULL_DATE : 'DD-MMM');
  return (
    <Pressable
      role="button"
      aria-label={`Change the start date of ${item.FundName}`}
      aria-valuetext={day}
      onPress={() => onPress(item)}
      style={{ flex: withYear ? 1.5 : 1 }}
    >
      <FactText
        value={day}
        label="Start Date"
        color={isLate ? 'error' : 'primary'}
        sign={<EditIcon />}
      />
    </Pressable>
  );
}

const Frequency = ({ Frequency: letter = '' }: CartItem) => (
  <Fact value={frequencyMapping[letter.trim()] ?? ''} label="Frequency" />
);

const DeleteButton = ({ item, onPress }: { item: CartItem; onPress: LineActions['remove'] }) => (
  <Pressable
    role="button"
    aria-label={`Delete ${item.FundName}`}
    onPress={() => onPress(item)}
    style={deleteButton}
  >
    <TrashBin />
    <Text variant="smallLight">Delete</Text>
  </Pressable>
);

const deleteButton = {
  minWidth: 44,
  minHeight: 44,
  marginBottom: -10,
  alignItems: 'center',
  gap: 2,
} as const;
