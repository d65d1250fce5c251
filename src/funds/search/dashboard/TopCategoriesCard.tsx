/*
 * Lays the tiles of topCategories out in a grid and reports what is pressed. A press splits the
 * tile: the way to its funds goes to the opener from useWaysToFunds, and its event goes to report,
 * where it may replace the defaults.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { triggerScreenGTMEvent } from '../../core/analytics';
import { useMfSelector } from '../../core/store/store';
import { Box, Card, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import { returnToTab } from '../../navigation/enter';
import { useWaysToFunds } from '../waysToFunds';
import { SectionHeading, ViewAll } from './SectionHeading';
import { type TopCategory, topCategories } from './topCategories';

/** The kinds of funds that most customers look for. */
export function TopCategoriesCard() {
  const navigation = useNavigation();
  const openWay = useWaysToFunds();
  // Without a client code this is undefined, which counts as resident, so the sixth tile is then
  // the suggestions.
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);

  function open({ event, ...way }: TopCategory) {
    openWay(way);
    // A tile that leads to a route has no funds, so NFO is reported under MF_dashboard, while
    // Equity is reported under MF_equity_funds.
    const { eventCategory = DASHBOARD } = way.funds ?? {};
    report({ eventCategory, ...event });
  }

  function viewAll() {
    returnToTab(navigation, 'PopularInvestment');
    report({ eventLabel: 'view_all_CTA' });
  }

  return (
    <Card variant="marivelSip">
      <SectionHeading title="Top Categories">
        <ViewAll onPress={viewAll} />
      </SectionHeading>
      <Box flexDirection="row" flexWrap="wrap" marginTop="xs">
        {topCategories(clientType === 'NRI').map(tile => (
          <Pressable key={tile.picture} role="button" onPress={() => open(tile)} style={third}>
            <Picture name={tile.picture} width={60} height={60} />
            <Text variant="cardHeader" color="title" textAlign="center">
              {tile.title}
            </Text>
          </Pressable>
        ))}
      </Box>
    </Card>
  );
}

const DASHBOARD = 'MF_dashboard';

/**
 * The event is spread last and wins: the Index tile's index_category_click replaces
 * investment_categories.
 */
const report = (event: object) =>
  triggerScreenGTMEvent(DASHBOARD, { eventAction: 'investment_categories', ...event });

/**
 * Three times 33.33% is 99.99%, so three tiles fit in a row and the fourth wraps.
 */
const third = { width: '33.33%', alignItems: 'center', gap: 6, padding: 8 } as const;
