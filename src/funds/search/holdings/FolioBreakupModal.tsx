/*
 * Shows one holding as a total with a block of values for each folio beneath it. It keeps no
 * state: the caller decides when it is visible, and the cancel icon and the modal's own closing
 * both end in onCloseModal. Amounts pass through shown, which writes 0 where formatAmount gives
 * nothing.
 */
import { formatAmount } from '../../core/amounts';
import { isBranded } from '../../core/folios';
import type { PortfolioHolding } from '../../core/records';
import { AlertModal } from '../../kit/AlertModal';
import { Box, Text } from '../../kit/base';
import { FeaturedBadge } from '../../kit/frames';
import { HoldingValueItem } from '../../kit/HoldingValueItem';

/** How a holding spreads over its folios. */
export function FolioBreakupModal({
  isModalVisible,
  onCloseModal,
  item,
}: {
  isModalVisible: boolean;
  onCloseModal: () => void;
  /**
   * FolioData must be a list, though it may be empty, and FolioNo must be unique in it because it
   * is the key of a block.
   */
  item: PortfolioHolding;
}) {
  // The total is the holding's own CurrentValue and is not added up from the folios. The badge is
  // decided folio by folio here, while HoldingCard shows it as soon as one folio is branded.
  return (
    <AlertModal
      isModalVisible={isModalVisible}
      title={item.SchemeName}
      showCvlKycCancelIcon
      onPressCancel={onCloseModal}
      onCloseModal={onCloseModal}
      backButtonEnabled
      hideBtn
    >
      <Box alignItems="center" marginBottom="s">
        <Text variant="xxlLight">{shown(item.CurrentValue)}</Text>
        <Text variant="smallLight">Total Value</Text>
      </Box>
      {item.FolioData.map(folio => (
        <Box
          key={folio.FolioNo}
          borderTopWidth={0.5}
          borderColor="border"
          paddingVertical="sm"
          gap="s"
        >
          {isBranded(folio) && <FeaturedBadge label="MARIVEL SIP" />}
          <Text variant="cardHeaderLarge" color="title">{`Folio Number: ${folio.FolioNo}`}</Text>
          <Box flexDirection="row">
            <HoldingValueItem lightValue label="Current Value" value={shown(folio.CurrentValue)} />
            <HoldingValueItem
              lightValue
              label="Invested Value"
              value={shown(folio.InvestmentAmount)}
            />
            <HoldingValueItem
              lightValue
              label="Gain/Loss (XIRR)"
              value={shown(folio.GainLoss)}
              change={folio.AnnualisedReturn}
            />
          </Box>
        </Box>
      ))}
    </AlertModal>
  );
}

/** Zero is an amount here, too. */
const shown = (amount: string | number | undefined) => formatAmount(amount) || '0';
