import { useEffect } from 'react';
import { triggerAPIGTMEvent } from '../../core/analytics';
import { Button } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import type { MfImageName } from '../../kit/pictures/mfImages';
import { Picture } from '../../kit/pictures/Picture';
import { LandingHeader } from '../../navigation/LandingHeader';
import type { FundScreenProps } from '../../navigation/routes';

const steps: { picture: MfImageName; title: string; explanation: string }[] = [
  {
    picture: 'MSip_Banner1',
    title: 'Invest today, enjoy a monthly income tomorrow*',
    explanation: 'Regular cash flows follow once your SIP tenure is complete.',
  },
  {
    picture: 'MSip_Banner2',
    title: 'Choose monthly investment amount',
    explanation: 'Invest in equity funds that strive towards growth',
  },
  {
    picture: 'MSip_Banner3',
    title: 'Select one of the 4 proposed tenures',
    explanation:
      'The longer you stay invested, the more you will be rewarded. Get upto 3x income on invested amount.',
  },
  {
    picture: 'MSip_Banner4',
    title: 'We create a safe base for you',
    explanation:
      'Post tenure, the accumulated money will be transferred to a fund striving towards stable returns.',
  },
  {
    picture: 'MSip_Banner5',
    title: 'Your rewards start getting to you',
    explanation:
      'A monthly income will be initiated to your savings account from this fund till the year 2099 or till the units last, whichever is earlier.',
  },
];

/** Explains the branded SIP, which pays a monthly income after its tenure. */
export function MarivelSipScreen({ navigation }: FundScreenProps<'MarivelSip'>) {
  useEffect(() => triggerAPIGTMEvent('marivel_sip_landing_page'), []);

  return (
    <ScreenContainer
      header={<LandingHeader name="Marivel SIP" onPressLeftIcon={navigation.goBack} />}
      innerBodystyle={{ paddingHorizontal: 20, paddingBottom: 20, gap: 20 }}
      footer={
        <Box paddingHorizontal="m" paddingVertical={12} borderTopWidth={0.5} borderColor="border">
          <Button
            marivelSip
            label="START INVESTING NOW"
            onPress={() => navigation.navigate('MarivelSipInvestment')}
          />
          <Text variant="xs" color="primary" textAlign="center" marginTop="s">
            *By clicking on Start Investing Now tab, you authorise Qorvi Bank and its
            representatives to contact you with reference to your Mutual Fund investments
          </Text>
        </Box>
      }
    >
      {steps.map(({ picture, title, explanation }) => (
        <Box key={title}>
          <Card variant="marivelSip" style={row}>
            <Picture name={picture} width={60} height={60} />
            <Text variant="text14Bold" fontSize={16} color="primary" flex={1}>
              {title}
            </Text>
          </Card>
          <Text variant="valueText" marginTop="s" marginHorizontal="xs">
            {explanation}
          </Text>
        </Box>
      ))}
    </ScreenContainer>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;
