import { useEffect } from 'react';
import { triggerLandingGTMEvent, triggerScreenGTMEvent } from '../../core/analytics';
import { Button } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import type { MfImageName } from '../../kit/pictures/mfImages';
import { Picture } from '../../kit/pictures/Picture';
import { LandingHeader } from '../../navigation/LandingHeader';
import type { FundScreenProps } from '../../navigation/routes';

const promises: { picture: MfImageName; title: string }[] = [
  { picture: 'TailorMadeFunds', title: 'Funds tailor-made for your Risk Profile' },
  { picture: 'CalculatedFunds', title: 'We calculate how much you should invest in the funds' },
  { picture: 'HandPickedFunds', title: 'Funds hand-picked by MF experts at Qorvi Bank' },
];

/** Says what the adviser does, and leads to what it suggests. */
export function RoboAdvisoryScreen({ navigation }: FundScreenProps<'RoboAdvisory'>) {
  useEffect(() => triggerLandingGTMEvent('advisory_investment_landing_page'), []);

  function viewSuggestions() {
    navigation.navigate('Suggestions');
    triggerScreenGTMEvent('MF_view_suggested_portfolio_CTA', {});
  }

  return (
    <ScreenContainer
      header={<LandingHeader name="Robo Advisory" onPressLeftIcon={navigation.goBack} />}
      innerBodystyle={{ paddingHorizontal: 20, paddingVertical: 12, gap: 16 }}
      footer={
        <Box padding="m">
          <Button marivelSip label="VIEW SUGGESTED PORTFOLIO" onPress={viewSuggestions} />
        </Box>
      }
    >
      {promises.map(({ picture, title }) => (
        <Card key={title} variant="marivelSip" style={row}>
          <Picture name={picture} width={72} height={72} />
          <Text variant="text18" flex={1}>
            {title}
          </Text>
        </Card>
      ))}
    </ScreenContainer>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: 16, borderRadius: 12 } as const;
