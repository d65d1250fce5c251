import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { phoneAlert } from '../../common/phoneAlert';
import { Text } from '../../common/Text';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { GradientHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { signIn } from './authentication';
import { leaveToHost, startSessionTimer } from './keeper';
import type { RentScreenProps } from './routes';
import { rentSession } from './session';
import { rentColors } from './theme';

/**
 * Signs the customer in and gives way to the first real screen, so that nothing leads back here. He can leave
 * meanwhile.
 */
export function Landing({ navigation }: RentScreenProps<'Landing'>) {
  useEffect(() => {
    let gone = false;
    HostNativeLibrary.hideSplashScreen('hideSplashScreen Test');
    startSessionTimer();
    signIn()
      .catch(error => void console.error(error))
      .then(firstScreen => {
        if (gone || rentSession.isOver) return;
        if (firstScreen) navigation.replace(firstScreen);
        else tellFailure();
      });
    return () => {
      gone = true;
    };
  }, [navigation]);

  return (
    <RentPage ownScroll header={<GradientHeader title="" onBackPress={leaveToHost} />}>
      <View style={styles.wait}>
        <ActivityIndicator size="large" color={rentColors.primary} />
        <Text style={styles.text}>Loading... please wait...</Text>
      </View>
    </RentPage>
  );
}

function tellFailure() {
  phoneAlert('Failure', 'Please try after sometime.', [{ text: 'Ok', onPress: leaveToHost }]);
}

const styles = StyleSheet.create({
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 16, fontSize: 15, color: rentColors.ink },
});
