import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking } from 'react-native';
import { linkUrl } from '../core/linkUrl';
import { useMfSelector } from '../core/store/store';
import type { RootNavigation } from './routes';
import { TermsAndConditionsSheet } from './TermsAndConditionsSheet';

/** Opens a page outside the program; on a phone without an app for it, inside. */
export function useOutsidePage(): (url: string) => Promise<void> {
  const navigation = useNavigation<RootNavigation>();
  return async url => {
    try {
      if (await Linking.canOpenURL(url)) return void (await Linking.openURL(url));
    } catch {
      // No app took it after all.
    }
    navigation.navigate('LinkWebView', { url });
  };
}

/**
 * The terms behind every "Terms and Conditions": non-resident clients have their own, inside the program.
 *
 *     const { openTerms, termsSheet } = useTerms();
 */
export function useTerms() {
  const openPage = useOutsidePage();
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  const [isOpen, setIsOpen] = useState(false);

  function openTerms() {
    if (clientType === 'NRI') setIsOpen(true);
    else openPage(linkUrl.termsAndConditions);
  }

  return {
    openTerms,
    /** To be drawn in the screen, or in the sheet that has the link. */
    termsSheet: (
      <TermsAndConditionsSheet isModalVisible={isOpen} onClose={() => setIsOpen(false)} />
    ),
  };
}
