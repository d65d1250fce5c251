/*
 * Shows a fund's holdings as a table with page controls beneath it. The instruments are sorted and
 * paged anew on every render; state holds just the weight order, the open page and the page
 * numbers on offer. Arrows and numbers both go through open, which moves page and numbers
 * together, while the head of the weight column turns the order. Without instruments there are no
 * pages: the table gets no rows and both arrows are disabled.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, Pressable } from 'react-native';
import type { Holdings } from '../../core/fundCard';
import { Box, Text } from '../../kit/base';
import { AngleLeft, AngleRight, DownIcon, UpIcon } from '../../kit/icons';
import { Table } from '../Table';
import { holdingPages, shownPages, type WeightOrder } from './holdings';

/** What the fund holds, ten at a time. */
export function HoldingsTable({ holdingsData }: { holdingsData: Holdings }) {
  const [order, setOrder] = useState<WeightOrder>('desc');
  const pages = holdingPages(holdingsData.instrumentsArr, order);
  // Counts from 1, as the customer sees it, so the index into pages is one less.
  const [page, setPage] = useState(1);
  const [numbers, setNumbers] = useState(() => shownPages([], 1, pages.length));

  // With four pages and 1, 2, 3 on offer, going from 3 to 4 replaces the numbers with 4 alone;
  // going back to 3 then offers 3 and 4.
  function open(next: number) {
    glide();
    setPage(next);
    setNumbers(shownPages(numbers, next, pages.length));
  }

  // The order doesn't change how many pages there are, so page and numbers stay valid: on page 2
  // the customer sees page 2 of the new order.
  function turnOrder() {
    glide();
    setOrder(order === 'desc' ? 'asc' : 'desc');
  }

  const columns = [
    { name: 'Security', share: 2.4 },
    { name: 'Asset Class', share: 1.3 },
    { name: 'Rating', share: 1.3 },
    { name: 'Weight', share: 1.3, head: <WeightHead order={order} onPress={turnOrder} /> },
  ];
  // The default keeps a missing weight from showing as the text "undefined".
  const rows = (pages[page - 1] ?? []).map(({ name, asset, rating, weight = '' }) => [
    name,
    asset,
    rating,
    String(weight),
  ]);

  return (
    <Box>
      <Table columns={columns} rows={rows} />
      <Box flexDirection="row" alignItems="center" justifyContent="flex-end" marginTop="xs">
        <Step name="Previous page" disabled={page <= 1} onPress={() => open(page - 1)}>
          <AngleLeft width={8} height={12} />
        </Step>
        {numbers.map(number => (
          <PageNumber key={number} number={number} isOpen={number === page} onPress={open} />
        ))}
        <Step name="Next page" disabled={page >= pages.length} onPress={() => open(page + 1)}>
          <AngleRight width={8} height={12} />
        </Step>
        <Text variant="cardHeader" marginLeft="xs">
          {pages.length} {pages.length === 1 ? 'Page' : 'Pages'}
        </Text>
      </Box>
    </Box>
  );
}

/**
 * Animates the next layout, so it is called before the state changes that bring it about.
 */
const glide = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

const DARK = '#333';
const LIGHT = '#C0C0C0';

/**
 * The spoken label tells the order in force, not the one a press would bring.
 */
function WeightHead({ order, onPress }: { order: WeightOrder; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={`Weight, ${order === 'desc' ? 'largest' : 'smallest'} first`}
      hitSlop={10}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 3 }}
    >
      <Text variant="text10">Weight(%)</Text>
      <UpIcon color={order === 'asc' ? DARK : LIGHT} />
      <DownIcon color={order === 'desc' ? DARK : LIGHT} />
    </Pressable>
  );
}

function Step({
  name,
  disabled,
  onPress,
  children,
}: {
  name: string;
  disabled: boolean;
  onPress: () => void;
  children: ReactNode;
}) {
  return (
    <Pressable
      role="button"
      aria-label={name}
      disabled={disabled}
      onPress={onPress}
      style={[touchArea, disabled && { opacity: 0.3 }]}
    >
      <Box style={disc} borderWidth={1} borderColor="border" backgroundColor="white">
        {children}
      </Box>
    </Pressable>
  );
}

function PageNumber({
  number,
  isOpen,
  onPress,
}: {
  number: number;
  isOpen: boolean;
  onPress: (page: number) => void;
}) {
  return (
    <Pressable
      role="button"
      aria-label={`Page ${number}`}
      aria-selected={isOpen}
      onPress={() => onPress(number)}
      style={touchArea}
    >
      <Box style={disc} backgroundColor={isOpen ? 'primary' : 'white'}>
        <Text variant="cardHeader" color={isOpen ? 'white' : 'text'}>
          {number}
        </Text>
      </Box>
    </Pressable>
  );
}

/**
 * Larger than the disc drawn inside it, 44 against 28, so that small numbers are still easy to
 * hit.
 */
const touchArea = {
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
const disc = {
  width: 28,
  height: 28,
  borderRadius: 14,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
