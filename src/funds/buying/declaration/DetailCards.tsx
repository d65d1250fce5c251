import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { BeneficialOwner } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { Box, Card, Text } from '../../kit/base';
import { FormFields } from '../../kit/FormFields';
import { Picture } from '../../kit/pictures/Picture';
import { useUnfolding } from '../../kit/useUnfolding';
import { ownerFields } from './owners';
import { type TaxCountry, taxCountryFields } from './taxCountries';

interface DetailCardProps<Entry> {
  entry: Entry;
  onChange: (entry: Entry) => void;
}

export function NriDetailsCard({ entry, onChange }: DetailCardProps<TaxCountry>) {
  const masters = useMfSelector(state => state.fatca.fatcaMaster);
  return (
    <FoldingCard title={`NRI Details ${entry.CountrySrNo}`}>
      <FormFields
        fields={taxCountryFields(masters)}
        values={entry}
        onChange={change => onChange({ ...entry, ...change })}
      />
    </FoldingCard>
  );
}

export function UboDetailsCard({ entry, onChange }: DetailCardProps<BeneficialOwner>) {
  const masters = useMfSelector(state => state.fatca.fatcaMaster);
  return (
    <FoldingCard title={`UBO Details ${entry.SrNo}`}>
      <FormFields
        fields={ownerFields(masters)}
        values={entry}
        onChange={change => onChange({ ...entry, ...change })}
      />
    </FoldingCard>
  );
}

/** A card that shows its title until it is opened. */
function FoldingCard({ title, children }: { title: string; children: ReactNode }) {
  const { isOpen, toggle } = useUnfolding();
  return (
    <Card variant="regular" style={{ marginBottom: 12 }}>
      <Pressable role="button" aria-expanded={isOpen} onPress={toggle} style={header}>
        <Text variant="cardHeaderLarge">{title}</Text>
        <Picture name={isOpen ? 'upArrow' : 'rightArrow'} width={14} height={14} />
      </Pressable>
      {isOpen && <Box marginTop="s">{children}</Box>}
    </Card>
  );
}

const header = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  marginVertical: -10,
} as const;
