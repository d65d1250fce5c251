import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ClientCodeRecord } from '../core/records';
import { selectClientCode } from '../core/store/actions';
import { useMfDispatch, useMfSelector } from '../core/store/store';
import { switchRefusal } from '../entry/admission';
import { AlertModal } from '../kit/AlertModal';
import { Box, Text } from '../kit/base';
import { Picture } from '../kit/pictures/Picture';
import { ClientAccountCard } from './ClientAccountCard';
import { loadClientData, loadPortfolio } from './clientData';

/** Shows the chosen client, lets the customer choose another, and loads what belongs to it. */
export function DrawerHeader({ navigation }: Pick<DrawerContentComponentProps, 'navigation'>) {
  const insets = useSafeAreaInsets();
  const dispatch = useMfDispatch();
  const clients = useMfSelector(state => state.user.userData);
  const client = useMfSelector(state => state.user.clientCode);
  const [alert, setAlert] = useState('');

  useEffect(() => {
    if (client) loadClientData(client);
  }, [client]);

  function choose(other: ClientCodeRecord) {
    navigation.closeDrawer();
    if (other.MWIClientCode === client?.MWIClientCode) return;
    const refusal = switchRefusal(other);
    if (refusal) return setAlert(refusal);
    dispatch(selectClientCode(other));
    loadPortfolio(other);
  }

  return (
    <Box
      backgroundColor="secondary"
      padding="m"
      marginBottom="s"
      style={{ paddingTop: insets.top + 20 }}
    >
      {client && (
        <Box flexDirection="row" alignItems="center">
          <Picture name="avatar" width={52} height={52} />
          <Box marginLeft={14} flex={1}>
            <Text variant="text18" color="white">
              {client.ClientName}
            </Text>
            <Text variant="smallLight" color="white" marginTop={2}>
              {`Acc No.: ${client.BankAccountNo ?? ''}`}
            </Text>
          </Box>
        </Box>
      )}
      {clients.length > 1 && (
        <Box marginTop="m" role="radiogroup">
          {clients.map(one => (
            <ClientAccountCard
              key={one.MWIClientCode}
              name={one.ClientName}
              bankAccountNo={one.BankAccountNo}
              selected={one.MWIClientCode === client?.MWIClientCode}
              onPress={() => choose(one)}
            />
          ))}
        </Box>
      )}
      <AlertModal
        isModalVisible={Boolean(alert)}
        message={alert}
        msgTextAlign="left"
        onBtnPress={() => setAlert('')}
      />
    </Box>
  );
}
