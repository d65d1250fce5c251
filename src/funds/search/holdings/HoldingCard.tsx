/*
 * Shows one scheme of the portfolio: name, rating and three amounts at all times, and four details
 * while the bar at the foot has it unfolded. The menu beside the name passes its choice straight
 * to onActionClick. The card is wrapped in memo and renders anew only when a prop or its own state
 * changes.
 */
import { memo } from 'react';
import { formatOneDecimal, formatTwoDecimals } from '../../core/amounts';
import { isBranded } from '../../core/folios';
import type { PortfolioHolding } from '../../core/records';
import { Box, Card, Text } from '../../kit/base';
import { FoldBar } from '../../kit/FoldBar';
import { FeaturedBadge } from '../../kit/frames';
import { HoldingValueItem } from '../../kit/HoldingValueItem';
import { StarIcon } from '../../kit/icons';
import { useUnfolding } from '../../kit/useUnfolding';
import { HoldingActionMenu, type OnHoldingAction } from './HoldingActionMenu';

/** A scheme of the portfolio: what it is worth, and what can be done with it. */
export const HoldingCard = memo(function HoldingCard({
  item,
  onActionClick,
  onMultipleFolioClick,
}: {
  item: PortfolioHolding;
  /**
   * Both callbacks should stay the same function between renders, or memo has no effect and every
   * card on the list renders with the screen. MyMFScreen wraps them in useSteady for this.
   */
  onActionClick: OnHoldingAction;
  onMultipleFolioClick: (holding: PortfolioHolding) => void;
}) {
  const { isOpen, toggle } = useUnfolding();
  // Without a rating the text shows a dash and the star is left out. The Boolean around it in the
  // markup matters: an empty text or a 0 would otherwise be rendered itself, and React Native does
  // not allow bare text outside a Text.
  const { ValueResearchRating: rating, AbsoluteReturn, FolioData: folios } = item;
  // With two folios the details say Multiple and a press opens the breakup; with one they show its
  // number and take no press; with none the value is empty.
  const hasSeveralFolios = folios.length > 1;
  // An absolute return of 0 is still formatted, as only undefined leaves the value blank and so
  // avoids a lone per cent sign.
  return (
    <Card variant="marivelSip" style={card}>
      <Box padding="sm" paddingBottom="null">
        {folios.some(isBranded) && <FeaturedBadge label="MARIVEL SIP" />}
        <Box flexDirection="row" style={{ marginRight: -15, marginTop: -4 }}>
          <Box flex={1} paddingTop={4}>
            <Text role="heading" variant="text16Regular" color="title">
              {item.SchemeName}
            </Text>
            <Box flexDirection="row" alignItems="center" flexWrap="wrap" marginTop="xs">
              <Text variant="smallLight">{`${item.Category ?? ''}  |  Value Research: ${rating || '-'} `}</Text>
              {Boolean(rating) && <StarIcon width={12} value={rating} />}
            </Box>
          </Box>
          <HoldingActionMenu item={item} onItemClick={onActionClick} />
        </Box>
        <Box flexDirection="row" marginVertical="s">
          <HoldingValueItem label="Current Value" value={formatOneDecimal(item.CurrentValue)} />
          <HoldingValueItem
            label="Invested Value"
            value={formatOneDecimal(item.InvestmentAmount)}
          />
          <HoldingValueItem
            label="Gain/Loss (XIRR)"
            value={formatOneDecimal(item.GainLoss)}
            change={item.AnnualisedReturn}
          />
        </Box>
        {isOpen && (
          <Box flexDirection="row" marginBottom="s">
            <HoldingValueItem
              lightValue
              label={'Current\nUnits'}
              value={formatTwoDecimals(item.CurrentUnits)}
            />
            <HoldingValueItem
              lightValue
              label={'Latest\nNAV'}
              value={formatTwoDecimals(item.LatestNAV)}
            />
            <HoldingValueItem
              lightValue
              label={'Absolute\nReturn'}
              value={AbsoluteReturn === undefined ? '' : `${formatTwoDecimals(AbsoluteReturn)}%`}
            />
            <HoldingValueItem
              lightValue
              label={'Folio\nNumber'}
              value={hasSeveralFolios ? 'Multiple' : (folios[0]?.FolioNo ?? '')}
              onMultipleFolioClick={hasSeveralFolios ? () => onMultipleFolioClick(item) : undefined}
            />
          </Box>
        )}
      </Box>
      <FoldBar name={`Details of ${item.SchemeName}`} isOpen={isOpen} onPress={toggle} />
    </Card>
  );
});

/**
 * The padding sits on the inner box instead, so that the fold bar can reach the edges of the card.
 */
const card = { paddingVertical: 0, paddingHorizontal: 0 } as const;
