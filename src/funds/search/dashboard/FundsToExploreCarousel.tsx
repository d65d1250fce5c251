import { useRef, useState } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { usePageWidth } from '../../../common/pageSides';
import type { SchemeRecord } from '../../core/records';
import { Box } from '../../kit/base';
import { DashboardFundCard, type FundBuying } from './DashboardFundCard';
import { SectionHeading } from './SectionHeading';

const DOTS = [0, 1, 2, 3, 4];
const GAP = 10;

/** The funds with the best five years, one beside the other. */
export function FundsToExploreCarousel({ data, ...buying }: FundBuying & { data: SchemeRecord[] }) {
  const page = usePageWidth();
  const strip = useRef<ScrollView>(null);
  const [shown, setShown] = useState(0);
  const visible = page - 90;
  const width = Math.min(Math.round(page / 1.5) + 25, visible);

  return (
    <Box>
      <SectionHeading title="Funds to Explore" note="Best 5yr return funds" />
      <ScrollView
        ref={strip}
        horizontal
        snapToInterval={width + GAP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setShown(Math.round(nativeEvent.contentOffset.x / (width + GAP)))
        }
        contentContainerStyle={{
          gap: GAP,
          paddingVertical: 8,
          paddingHorizontal: (visible - width) / 2,
        }}
        style={{ width: visible, alignSelf: 'center' }}
      >
        {data.map(fund => (
          <Box key={fund.SchemeCode} width={width}>
            <DashboardFundCard item={fund} {...buying} />
          </Box>
        ))}
      </ScrollView>
      <Box flexDirection="row" justifyContent="center">
        {DOTS.map(place => (
          <Pressable
            key={place}
            role="button"
            aria-label={`Fund ${place + 1}`}
            aria-selected={place === shown}
            onPress={() => strip.current?.scrollTo({ x: place * (width + GAP), animated: true })}
            style={dotRoom}
          >
            <Box
              height={8}
              width={place === shown ? 22 : 8}
              borderRadius="m"
              backgroundColor="primary"
              opacity={place === shown ? 1 : 0.35}
            />
          </Pressable>
        ))}
      </Box>
    </Box>
  );
}

const dotRoom = {
  minWidth: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
