import { useState } from 'react';
import { Text } from '../../../common/Text';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { Fact } from '../../../shell/kit/Fact';
import { text } from '../../../shell/kit/look';
import { restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { useScreenView } from '../../core/opening';
import { RevampHeader } from '../../kit/headers';
import { OverlayModal } from '../../kit/OverlayModal';
import { RentPage } from '../../kit/pages';
import { PaymentHistoryRow } from '../PaymentRows';
import { PropertySummaryCard } from '../PropertySummaryCard';
import { PropertyTitle } from '../PropertyTitle';
import { sample } from './sample';

const nothing = () => {};

/** A preview of an owner's property. Removing it only says so. */
export function PropertyPreview() {
  const { back } = useRentNavigation();
  const [shown, setShown] = useState<'question' | 'removed'>();
  const close = () => setShown(undefined);
  useScreenView();

  function deleteProperty() {
    restartSessionExpiry();
    setShown('removed');
  }

  return (
    <RentPage
      header={<RevampHeader title="Property Details" onBackPress={back} />}
      footer={<Button title="Check CIBIL Score" onPress={nothing} />}
    >
      <PropertyTitle
        name={sample.property}
        onEdit={nothing}
        onDelete={() => setShown('question')}
      />
      <PropertySummaryCard
        topLeftTitle="Tenant Name"
        topRightTitle={sample.tenant}
        bottomLeftTitle1="Due Date"
        bottomLeftTitle2="26 April 2021"
        bottomRightTitle="Rent to be paid"
        amount="10,000"
      />
      <Text accessibilityRole="header" style={text.heading}>
        Upcoming Collection
      </Text>
      <Card>
        <Fact name="20/08/2021" value="₹ 10,000.00" />
      </Card>
      <Text accessibilityRole="header" style={text.heading}>
        Collection History
      </Text>
      <PaymentHistoryRow status="10 days" />
      <OverlayModal
        showOverlay={shown === 'question'}
        overlayConfig={{
          overlayHeader: 'Confirmation',
          overlayInfo: 'Are you sure want to remove this property ?',
          overlayBtn: 'Okay',
          overlayBtn1: 'NO',
          iscloseAvailable: true,
        }}
        btnAction={deleteProperty}
        close={close}
      />
      <OverlayModal
        showOverlay={shown === 'removed'}
        overlayConfig={{
          overlayHeader: 'Selected Property has been Removed',
          overlayInfo: `Your property named "${sample.property} has been removed`,
          iscloseAvailable: true,
        }}
        close={close}
      />
    </RentPage>
  );
}
