/*
 * Offers the orders of a list as radio buttons in a bottom sheet. A tap on an option only moves
 * the mark, which lives in this component; the list learns of it when Apply passes the marked
 * value on. Clear All and closing leave the mark alone and call their own handlers, and it is up
 * to the caller to take the sheet away.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { AlertModal } from '../../kit/AlertModal';
import { Box, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import { SheetHeader } from '../../kit/SheetHeader';
import { type SortValue, sortLabel, sortSets } from './sortOrders';

/** The orders that a list of funds offers. It begins at the one that the list has. */
export function SortModal({
  isModalVisible,
  sortBy,
  isTopRated = false,
  onApply,
  onClearAll,
  closeModal,
}: {
  isModalVisible: boolean;
  /**
   * Undefined while the customer has chosen no order; the usual one of the set is marked then.
   */
  sortBy?: SortValue;
  isTopRated?: boolean;
  onApply: (value: SortValue) => void;
  onClearAll: () => void;
  closeModal: () => void;
}) {
  const { offered, usual } = sortSets[isTopRated ? 'topRated' : 'funds'];
  // The first value counts at mounting only: a later change of sortBy doesn't move the mark. Apply
  // without a tap hands over the order that was marked at the start, even if it is the usual one.
  const [marked, setMarked] = useState(sortBy ?? usual);
  return (
    <AlertModal
      isModalVisible={isModalVisible}
      title="Sort"
      position="bottom"
      customHeader={<SheetHeader title="Sort" picture="whiteSort" onPress={closeModal} />}
      backButtonEnabled
      onCloseModal={closeModal}
      multipleBtns
      leftBtnLabel="Clear All"
      onLeftBtnPress={onClearAll}
      btnLabel="Apply"
      onBtnPress={() => onApply(marked)}
    >
      <Box role="radiogroup" aria-label="Sort by">
        {offered.map((value, index) => (
          <Option
            key={value}
            label={sortLabel(value)}
            isMarked={value === marked}
            isFirst={index === 0}
            onPress={() => setMarked(value)}
          />
        ))}
      </Box>
    </AlertModal>
  );
}

/**
 * The check mark and bold type are for the eye; aria-checked tells a screen reader the same. The
 * first option has no line above it, so lines appear just between options.
 */
function Option({
  label,
  isMarked,
  isFirst,
  onPress,
}: {
  label: string;
  isMarked: boolean;
  isFirst: boolean;
  onPress: () => void;
}) {
  return (
    <Pressable role="radio" aria-checked={isMarked} aria-label={label} onPress={onPress}>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={46}
        borderTopWidth={isFirst ? 0 : 0.5}
        borderColor="border"
      >
        <Text variant={isMarked ? 'text14Bold' : 'cardHeaderLarge'} color="title">
          {label}
        </Text>
        {isMarked && <Picture name="greenCheck" width={20} height={20} />}
      </Box>
    </Pressable>
  );
}
