import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { IconButton } from '../../shell/kit/Button';
import { colors, text } from '../../shell/kit/look';
import { Sheet } from '../../shell/kit/Sheet';
import { backToHarlune } from '../../shell/sessionTimers';
import { gotoNewRide } from '../core/journey';
import type { CabNavigation } from '../core/routes';
import { useCabDispatch } from '../core/store';
import { launchDezUzuderuWebView } from '../support/support';

/** Opens the list of what else the customer can do. */
export function HomeMenu() {
  const navigation = useNavigation<CabNavigation>();
  const dispatch = useCabDispatch();
  const [isOpen, setIsOpen] = useState(false);

  const entries: [IconName, string, () => void][] = [
    ['history', 'My Rides', () => navigation.navigate('MyRides')],
    ['star', 'RateRide', () => navigation.navigate('RateRide')],
    ['plus', 'New Ride', () => dispatch(gotoNewRide())],
    ['help', 'Support', launchDezUzuderuWebView],
    ['leave', 'Exit', backToHarlune],
  ];

  return (
    <>
      <IconButton icon="more" name="Menu" onPress={() => setIsOpen(true)} />
      <Sheet
        title="Menu"
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onBackdropPress={() => setIsOpen(false)}
      >
        {entries.map(([icon, title, open]) => (
          <Pressable
            key={title}
            accessibilityRole="button"
            style={styles.entry}
            onPress={() => {
              setIsOpen(false);
              open();
            }}
          >
            <Icon name={icon} color={colors.muted} />
            <Text style={text.strong}>{title}</Text>
          </Pressable>
        ))}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
});
