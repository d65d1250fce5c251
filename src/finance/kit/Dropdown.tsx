/*
 * Shows the chosen item of a list in a pill and lets the user change it in an overlay at the
 * bottom of the screen. The choice lives here as a `value`, and the item drawn is looked up from
 * it at each render. A press on a row stores the value, closes the list and then tells the parent.
 * Every way out of the list runs through the same closing step, which may also send an analytics
 * event.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Overlay } from '../../common/Overlay';
import { trackEvent } from '../core/analytics';
import { useStores } from '../core/stores/StoreContext';
import { CloseButton } from './CloseButton';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { Text } from './Text';
import { color, palette, spacing, typography } from './theme';

export interface PickerItem {
  label: string;
  /** What the pill shows in place of a longer label. */
  labelSHort?: string;
  /**
   * Identifies the item and serves as the key of its row, so it has to be unique within the list.
   */
  value: string;
  icon?: IconName;
}

interface DropdownProps {
  data: readonly PickerItem[];
  /** Each new one is shown, without a call of `parentCallback`; else the first item is. */
  defaultValue?: string;
  /**
   * Called after each press on a row, also when that item was already the chosen one.
   */
  parentCallback: (value: string) => void;
  /** What is chosen here, over the list. */
  title: string;
  /** Before the pill. */
  label?: string;
  /** What the closing of the list is reported as, once there is a budget. */
  type?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A pill with the chosen item; a press opens the list. */
export const Dropdown = observer(function Dropdown(props: DropdownProps) {
  const { data, defaultValue, parentCallback, title, label, type = '', style, textStyle } = props;
  const { BudgetStore, curatedStore } = useStores();
  // An empty `defaultValue` counts as none. With no items either, the state starts as undefined.
  const [value, setValue] = useState(defaultValue || data[0]?.value);
  const [open, setOpen] = useState(false);
  // When `value` matches no item, say after `data` was replaced, the first item is shown and
  // ticked, but the state keeps the old value and the parent isn't told. With an empty list this
  // is undefined, hence the optional chaining below.
  const chosen = data.find(item => item.value === value) ?? data[0];

  // Runs when `defaultValue` changes, not at each render. If it is 'a' and the user picks 'b', a
  // parent that renders again with 'a' leaves 'b' in place; passing 'c' replaces it. A default
  // that becomes undefined or empty leaves the choice alone.
  useEffect(() => {
    if (defaultValue) setValue(defaultValue);
  }, [defaultValue]);

  // Shared by the cross, the backdrop, the back key and `choose`, so a list that is left without a
  // choice is reported as well. The list is closed first, because the early return below ends the
  // function when there is nothing to report.
  function close() {
    setOpen(false);
    // A `type` that has no entry in `closings` gives undefined here, and no event is sent.
    const report = closings[type];
    if (!report || BudgetStore.budget.isBudgetCreated !== true) return;
    // For `incomeMonth` the pair is 'Income' and 'Month', which become the category and the label
    // of the event.
    const [EventCategory, EventLabel] = report;
    const event = {
      EventCategory,
      EventAction: 'See_All_Tnx',
      screen_name: 'DropDown',
      EventLabel,
    };
    // The user data is read from the store at the moment of closing, not when the list was opened.
    trackEvent('custom_event', event, curatedStore.userData);
  }

  // The pill changes at once, without waiting for the parent to pass anything back. The parent is
  // told last, after the closing has been reported.
  function choose(item: PickerItem) {
    setValue(item.value);
    close();
    parentCallback(item.value);
  }

  return (
    <View style={[styles.row, style]}>
      {label && <Text text={`${label}:`} style={styles.caption} />}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${chosen?.label ?? ''}`}
        aria-expanded={open}
        hitSlop={8}
        style={styles.pill}
        onPress={() => setOpen(true)}
      >
        <Text
          numberOfLines={1}
          text={chosen?.labelSHort || chosen?.label}
          style={[styles.chosen, textStyle]}
        />
        <Icon icon="arrow" style={[styles.arrow, open && styles.turned]} />
      </TouchableOpacity>
      <Overlay
        visible={open}
        name={title}
        place="bottom"
        header={<ListHeader title={title} onClose={close} />}
        onBackdropPress={close}
        onBackPress={close}
      >
        <View accessibilityRole="radiogroup" style={styles.list}>
          {data.map(item => (
            <ListItem
              key={item.value}
              item={item}
              isChosen={item === chosen}
              onPress={() => choose(item)}
            />
          ))}
        </View>
      </Overlay>
    </View>
  );
});

/**
 * The cross gets the same `close` as the backdrop and the back key.
 */
function ListHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" text={title} style={styles.title} />
      <CloseButton onPress={onClose} />
    </View>
  );
}

interface ListItemProps {
  item: PickerItem;
  /**
   * Decided by comparing item objects rather than values, so one row at most is ticked as long as
   * no object stands in `data` twice.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Shows the full `label`; the short one is for the pill, where room is scarce.
 */
function ListItem({ item: { icon, label }, isChosen, onPress }: ListItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={styles.item}
      onPress={onPress}
    >
      {icon && <Icon icon={icon} style={styles.icon} />}
      <Text text={label} style={[styles.itemText, isChosen && styles.chosenItem]} />
      {isChosen && <Icon icon="tick" style={styles.tick} />}
    </TouchableOpacity>
  );
}

/** The lists whose closing is reported: under which category, with which label. */
const closings: Record<string, [category: string, label: string]> = {
  incomeMonth: ['Income', 'Month'],
  expenseMonth: ['Expenses', 'Month'],
  investmentMonth: ['Investment', 'Month'],
  incomeSortBy: ['Income', 'Sort_By'],
  expenseSortBy: ['Expenses', 'Sort_By'],
  investmentSortBy: ['Investment', 'Sort_By'],
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  caption: { fontFamily: typography.MulishSemiBold, fontSize: 12, color: color.dim },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingLeft: 14,
    paddingRight: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  chosen: { fontFamily: typography.MulishBold, fontSize: 12, color: palette.darkRed },
  arrow: { width: 18, height: 18, tintColor: palette.darkRed },
  turned: { transform: [{ rotate: '180deg' }] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 8,
    paddingTop: 8,
  },
  title: { fontFamily: typography.MulishBold, fontSize: 17 },
  list: { paddingHorizontal: 20, paddingBottom: 12 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderTopWidth: 1,
    borderTopColor: '#f5ede6',
  },
  icon: { width: 26, height: 26 },
  itemText: { flex: 1, fontFamily: typography.MulishSemiBold, fontSize: 14, lineHeight: 19 },
  chosenItem: { fontFamily: typography.MulishBold, color: palette.darkRed },
  tick: { width: 20, height: 20, tintColor: palette.orange },
});
