import { Pressable, useWindowDimensions } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Box, Text, useMfTheme } from '../../kit/base';
import { SvgIcons } from '../../kit/icons';
import { useWaysToFunds, type WayToFunds } from '../waysToFunds';
import { CardStrip } from './CardStrip';

interface FundOffer extends WayToFunds {
  kind: string;
  headline: string;
  description: string;
}

const offers: FundOffer[] = [
  {
    kind: 'New Fund Offer',
    headline: 'New Promising Funds ',
    description: 'Check new and exciting investment\nopportunities',
    title: 'NFO',
    route: 'NFO',
  },
  {
    kind: 'Debt Funds',
    headline: 'Fixed Income Funds',
    description: 'Check out safe and stable income schemas',
    title: 'Debt',
    funds: { fundType: 'Debt', eventCategory: 'MF_debt_funds' },
  },
];

/** What the bank would like to be seen at the moment. */
export function FundOfferBanners() {
  const openWay = useWaysToFunds();
  const { colors, borderRadii } = useMfTheme();
  const width = useWindowDimensions().width * 0.84;
  return (
    <CardStrip>
      {offers.map(offer => (
        <Pressable
          key={offer.kind}
          role="button"
          onPress={() => openWay(offer)}
          style={[
            banner,
            { width, borderRadius: borderRadii.lm, backgroundColor: colors.btnBackgroundViewAll },
          ]}
        >
          <SvgXml xml={SvgIcons.megaPhoneIcon} />
          <Box flex={1} gap={2}>
            <Text variant="cardHeader" color="bannerTitle">
              {offer.kind}
            </Text>
            <Text variant="marketNewsHeader" color="bannerTitle">
              {offer.headline}
            </Text>
            <Text variant="smallLight" color="bannerText">
              {offer.description}
            </Text>
          </Box>
        </Pressable>
      ))}
    </CardStrip>
  );
}

const banner = { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 } as const;
