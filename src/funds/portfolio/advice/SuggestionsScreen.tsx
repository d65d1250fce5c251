import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import { useKeyboardHeight } from '../../../common/useKeyboardHeight';
import {
  customerFields,
  snakeCase,
  triggerAPIGTMEvent,
  triggerCleverTapEvent,
  triggerGTMEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import { profileName } from '../../core/clients';
import { crmPriority } from '../../core/crmPriority';
import type { RebalancingLine } from '../../core/records';
import { updateCrmScreens } from '../../core/store/actions';
import { clientPortfolio, clientRiskProfile } from '../../core/store/reducers';
import { store, useMfDispatch, useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { Button } from '../../kit/Button';
import { Box } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { PoweredByLabel } from '../../kit/PoweredByLabel';
import { ErrorView, OverlayLoader } from '../../kit/status';
import { MultiSwitchButtons } from '../../kit/switches';
import { useQuestions } from '../../kit/useQuestions';
import { useTerms } from '../../navigation/outsidePages';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { TermsConsentLine } from '../../navigation/TermsConsentLine';
import { refusalsOf } from '../../ordering/refusals';
import { useAddToCart } from '../../ordering/useAddToCart';
import { AdviceAmount } from './AdviceAmount';
import { AssetAllocationCard } from './AssetAllocationCard';
import { SuggestedFundEditSheet } from './SuggestedFundEditSheet';
import { SuggestedFundRow } from './SuggestedFundRow';
import { currentShares, suggestedShares } from './shares';
import {
  type Suggestion,
  type SuggestionKind,
  suggestedCartLine,
  suggestionKinds,
} from './suggestions';
import { type Suggestions, useSuggestions } from './useSuggestions';

const kinds: { label: SuggestionKind }[] = [{ label: 'SIP' }, { label: 'One-Time' }];

/** What the adviser suggests to invest in, by a SIP or at once. All of it goes into the cart together. */
export function SuggestionsScreen({ navigation }: FundScreenProps<'Suggestions'>) {
  const dispatch = useMfDispatch();
  const [kindIndex, setKindIndex] = useState(0);
  const sip = useSuggestions('SIP', kindIndex === 0);
  const oneTime = useSuggestions('One-Time', kindIndex === 1);
  const suggestions = kindIndex === 0 ? sip : oneTime;
  const { list = [], kind, missing } = suggestions;
  const { submit, press, isBusy } = useBank();
  const { add } = useAddToCart();
  const { put, tell, dialogs } = useQuestions();
  const isTyping = useKeyboardHeight() > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every visit
  useEffect(() => {
    triggerCleverTapEvent({ eventname: 'MF Suggested Portfolio' });
    dispatch(updateCrmScreens(crmPriority.ViewSuggestedPortfolio));
    reportKind('SIP');
  }, []);

  function switchTo(index: number) {
    setKindIndex(index);
    reportKind(kinds[index]?.label ?? 'SIP');
  }

  function openCart() {
    triggerScreenGTMEvent('MF_header_cart_button', {});
    navigation.navigate('Cart');
  }

  function openFund({ amfi_code: amfiCode, scheme_name }: RebalancingLine) {
    navigation.navigate('FundFactSheet', { amfiCode });
    triggerScreenGTMEvent(`MF_${kind}`, { eventAction: snakeCase(scheme_name) });
  }

  async function edit(line: Suggestion) {
    const changed = await put<Suggestion | undefined>((answer, isOpen) => (
      <SuggestedFundEditSheet
        isModalVisible={isOpen}
        data={line}
        onCloseModal={() => answer(undefined)}
        onSave={answer}
      />
    ));
    if (changed) suggestions.show(list.map(one => (one === line ? changed : one)));
  }

  const invest = () =>
    press(async () => {
      reportInvesting(kind);
      const answers = await submit(
        Promise.all(list.map(line => add(suggestedCartLine(kind, line)))),
      );
      const names = list.map(line => line.scheme_name ?? '');
      const refusals = refusalsOf(names, answers);
      if (!refusals) return navigation.replace('Cart');
      // What the cart has taken isn't sent again.
      suggestions.show(list.filter((_, place) => answers[place]?.ended !== 'done'));
      await tell(refusals);
    });

  return (
    <ScreenContainer
      ownScroll
      isBusy={isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name="Suggestions"
          leftIcon="back"
          rightIcon="cart"
          onPressRightIcon={openCart}
        />
      }
      banner={
        <Box padding="s">
          <MultiSwitchButtons data={kinds} selectedIndex={kindIndex} onSelectedSwitch={switchTo} />
        </Box>
      }
      footer={
        list.length > 0 &&
        !missing &&
        !isTyping && (
          <Button
            multiple
            leftLabel="Create Your Portfolio"
            leftOnPress={() => navigation.navigate('PopularInvestmentStack')}
            label="Start Investing Now"
            disabled={!suggestions.isSettled}
            onPress={invest}
          />
        )
      }
    >
      {missing === 'advice' && <ErrorView />}
      {missing && missing !== 'advice' && (
        <ErrorView message={`Your ${missing} could not be loaded.`} onRetry={suggestions.retry} />
      )}
      {!missing && (
        <SuggestedPortfolioTab
          key={kind}
          suggestions={suggestions}
          onEdit={edit}
          onSelectFund={openFund}
        />
      )}
      <OverlayLoader isLoading={suggestions.isLoading && !missing} isPaddingBottom />
      {dialogs}
    </ScreenContainer>
  );
}

const actions = [
  { key: 'edit', label: 'Edit' },
  { key: 'delete', label: 'Delete' },
] as const;

function SuggestedPortfolioTab({
  suggestions,
  onEdit,
  onSelectFund,
}: {
  suggestions: Suggestions;
  onEdit: (line: Suggestion) => void;
  onSelectFund: (line: RebalancingLine) => void;
}) {
  const { width } = useWindowDimensions();
  const { list, amount, fault, isLoading, show } = suggestions;
  const portfolio = useMfSelector(clientPortfolio);
  const { openTerms, termsSheet } = useTerms();

  const act = (line: Suggestion) => (key: (typeof actions)[number]['key']) => {
    // The tap that opens a menu also leaves the field of the amount: other suggestions may be on their way.
    if (isLoading) return;
    if (key === 'edit') onEdit(line);
    else show((list ?? []).filter(one => one !== line));
  };

  return (
    <ScrollArea contentContainerStyle={{ gap: 12, paddingBottom: 20 }}>
      <Box paddingBottom="sm" borderBottomWidth={0.5} borderColor="border">
        <AdviceAmount
          aria-label="Total Investment Value"
          bottomLabel="Total Investment Value"
          width={width / 1.8}
          textInputStyle={{ fontSize: 30 }}
          amount={amount}
          fault={fault}
          onType={suggestions.type}
          onBlur={suggestions.leaveField}
          onPreset={suggestions.take}
        />
      </Box>
      {list && (
        <>
          {portfolio?.Portfoliodetails.length !== 0 && (
            <AssetAllocationCard caption="Current Asset Allocation" {...currentShares(portfolio)} />
          )}
          <AssetAllocationCard caption="Model Asset Allocation" {...suggestedShares(list)} />
        </>
      )}
      {list?.map(line => (
        <SuggestedFundRow
          key={line.schemeid}
          item={line}
          actionData={[...actions]}
          onActionClick={act(line)}
          onSelectFund={onSelectFund}
        />
      ))}
      {Boolean(list?.length) && (
        <Box gap="s" paddingTop="s">
          <TermsConsentLine onPress={openTerms} />
          <PoweredByLabel />
        </Box>
      )}
      {termsSheet}
    </ScrollArea>
  );
}

function reportKind(kind: SuggestionKind) {
  triggerScreenGTMEvent(`MF_${kind}`, {});
  triggerAPIGTMEvent('advisory_investment', suggestionKinds[kind].landing);
}

function reportInvesting(kind: SuggestionKind) {
  const { investing } = suggestionKinds[kind];
  triggerGTMEvent('custom_event', {
    eventCategory: investing,
    screen_name: investing,
    eventAction: 'start_investing_now_CTA',
    risk_profile: snakeCase(profileName(clientRiskProfile(store.getState()))),
    ...customerFields(),
  });
}
