import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { formatOneDecimal, formatTwoDecimals } from '../../core/amounts';
import type { PortfolioHolding } from '../../core/records';
import { Button } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { HoldingValueItem } from '../../kit/HoldingValueItem';
import { ErrorView } from '../../kit/status';
import { RoundSwitchButtons } from '../../kit/switches';
import type { RootNavigation } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { AllBox } from './FolioCard';
import type { Folios } from './useFolios';
import type { SaleButton, SaleRoad } from './useSaleRoad';

/** The page of every way out of a holding: what it is worth, what the customer chooses, and two buttons. */
export function SalePage({
  ref,
  title,
  holding,
  road,
  nowLabel,
  isReady,
  onPress,
  children,
}: {
  ref?: Ref<ScrollAreaHandle>;
  title: string;
  holding: PortfolioHolding;
  road: SaleRoad;
  /** Of the button that orders at once. */
  nowLabel: string;
  isReady: boolean;
  onPress: (button: SaleButton) => void;
  children: ReactNode;
}) {
  const navigation = useNavigation<RootNavigation>();
  const { hasFailed, isBusy, pressed } = road;
  return (
    <ScreenContainer
      ref={ref}
      ownScroll={hasFailed}
      isBusy={isBusy}
      innerBodystyle={{ paddingVertical: 12, gap: 16 }}
      header={<ScreenHeader navigation={navigation} name={title} leftIcon="back" />}
      footer={
        !hasFailed && (
          <Button
            multiple
            leftLabel="Add To Cart"
            leftDisabled={!isReady}
            leftLoading={isBusy && pressed === 'cart'}
            leftOnPress={() => onPress('cart')}
            label={nowLabel}
            disabled={!isReady}
            loading={isBusy && pressed === 'now'}
            onPress={() => onPress('now')}
          />
        )
      }
    >
      {hasFailed ? (
        <ErrorView />
      ) : (
        <>
          <HoldingValueCard
            name={holding.SchemeName}
            currentValue={holding.CurrentValue}
            currentNav={holding.LatestNAV}
            totalUnits={holding.CurrentUnits}
          />
          {children}
        </>
      )}
      {road.dialogs}
    </ScreenContainer>
  );
}

type Figure = string | number | undefined;

function HoldingValueCard({
  name,
  currentValue,
  currentNav,
  totalUnits,
}: {
  name?: string;
  currentValue: Figure;
  currentNav: Figure;
  totalUnits: Figure;
}) {
  return (
    <Box backgroundColor="primaryOpaque0_05" borderRadius="lm" padding="sm" gap="sm">
      <Text role="heading" variant="text16Regular" color="title" textAlign="center">
        {name}
      </Text>
      <Box flexDirection="row">
        <HoldingValueItem label="Current Value" value={formatOneDecimal(currentValue)} />
        <HoldingValueItem label="Current NAV" value={formatTwoDecimals(currentNav)} />
        <HoldingValueItem label="Total Units" value={formatTwoDecimals(totalUnits)} />
      </Box>
    </Box>
  );
}

const modes = [{ label: 'Amount' }, { label: 'Units' }] as const;

/** Above the cards: everything at once, and what a part is counted in. */
export function QuantityChoice({
  allLabel,
  folios,
  onCount = folios.countIn,
}: {
  allLabel: string;
  folios: Folios;
  onCount?: Folios['countIn'];
}) {
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <AllBox label={allLabel} isTicked={folios.isAll} onTick={folios.tickAll} />
      <RoundSwitchButtons
        buttonArray={[...modes]}
        selectedSwitchIndex={modes.findIndex(({ label }) => label === folios.mode)}
        onSelectSwitch={index => onCount(modes[index]?.label ?? 'Units')}
        disabled={folios.entries.some(({ isSelectedAll }) => isSelectedAll)}
      />
    </Box>
  );
}
