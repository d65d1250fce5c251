import { useState } from 'react';
import { useWhenOpened } from '../../common/useWhenOpened';
import { Button } from '../../shell/kit/Button';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { ask, go, noneLinked, tell } from '../core/endings';
import { enrolment } from '../core/enrolment';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { ownAccountOptions } from '../core/ownAccounts';
import { rentStore } from '../core/store';
import { useChain } from '../core/useChain';
import { DoneSheet } from '../kit/DoneSheet';
import { Drawing } from '../kit/drawings';
import { EnrollCard } from '../kit/EnrollCard';
import { RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { RevampDropdown } from '../kit/RevampDropdown';

/** Which account receives the rent that is collected by card and net banking. */
export function MerchantEnrolmentScreen() {
  const { open, back } = useRentNavigation();
  const chain = useChain();
  const [accountNo, setAccountNo] = useState('');
  const [isEnrolled, setEnrolled] = useState(false);
  useScreenView(rentScreenNames.OWNED_PROPERTIES_ENROLL_PAGE);

  useWhenOpened(() => {
    gaRentTrackEvent(rentEventNames.ENROLL_BUTTON);
    if (!rentStore.read().dashboardData.merchantDetails) return;
    const text = 'You are already enrolled for collections through Cards/Net banking.';
    ask('Collection Request', text, [
      { text: 'Ok', onPress: openDashboard },
      { text: 'Cancel' },
    ]).show();
  });

  function openDashboard() {
    gaRentTrackEvent(rentEventNames.COLLECTRENT_CARDS_NETBANKING);
    if (rentStore.read().tenants.some(({ type }) => type === 'TNT')) return open('userDashboard');
    noneLinked('Tenants', () => open('userDashboard')).show();
  }

  function enrol() {
    const openError = (text: string, mayBeDone?: boolean) =>
      go(() => open('Error', { text, mayBeDone }));
    const request = enrolment(accountNo, 19, {
      enrolled: () => go(() => setEnrolled(true)),
      failed(refusal) {
        const text = 'Something went wrong. Please try after sometime';
        if (!refusal) return openError(`${text}. You may have been enrolled all the same.`, true);
        if (refusal.code !== '100') return openError(text);
        return tell('Failure', refusal.bodyText, openDashboard, 'Ok');
      },
      notShown: () => openError('Something went wrong while generating qoid.'),
      notLoaded: () => openError('Something went wrong please try again'),
    });
    if (chain.start(request)) gaRentTrackEvent(rentEventNames.CLICK_TO_ENROLL);
  }

  return (
    <RentPage
      header={<RevampHeader title="Rent Collection Enrollment" onBackPress={back} />}
      footer={<Button disabled={!accountNo} title=" Continue to Enroll " onPress={enrol} />}
    >
      <EnrollCard
        header="Enroll"
        subHeading="Card/netBanking Collection"
        imageUrl={<Drawing name="card" size={48} />}
      />
      <RevampDropdown
        label="Select Account Number"
        options={ownAccountOptions()}
        value={accountNo}
        config={{
          placeholder: 'Select Account Number',
          screen: 'Enroll',
        }}
        onItemSelect={({ name }) => setAccountNo(name)}
      />
      <DoneSheet
        visible={isEnrolled}
        title="Successfully Enrolled!"
        text="You are successfully enrolled for accepting Card/NetBanking payment. Now you can send collect request to your tenants."
        onOkay={() => {
          setEnrolled(false);
          open('userDashboard');
        }}
      />
    </RentPage>
  );
}
