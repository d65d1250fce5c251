import { Text } from '../kit/base';
import { TickRow } from '../kit/TickRow';
import { useTerms } from '../navigation/outsidePages';

/** What every customer agrees to before an order. The terms open from it. */
export function InvestmentDeclaration({
  isTicked,
  onTick,
}: {
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}) {
  const { openTerms, termsSheet } = useTerms();
  return (
    <TickRow name="I agree with the Terms and Conditions" isTicked={isTicked} onTick={onTick}>
      <Text variant="smallLight">
        I have read and understood the terms and contents of key infomation memorandum and statement
        of additional information and I agree with the{' '}
        <Text
          role="link"
          variant="smallLight"
          color="primary"
          textDecorationLine="underline"
          onPress={openTerms}
        >
          Terms and Conditions
        </Text>{' '}
        mentioned here within and I understand that Mutual Funds Investments are subject to market
        risks.
      </Text>
      {termsSheet}
    </TickRow>
  );
}
