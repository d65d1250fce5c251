import { Pressable, StyleSheet } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { DashedLine } from '../../shell/kit/Lines';
import { text, useKitColors } from '../../shell/kit/look';
import { type SortKey, sortRows } from './trainSort';

interface TrainListFooterProps {
  sortKey?: SortKey;
  onSort: () => void;
  onFilter: () => void;
}

export function TrainListFooter({ sortKey, onSort, onFilter }: TrainListFooterProps) {
  const caption = sortRows.find(row => row.key === sortKey)?.caption ?? '';
  return (
    <>
      <Choice icon="sort" title="SORT" caption={caption} onPress={onSort} />
      <DashedLine upright />
      <Choice icon="filter" title="FILTER" caption="Fare Class, Stations" onPress={onFilter} />
    </>
  );
}

function Choice(props: { icon: IconName; title: string; caption: string; onPress: () => void }) {
  const { secondary } = useKitColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.title}
      accessibilityValue={{ text: props.caption }}
      style={styles.choice}
      onPress={props.onPress}
    >
      <Text style={[text.link, { color: secondary }]}>
        <Icon name={props.icon} size={14} color={secondary} /> {props.title}
      </Text>
      <Text style={[text.label, styles.caption]}>{props.caption}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  caption: { textAlign: 'center' },
});
