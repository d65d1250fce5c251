import { useState } from 'react';
import { Pressable } from 'react-native';
import type { NriAccount } from '../core/hostParams';
import { AlertModal } from '../kit/AlertModal';
import { Box, Text, useMfTheme } from '../kit/base';

/** Asks a non-resident customer with which account to register. */
export function NriAccountPicker<Account extends NriAccount>({
  isVisible,
  accounts,
  onBtnPress,
  onCancel,
}: {
  isVisible: boolean;
  accounts: Account[];
  onBtnPress: (account: Account) => void;
  onCancel: () => void;
}) {
  const { colors } = useMfTheme();
  const [picked, setPicked] = useState<Account>();
  return (
    <AlertModal
      isModalVisible={isVisible}
      title="Select Account Number"
      btnLabel="Proceed"
      btnDisabled={!picked}
      onBtnPress={() => picked && onBtnPress(picked)}
      showCvlKycCancelIcon
      onPressCancel={onCancel}
      noHorzPadding
    >
      <Box role="radiogroup">
        {accounts.map((account, index) => {
          const isPicked = account.AccountNumber === picked?.AccountNumber;
          return (
            <Pressable
              key={account.AccountNumber}
              role="radio"
              aria-checked={isPicked}
              onPress={() => setPicked(account)}
              style={{
                paddingVertical: 16,
                paddingHorizontal: 20,
                backgroundColor: isPicked ? colors.primaryOpaque0_1 : colors.white,
                borderColor: colors.border,
                borderBottomWidth: index < accounts.length - 1 ? 0.5 : 0,
              }}
            >
              <Text variant="text16Regular" color={isPicked ? 'primary' : 'title'}>
                {account.AccountNumber}
                <Text
                  variant="text16Light"
                  fontWeight="normal"
                >{` - ${account.AccountType ?? ''}`}</Text>
              </Text>
            </Pressable>
          );
        })}
      </Box>
    </AlertModal>
  );
}
