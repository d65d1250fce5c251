import { FlatList } from 'react-native';
import { formatDay } from '../../../common/kolkata';
import { adviceKey, isStartSip, isStopSip, orderTypeOf } from '../../core/adviceLines';
import { formatTwoDecimals } from '../../core/amounts';
import type { RebalancingLine } from '../../core/records';
import { isSale } from '../../core/transactionTypes';
import { Box, Card, Text } from '../../kit/base';
import { Fact, FactRow } from '../../ordering/LineFacts';
import { FundName, Rating } from './SuggestedFundRow';
import { folioOf, startOf } from './suggestions';

interface RowProps {
  item: RebalancingLine;
  onSelectFund: (item: RebalancingLine) => void;
}

/** The lines of one kind in the adviser's plan. */
export const RebalancingTabList = ({
  data,
  onSelectFund,
}: Pick<RowProps, 'onSelectFund'> & { data: RebalancingLine[] }) => (
  <FlatList
    data={data}
    keyExtractor={adviceKey}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ padding: 10, gap: 12 }}
    renderItem={({ item }) => {
      const Row = rowFor(item);
      return (
        <Card variant="marivelSip" role="group" aria-label={item.scheme_name}>
          <Row item={item} onSelectFund={onSelectFund} />
        </Card>
      );
    }}
  />
);

function rowFor(line: RebalancingLine) {
  if (isStartSip(line)) return RebalancingSipRow;
  return isStopSip(line) ? RebalancingStopSipRow : RebalancingOrderRow;
}

function RebalancingOrderRow({ item, onSelectFund }: RowProps) {
  const isSold = isSale({ TransactionType: orderTypeOf(item) });
  return (
    <>
      <FundName item={item} onPress={onSelectFund} />
      <FactRow>
        <Rating item={item} />
        <Fact
          value={`₹${formatTwoDecimals(item.txnamount)}`}
          label={isSold ? 'Sell Amt' : 'Investment Amt'}
        />
      </FactRow>
    </>
  );
}

function RebalancingSipRow({ item, onSelectFund }: RowProps) {
  const start = startOf(item);
  return (
    <>
      <FundName
        item={item}
        note={`${item.category ?? ''}\nFolio No: ${folioOf(item) || 'New Folio'}`}
        onPress={onSelectFund}
      />
      <FactRow>
        <Rating item={item} />
        <Fact value={String(item.sipmonths ?? '-')} label="No of Months" />
        <Fact value={start ? formatDay(start, 'DD-MMM') : '-'} label="Start Date" />
        <Fact value={`₹${formatTwoDecimals(item.txnamount)}`} label="Investment Amt" />
      </FactRow>
    </>
  );
}

function RebalancingStopSipRow({ item, onSelectFund }: RowProps) {
  return (
    <>
      <Box flexDirection="row" gap="s">
        <FundName item={item} onPress={onSelectFund} />
        <Box alignItems="flex-end">
          <Text variant="text14Bold" color="title">{`₹${formatTwoDecimals(item.amount)}`}</Text>
          <Text variant="smallLight">SIP Amount</Text>
        </Box>
      </Box>
      <Box borderTopWidth={0.5} borderColor="border" marginTop="s" />
      <FactRow>
        <Fact value={item.startdate ?? '-'} label="Start Date" />
        <Fact value={item.enddate ?? '-'} label="End Date" />
      </FactRow>
      <FactRow>
        <Fact value={String(item.noofinstallments ?? '-')} label="Total Installments" />
        <Fact value={String(item.pendinginstallments ?? '-')} label="Pending Installments" />
      </FactRow>
    </>
  );
}
