import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useDirectPurchase } from '../../buying/invest/useDirectPurchase';
import { highestFirst } from '../../core/fundLists';
import type { SchemeRecord } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { useMfTheme } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { ErrorView, OverlayLoader } from '../../kit/status';
import type { FundScreenProps } from '../../navigation/routes';
import { fundsNamed } from '../fundsNamed';
import { SearchHeader } from '../SearchHeader';
import { isSearchable, useSchemeSearch } from '../useSchemeSearch';
import { FundList } from './FundList';
import { reportList } from './listEvents';
import { TopRatedFunds } from './TopRatedFunds';

type FundsProps = FundScreenProps<'Funds'>;
type ListChoice = NonNullable<FundsProps['route']['params']>;

/** A list of funds: the top-rated, those of one kind or category, or those that the customer finds by name. */
export function FundsScreen(props: FundsProps) {
  const { params = {} } = props.route;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => reportList(params), []);
  return params.key === 'topRated' ? <TopRatedFunds {...props} /> : <ListedFunds {...props} />;
}

function ListedFunds({ navigation, route: { params = {} } }: FundsProps) {
  const { title, eventCategory, isBalanced } = params;
  const isByName = params.key === 'search';
  const { colors } = useMfTheme();
  const [text, setText] = useState('');
  const [funds, isLoading, retry] = useListedFunds(params, text);
  const purchase = useDirectPurchase('fundList', { eventCategory, isBalanced });

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={purchase.isBusy}
      header={
        <SearchHeader
          navigation={navigation}
          name={title}
          pause={1000}
          isAlwaysOpen={isByName}
          onSearch={setText}
        />
      }
    >
      {isByName && isLoading && (
        <ActivityIndicator
          aria-label="Searching"
          size="large"
          color={colors.primary}
          style={{ marginTop: 24 }}
        />
      )}
      {retry && <ErrorView onRetry={retry} />}
      {funds && (
        <FundList
          navigation={navigation}
          data={funds}
          isLoading={isLoading}
          searched={text}
          eventCategory={eventCategory}
          purchase={purchase}
        />
      )}
      <OverlayLoader isLoading={!isByName && isLoading} isGrayBG />
      {purchase.dialogs}
    </ScreenContainer>
  );
}

/**
 * The best three-year returns first. Lists of a kind or category are kept by the store, others are searched for by name;
 * of all but the latter the customer's text picks some. Without a list there is nothing to say yet, or the search has
 * failed and can be tried again.
 */
function useListedFunds(
  { key, fundType, category }: ListChoice,
  text: string,
): [funds: SchemeRecord[] | undefined, isLoading: boolean, retry?: () => void] {
  const isByName = key === 'search';
  const isIndex = !isByName && fundType === 'Index';
  const isStored = !isByName && !isIndex;
  const { found, foundName, isSearching, hasFailed, search } = useSchemeSearch(
    isStored ? { fundType, category } : { schemeName: isIndex ? 'Index' : text },
  );
  const stored = useMfSelector(state => state.searchSchemes.schemes[fundType || category || '']);
  const funds = isStored ? stored : found;
  const shown = useMemo(
    () => fundsNamed(isByName ? '' : text, highestFirst(funds ?? [], 'SCHEME_RETURNS_3_YEAR')),
    [funds, text, isByName],
  );
  if (hasFailed) return [undefined, false, search];
  const isAwaited = isByName && !(isSearchable(text) && foundName === text);
  return [isAwaited ? undefined : shown, isSearching];
}
