/*
 * Gives two fixed legal texts, the distributor's disclaimer and the consent to calls, the same
 * small centred look through Note, so a change of style there reaches both.
 */
import { Text } from '../../kit/base';

const Note = ({ text }: { text: string }) => (
  <Text variant="text12Bold" color="text" textAlign="center" lineHeight={17}>
    {text}
  </Text>
);

export const DistributorDisclaimer = () => (
  <Note text="Qorvi Bank is an AMFI Registered Mutual Fund distributor. Mutual Fund investments are subject to market risk. Read all scheme related documents carefully." />
);

export const CallConsentNote = () => (
  <Note text="I authorise Qorvi Bank and its representatives to call or SMS for assistance in Mutual Fund investment. The above consent will override any registration for DNC/NDNC (if applicable)." />
);
