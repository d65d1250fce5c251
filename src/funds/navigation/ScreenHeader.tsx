import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StatusBar, type TextInput as TextInputHandle, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenBackKey } from '../../common/navigation';
import { useTapShield } from '../../common/TapShield';
import { callCrmCallback } from '../core/services/crm';
import { useMfSelector } from '../core/store/store';
import { Box, Text, useMfTheme } from '../kit/base';
import { IconButton } from '../kit/IconButton';
import { LabelledTextInput } from '../kit/LabelledTextInput';
import type { MfImageName } from '../kit/pictures/mfImages';
import { Picture } from '../kit/pictures/Picture';
import { returnToTab } from './enter';

type HeaderNavigation = Parameters<typeof returnToTab>[0] & {
  goBack: () => void;
  canGoBack: () => boolean;
  toggleDrawer?: () => void;
};

interface ScreenHeaderProps<Fund> {
  navigation: HeaderNavigation;
  /** The title. */
  name?: string;
  leftIcon?: 'menu' | 'back' | MfImageName;
  /** Without it, the icon opens the menu or leads back. */
  onPressLeftIcon?: () => void;
  rightIcon?: 'cart' | MfImageName;
  /** Without it, the icon leads to the cart. */
  onPressRightIcon?: () => void;
  /** Shown in the badge instead of the number of lines in the cart. */
  countValue?: number;
  /** Shows a search icon. */
  searchInput?: boolean;
  onSelectSearchIcon?: () => void;
  /** Shows the search field in place of title and icons. */
  showSearchInput?: boolean;
  onSearchTextChange?: (text: string) => void;
  /** Shows the arrow that leaves the program, or leads home with `onBackHome`. */
  onBackExit?: boolean;
  onBackHome?: boolean;
  /** This is the dashboard's header. */
  isHomeHeader?: boolean;
  /** The dashboard shows its expanded list of funds; `onSetHide` closes it. */
  isHide?: boolean;
  topRatedData?: Fund[];
  onSetHide?: (topRated: Fund[]) => void;
  /** Asks whether to leave. */
  OnExitPopUp?: () => void;
}

/** The bar on top of the program's screens. */
export function ScreenHeader<Fund>(props: ScreenHeaderProps<Fund>) {
  const { navigation, leftIcon, isHomeHeader, OnExitPopUp } = props;
  const goLeft = leftIcon === 'menu' ? navigation.toggleDrawer : navigation.goBack;
  const { colors } = useMfTheme();
  const insets = useSafeAreaInsets();

  useScreenBackKey(() => {
    if (isHomeHeader) OnExitPopUp?.();
    else if (navigation.canGoBack()) navigation.goBack();
  });

  // "Exit" comes in place of "Back".
  useTapShield(props.isHide);

  const closeList = () => props.onSetHide?.(props.topRatedData ?? []);

  function goBackOrExit() {
    if (props.onBackHome) {
      if (isHomeHeader) closeList();
      return returnToTab(navigation, 'HomeScreen');
    }
    callCrmCallback();
    if (!props.isHide) OnExitPopUp?.();
    else if (isHomeHeader) closeList();
  }

  return (
    <Box backgroundColor="headerBg" style={{ paddingTop: insets.top }}>
      <StatusBar barStyle="light-content" backgroundColor={colors.headerBg} />
      <Box flexDirection="row" alignItems="center" paddingHorizontal="xs" height={54}>
        {props.onBackExit && (
          <Sign picture="backArrow" name={backName(props)} onPress={goBackOrExit} />
        )}
        {leftIcon && (
          <Sign picture={leftPicture(leftIcon)} onPress={props.onPressLeftIcon ?? goLeft} />
        )}
        {props.showSearchInput ? (
          <SearchField onChange={props.onSearchTextChange} />
        ) : (
          <TitleAndSigns {...props} />
        )}
      </Box>
    </Box>
  );
}

function backName({ onBackHome, isHide }: { onBackHome?: boolean; isHide?: boolean }): string {
  if (onBackHome) return 'Go to home';
  return isHide ? 'Back' : 'Exit';
}

function leftPicture(icon: 'menu' | 'back' | MfImageName): MfImageName {
  if (icon === 'menu') return 'hamburger';
  return icon === 'back' ? 'arrowLeft' : icon;
}

/** What a screen reader calls the pictures; others have a name that says it. */
const signNames: Partial<Record<MfImageName, string>> = {
  hamburger: 'Menu',
  arrowLeft: 'Back',
  backArrow: 'Back',
  ArrowLeftBlack: 'Back',
  cart_new: 'Cart',
  whiteFilter: 'Filter',
  sorting: 'Sort',
  SearchIcon: 'Search',
  Search_Header: 'Search',
  ThreeDots: 'More',
  cross: 'Close',
};

function Sign({
  picture,
  name = signNames[picture] ?? picture.charAt(0).toUpperCase() + picture.slice(1),
  onPress,
}: {
  picture: MfImageName;
  name?: string;
  onPress?: () => void;
}) {
  return (
    <IconButton name={name} onPress={onPress}>
      <Picture name={picture} width={24} height={24} />
    </IconButton>
  );
}

function TitleAndSigns<Fund>(props: ScreenHeaderProps<Fund>) {
  const { navigation, rightIcon } = props;
  const openCart = () => navigation.dispatch(CommonActions.navigate('Cart'));
  const cartLines = useMfSelector(state => state.cart.cartItems.length);
  const count = props.countValue ?? cartLines;
  return (
    <>
      <Text role="heading" variant="header" numberOfLines={2} style={{ flex: 1 }}>
        {props.name}
      </Text>
      {props.searchInput && <Sign picture="Search_Header" onPress={props.onSelectSearchIcon} />}
      {rightIcon ? (
        <Box>
          <Sign picture={rightIcon} onPress={props.onPressRightIcon ?? openCart} />
          {count > 0 && <Badge count={count} />}
        </Box>
      ) : (
        <Box width={44} />
      )}
    </>
  );
}

function Badge({ count }: { count: number }) {
  return (
    <Box
      position="absolute"
      top={4}
      right={2}
      minWidth={16}
      height={16}
      borderRadius={10}
      backgroundColor="white"
      alignItems="center"
      justifyContent="center"
      pointerEvents="none"
      aria-label="Lines in the cart"
    >
      <Text variant="text10" fontWeight="bold" color="headerBg">
        {count}
      </Text>
    </Box>
  );
}

const FOCUS_DELAY = 1000;

function SearchField({ onChange }: { onChange?: (text: string) => void }) {
  const { width } = useWindowDimensions();
  const field = useRef<TextInputHandle>(null);
  const [text, setText] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  function change(next: string) {
    setText(next);
    onChange?.(next);
  }

  return (
    <LabelledTextInput
      ref={field}
      aria-label="Search"
      value={text}
      onChangeText={change}
      width={width * 0.85}
      containerStyle={{ flex: 1 }}
      boxStyle={{ borderColor: 'white' }}
      alignment="flex-start"
      textInputStyle={{ color: 'white', textAlign: 'left' }}
      placeholder="Search"
      placeholderTextColor="rgba(255, 255, 255, 0.7)"
      maxLength={30}
      returnKeyType="done"
      rightIcon={text ? 'cross' : undefined}
      rightIconName="Clear"
      onPressRightIcon={() => change('')}
    />
  );
}
