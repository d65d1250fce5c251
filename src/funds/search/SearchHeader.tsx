import { useEffect, useRef, useState } from 'react';
import type { RootNavigation } from '../navigation/routes';
import { ScreenHeader } from '../navigation/ScreenHeader';

/** The header of a list in which the customer can search by name. Its arrow closes the search box before it goes back. */
export function SearchHeader({
  navigation,
  name,
  pause,
  isAlwaysOpen = false,
  onSearch,
}: {
  navigation: Pick<RootNavigation, 'goBack' | 'canGoBack' | 'dispatch'>;
  name?: string;
  /** How long after the last change the text counts, in milliseconds. */
  pause: number;
  /** The page is there to search. */
  isAlwaysOpen?: boolean;
  onSearch: (text: string) => void;
}) {
  const [isOpen, setIsOpen] = useState(isAlwaysOpen);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function change(text: string) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onSearch(text), pause);
  }

  function goBack() {
    if (isAlwaysOpen || !isOpen) return navigation.goBack();
    clearTimeout(timer.current);
    setIsOpen(false);
    onSearch('');
  }

  return (
    <ScreenHeader
      navigation={navigation}
      name={name}
      leftIcon="back"
      onPressLeftIcon={goBack}
      searchInput
      onSelectSearchIcon={() => setIsOpen(true)}
      showSearchInput={isOpen}
      onSearchTextChange={change}
      rightIcon="cart"
    />
  );
}
