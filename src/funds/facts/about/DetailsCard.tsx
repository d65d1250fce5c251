import type { ReactNode } from 'react';
import { SvgXml } from 'react-native-svg';
import type { FundCardData } from '../../core/fundCard';
import { Box, Card, Text } from '../../kit/base';
import { SvgIcons } from '../../kit/icons';
import { shortDay } from '../instants';
import { Term } from './Term';

/** Nothing and 0 are told in the same way. */
const orDash = (value: string | number | undefined) =>
  Number(value) === 0 ? '-' : String(value ?? '-');

/** Who manages the fund, and the terms for its investors. */
export function DetailsCard(details: NonNullable<FundCardData['fundDetails']>) {
  const { fundManager, fundCategory = '', indexName = '', inceptionPriceDate: start } = details;
  return (
    <Card variant="small">
      <Box flexDirection="row" alignItems="center" gap="s" marginBottom="sm">
        <SvgXml xml={SvgIcons.managerProfile} />
        <Box flex={1}>
          <Text variant="text16Bold" color="title">
            {fundManager}
          </Text>
          <Text variant="smallLight">{`${fundCategory} | ${indexName}`}</Text>
        </Box>
      </Box>
      <Box flexDirection="row" gap="s">
        <Column>
          <Detail value={start ? shortDay(start) : '-'} label="Inception" />
          <Detail value={orDash(details.minInvestmentAmountSIP)} label="Min Investment - SIP" />
          <Detail value={details.exitRemarks || 'Nil'} label={<Term name="Exit Load" />} />
        </Column>
        <Column>
          <Detail
            value={orDash(details.minInvestmentAmountLumpSum)}
            label="Min Investment - Lumpsum"
          />
          <Detail value={orDash(details.lockinPeriod)} label="Lock-in Period" />
          <Detail
            value={details.redemptionDays === undefined ? '-' : `${details.redemptionDays} days`}
            label="Redemption Period"
          />
        </Column>
      </Box>
    </Card>
  );
}

const Column = ({ children }: { children: ReactNode }) => (
  <Box flex={1} gap="sm">
    {children}
  </Box>
);

const Detail = ({ value, label }: { value: string; label: ReactNode }) => (
  <Box>
    <Text variant="cardHeaderLarge" color="title">
      {value}
    </Text>
    {typeof label === 'string' ? <Text variant="cardHeader">{label}</Text> : label}
  </Box>
);
