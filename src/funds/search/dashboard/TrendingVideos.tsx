/*
 * Draws the entries of trendingVideos as a strip of cards, and a press hands the video's address
 * to useOutsidePage. Thumbnail stacks the picture over a drawing, so the cards need no state for
 * loading or failure.
 */
import { Image, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Box, Text, useMfTheme } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import { useOutsidePage } from '../../navigation/outsidePages';
import { CardStrip } from './CardStrip';
import { SectionHeading } from './SectionHeading';
import { trendingVideos } from './videos';

/** Videos about investing. They play on the site that has them. */
export function TrendingVideos() {
  const openPage = useOutsidePage();
  // A card takes a little over half the window, so part of the next one can show. A window of 342
  // gives a width of 180 and, at 16:9, a thumbnail height of 101.
  const width = useWindowDimensions().width / 1.9;
  return (
    <Box>
      <SectionHeading title="What's Trending" />
      <CardStrip>
        {trendingVideos.map(({ title, blurb, address, picture }) => (
          <Pressable
            key={title}
            role="link"
            onPress={() => openPage(address)}
            style={{ width, gap: 6 }}
          >
            <Thumbnail uri={picture} height={Math.round((width * 9) / 16)} />
            <Text variant="text14Bold" color="title">
              {title}
            </Text>
            <Text variant="smallLight">{blurb}</Text>
          </Pressable>
        ))}
      </CardStrip>
    </Box>
  );
}

/** The video's own picture. Until it is there, and without one, a drawing shows. */
function Thumbnail({ uri, height }: { uri: string; height: number }) {
  const { borderRadii } = useMfTheme();
  // Later children lie over earlier ones: drawing, picture, play sign. The first two fill the box
  // absolutely and take no room in the layout, which leaves the play sign centred.
  return (
    <Box
      height={height}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      backgroundColor="primaryOpaque0_1"
      style={{ borderRadius: borderRadii.lm }}
    >
      <Picture name="marketNewsCard" height={height} style={StyleSheet.absoluteFill} />
      <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Box>
        <Picture name="play" width={40} height={40} />
      </Box>
    </Box>
  );
}
