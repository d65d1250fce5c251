/*
 * Draws the note on where returns and ratings come from, with the Sort button below it. It knows
 * nothing of the orders: a press goes to onPressSort, where FundList opens the sheet. FundList
 * also takes the whole bar away while the keyboard is up.
 */
import { Pressable } from 'react-native';
import { Box, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';

/** The bar at the foot of a list of funds. */
export function FilterSortButtons({ onPressSort }: { onPressSort: () => void }) {
  return (
    <Box backgroundColor="white" borderTopWidth={0.5} borderColor="border">
      <Text variant="smallText" color="text" textAlign="center" paddingVertical="xs">
        Return and Ratings are provided by Value Research
      </Text>
      <Pressable role="button" aria-label="Sort" onPress={onPressSort}>
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap="s"
          height={46}
          borderTopWidth={0.5}
          borderColor="border"
        >
          <Picture name="sorting" width={20} height={20} />
          <Text variant="btnText">Sort</Text>
        </Box>
      </Pressable>
    </Box>
  );
}
