import { useEffect } from 'react';
import {
  snakeCase,
  triggerCleverTapEvent,
  triggerLandingGTMEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import { crmPriority } from '../../core/crmPriority';
import { updateCrmScreens } from '../../core/store/actions';
import { useMfDispatch, useMfSelector } from '../../core/store/store';
import { Box, Text } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { useTerms } from '../../navigation/outsidePages';
import type { RootNavigation } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { TermsConsentLine } from '../../navigation/TermsConsentLine';
import { DistributorDisclaimer } from '../dashboard/notes';
import { useWaysToFunds } from '../waysToFunds';
import { CategoryTile } from './CategoryTile';
import { categoriesFor, type PopularCategory } from './popularCategories';

/** All ways to invest, in the tab and above the tabs. */
export function PopularInvestmentScreen({ navigation }: { navigation: RootNavigation }) {
  const dispatch = useMfDispatch();
  const openWay = useWaysToFunds();
  const { openTerms, termsSheet } = useTerms();
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);

  useEffect(() => {
    triggerLandingGTMEvent('popular_investment_home_landing_page');
    dispatch(updateCrmScreens(crmPriority.AllInvestmentCategory));
  }, [dispatch]);

  function open(category: PopularCategory) {
    openWay(category);
    triggerCleverTapEvent({
      eventname: 'MF Popular Investment Select',
      Fund_Type: category.title,
    });
    triggerScreenGTMEvent('popular_investment_dashboard', {
      eventCategory: 'MF_popular_investment_dashboard',
      eventAction: snakeCase(category.title.replace("'", '')),
    });
  }

  return (
    <ScreenContainer
      header={
        <ScreenHeader
          navigation={navigation}
          name="Popular Investment"
          leftIcon="back"
          searchInput
          onSelectSearchIcon={() =>
            navigation.navigate('Funds', { title: 'Search Schemes', key: 'search' })
          }
          rightIcon="cart"
        />
      }
      innerBodystyle={{ paddingVertical: 16, gap: 16 }}
    >
      <Text variant="cardHeaderLarge" textAlign="center">
        Some top level Mutual Fund categories handpicked for you...
      </Text>
      <Box flexDirection="row" flexWrap="wrap" style={{ margin: -4 }}>
        {categoriesFor(clientType).map(category => (
          <Box key={category.title} width="50%" padding={4}>
            <CategoryTile item={category} onPress={() => open(category)} />
          </Box>
        ))}
      </Box>
      <TermsConsentLine onPress={openTerms} />
      <DistributorDisclaimer />
      {termsSheet}
    </ScreenContainer>
  );
}
