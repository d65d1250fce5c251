import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { Text } from '../../common/Text';
import { Button } from './Button';
import { Input } from './Field';
import { colors, text } from './look';
import { matchingOptions, type Option } from './matchingOptions';

interface SearchablePickerProps {
  visible: boolean;
  title: string;
  options: Option[];
  onSelect: (code: string, name: string, id?: number) => void;
  onCancel: () => void;
  selectedOption?: string;
  /** Codes that customers know, like those of stations: shown, and found by typing them. */
  withCodes?: boolean;
  /** For a list that is read rather than searched. */
  withoutSearch?: boolean;
}

/** A choice from a list that typing narrows. The caller closes it when a choice was made. */
export function SearchablePicker(props: SearchablePickerProps) {
  const { height } = useWindowDimensions();
  return (
    <Overlay
      ownScroll
      name={props.title}
      visible={props.visible}
      onBackPress={props.onCancel}
      // Of the window, not of what the keyboard leaves: then the list may take all of that.
      style={{ maxHeight: 0.7 * height }}
      footer={
        <View style={styles.footer}>
          <Button look="plain" title="Cancel" onPress={props.onCancel} />
        </View>
      }
    >
      <Choices {...props} />
    </Overlay>
  );
}

/** Lives as long as the picker is open, so every opening begins with an empty search. */
function Choices(props: SearchablePickerProps) {
  const { title, options, onSelect, selectedOption, withCodes = false } = props;
  const [filter, setFilter] = useState('');
  // The box keeps its height while typing leaves fewer rows.
  const [height, setHeight] = useState(rowHeight * Math.max(options.length, 1));
  return (
    <View style={styles.choices}>
      <Text accessibilityRole="header" style={text.heading}>
        {title}
      </Text>
      {!props.withoutSearch && (
        <Input
          accessibilityLabel="Search"
          autoCapitalize="none"
          autoFocus={withCodes}
          placeholder="Search"
          value={filter}
          onChangeText={setFilter}
        />
      )}
      <FlatList
        style={{ height }}
        onContentSizeChange={(_, content) => setHeight(Math.max(height, content))}
        data={matchingOptions(options, filter, withCodes)}
        keyExtractor={option => option.code}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<Text style={[text.muted, styles.row]}>No matches</Text>}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => onSelect(item.code, item.name, item.id)}
          >
            <Text style={!withCodes && item.code === selectedOption ? text.strong : text.body}>
              {item.name}
              {withCodes && <Text style={styles.code}>({item.code})</Text>}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

const rowHeight = 47;

const styles = StyleSheet.create({
  choices: { flexShrink: 1, gap: 12, padding: 20, paddingBottom: 0 },
  row: {
    minHeight: rowHeight,
    paddingVertical: 13,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.shade },
  code: { fontWeight: '500', color: colors.faint },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: colors.line },
});
