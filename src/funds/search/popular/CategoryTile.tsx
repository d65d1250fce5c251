import { Pressable, useWindowDimensions } from 'react-native';
import { Box, Card, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import type { PopularCategory } from './popularCategories';

export function CategoryTile({
  item: { title, description, picture },
  onPress,
}: {
  item: PopularCategory;
  onPress: () => void;
}) {
  // On a narrow phone the longest word of a title needs some of the picture's room.
  const size = Math.min(90, useWindowDimensions().width * 0.21);
  return (
    <Pressable
      role="button"
      aria-label={title.replace('\n', ' ')}
      onPress={onPress}
      style={{ flexGrow: 1 }}
    >
      <Card variant="marivelSip" style={card}>
        <Box flexDirection="row" alignItems="center">
          <Picture name={picture} width={size} height={size} style={{ marginLeft: -4 }} />
          <Text variant="text14Bold" fontSize={13} color="title" flex={1}>
            {title}
          </Text>
        </Box>
        <Text variant="smallLight">{description}</Text>
      </Card>
    </Pressable>
  );
}

const card = { flexGrow: 1, padding: 6, paddingBottom: 10, gap: 6 } as const;
