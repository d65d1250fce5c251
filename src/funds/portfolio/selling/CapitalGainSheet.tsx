import type { CapitalGainRecord } from '../../core/services/selling';
import { AlertModal } from '../../kit/AlertModal';
import { Box, Text } from '../../kit/base';
import { HoldingValueItem } from '../../kit/HoldingValueItem';
import { SheetHeader } from '../../kit/SheetHeader';

const title = 'Capital Gain/Loss';

/** What the customer gains or loses by a sale, folio by folio, before anything is sold. */
export function CapitalGainSheet({
  isModalVisible,
  gainLossData,
  onClose,
  onConfirm,
}: {
  isModalVisible: boolean;
  gainLossData: CapitalGainRecord[];
  onClose: () => void;
  onConfirm: () => void;
}) {
  return (
    <AlertModal
      isModalVisible={isModalVisible}
      title={title}
      customHeader={<SheetHeader title={title} onPress={onClose} />}
      position="bottom"
      backButtonEnabled
      onCloseModal={onClose}
      multipleBtns
      onLeftBtnPress={onClose}
      btnLabel="Confirm"
      onBtnPress={onConfirm}
    >
      <Text variant="cardHeaderLarge">
        The approximate capital gain/loss implication on the units being redeemed/switched are as
        follows
      </Text>
      {gainLossData.map((gain, index) => (
        <Box
          key={gain.FolioNo}
          gap="s"
          paddingVertical="sm"
          borderTopWidth={index > 0 ? 0.5 : 0}
          borderColor="border"
        >
          <Text variant="text16Regular" color="title">
            {gain.SchemeName}
          </Text>
          <Text variant="cardHeaderLarge">{`Folio Number: ${gain.FolioNo ?? ''}`}</Text>
          <Box flexDirection="row">
            <HoldingValueItem
              label={'Quantity to\nredeem/switch'}
              value={String(gain.Units ?? '')}
            />
            <HoldingValueItem
              label={'Units Under Short\nTerm Gain/Loss'}
              value={String(gain.ShortTerm ?? '')}
            />
            <HoldingValueItem
              label={'Units Under Long\nTerm Gain/Loss'}
              value={String(gain.LongTerm ?? '')}
            />
          </Box>
        </Box>
      ))}
    </AlertModal>
  );
}
