import { useEffect, useState } from 'react';
import { needsKyc } from '../../core/clientKinds';
import { linkUrl } from '../../core/linkUrl';
import { store } from '../../core/store/store';
import { AlertModal } from '../../kit/AlertModal';
import { Text } from '../../kit/base';
import { useOutsidePage } from '../../navigation/outsidePages';
import { kycDisclaimer, kycNotice } from './texts';

/** The customer sees the result first. */
const PAUSE = 1000;

/** Asks a client to bring their KYC up to date, without which the fund house may reject the order. */
export function KycNotice() {
  const openPage = useOutsidePage();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const openKycPage = () => openPage(linkUrl.kycUpdate);

  useEffect(() => {
    const timer = setTimeout(() => {
      const { cvl, user } = store.getState();
      setIsOpen(!cvl.cvlStatus.isKyc && needsKyc(user.clientCode));
    }, PAUSE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <AlertModal
      isModalVisible={isOpen}
      title="Terms and Disclaimer"
      showCvlKycCancelIcon
      onPressCancel={close}
      btnLabel="Proceed"
      onBtnPress={() => {
        close();
        openKycPage();
      }}
    >
      {kycNotice.map(text => (
        <Text key={text} variant="cardHeaderLarge">
          {text}
        </Text>
      ))}
      <Text variant="cardHeaderLarge" marginVertical="sm">
        Link -{' '}
        <Text
          role="link"
          variant="cardHeaderLarge"
          style={{ color: '#2563EB' }}
          onPress={openKycPage}
        >
          {linkUrl.kycUpdate}
        </Text>{' '}
      </Text>
      <Text variant="cardHeaderLarge">{kycDisclaimer}</Text>
    </AlertModal>
  );
}
