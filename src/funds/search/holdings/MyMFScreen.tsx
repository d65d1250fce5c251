/*
 * Shows the client's portfolio as a list of cards, or a loader, an error with a retry, or an
 * invitation when it is empty. A choice in a card's menu arrives in act, which starts a purchase,
 * opens the sheet with rarer actions, or navigates with the holding. The purchase hook also
 * supplies ask, press, put and tell, which the other actions use for their requests and dialogs,
 * so its dialogs are rendered here as well.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import { useSteady } from '../../../common/useSteady';
import type { Method } from '../../buying/invest/investChoice';
import { useDirectPurchase } from '../../buying/invest/useDirectPurchase';
import {
  snakeCase,
  triggerAPIGTMEvent,
  triggerCustomGTMEvent,
  triggerOpenGTMEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import { profileName } from '../../core/clients';
import { crmPriority } from '../../core/crmPriority';
import type { PortfolioHolding } from '../../core/records';
import { fetchOrderValidation, fetchSearchScheme } from '../../core/services/schemes';
import { updateCrmScreens } from '../../core/store/actions';
import { clientRiskProfile } from '../../core/store/reducers';
import { store, useMfDispatch } from '../../core/store/store';
import { usePortfolio } from '../../core/usePortfolio';
import { ScreenContainer } from '../../kit/frames';
import { ErrorView, OverlayLoader } from '../../kit/status';
import type { TabScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { FolioBreakupModal } from './FolioBreakupModal';
import type { OnHoldingAction } from './HoldingActionMenu';
import { HoldingCard } from './HoldingCard';
import { type HoldingState, type MoreAction, moreActions } from './holdingActions';
import { MoreActionsSheet } from './MoreActionsSheet';
import { NoInvestmentView } from './NoInvestmentView';
import { PortfolioSummaryCard } from './PortfolioSummaryCard';
import { RebalanceNudge } from './RebalanceNudge';
import { useRebalancing } from './useRebalancing';

const investMore = { isMYMF: true, eventCategory: 'MY_MF_Invest_More_via' };

/** What the client holds, scheme by scheme, and what can be done with each. */
export function MyMFScreen({ navigation }: TabScreenProps) {
  const dispatch = useMfDispatch();
  const { portfolio, isAwaited, reload } = usePortfolio();
  // Undefined means there is no portfolio, an empty list that the client holds nothing. The views
  // below rely on this difference; count is 0 in both cases.
  const holdings = portfolio?.Portfoliodetails;
  const count = holdings?.length ?? 0;
  // Only the first summary is used. Without one the list has no summary card at its head.
  const [totals] = portfolio?.PortfolioSummary ?? [];
  const needsAttention = useRebalancing(count);
  const purchase = useDirectPurchase('holdings', investMore);
  const { ask, press, put, tell } = purchase;
  const list = useRef<FlatList>(null);
  // A press on the tab that is already open brings the list back to its top.
  useScrollToTop(list);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what is known when the tab is first opened
  useEffect(() => {
    dispatch(updateCrmScreens(crmPriority.PortfolioSummary));
    if (holdings?.length === 0) reportLanding('no_investment_landing_page');
  }, []);

  // Until the portfolio is there count is 0, and an early report would call every client a new
  // user. A later change of count reports again.
  useEffect(() => {
    if (!isAwaited) reportHoldings(count);
  }, [isAwaited, count]);

  // Steady, so that the memo of HoldingCard holds. The helpers it calls are constants defined
  // further down, which works because act runs on a press, after the render has set them. Keys
  // other than the three named are route names and go to navigate as they are.
  const act: OnHoldingAction = useSteady(({ key, eventLabel }, holding, allowed) => {
    reportLanding('drop_down_menu_no_select_landing_page');
    triggerScreenGTMEvent('MF_dashboard', { eventAction: 'invest_more_tile', eventLabel });
    if (key === 'Sip') buy('SIP', holding, allowed);
    else if (key === 'Lumpsum') buy('Lumpsum', holding, allowed);
    else if (key === 'More') chooseMore(holding, allowed);
    else navigation.navigate(key, { schemeDetails: holding });
  });

  // Puts the holding into the shape that the purchase takes, with SchemeName and Category under
  // other names. Missing permissions become false for both ways to buy.
  const buy = (invType: Method, holding: PortfolioHolding, allowed: HoldingState['allowed']) =>
    purchase.handleCartPress({
      SchemeCode: holding.SchemeCode,
      SCM_SCHEME_NAME: holding.SchemeName ?? '',
      SCM_AMC_CD: holding.SCM_AMC_CD,
      SchemeCategory: holding.Category,
      PurchaseAllowed: Boolean(allowed?.PurchaseAllowed),
      SIPAllowed: Boolean(allowed?.SIPAllowed),
      invType,
    });

  async function chooseMore(holding: PortfolioHolding, allowed: HoldingState['allowed']) {
    reportLanding('more_landing_page');
    // Waits until the sheet answers: closing it gives undefined and ends here, a card gives its
    // page. Without permissions the sheet opens with no cards.
    const page = await put<MoreAction['page'] | undefined>((answer, isOpen) => (
      <MoreActionsSheet
        visible={isOpen}
        moreActionData={allowed ? moreActions(allowed) : []}
        onClose={() => answer(undefined)}
        onSelect={answer}
      />
    ));
    if (!page) return;
    triggerScreenGTMEvent('MF_switch_method', { eventAction: page });
    // FIP is one more way to buy and takes the same path as SIP and Lumpsum. SWP first needs its
    // order rules, and the pages left, STP and Switch, need the full scheme.
    if (page === 'FIP') await buy(page, holding, allowed);
    else if (page === 'SWP') await withdraw(holding);
    else await transfer(page, holding);
  }

  // The rules are fetched before leaving, because the SWP page receives them as selectedFund. If
  // that fails, the client is told why and stays on this screen.
  const withdraw = (schemeDetails: PortfolioHolding) =>
    press(async () => {
      const rules = await ask(fetchOrderValidation(schemeDetails.SchemeCode, 'SWP'));
      if (rules.ended !== 'done') return tell(rules.text);
      navigation.navigate('SWP', { schemeDetails, selectedFund: rules.result });
    });

  // Mind the names of the parameters: here the holding goes as portfolioDetails and the fetched
  // scheme as schemeDetails, while SWP gets the holding itself as schemeDetails.
  const transfer = (page: 'STP' | 'Switch', portfolioDetails: PortfolioHolding) =>
    press(async () => {
      const scheme = await ask(fetchSearchScheme(portfolioDetails.SchemeCode));
      if (scheme.ended !== 'done') return tell(scheme.text);
      navigation.navigate(page, { portfolioDetails, schemeDetails: scheme.result });
    });

  // Steady for the same reason as act. The modal has no result, so its closing is the answer, and
  // nothing waits for it.
  const showFolios = useSteady((holding: PortfolioHolding) => {
    reportLanding('multi_folio_pop_up_landing_page');
    put<void>((answer, isOpen) => (
      <FolioBreakupModal isModalVisible={isOpen} onCloseModal={answer} item={holding} />
    ));
  });

  function startInvestments() {
    triggerCustomGTMEvent('start_investment_CTA_click', 'my_mutual_fund_page');
    navigation.navigate('PopularInvestment');
  }

  // Error, invitation and list exclude each other, since they need no portfolio, an empty one and
  // a filled one. The loader also covers the screen while a purchase has a selected item.
  // SchemeCode is the key of a card, so a scheme should occur once in the portfolio.
  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={purchase.isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name="My Mutual Funds"
          onBackExit
          onBackHome
          leftIcon="menu"
          rightIcon="cart"
        />
      }
    >
      <OverlayLoader isLoading={isAwaited || purchase.selectedItem !== undefined} />
      {!portfolio && !isAwaited && <ErrorView onRetry={reload} />}
      {holdings?.length === 0 && <NoInvestmentView onClick={startInvestments} />}
      {holdings && holdings.length > 0 && (
        <FlatList
          ref={list}
          data={holdings}
          keyExtractor={holding => holding.SchemeCode}
          renderItem={({ item }) => (
            <HoldingCard item={item} onActionClick={act} onMultipleFolioClick={showFolios} />
          )}
          ListHeaderComponent={totals && <PortfolioSummaryCard data={totals} />}
          ListFooterComponent={needsAttention ? <RebalanceNudge navigation={navigation} /> : null}
          contentContainerStyle={content}
        />
      )}
      {purchase.dialogs}
    </ScreenContainer>
  );
}

const content = { padding: 12, gap: 12 };

const reportLanding = (page: string) => triggerAPIGTMEvent('popular_investment', page);

/**
 * Takes the risk profile from the store when it reports, so the effect that calls it depends only
 * on the loading and the count. One holding or more gives existing_user.
 */
function reportHoldings(count: number) {
  triggerOpenGTMEvent({
    eventCategory: 'MF_dashboard',
    eventAction: 'my_MF_landing_page',
    screen_name: 'MF_dashboard',
    risk_profile: snakeCase(profileName(clientRiskProfile(store.getState()))),
    user_type: count > 0 ? 'existing_user' : 'new_user',
  });
}
