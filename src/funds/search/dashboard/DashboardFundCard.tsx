import { useNavigation } from '@react-navigation/native';
import { SvgXml } from 'react-native-svg';
import type { SchemeRecord } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { CardButton } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { Sign, SvgIcons } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';
import type { RootNavigation } from '../../navigation/routes';
import { returnOver } from './dashboardFunds';
import { type ReturnYears, ReturnYearsButton, useReturnYears } from './returnYears';

/** How the dashboard's lists let a customer buy a fund: the names of `useDirectPurchase`. */
export interface FundBuying {
  handleCartPress: (fund: SchemeRecord, isTopFunds: boolean) => void;
  /** The fund whose button was pressed, while the bank is asked for its rules. */
  selectedItem?: SchemeRecord;
}

interface DashboardFundCardProps extends FundBuying {
  item: SchemeRecord;
  /** For the top-rated funds: over how many years their list shows returns. Other cards choose it themselves. */
  years?: ReturnYears;
}

export function DashboardFundCard({ item, years, ...buying }: DashboardFundCardProps) {
  const isTopFunds = years !== undefined;
  const own = useReturnYears([5, 3, 1]);
  return (
    <Card variant="marivelSip" style={card}>
      <Box flexDirection="row" gap="s" flexGrow={1}>
        <Box flex={1} gap="xs">
          <Text variant="text14Bold" color="title">
            {item.SCM_SCHEME_NAME}
          </Text>
          <Box flexDirection="row" alignItems="center" gap={8}>
            <Text variant="smallLight" flexShrink={1}>
              {item.SchemeCategory}
            </Text>
            {isTopFunds && <Rating value={item.ValueResearchRating} />}
          </Box>
        </Box>
        <Box alignItems="flex-end">
          <Text variant="text18" color="primary">
            {returnOver(years ?? own.years, item)}
          </Text>
          {!isTopFunds && <ReturnYearsButton years={own.years} onPress={own.step} />}
        </Box>
      </Box>
      <Foot item={item} isTopFunds={isTopFunds} {...buying} />
    </Card>
  );
}

function Foot({
  item,
  isTopFunds,
  handleCartPress,
  selectedItem,
}: FundBuying & { item: SchemeRecord; isTopFunds: boolean }) {
  const navigation = useNavigation<RootNavigation>();
  const addedToCart = useMfSelector(state =>
    state.cart.cartItems.some(line => line.schemeCode === item.SchemeCode),
  );
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <CardButton
        label="Fund Facts"
        onPress={() => navigation.navigate('FundFactSheet', { amfiCode: item.Amficode })}
        btnStyle={plainButton}
      />
      {addedToCart ? (
        <Sign name="In the cart" style={check}>
          <Picture name="greenCheck" width={26} height={26} />
        </Sign>
      ) : (
        <CardButton
          label="Buy Now"
          loading={selectedItem?.SchemeCode === item.SchemeCode}
          onPress={() => handleCartPress(item, isTopFunds)}
          btnStyle={{ minWidth: 112 }}
        />
      )}
    </Box>
  );
}

const Rating = ({ value }: { value: SchemeRecord['ValueResearchRating'] }) => (
  <Sign
    name={`Rated ${value}`}
    flexDirection="row"
    alignItems="center"
    gap={3}
    paddingHorizontal="xs"
    paddingVertical={2}
    borderRadius="s"
    backgroundColor="primary"
  >
    <Text variant="text12BWhite">{value}</Text>
    <SvgXml xml={SvgIcons.whiteStar} width={9} height={9} />
  </Sign>
);

const card = { flexGrow: 1, gap: 10 } as const;
const plainButton = { minWidth: 0, borderWidth: 0, paddingHorizontal: 0 } as const;
const check = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;
