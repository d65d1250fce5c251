import { useScrollToTop } from '@react-navigation/native';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { ScrollArea, type ScrollAreaHandle } from '../../../common/ScrollArea';
import { useDirectPurchase } from '../../buying/invest/useDirectPurchase';
import { triggerCustomGTMEvent, triggerScreenGTMEvent } from '../../core/analytics';
import { crmPriority } from '../../core/crmPriority';
import { newSearchSchemes } from '../../core/services/schemes';
import { updateCrmScreens } from '../../core/store/actions';
import { useMfDispatch, useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { usePortfolio } from '../../core/usePortfolio';
import { Card } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { MissingPart, OverlayLoader } from '../../kit/status';
import { ExitDialog } from '../../navigation/ExitDialog';
import type { TabScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { InvestmentCalculator } from '../calculator/InvestmentCalculator';
import { PAGE_MARGIN } from './CardStrip';
import { CartNudge } from './CartNudge';
import { dashboardFunds } from './dashboardFunds';
import { FundOfferBanners } from './FundOfferBanners';
import { FundsToExploreCarousel } from './FundsToExploreCarousel';
import { CallConsentNote, DistributorDisclaimer } from './notes';
import { PortfolioValueCard } from './PortfolioValueCard';
import { StartSipBanner } from './StartSipBanner';
import { TopCategoriesCard } from './TopCategoriesCard';
import { TopRatedFundsCard } from './TopRatedFundsCard';
import { TrendingVideos } from './TrendingVideos';
import { useDashboardEvents } from './useDashboardEvents';

/** The first page inside the program. */
export function FundDashboardScreen({ navigation }: TabScreenProps) {
  const dispatch = useMfDispatch();
  const { portfolio, isAwaited, reload } = usePortfolio();
  const [totals] = portfolio?.PortfolioSummary ?? [];
  const cartLines = useMfSelector(state => state.cart.cartItems.length);
  const { ask, isBusy: isSearching } = useBank();
  const { handleCartPress, selectedItem, isBusy, dialogs } = useDirectPurchase('dashboard');
  const [funds, setFunds] = useState(() => dashboardFunds([]));
  const [hasNoFunds, setHasNoFunds] = useState(false);
  /** A newcomer who wants to start a SIP sees nothing but funds for it; two of them stay afterwards. */
  const [starting, setStarting] = useState<'before' | 'now' | 'after'>('before');
  const [isNudgeDismissed, setIsNudgeDismissed] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  /** What lies below the first screen is drawn right after it. */
  const withRest = useDeferredValue(true, false);
  const page = useRef<ScrollAreaHandle>(null);
  useScrollToTop(useRef({ scrollToTop: () => page.current?.scrollTo(0) }));
  useDashboardEvents();

  const isStarting = starting === 'now';
  const topRated = {
    before: funds.topRated,
    now: funds.toStartWith,
    after: funds.toStartWith.slice(0, 2),
  }[starting];
  const buying = { handleCartPress, selectedItem };
  const isNudged = cartLines > 0 && !isStarting && !isNudgeDismissed;

  async function search() {
    setHasNoFunds(false);
    const answer = await ask(newSearchSchemes({}));
    // Among all funds there are some: an answer without any brings as little as none.
    const found = answer.ended === 'done' ? answer.result : [];
    setFunds(dashboardFunds(found));
    setHasNoFunds(found.length === 0);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    dispatch(updateCrmScreens(crmPriority.MFDashboard));
    search();
  }, []);

  function start() {
    triggerCustomGTMEvent('start_now_click', undefined, 'mutual_fund_sip');
    page.current?.scrollTo(0);
    setStarting('now');
  }

  function openMenu() {
    navigation.toggleDrawer();
    triggerCustomGTMEvent('hamburger_menu_click');
  }

  function openSearch() {
    navigation.navigate('Funds', { title: 'Search Schemes', key: 'search' });
    triggerCustomGTMEvent('search_button_click');
  }

  function openCart() {
    navigation.navigate('Cart');
    triggerCustomGTMEvent('cart_button_click');
  }

  function openPortfolio() {
    navigation.navigate('MyMF');
    triggerScreenGTMEvent('MF_dashboard', {
      eventAction: 'portfolio_summary',
      eventLabel: 'proceed_arrow_CTA',
    });
  }

  function openNudgedCart() {
    navigation.navigate('Cart');
    triggerCustomGTMEvent('go_to_cart_click', 'cart_nudges', 'mutual_fund_sip');
    setIsNudgeDismissed(true);
  }

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name="Mutual Funds"
          isHomeHeader
          onBackExit
          OnExitPopUp={() => setIsLeaving(true)}
          isHide={isStarting}
          onSetHide={() => setStarting('after')}
          leftIcon="menu"
          onPressLeftIcon={openMenu}
          searchInput
          onSelectSearchIcon={openSearch}
          rightIcon="cart"
          onPressRightIcon={openCart}
        />
      }
    >
      <ScrollArea ref={page} contentContainerStyle={[content, isNudged && belowNudge]}>
        {!portfolio && (
          <Card variant="marivelSip" style={portfolioToCome}>
            <MissingPart
              isAwaited={isAwaited}
              message="Your portfolio could not be loaded."
              onRetry={reload}
            />
          </Card>
        )}
        {portfolio && !totals && !isStarting && <StartSipBanner onClickStartNow={start} />}
        {totals && (
          <PortfolioValueCard
            currVal={totals.GrandTotal}
            investedVal={totals.PortfolioInvestment}
            annualRetrn={totals.PortfolioAnnualReturn}
            onClick={openPortfolio}
          />
        )}
        {!isStarting && <TopCategoriesCard />}
        {hasNoFunds && <MissingPart message="The funds could not be loaded." onRetry={search} />}
        {!isStarting && funds.toExplore.length > 0 && (
          <FundsToExploreCarousel data={funds.toExplore} {...buying} />
        )}
        {topRated.length > 0 && (
          <TopRatedFundsCard data={topRated} isHide={isStarting} {...buying} />
        )}
        {!isStarting && withRest && (
          <>
            <InvestmentCalculator />
            <FundOfferBanners />
            <TrendingVideos />
            <DistributorDisclaimer />
            <CallConsentNote />
          </>
        )}
      </ScrollArea>
      {isNudged && (
        <CartNudge
          onPressCancel={() => setIsNudgeDismissed(true)}
          onPressGoToCart={openNudgedCart}
        />
      )}
      <OverlayLoader isLoading={isStarting && Boolean(isSearching)} />
      {dialogs}
      <ExitDialog isVisible={isLeaving} onStay={() => setIsLeaving(false)} />
    </ScreenContainer>
  );
}

const content = { padding: PAGE_MARGIN, gap: 16 };
const belowNudge = { paddingTop: 124 };
/** Takes the room of the card that follows. */
const portfolioToCome = { height: 170, justifyContent: 'center' } as const;
