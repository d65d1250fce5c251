import { StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenBackKey } from '../../common/navigation';
import { customerFields, snakeCase, triggerAPIGTMEvent, triggerGTMEvent } from '../core/analytics';
import { profileState } from '../core/clients';
import { exitApp } from '../core/host';
import type { RiskProfileRecord } from '../core/records';
import type { Answer } from '../core/services/service';
import { Globals, isRetailCustomer } from '../core/session';
import { useMfSelector } from '../core/store/store';
import { Box, Text } from '../kit/base';
import { ScreenContainer } from '../kit/frames';
import { IconButton } from '../kit/IconButton';
import { BackIcon } from '../kit/icons';
import { palette } from '../kit/theme';
import { ClientAccountCard } from '../navigation/ClientAccountCard';
import type { FundScreenProps } from '../navigation/routes';
import { AdmissionDialogs } from './AdmissionDialogs';
import { choiceManner } from './manner';
import { useAdmission } from './useAdmission';

/** A customer with several client codes chooses the one to invest from. */
export function SelectAccount({ navigation }: FundScreenProps<'SelectAccount'>) {
  const { top } = useSafeAreaInsets();
  const clients = useMfSelector(state => state.user.userData);
  const { isBusy, press, admit, admitted, dialogs } = useAdmission({
    manner: choiceManner,
    navigation,
    openRiskProfile: () => navigation.replace('RiskProfile'),
    onProfileAnswer: reportChoice,
  });
  useScreenBackKey(leave);

  return (
    <ScreenContainer
      isBusy={isBusy}
      header={
        <Box alignItems="flex-start" style={{ paddingTop: top }}>
          <IconButton name="Back" onPress={leave} style={{ margin: 8 }}>
            <BackIcon color={palette.black} />
          </IconButton>
        </Box>
      }
      innerBodystyle={{ alignItems: 'center', paddingBottom: 40 }}
    >
      <StatusBar barStyle="dark-content" backgroundColor={palette.white} />
      <Text role="heading" variant="titleDark" marginTop="m">
        Select Investment Account
      </Text>
      <Text variant="text14Light" marginTop="s" marginBottom="xl">
        Account from which you want to invest
      </Text>
      <Box width="74%" role="radiogroup">
        {clients.map(client => (
          <ClientAccountCard
            key={client.MWIClientCode}
            name={client.ClientName}
            bankAccountNo={client.BankAccountNo}
            avatar="avatar"
            marginBottom={10}
            selected={client.MWIClientCode === admitted?.MWIClientCode}
            onPress={() => press(() => admit(client))}
          />
        ))}
      </Box>
      <AdmissionDialogs dialogs={dialogs} />
    </ScreenContainer>
  );
}

function leave() {
  const label = `back_to_${Globals.Platform}_dashboard`;
  triggerAPIGTMEvent('back_button_pressed_on_account_selection', label);
  exitApp();
}

function reportChoice(answer: Answer<RiskProfileRecord | undefined>) {
  if (answer.ended !== 'done') {
    if (isRetailCustomer()) {
      triggerAPIGTMEvent('fetchRequest_api_failed', snakeCase(answer.text));
    }
    return;
  }
  const { result: profile } = answer;
  if (profileState(profile) === 'missing') return;
  triggerGTMEvent('custom_event', {
    eventCategory: 'MF_account_selection',
    screen_name: 'MF_account_selection',
    eventAction: 'MF_next_CTA',
    risk_profile: snakeCase(profile?.ProfileDesc ?? profile?.AgreedProfile),
    ...customerFields(),
  });
}
