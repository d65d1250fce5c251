import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { rentScreenNames } from '../../shell/rentAnalytics';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import type { RentScreenProps } from '../core/routes';
import { RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { Trouble } from '../kit/Trouble';

/** Says what has failed, and leads back to the dashboard. */
export function ErrorScreen({ route }: RentScreenProps<'Error'>) {
  const { open } = useRentNavigation();
  const { text: failure, mayBeDone } = route.params ?? {};
  const openDashboard = () => open('userDashboard');
  useScreenView(rentScreenNames.ERROR_SCREEN);

  return (
    <RentPage
      header={<RevampHeader title="Error" headerType="withHome" goHome={openDashboard} />}
      footer={
        mayBeDone ? (
          <Button icon="home" title="Back to Home" onPress={openDashboard} />
        ) : (
          <Button icon="refresh" title="Retry" onPress={openDashboard} />
        )
      }
    >
      <View style={styles.message}>
        <Trouble />
        <Text style={[text.title, styles.line]}>There was an issue</Text>
        <Text style={[text.body, styles.line]}>{failure}</Text>
        {!mayBeDone && <Text style={[text.muted, styles.line]}>Please Try Again</Text>}
      </View>
    </RentPage>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12, paddingTop: 72, paddingHorizontal: 24 },
  line: { textAlign: 'center' },
});
