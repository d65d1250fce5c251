import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useKnown } from '../../../common/bankCopy';
import { useStores } from '../../core/stores/StoreContext';
import { translate } from '../../core/texts';
import { ErrorBlock, palette, SectionHeading, Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { SuggestionStrip } from './SuggestionCard';

/** The services that the bank suggests, side by side. */
export const ServiceRecommendation = observer(function ServiceRecommendation({
  style,
}: {
  style?: StyleProp<ViewStyle>;
}) {
  const { serviceStore } = useStores();
  const { report } = useReport('ServiceRecommendation');
  const { numOfRecomendations, services } = getSnapshot(serviceStore.service);

  const isLoading = useKnown(serviceStore.bank).is === 'awaited';

  useEffect(() => {
    serviceStore.getService();
  }, [serviceStore]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a load has ended
  useEffect(() => {
    if (isLoading) return;
    for (const { actionText } of services ?? []) {
      const event = ['Service_Recommendation', 'Recommendation_View', actionText] as const;
      report(event, { withSegment: false });
    }
  }, [isLoading]);

  if (!services || !numOfRecomendations) {
    return serviceStore.error ? <ErrorBlock message={serviceStore.error} style={style} /> : null;
  }
  return (
    <View style={style}>
      {services.length > 0 && (
        <View style={styles.heading}>
          <SectionHeading
            title={translate('plentora.service.heading')}
            subtitle={translate('plentora.service.text')}
          />
          <View style={styles.badge}>
            <Text text={numOfRecomendations} style={styles.count} />
          </View>
        </View>
      )}
      <SuggestionStrip suggestions={services} size="big" />
    </View>
  );
});

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  badge: {
    minWidth: 30,
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: '#ffcea3',
    backgroundColor: palette.white,
  },
  count: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 13,
    lineHeight: 20,
    color: palette.darkRed,
  },
});
