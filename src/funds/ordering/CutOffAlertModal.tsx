import { triggerScreenGTMEvent } from '../core/analytics';
import { Globals } from '../core/session';
import { AlertModal } from '../kit/AlertModal';
import { Box, Text } from '../kit/base';
import { buyFirst, cutOffDisclaimer, cutOffTimesBySegment } from './cutOffTexts';

interface CutOffAlertModalProps {
  cutoffVisible: boolean;
  onOkPress: () => void;
  onCancelPress?: () => void;
  /** How many transactions will be executed. */
  count?: number;
  /** Tells instead that purchases go first when sales stand beside them. */
  isBuySell?: boolean;
  /** They come from the adviser's plan, not from the cart. */
  isRebalancing?: boolean;
}

/** The last question before every order. Only its buttons close it. */
export function CutOffAlertModal({
  cutoffVisible,
  onOkPress,
  onCancelPress,
  count = 1,
  isBuySell = false,
  isRebalancing = false,
}: CutOffAlertModalProps) {
  function answer(eventLabel: string, go?: () => void) {
    go?.();
    triggerScreenGTMEvent('MF_cart_screen', { eventAction: 'cut_off_alert', eventLabel });
  }

  return (
    <AlertModal
      isModalVisible={cutoffVisible}
      title={isBuySell ? 'Alert' : 'Cut-Off Alert'}
      multipleBtns={!isBuySell}
      onBtnPress={() => answer('ok', onOkPress)}
      onLeftBtnPress={() => answer('cancel', onCancelPress)}
      bodyAlign="flex-start"
    >
      {isBuySell ? (
        <Text variant="cardHeaderLarge">{buyFirst[isRebalancing ? 'rebalancing' : 'cart']}</Text>
      ) : (
        <CutOffTimes count={count} />
      )}
    </AlertModal>
  );
}

function CutOffTimes({ count }: { count: number }) {
  const segment = Globals.DelvoraFlag;
  const about = `You are about to execute ${count} ${count > 1 ? 'transactions' : 'transaction'}.`;
  return (
    <>
      <Text variant="cardHeaderLarge" color="title">
        {segment === 'wealth' ? `${about}\n${LATE_ORDERS}` : about}
      </Text>
      <Box borderBottomWidth={0.5} borderColor="border" marginVertical="s" />
      <Text variant="cardHeader">{cutOffTimesBySegment[segment]}</Text>
      <Box backgroundColor="grayBg" padding="s" marginTop="s">
        <Text variant="cardHeader">{cutOffDisclaimer}</Text>
      </Box>
    </>
  );
}

const LATE_ORDERS =
  'For orders placed post cut off time, Units will be allocated basis the NAV of next working day. Are you sure you want to proceed?';
