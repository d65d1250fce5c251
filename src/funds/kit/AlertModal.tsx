/*
 * Builds a dialog, or a sheet at the bottom of the screen, on top of Overlay. AlertModal decides
 * the place, the shape and what closing does, and passes its props on to Header, Body and Buttons
 * for the three parts. The caller can replace the header and the footer, and the body is either a
 * message or scrolling children. Visibility belongs to the caller: taps and keys merely call the
 * callbacks. A calendar can lie above the dialog while the dialog itself is visible.
 */
import { memo, type ReactNode, useEffect } from 'react';
import {
  type DimensionValue,
  type FlexAlignType,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import type { Day } from '../../common/kolkata';
import { Overlay } from '../../common/Overlay';
import { ScrollArea } from '../../common/ScrollArea';
import { triggerLandingGTMEvent } from '../core/analytics';
import { Button } from './Button';
import { Box, Text, useMfTheme } from './base';
import { CalendarPicker } from './CalendarPicker';
import { IconButton } from './IconButton';
import { CVLKYCDisclaimer, Disclaimer } from './icons';

interface AlertModalProps {
  isModalVisible?: boolean;
  /**
   * Also names the overlay, even when customHeader keeps it from being drawn.
   */
  title?: string;
  /** Replaces the whole header. */
  customHeader?: ReactNode;
  /**
   * Aligns the title and the cross across the header's row, not the text within the title.
   */
  titlePosition?: FlexAlignType;
  /**
   * Setting it also stretches the title over the free width, as alignment would hardly show in a
   * text no wider than its words.
   */
  titleTextAlign?: TextStyle['textAlign'];
  titlestyle?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  /** A warning triangle before the title. */
  showDiscalimerIcon?: boolean;
  /** A cross at the right end of the header. */
  showCvlKycCancelIcon?: boolean;
  /**
   * Belongs to the cross alone; the left button and a tap beside the dialog have callbacks of
   * their own.
   */
  onPressCancel?: () => void;
  /** Shown instead of the children. */
  message?: string;
  /**
   * Has no effect on children, just as bodyAlign and bodyCenter have none on a message.
   */
  msgTextAlign?: TextStyle['textAlign'];
  children?: ReactNode;
  bodyAlign?: ViewStyle['justifyContent'];
  bodyCenter?: boolean;
  noHorzPadding?: boolean;
  /** Of the children, which scroll in it. */
  maxHeight?: number;
  /**
   * Not used for a sheet. A centred dialog takes 87% of the width without it.
   */
  width?: DimensionValue;
  /** "bottom" makes it a sheet at the bottom of the screen. */
  position?: 'bottom';
  btnLabel?: string;
  onBtnPress?: () => void;
  btnDisabled?: boolean;
  btnLoading?: boolean;
  btnStyle?: StyleProp<ViewStyle>;
  /**
   * Without it the left button is not drawn, whatever the other left props say.
   */
  multipleBtns?: boolean;
  leftBtnLabel?: string;
  onLeftBtnPress?: () => void;
  leftBtnDisabled?: boolean;
  leftBtnLoading?: boolean;
  /**
   * Has no effect when a footer is given.
   */
  hideBtn?: boolean;
  /** Replaces the buttons. */
  footer?: ReactNode;
  /** A tap beside the dialog, and the back key with `backButtonEnabled`. */
  onCloseModal?: () => void;
  backButtonEnabled?: boolean;
  /** Shows a calendar over the dialog. */
  isCalendarVisible?: boolean;
  onCalendarClose?: () => void;
  onDateSelect?: (day: Day) => void;
  minDate?: Day;
  selectedStartDate?: Day;
  enabledDates?: number[];
}

/** The program's dialog. It never closes itself: the caller clears `isModalVisible`. */
export const AlertModal = memo(function AlertModal(props: AlertModalProps) {
  // The default for title lives in this variable and not in props, so Header is given title again
  // after the spread.
  const { title = 'Alert', onCloseModal, message, isModalVisible = false } = props;
  const { borderRadii } = useMfTheme();
  const isSheet = props.position === 'bottom';
  // Hiding the dialog hides the calendar too, even if the caller leaves isCalendarVisible set.
  const withCalendar = isModalVisible && props.isCalendarVisible;
  useEffect(() => reportOpening(title), [title]);

  return (
    <Overlay
      visible={isModalVisible}
      name={title}
      place={isSheet ? 'bottom' : 'centre'}
      backdropColor="rgba(0, 0, 0, 0.4)"
      style={
        isSheet
          ? { borderTopLeftRadius: borderRadii.l, borderTopRightRadius: borderRadii.l }
          : { borderRadius: borderRadii.l, width: props.width ?? '87%' }
      }
      onBackdropPress={onCloseModal}
      onBackPress={props.backButtonEnabled ? onCloseModal : undefined}
      header={props.customHeader ?? <Header {...props} title={title} />}
      footer={props.footer ?? (!props.hideBtn && <Buttons {...props} />)}
      ownScroll={!message}
      above={
        withCalendar && (
          <CalendarPicker
            onDateSelect={day => props.onDateSelect?.(day)}
            onClose={() => props.onCalendarClose?.()}
            minDate={props.minDate}
            selectedStartDate={props.selectedStartDate}
            enabledDates={props.enabledDates}
          />
        )
      }
    >
      <Body {...props} />
    </Overlay>
  );
});

function Header(props: AlertModalProps) {
  const { colors } = useMfTheme();
  return (
    <Box
      flexDirection="row"
      alignItems={props.titlePosition ?? 'center'}
      backgroundColor="headerBg"
      padding="m"
      style={props.headerStyle}
    >
      <Box flex={1} flexDirection="row" justifyContent="center" alignItems="center">
        {props.showDiscalimerIcon && <Disclaimer color={colors.white} style={{ marginRight: 5 }} />}
        <Text
          role="heading"
          variant="switchBtn"
          color="white"
          textAlign={props.titleTextAlign ?? 'center'}
          style={[{ flexShrink: 1 }, props.titleTextAlign && { flex: 1 }, props.titlestyle]}
        >
          {props.title}
        </Text>
      </Box>
      {props.showCvlKycCancelIcon && (
        <IconButton name="Close" onPress={props.onPressCancel} style={{ margin: -13 }}>
          <CVLKYCDisclaimer color={colors.white} />
        </IconButton>
      )}
    </Box>
  );
}

/**
 * An empty message counts as none, here and in ownScroll above. The two must agree, because the
 * children bring their own ScrollArea and a message does not.
 */
function Body(props: AlertModalProps) {
  // The limit for children without maxHeight is 70% of the window: 560 in a window 800 high. It
  // follows the window when that changes size.
  const { height } = useWindowDimensions();
  const padding = props.noHorzPadding ? 'null' : 'm';
  if (props.message) {
    return (
      <Box paddingHorizontal={padding} paddingVertical="m">
        <Text variant="switchBtn" color="text" textAlign={props.msgTextAlign} marginBottom="xs">
          {props.message}
        </Text>
      </Box>
    );
  }
  return (
    <ScrollArea
      style={{ maxHeight: props.maxHeight ?? height * 0.7 }}
      showsVerticalScrollIndicator={false}
    >
      <Box
        paddingTop="m"
        paddingBottom="s"
        paddingHorizontal={padding}
        justifyContent={props.bodyAlign ?? 'center'}
        alignItems={props.bodyCenter ? 'center' : undefined}
      >
        {props.children}
      </Box>
    </ScrollArea>
  );
}

/**
 * The left button rounds its lower corner to match a centred dialog; a sheet is rounded just at
 * the top, so there the corner stays square.
 */
function Buttons(props: AlertModalProps) {
  const { borderRadii } = useMfTheme();
  return (
    <Button
      label={props.btnLabel ?? 'Ok'}
      onPress={props.onBtnPress}
      disabled={props.btnDisabled}
      loading={props.btnLoading}
      btnStyle={props.btnStyle}
      multiple={props.multipleBtns}
      leftLabel={props.leftBtnLabel ?? 'Cancel'}
      leftOnPress={props.onLeftBtnPress}
      leftDisabled={props.leftBtnDisabled}
      leftLoading={props.leftBtnLoading}
      leftBtnStyle={props.position !== 'bottom' && { borderBottomLeftRadius: borderRadii.l }}
    />
  );
}

/**
 * The title is the key here: rewording it at the caller stops the event. Other titles report
 * nothing.
 */
function reportOpening(title: string): void {
  if (title === 'Select Account Number') triggerLandingGTMEvent('select_account_landing_page');
}
