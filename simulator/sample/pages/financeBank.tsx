import '../../host/fonts.css';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Profile } from '../../../src/finance/analysis/home/Profile';
import { getAuthToken } from '../../../src/finance/core/gateway/accessToken';
import { useStores } from '../../../src/finance/core/stores/StoreContext';
import {
  Button,
  cardLook,
  Header,
  Loader,
  palette,
  RemotePicture,
  Screen,
  Text,
  typography,
} from '../../../src/finance/kit';
import { FinancePage } from '../financePage';

/**
 * What the bank sends of a customer when several loads start at once, with its pictures. The profile card
 * stands on no screen of the program.
 */
const Bank = observer(function Bank() {
  const { spendingStore, serviceStore, CategoryList } = useStores();
  const { spending } = spendingStore.spending;
  const { categories } = CategoryList.budgetStep2;
  const [hasToken, setHasToken] = useState(false);

  useEffect(() => {
    const { session } = spendingStore.environment;
    getAuthToken(session).then(() => {
      spendingStore.getSpending();
      serviceStore.getService();
      CategoryList.getDataFromApi();
      setHasToken(true);
    });
  }, [spendingStore, serviceStore, CategoryList]);

  return (
    <Screen
      preset="scroll"
      wallpaper="medium"
      backgroundColor={palette.offWhite}
      style={styles.page}
    >
      <Header headerText="From the bank" titleStyle={styles.light} />
      {hasToken && <Profile />}
      <View style={styles.card}>
        <Text preset="header" text="This month" />
        <Figure name="Inflows" amount={spending?.incomeAmountText} />
        <Figure name="Outflows" amount={spending?.expenseAmountText} />
        {spendingStore.error !== '' && <Text text={spendingStore.error} style={styles.error} />}
      </View>
      <View style={styles.card}>
        <Text preset="header" text="Categories" />
        {!categories && <Loader />}
        <View style={styles.row}>
          {categories?.map(({ catName, iconUrl, color }, index) => (
            <View
              key={catName}
              style={[styles.chip, index === 0 && { backgroundColor: color ?? undefined }]}
            >
              <RemotePicture
                url={iconUrl ?? undefined}
                style={[styles.chipIcon, index > 0 && { tintColor: '#ff880e' }]}
              />
              <Text text={catName} style={index === 0 ? styles.light : undefined} />
            </View>
          ))}
        </View>
      </View>
      <View style={styles.card}>
        <Text preset="header" text="Service recommendations" />
        {serviceStore.service.services?.map(({ actionText, benefitText, button, imageUrl }) => (
          <View key={actionText} style={styles.service}>
            <RemotePicture url={imageUrl} style={styles.picture} />
            <View style={styles.words}>
              <Text text={actionText} style={styles.strong} />
              <Text preset="fieldLabel" text={benefitText} />
              <Button text={button?.text} style={styles.button} />
            </View>
          </View>
        ))}
      </View>
    </Screen>
  );
});

function Figure({ name, amount }: { name: string; amount?: string }) {
  return (
    <View style={styles.figure}>
      <Text text={name} />
      <Text text={amount && `₹ ${amount}`} style={styles.strong} />
    </View>
  );
}

export default function FinanceBankPage() {
  return <FinancePage Page={Bank} />;
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  light: { color: palette.white },
  card: { ...cardLook, gap: 12 },
  figure: { flexDirection: 'row', justifyContent: 'space-between' },
  strong: { fontFamily: typography.MulishBold },
  error: { color: palette.error },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    paddingRight: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: palette.lightOrange,
  },
  chipIcon: { width: 22, height: 22 },
  service: { flexDirection: 'row', gap: 12 },
  picture: { width: 112, height: 70, borderRadius: 8, overflow: 'hidden' },
  words: { flex: 1, gap: 4 },
  button: { alignSelf: 'flex-start', marginTop: 4 },
});
