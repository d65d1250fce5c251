import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { shownAmount } from '../../core/amounts';
import { isBranded } from '../../core/folios';
import { Box, Card, Text } from '../../kit/base';
import { FoldBar } from '../../kit/FoldBar';
import { CheckboxField } from '../../kit/forms';
import { FeaturedBadge } from '../../kit/frames';
import { HoldingValueItem } from '../../kit/HoldingValueItem';
import { LabelledTextInput } from '../../kit/LabelledTextInput';
import { useUnfolding } from '../../kit/useUnfolding';
import type { FolioAmountEntry } from './folioChoice';
import { quantitiesOf, shown } from './quantities';
import type { Folios } from './useFolios';

interface FolioCardProps {
  entry: FolioAmountEntry;
  folios: Folios;
}

/** A folio of a fund that is sold. An amount can be tried before the folio is ticked. */
export function SellFolioCard({ entry, folios }: FolioCardProps) {
  const { isOpen, unfold } = useUnfolding();
  const { isSelected } = entry;
  const { mode, least } = folios;
  const minimum = least[mode];
  return (
    <FolioCard
      entry={entry}
      isOpen={isOpen || isSelected}
      onTick={isTicked => {
        unfold(isTicked);
        folios.tick(entry, isTicked);
      }}
      onFold={folios.isAll || isSelected ? undefined : unfold}
    >
      {!folios.isAll && (
        <AmountField
          entry={entry}
          folios={folios}
          allLabel="Sell All"
          note={`Minimum Redemption ${mode}: ${minimum === undefined ? '' : shown(minimum)}`}
          fault={entry.isChecked ? folios.faultOf(entry) : undefined}
        />
      )}
    </FolioCard>
  );
}

/** A folio from which money is switched, or taken by a plan again and again. */
export function FolioAmountCard({
  entry,
  folios,
  allLabel,
  minimumOf = 'Transfer',
}: FolioCardProps & {
  /** Names the box for the whole folio; without it there is none. */
  allLabel?: string;
  minimumOf?: 'Transfer' | 'Redemption';
}) {
  const { isOpen, unfold } = useUnfolding();
  const { isSelected } = entry;
  const { mode, least } = folios;
  const fault = isSelected ? folios.faultOf(entry) : undefined;
  const quantity = mode === 'Units' ? 'Units' : 'Amt';
  return (
    <FolioCard
      entry={entry}
      isOpen={isOpen && isSelected}
      onTick={isTicked => {
        unfold(isTicked);
        folios.tick(entry, isTicked);
      }}
      onFold={folios.isAll || !isSelected ? undefined : unfold}
      hidden={fault}
    >
      {!folios.isAll && (
        <AmountField
          entry={entry}
          folios={folios}
          allLabel={allLabel}
          note={`Min. ${minimumOf} ${quantity} - ${least[mode] ?? ''}`}
          fault={fault}
          onFocus={() => folios.type(entry, '')}
        />
      )}
    </FolioCard>
  );
}

/** The frame of both: what the folio holds, its box, and what unfolds below. */
function FolioCard({
  entry: { folio, isSelected },
  isOpen,
  onTick,
  onFold,
  hidden,
  children,
}: {
  entry: FolioAmountEntry;
  isOpen: boolean;
  onTick: (isTicked: boolean) => void;
  /** Without it, the customer can't fold the card. */
  onFold?: (opens: boolean) => void;
  /** What is wrong with an amount that is folded away. */
  hidden?: string;
  children: ReactNode;
}) {
  const number = folio.FolioNo?.trim() ?? '';
  return (
    <Card variant="marivelSip" style={{ paddingHorizontal: 0, paddingVertical: 0 }}>
      <Box padding="sm" gap="sm">
        {isBranded(folio) && <FeaturedBadge label="MARIVEL SIP" />}
        <Box flexDirection="row" alignItems="center" gap="xs">
          <CheckboxField name={`Folio ${number}`} value={isSelected} onValueChange={onTick} />
          <HoldingValueItem label="Folio Number" value={number} />
          <HoldingValueItem
            label="Current Value"
            value={shown(quantitiesOf(folio, 'Amount').held)}
          />
          <HoldingValueItem label="Total Units" value={shown(quantitiesOf(folio, 'Units').held)} />
        </Box>
        {isOpen && children}
        {!isOpen && hidden && (
          <Text variant="smallLight" color="error">
            {hidden}
          </Text>
        )}
      </Box>
      {onFold && (
        <FoldBar name={`Amount of ${number}`} isOpen={isOpen} onPress={() => onFold(!isOpen)} />
      )}
    </Card>
  );
}

/** How much of a folio goes: typed, or all of it. */
function AmountField({
  entry,
  folios,
  allLabel,
  note,
  fault,
  onFocus,
}: FolioCardProps & {
  allLabel?: string;
  note: string;
  fault?: string;
  onFocus?: () => void;
}) {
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
