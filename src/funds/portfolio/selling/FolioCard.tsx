import { useWindowDimensions } from 'react-native';
import { shownAmount } from '../../core/amounts';
import { quantitiesOf } from '../../core/folioQuantities';
import { isBranded } from '../../core/folios';
import { Box, Card, Text } from '../../kit/base';
import { FoldBar } from '../../kit/FoldBar';
import { CheckboxField } from '../../kit/forms';
import { FeaturedBadge } from '../../kit/frames';
import { HoldingValueItem } from '../../kit/HoldingValueItem';
import { LabelledTextInput } from '../../kit/LabelledTextInput';
import { useUnfolding } from '../../kit/useUnfolding';
import type { FolioAmountEntry } from './folioChoice';
import { shown } from './quantities';
import type { Folios } from './useFolios';

interface FolioCardProps {
  entry: FolioAmountEntry;
  folios: Folios;
}

/** A folio of a fund that is sold. An amount can be typed before the folio is ticked. */
export function SellFolioCard({ entry, folios }: FolioCardProps) {
  const { mode, least } = folios;
  const minimum = least[mode];
  return (
    <FolioCard
      entry={entry}
      folios={folios}
      canFold={!entry.isSelected}
      allLabel="Sell All"
      note={`Minimum Redemption ${mode}: ${minimum === undefined ? '' : shown(minimum)}`}
      fault={entry.isChecked ? folios.faultOf(entry) : undefined}
    />
  );
}

/** A folio from which money is switched, or taken by a plan again and again. */
export function FolioAmountCard({
  entry,
  folios,
  allLabel,
  minimumOf = 'Transfer',
}: FolioCardProps & { allLabel?: string; minimumOf?: 'Transfer' | 'Redemption' }) {
  const { mode, least } = folios;
  const quantity = mode === 'Units' ? 'Units' : 'Amt';
  return (
    <FolioCard
      entry={entry}
      folios={folios}
      canFold={entry.isSelected}
      allLabel={allLabel}
      note={`Min. ${minimumOf} ${quantity} - ${least[mode] ?? ''}`}
      fault={entry.isSelected ? folios.faultOf(entry) : undefined}
      onFocus={() => folios.type(entry, '')}
    />
  );
}

/** What the folio holds, its box, and what unfolds below: how much of it goes. */
function FolioCard({
  canFold,
  ...amount
}: AmountFieldProps & {
  /** Otherwise the card is open while the folio is ticked. */
  canFold: boolean;
}) {
  const { entry, folios, fault } = amount;
  const { folio, isSelected } = entry;
  const { isOpen: isUnfolded, unfold } = useUnfolding();
  const isOpen = canFold ? isUnfolded : isSelected;
  const number = folio.FolioNo?.trim() ?? '';

  function tick(isTicked: boolean) {
    unfold(isTicked);
    folios.tick(entry, isTicked);
  }

  return (
    <Card variant="marivelSip" style={{ paddingHorizontal: 0, paddingVertical: 0 }}>
      <Box padding="sm" gap="sm">
        {isBranded(folio) && <FeaturedBadge label="MARIVEL SIP" />}
        <Box flexDirection="row" alignItems="center" gap="xs">
          <CheckboxField name={`Folio ${number}`} value={isSelected} onValueChange={tick} />
          <HoldingValueItem label="Folio Number" value={number} />
          <HoldingValueItem
            label="Current Value"
            value={shown(quantitiesOf(folio, 'Amount').held)}
          />
          <HoldingValueItem label="Total Units" value={shown(quantitiesOf(folio, 'Units').held)} />
        </Box>
        {isOpen && !folios.isAll && <AmountField {...amount} />}
        {!isOpen && isSelected && fault && (
          <Text variant="smallLight" color="error">
            {fault}
          </Text>
        )}
      </Box>
      {canFold && !folios.isAll && (
        <FoldBar name={`Amount of ${number}`} isOpen={isOpen} onPress={() => unfold(!isOpen)} />
      )}
    </Card>
  );
}

interface AmountFieldProps extends FolioCardProps {
  /** Names the box for the whole folio; without it there is none. */
  allLabel?: string;
  note: string;
  fault?: string;
  onFocus?: () => void;
}

/** How much of a folio goes: typed, or all of it. */
function AmountField({ entry, folios, allLabel, note, fault, onFocus }: AmountFieldProps) {
  const { width } = useWindowDimensions();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="m"
      paddingTop="sm"
      borderTopWidth={0.5}
      borderColor="border"
    >
      <LabelledTextInput
        alignment="flex-start"
        containerStyle={{ flex: 1 }}
        width={width}
        textInputStyle={{ textAlign: 'left' }}
        topLabel={folios.mode}
        bottomLabel={note}
        errorText={fault}
        keyboardType="numeric"
        returnKeyType="done"
        editable={!entry.isSelectedAll}
        value={shownAmount(entry.amount)}
        onFocus={onFocus}
        onChangeText={text => folios.type(entry, text)}
      />
      {allLabel && (
        <AllBox
          label={allLabel}
          name={`${allLabel} of ${entry.folio.FolioNo}`}
          isTicked={entry.isSelectedAll}
          onTick={isTicked => folios.tickWhole(entry, isTicked)}
        />
      )}
    </Box>
  );
}

/** Takes everything, of one folio or of all. */
export const AllBox = ({
  label,
  name = label,
  isTicked,
  onTick,
}: {
  label: string;
  /** What a screen reader calls it. */
  name?: string;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <CheckboxField name={name} value={isTicked} onValueChange={onTick} />
    <Text variant="cardHeaderLarge" color="title">
      {label}
    </Text>
  </Box>
);
