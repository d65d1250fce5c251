import { Pressable } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import { linkUrl } from '../../core/linkUrl';
import type { CartItem } from '../../core/records';
import { Box, Text } from '../../kit/base';
import { useOutsidePage } from '../../navigation/outsidePages';
import { GroupedLines } from '../../ordering/GroupedLines';
import { InvestmentDeclaration } from '../../ordering/InvestmentDeclaration';
import { CartItemCard, IncomePlanCard, type LineActions } from './CartItemCard';
import { FatcaSummaryCard } from './FatcaSummaryCard';

interface CartTabContentProps {
  lines: CartItem[];
  actions: LineActions;
  /** Whether the cart has purchases, on this tab or another. */
  hasBuys: boolean;
  /** All tabs share the tick. */
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}

/** The lines of one tab, and what belongs to an order of the whole cart. */
export function CartTabContent({ lines, actions, hasBuys, isTicked, onTick }: CartTabContentProps) {
  const openPage = useOutsidePage();
  return (
    <ScrollArea contentContainerStyle={{ paddingHorizontal: 10, paddingBottom: 10 }}>
      <GroupedLines lines={lines}>
        {group =>
          group.lines.map(item =>
            group.paysIncome ? (
              <IncomePlanCard key={item.ICDID} item={item} actions={actions} />
            ) : (
              <CartItemCard
                key={item.ICDID}
                item={item}
                kind={group.title}
                isUnits={group.isUnits}
                actions={actions}
              />
            ),
          )
        }
      </GroupedLines>
      <FatcaSummaryCard hasBuys={hasBuys} />
      <Box flexDirection="row" justifyContent="space-between">
        <Pressable role="link" onPress={() => openPage(linkUrl.sidKim)} style={link}>
          <Text variant="text14">SID / KIM</Text>
        </Pressable>
        <CommissionsLink onPress={() => openPage(linkUrl.commissions)} />
      </Box>
      <InvestmentDeclaration isTicked={isTicked} onTick={onTick} />
    </ScrollArea>
  );
}

const CommissionsLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="link" aria-label="Commissions" onPress={onPress} style={link}>
    <Box
      width={20}
      height={20}
      borderRadius={10}
      backgroundColor="primaryOpaque0_1"
      alignItems="center"
      justifyContent="center"
    >
      <Text variant="text12Bold">%</Text>
    </Box>
    <Text variant="text14">Commissions</Text>
  </Pressable>
);

const link = { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 } as const;
