/*
 * Shows the states in which a page or a part of it has no content: empty, failed, or still
 * loading. The views for empty and failed content leave retrying to callbacks from the caller.
 * Both loaders render nothing until `isLoading` is true and then put their spinner into
 * `SpinnerLayer`, an absolute cover that fills its parent. The cover spreads its props after its
 * own, so a loader can add to or replace any of them, and its children arrive the same way.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTapShield } from '../../common/TapShield';
import { useKeyboardHeight } from '../../common/useKeyboardHeight';
import { Button, CardButton } from './Button';
import { Box, Text, useMfTheme } from './base';
import type { MfImageName } from './pictures/mfImages';
import { Picture } from './pictures/Picture';
import type { MfTheme } from './theme';

/** A page that has nothing to show, and what the customer can do about it. It fills its room. */
export function EmptyState({
  image = 'emptyCart',
  message,
  buttonLabel,
  onButtonPress,
}: {
  image?: MfImageName;
  message?: string;
  buttonLabel?: string;
  /**
   * Reachable only through the button, which isn't shown without `buttonLabel`.
   */
  onButtonPress?: () => void;
}) {
  // An open keyboard takes room, so the picture shrinks from 190 to 110 and its margin from 40 to
  // 16, which frees 104 units for the message and button.
  const isShort = useKeyboardHeight() > 0;
  return (
    <Box flex={1}>
      <Box flex={1} justifyContent="center" alignItems="center" style={{ paddingHorizontal: 48 }}>
        <Picture
          name={image}
          height={isShort ? 110 : 190}
          style={{ marginBottom: isShort ? 16 : 40 }}
        />
        <Text variant="cardHeaderLarge" textAlign="center">
          {message}
        </Text>
      </Box>
      {buttonLabel && <Button label={buttonLabel} onPress={onButtonPress} />}
    </Box>
  );
}

/** A page that could not be loaded. */
export function ErrorView({
  image = 'noNfo',
  message = 'Oops, Some unexpected error occured',
  onRetry,
}: {
  image?: MfImageName;
  message?: string;
  /**
   * Without it the page shows just the message and no Retry button.
   */
  onRetry?: () => void;
}) {
  // Here the picture is dropped altogether while the keyboard is open, which frees its 190 and the
  // margin of 20.
  const isShort = useKeyboardHeight() > 0;
  useTapShield(true);
  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Box alignItems="center" marginBottom="m" style={{ paddingHorizontal: 48 }}>
        {!isShort && <Picture name={image} width={280} height={190} style={{ marginBottom: 20 }} />}
        <Text variant="text18" textAlign="center">
          {message}
        </Text>
      </Box>
      {onRetry && <CardButton label="Retry" onPress={onRetry} />}
    </Box>
  );
}

/** Stands in for a part of a page that is still on its way, or could not be loaded. */
export function MissingPart({
  isAwaited,
  message,
  onRetry,
}: {
  /**
   * Left out, it counts as false, so the message and Retry appear. Pass true for as long as the
   * request runs.
   */
  isAwaited?: boolean;
  /** What the customer reads after a failure. */
  message: string;
  onRetry: () => void;
}) {
  const { colors } = useMfTheme();
  useTapShield(true);
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" gap="s">
      {isAwaited ? (
        <ActivityIndicator aria-label="Loading" color={colors.primary} />
      ) : (
        <>
          <Text variant="cardHeaderLarge" textAlign="center" flexShrink={1}>
            {message}
          </Text>
          <CardButton label="Retry" onPress={onRetry} />
        </>
      )}
    </Box>
  );
}

/**
 * The default backdrop of `LoaderModal`. `OverlayLoader` uses it only with `isGrayBG` and is
 * otherwise see-through.
 */
const DIMMED = 'rgba(0, 0, 0, 0.4)';

/** Covers what lies below and takes its presses. */
function SpinnerLayer(props: ComponentProps<typeof Box>) {
  // The argument never changes. The loaders mount this layer only while loading, so the call is
  // made only then.
  useTapShield(true);
  return (
    <Box
      role="progressbar"
      aria-label="Loading"
      position="absolute"
      top={0}
      left={0}
      right={0}
      bottom={0}
      alignItems="center"
      justifyContent="center"
      {...props}
    />
  );
}

interface LoaderModalProps {
  isLoading: boolean;
  loadingMsg?: string;
  /** The program's own moving picture instead of a spinner. */
  imageLoader?: boolean;
  /**
   * Any colour text, since it goes into `style` directly, whereas `textColor` must be a name from
   * the theme.
   */
  bgColor?: string;
  textColor?: keyof MfTheme['colors'];
}

/** Covers the page below its header, by which the customer can leave meanwhile. */
export function LoaderModal(props: LoaderModalProps) {
  // Returning early is fine because no hook is called in this component; the one for taps sits in
  // `SpinnerLayer`.
  if (!props.isLoading) return null;
  return (
    <SpinnerLayer
      paddingHorizontal="m"
      zIndex={99}
      style={{ backgroundColor: props.bgColor ?? DIMMED }}
    >
      {props.imageLoader ? <MovingLoader /> : <ActivityIndicator size="large" color="black" />}
      {props.loadingMsg && (
        <Text variant="text18" textAlign="center" marginTop="m" color={props.textColor ?? 'white'}>
          {props.loadingMsg}
        </Text>
      )}
    </SpinnerLayer>
  );
}

/**
 * An arc turns around a picture that stands still. The turning view is absolute without offsets,
 * so the centring of the box lays it over the picture. The radius of 75 exceeds half of 84, which
 * makes the box a circle.
 */
function MovingLoader() {
  // The initialiser runs once, so the same value survives later renders and the turning doesn't
  // restart.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Even speed hides the seam between turns; the default easing would slow down at each one.
    const once = { toValue: 1, duration: 900, easing: Easing.linear, useNativeDriver: true };
    const turning = Animated.loop(Animated.timing(turn, once));
    turning.start();
    // The loop has no end of its own and would run on after unmounting.
    return () => turning.stop();
  }, [turn]);
  // 0.25 gives 90 degrees. Both ends look alike, so the jump from 1 back to 0 can't be seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Box
      width={84}
      height={84}
      borderRadius="xl"
      backgroundColor="white"
      alignItems="center"
      justifyContent="center"
    >
      <Picture name="plantVessel" width={34} height={34} />
      <Animated.View style={{ position: 'absolute', transform: [{ rotate }] }}>
        <Picture name="Loader" width={72} height={72} />
      </Animated.View>
    </Box>
  );
}

/** A cover with a spinner over its parent. */
export function OverlayLoader({
  isLoading,
  isGrayBG,
  isPaddingBottom,
}: {
  isLoading: boolean;
  isGrayBG?: boolean;
  /** Raises the spinner above the middle. */
  isPaddingBottom?: boolean;
}) {
  const insets = useSafeAreaInsets();
  const { colors } = useMfTheme();
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!isLoading) return null;
  // Padding shrinks the area in which the spinner is centred, so it rises by half: an inset of 44
  // gives 144 and lifts it by 72.
  const raised = { paddingBottom: isPaddingBottom ? insets.top + 100 : 0 };
  return (
    <SpinnerLayer zIndex={1_000_000} style={[isGrayBG && { backgroundColor: DIMMED }, raised]}>
      <ActivityIndicator size="large" color={colors.black} />
    </SpinnerLayer>
  );
}
