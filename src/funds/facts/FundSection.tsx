import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import type { FundCardData, FundCardWidget } from '../core/fundCard';
import { fetchFundCardDetails } from '../core/services/fundCard';
import { useBank } from '../core/useBank';
import { Box, Card, Text, useMfTheme } from '../kit/base';
import { MissingPart } from '../kit/status';

interface FundSectionProps {
  amfiCode: string;
  title: string;
  /** What it needs to know of the fund; it loads this by itself. */
  widgets: FundCardWidget[];
  /** Stands at the right of the title. */
  choice?: (card: FundCardData) => ReactNode;
  intro?: ReactNode;
  /** Keeps room with a spinner while it loads. */
  withSpinner?: boolean;
  /** What it shows, or nothing when that isn't known. */
  children: (card: FundCardData) => ReactNode;
  outro?: string;
}

/** A section of the facts of a fund. One that can't be loaded leaves the others as they are. */
export function FundSection({ amfiCode, widgets, ...props }: FundSectionProps) {
  const { ask } = useBank();
  const { colors } = useMfTheme();
  const [card, setCard] = useState<FundCardData>();
  const [isLost, setIsLost] = useState(false);

  async function load() {
    setIsLost(false);
    const answer = await ask(fetchFundCardDetails({ amfiCode, widgets }));
    if (answer.ended === 'unknown') setIsLost(true);
    else setCard(answer.ended === 'done' ? answer.result : {});
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when its tab is first opened
  useEffect(() => void load(), []);

  return (
    <Card role="region" aria-label={props.title} variant="small" style={{ gap: 10 }}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xs">
        <Text role="heading" variant="text16Bold" color="title" flexGrow={1}>
          {props.title}
        </Text>
        {card && props.choice?.(card)}
      </Box>
      {typeof props.intro === 'string' ? (
        <Text variant="smallLight">{props.intro}</Text>
      ) : (
        props.intro
      )}
      {card ? props.children(card) || <NoData /> : null}
      {isLost && <MissingPart message="This could not be loaded." onRetry={load} />}
      {!card && !isLost && props.withSpinner && (
        <Box height={420} justifyContent="center">
          <ActivityIndicator color={colors.primary} />
        </Box>
      )}
      {props.outro && <Text variant="smallLight">{props.outro}</Text>}
    </Card>
  );
}

export const NoData = () => (
  <Text variant="cardHeaderLarge" textAlign="center" paddingVertical="m">
    No Data Available
  </Text>
);
