/*
 * Lays out one fund: name and category with the buy button, then the riskometer, then three
 * returns and the rating. It holds no state of its own; whether the fund is in the cart or on its
 * way there comes from the list, and presses go back to it. The name and the buy button are
 * neighbours, not nested, so that buying doesn't open the fund as well.
 */
import { type ComponentProps, memo } from 'react';
import { Pressable } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { shownReturn } from '../../core/fundLists';
import type { SchemeRecord } from '../../core/records';
import { Box, Card, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { StarIcon, SvgIcons } from '../../kit/icons';
import { RiskometerGauge } from '../../kit/RiskometerGauge';
import { FactText } from '../../ordering/LineFacts';
import { BuyButton } from './BuyButton';

/**
 * The card is memoised on these props. It renders again when one of them is a different value or
 * object, so the list should pass handlers that keep their identity.
 */
interface SchemeCardProps {
  item: SchemeRecord;
  addedToCart: boolean;
  /** What a purchase of it asks is on its way. */
  loading: boolean;
  /**
   * The handlers take the fund as an argument, which lets one function serve all the cards instead
   * of a closure for each.
   */
  onSelectFund: (item: SchemeRecord) => void;
  onCartPress: (item: SchemeRecord) => void;
  onExplainRisk: () => void;
}

/** A fund in a list. Its name leads to its facts. */
export const SchemeCard = memo(function SchemeCard({
  item,
  addedToCart,
  loading,
  onSelectFund,
  onCartPress,
  onExplainRisk,
}: SchemeCardProps) {
  // A rating that is missing, zero or not a number shows as '-' without a star, since Number makes
  // 0 or NaN of it. A rating of 4 shows '4' and the star.
  const { SCM_SCHEME_NAME: name, Riskometer: risk, ValueResearchRating: rating } = item;
  return (
    <Card variant="marivelSip" role="group" aria-label={name} style={card}>
      <Box flexDirection="row" gap="s">
        <Pressable
          role="link"
          onPress={() => onSelectFund(item)}
          style={{ flex: 1, minHeight: 44 }}
        >
          <Text variant="text14Bold" color="title">
            {name}
          </Text>
          <Text variant="smallLight" marginTop="xs">
            {item.SchemeCategory}
          </Text>
        </Pressable>
        <BuyButton
          fund={name}
          addedToCart={addedToCart}
          loading={loading}
          onPress={() => onCartPress(item)}
        />
      </Box>
      <Box flexDirection="row" alignItems="center" style={{ marginVertical: -4 }}>
        <RiskometerGauge risk={risk} />
        <IconButton name="About the riskometer" onPress={onExplainRisk}>
          <SvgXml xml={SvgIcons.infoIcon} width={16} height={16} />
        </IconButton>
        <Text variant="cardHeader">{risk}</Text>
      </Box>
      <Box
        flexDirection="row"
        justifyContent="space-between"
        paddingTop="s"
        borderTopWidth={0.5}
        borderColor="border"
      >
        <Figure value={shownReturn(item.SCHEME_RETURNS_1_YEAR)} label="Return (1 Yr.)" />
        <Figure value={shownReturn(item.SCHEME_RETURNS_3_YEAR)} label="Return (3 Yr.)" />
        <Figure value={shownReturn(item.SCHEME_RETURNS_5_YEAR)} label="Return (5 Yr.)" />
        <Figure
          value={Number(rating) ? String(rating) : '-'}
          label="Ratings"
          sign={Number(rating) ? <StarIcon value={rating} width={12} /> : undefined}
        />
      </Box>
    </Card>
  );
});

/**
 * The variant stands before the spread, so a figure that brings its own would override it.
 */
const Figure = (figure: ComponentProps<typeof FactText>) => (
  <Box>
    <FactText variant="text14Bold" {...figure} />
  </Box>
);

/**
 * This is also the space under the last card, as the list itself has no padding at the bottom.
 */
const card = { marginBottom: 12 };
