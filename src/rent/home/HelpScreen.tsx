import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenBackKey } from '../../common/navigation';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { rentScreenNames } from '../../shell/rentAnalytics';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { rentStore } from '../core/store';
import { rentColors } from '../core/theme';
import { GradientHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { type HelpTopic, helpTopics } from './helpTopics';
import type { HomeRoutes } from './routes';

/** How the rent feature works, for the side that was shown when help was asked for, or for both. */
export function HelpScreen() {
  const { params } = useRoute<RouteProp<HomeRoutes, 'HelperIndex'>>();
  const { back } = useRentNavigation();
  const [isTenant] = useState(() => rentStore.read().isTenant);
  const sides = params?.screen === 'LNT' ? [true, false] : [isTenant];
  useScreenView(rentScreenNames.HELPER_SECTION_PAGE);
  useScreenBackKey(back);

  return (
    <RentPage header={<GradientHeader title="Help" onBackPress={back} />}>
      {sides.map(side => (
        <View key={String(side)} style={styles.side}>
          <Text accessibilityRole="header" style={[text.heading, styles.heading]}>
            {side ? 'FOR TENANT' : 'FOR LANDLORD'}
          </Text>
          {helpTopics
            .filter(topic => topic.isTenant === side)
            .map(topic => (
              <HelperPage key={topic.heading} helper={topic} />
            ))}
        </View>
      ))}
    </RentPage>
  );
}

function HelperPage({ helper }: { helper: HelpTopic }) {
  const { heading, title, stepsArray, footer, dot } = helper;
  return (
    <Card style={styles.topic}>
      <Text style={[text.strong, styles.question]}>{heading}</Text>
      {title && <Text style={text.body}>{title}</Text>}
      {stepsArray.map(({ id, content }) => (
        <View key={id} style={styles.step}>
          {dot ? <View style={styles.dot} /> : <Text style={text.body}>{`${id}.  `}</Text>}
          <Text style={[text.body, styles.content]}>{content}</Text>
        </View>
      ))}
      {footer && <Text style={text.label}>{footer}</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  side: { gap: 12 },
  heading: { marginTop: 4, textDecorationLine: 'underline', color: rentColors.action },
  topic: { gap: 8 },
  question: { color: rentColors.action },
  step: { flexDirection: 'row', paddingLeft: 12 },
  dot: {
    width: 6,
    height: 6,
    marginTop: 7,
    marginRight: 10,
    borderRadius: 3,
    backgroundColor: rentColors.brand,
  },
  content: { flex: 1 },
});
