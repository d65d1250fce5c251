import { useState } from 'react';
import { Card } from '../../../shell/kit/Card';
import { rentEventNames, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { later, tell } from '../../core/endings';
import { enrolment } from '../../core/enrolment';
import { useRentNavigation } from '../../core/navigation';
import { ownAccountOptions } from '../../core/ownAccounts';
import { useChain } from '../../core/useChain';
import { firstChoice } from '../../kit/dropdownRules';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';

/** An owner enrols the account that is to receive rent by card and net banking. */
export function MerchantRegistrationScreen() {
  const accounts = ownAccountOptions();
  const [accountNo, setAccountNo] = useState(() => firstChoice(accounts)?.name ?? '');
  const chain = useChain();
  const { open, back } = useRentNavigation();

  function enrol() {
    const failure = (text: string) => () => tell('Failure', text, back);
    const request = enrolment(accountNo, 5, {
      enrolled: () =>
        tell(
          'Success',
          'You are successfully enrolled for accepting Cards/NetBanking payments. Now you can send collect requests to your tenants.',
          () => open('NewDashboard'),
        ),
      failed: failure(later),
      notShown: failure('Something went wrong while generating qoid. Please try after some time'),
      notLoaded: failure('Something went wrong please try again.'),
    });
    const missing = tell('Invalid Input', 'Please select account.', back);
    if (chain.start(accountNo ? request : missing))
      gaRentTrackEvent(rentEventNames.CLICK_TO_ENROLL);
  }

  return (
    <ClassicPage
      title="Registration"
      view={rentScreenNames.OWNED_PROPERTIES_ENROLL_PAGE}
      footer={<GradientButton title="Continue to enroll" onPress={enrol} />}
    >
      <Card>
        <PickerDropdown
          items={accounts}
          value={accountNo}
          config={{
            label: 'Select Account Number',
            placeholder: 'Please Select Account Number',
          }}
          onItemSelect={({ name }) => setAccountNo(name)}
        />
      </Card>
    </ClassicPage>
  );
}
