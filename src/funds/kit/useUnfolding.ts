import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useTapShield } from '../../common/TapShield';

/** For what a press unfolds and folds again; what stands below glides to its new place. */
export function useUnfolding() {
  const [isOpen, setIsOpen] = useState(false);
  useTapShield(isOpen);

  function unfold(opens: boolean) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(opens);
  }

  return { isOpen, unfold, toggle: () => unfold(!isOpen) };
}
