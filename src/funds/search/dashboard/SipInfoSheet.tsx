import { AlertModal } from '../../kit/AlertModal';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { CrossIcon } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';

/** Shows by an example what compounding does to a SIP. */
export function SipInfoSheet({
  isModalVisible,
  onClose,
  onClickOfInvestNow,
}: {
  isModalVisible: boolean;
  onClose: () => void;
  onClickOfInvestNow: () => void;
}) {
  return (
    <AlertModal
      position="bottom"
      title="The power of a SIP"
      isModalVisible={isModalVisible}
      customHeader={
        <IconButton name="Close" onPress={onClose} style={{ alignSelf: 'flex-end', margin: 6 }}>
          <CrossIcon width={16} height={16} />
        </IconButton>
      }
      btnLabel="Invest Now"
      onBtnPress={onClickOfInvestNow}
      onCloseModal={onClose}
      backButtonEnabled
    >
      <Box alignItems="center" gap="s" paddingBottom="s">
        <Picture name="infoModalImage" width={220} />
        <Text variant="text16Bold" textAlign="center" lineHeight={24}>
          {'If you invest ₹2,000 every month, it\nwould become ₹1,75,000* in 5 years'}
        </Text>
        <Text variant="text14Light">Enjoy the benefits of compounding</Text>
        <Text variant="smallLight">* At an expected rate of return of 15%</Text>
      </Box>
    </AlertModal>
  );
}
