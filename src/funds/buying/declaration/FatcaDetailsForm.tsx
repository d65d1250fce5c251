import { useEffect, useState } from 'react';
import { useKnown } from '../../../common/bankCopy';
import { fatcaLists } from '../../core/services/fatca';
import { useMfSelector } from '../../core/store/store';
import { Text } from '../../kit/base';
import { FormFields } from '../../kit/FormFields';
import { FormSheet } from '../../kit/FormSheet';
import type { FormField } from '../../kit/formTable';
import { MissingPart } from '../../kit/status';
import { TickRow } from '../../kit/TickRow';
import { InvestmentDeclaration } from '../../ordering/InvestmentDeclaration';
import { NriDetailsCard, UboDetailsCard } from './DetailCards';
import { type Asked, type HolderAnswers, resized } from './holderAnswers';
import { entityField, hasPerson, holderFields, isDeclared, personFields } from './holderFields';
import { MOST_OWNERS, newOwner } from './owners';
import { newTaxCountry } from './taxCountries';

interface FatcaDetailsFormProps {
  isVisible: boolean;
  /** Which holder it is about. */
  label: string;
  asked: Asked;
  start: HolderAnswers;
  onDone: (answers: HolderAnswers) => void;
  onClose: () => void;
}

/** The tax declaration of one holder. */
export function FatcaDetailsForm({ label, asked, start, onDone, ...frame }: FatcaDetailsFormProps) {
  const masters = useMfSelector(state => state.fatca.fatcaMaster);
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  const [answers, setAnswers] = useState(start);
  const [isResident, setIsResident] = useState(true);
  const [isAgreed, setIsAgreed] = useState(true);
  const isForMinor = clientType === 'On Behalf of Minor';
  const { countries, owners } = answers;

  const change = (change: Partial<HolderAnswers>) => setAnswers(all => ({ ...all, ...change }));
  const form = { values: answers, onChange: change };
  const sheet = {
    ...frame,
    title: `Fatca: ${label}`,
    isComplete: isResident && isAgreed && isDeclared(answers, asked, masters),
    onDone: () => onDone(answers),
  };

  if (masters.CountryOfBirthMaster.length === 0) {
    return (
      <FormSheet {...sheet}>
        <MissingLists />
      </FormSheet>
    );
  }
  return (
    <FormSheet {...sheet}>
      <Text role="heading" variant="text14Bold">
        ADD DETAILS
      </Text>
      {isForMinor && (
        <Text variant="cardHeaderLarge" marginTop="s">
          Please update FATCA details of Guardian
        </Text>
      )}
      {!asked.isPrimary && !hasPerson(answers, asked) && (
        <Text variant="cardHeaderLarge" color="error" marginTop="s">
          Please complete the details of the 1st Account Holder first.
        </Text>
      )}
      <TickRow name="FATCA/CRS" isTicked={isResident} onTick={setIsResident}>
        <Text variant="smallLight">{clientType === 'NRI' ? NON_RESIDENT : RESIDENT}</Text>
      </TickRow>
      <FormFields fields={[nameField(isForMinor)]} {...form} />
      {asked.isPrimary && !asked.isKyc && <FormFields fields={personFields} {...form} />}
      <FormFields fields={holderFields(masters)} {...form} />
      {asked.isNri && (
        <>
          <CountField
            label="No of NRI Countries"
            most={4}
            count={countries.length}
            onChange={count => change({ countries: resized(countries, count, newTaxCountry) })}
          />
          {countries.map(country => (
            <NriDetailsCard
              key={country.CountrySrNo}
              entry={country}
              onChange={entry => change({ countries: replaced(countries, country, entry) })}
            />
          ))}
        </>
      )}
      {asked.isHuf && (
        <>
          <Text variant="smallLight" marginVertical="s">
            {OWNERSHIP}
          </Text>
          <FormFields fields={[entityField(masters)]} {...form} />
          <CountField
            label="No of UBOs"
            most={MOST_OWNERS}
            count={owners.length}
            onChange={count => change({ owners: resized(owners, count, newOwner) })}
          />
          {owners.map(owner => (
            <UboDetailsCard
              key={String(owner.SrNo)}
              entry={owner}
              onChange={entry => change({ owners: replaced(owners, owner, entry) })}
            />
          ))}
        </>
      )}
      <InvestmentDeclaration isTicked={isAgreed} onTick={setIsAgreed} />
    </FormSheet>
  );
}

/** The bank's lists of countries, occupations and the like, without which nothing can be declared. */
function MissingLists() {
  const { is } = useKnown(fatcaLists);
  useEffect(() => void fatcaLists.need(), []);
  return (
    <MissingPart
      isAwaited={is === 'awaited'}
      message="The choices for this form could not be loaded."
      onRetry={() => fatcaLists.load()}
    />
  );
}

const NON_RESIDENT =
  'As per Foreign Account Tax Compliance Act (FATCA) and Common Reporting Standards (CRS) under the Central Board of Direct Taxes (CBDT) rules, it is mandatory to submit the FATCA/CRS details';
const RESIDENT =
  'As per FATCA regulations, account holder is a resident and currently lives in India';
const OWNERSHIP =
  'As per SEBI circular CIR/MIRSD/2/2013 of January 24, 2013, investors other than individuals must give their beneficial owners: the natural persons who control more than 15% of the property, capital or profits of the juridical person.';

const replaced = <Entry,>(entries: Entry[], former: Entry, next: Entry) =>
  entries.map(one => (one === former ? next : one));

const nameField = (isForMinor: boolean): FormField<HolderAnswers> => ({
  kind: 'text',
  name: 'Name',
  label: isForMinor ? 'Guardian Name' : "Account Holder's Name",
  editable: false,
});

/** Chooses how many cards follow. */
function CountField({
  label,
  most,
  count,
  onChange,
}: {
  label: string;
  most: number;
  count: number;
  onChange: (count: number) => void;
}) {
  const choices = Array.from({ length: most }, (_, index) => ({
    value: index + 1,
    label: String(index + 1),
  }));
  return (
    <FormFields
      fields={[{ kind: 'list', name: 'count', label, choices }]}
      values={{ count }}
      onChange={change => onChange(change.count ?? 0)}
    />
  );
}
