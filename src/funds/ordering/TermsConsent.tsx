import { Text } from '../kit/base';
import { TickRow } from '../kit/TickRow';
import { useTerms } from '../navigation/outsidePages';

/** Something to agree to by a tick. The terms open from the link in its middle. */
export function TermsConsent({
  before,
  link,
  after,
  isTicked,
  onTick,
}: {
  before: string;
  link: string;
  after: string;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}) {
  const { openTerms, termsSheet } = useTerms();
  return (
    <TickRow name={`I agree with the ${link}`} isTicked={isTicked} onTick={onTick}>
      <Text variant="smallLight">
        {`${before} `}
        <Text
          role="link"
          variant="smallLight"
          color="primary"
          textDecorationLine="underline"
          onPress={openTerms}
        >
          {link}
        </Text>
        {` ${after}`}
      </Text>
      {termsSheet}
    </TickRow>
  );
}
