import { useRef } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { Card } from '../../../shell/kit/Card';
import { rentScreenNames } from '../../../shell/rentAnalytics';
import { RentApi } from '../../core/api';
import { go, invalid, tell } from '../../core/endings';
import { restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import type { RentScreenProps } from '../../core/routes';
import { rentSession } from '../../core/session';
import { useChain } from '../../core/useChain';
import { IfscTextInput, ValidationTextInput } from '../../kit/fields';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { BankChoice } from '../../properties/PayeeFields';
import {
  type AccountInput,
  accountFault,
  accountFields,
  accountInput,
  accountTypes,
  classicBanks,
  enteredAccount,
} from './accountForm';

/** Takes the bank account of a new landlord, and hands it back to his form. */
export function AccountScreen({ route }: RentScreenProps<'ManageAccount'>) {
  const { account, landlordTenantId } = route.params;
  const { form, setForm, edit, field } = useFields(accountFields, () => accountInput(account));
  const isIfscRefused = useRef(false);
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { back } = useRentNavigation();

  function chooseBank(accBank: AccountInput['accBank']) {
    restartSessionExpiry();
    setForm({ ...accountInput(), accBank });
  }

  function verifyIFSC(ifscCode: string) {
    chain.ask('ifsc', {
      holdsPress: true,
      send: () => RentApi.verifyIFSCCode({ ifscCode }),
      done({ valid }) {
        isIfscRefused.current = !valid;
        return valid ? tell('Success', 'Valid IFSC Code') : tell('Failure', 'Invalid IFSC Code');
      },
      unanswered: () => tell('Failure', 'Please try again after sometime'),
    });
  }

  function save() {
    const fault = accountFault(form, isIfscRefused.current);
    chain.start(invalid(fault, page) ?? go(finish));
  }

  function finish() {
    rentSession.accountDetailsData = enteredAccount(form, account ? landlordTenantId : '');
    back();
  }

  return (
    <ClassicPage
      ref={page}
      title="Add Account"
      view={rentScreenNames.TENANT_MANAGE_ADD_LANDLORD_ACCOUNT_DETAILS_PAGE}
      footer={<GradientButton title="SAVE" onPress={save} />}
    >
      <Card>
        <BankChoice names={classicBanks} chosen={form.accBank} onPress={chooseBank} />
        <ValidationTextInput {...field('accName')} />
        <ValidationTextInput {...field('accNo')} />
        <ValidationTextInput {...field('accNoAgain')} />
        {form.accBank === 'OTHERS' && (
          <>
            <IfscTextInput {...field('ifscCode')} onEnteringIFSC={verifyIFSC} />
            <PickerDropdown
              items={accountTypes}
              value={form.accType}
              config={{ label: 'Account Type', placeholder: 'Please select account type' }}
              onItemSelect={({ name }) => edit('accType')(name)}
            />
          </>
        )}
        <ValidationTextInput {...field('nickName')} />
      </Card>
    </ClassicPage>
  );
}
