import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { ScrollArea } from '../../../common/ScrollArea';
import { useWhenOpened } from '../../../common/useWhenOpened';
import { pageLook, text } from '../../../shell/kit/look';
import { rentEventNames as events, rentScreenNames as views } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { restartSessionExpiry } from '../../core/keeper';
import { useScreenView } from '../../core/opening';
import { rentColors } from '../../core/theme';
import type { DrawingName } from '../../kit/drawings';
import { EmptyList } from '../../kit/EmptyList';
import { fieldLook } from '../../kit/fields/fieldLook';

/** What the host hears of a list when the customer comes to it. */
type ListName =
  | 'TENANT_MANAGE_PROPERTY'
  | 'OWNER_MANAGE_PROPERTY'
  | 'TENANT_MANAGE_LANDLORDS'
  | 'OWNER_MANAGE_TENANTS'
  | 'TENANT_MANAGE_REMAINDER'
  | 'OWNER_MANAGE_REMAINDER';

interface ManageListProps<Row> {
  name: ListName;
  /** Brings the store in step with the bank, and tells whether the bank has nothing for this list. */
  load: () => Promise<boolean>;
  rows: Row[];
  /** Stands in place of the rows when there is nothing at all. */
  none: { picture: DrawingName; line: string } | false;
  search?: {
    placeholder: string;
    isOffered: boolean;
    /** Where in a row is searched. */
    textsOf: (row: Row) => string[];
  };
  /** What can be done with the rows. */
  hint?: string;
  children: (row: Row) => ReactNode;
}

/** A list under one of the tabs: it loads by itself, and a long one can be searched. */
export function ManageList<Row>({
  name,
  load,
  rows,
  none,
  search,
  hint,
  children,
}: ManageListProps<Row>) {
  const [query, setQuery] = useState('');
  /** Unknown until the list has loaded, or couldn't: nothing is called empty before. */
  const [isNoneAtBank, setNoneAtBank] = useState<boolean>();
  useScreenView(views[`${name}_PAGE`]);
  useEffect(() => gaRentTrackEvent(events[`${name}_BUTTON`]), [name]);
  useWhenOpened(() => load().then(setNoneAtBank));

  // The field goes when a deletion leaves a short list, and what was typed in it must not hide the rest.
  const isSearched = search?.isOffered && !isNoneAtBank;
  const wanted = query.toUpperCase();
  const found = isSearched
    ? rows.filter(row => search.textsOf(row).some(words => words.toUpperCase().includes(wanted)))
    : rows;
  const isKnown = isNoneAtBank !== undefined;
  const note = search && found.length === 0 ? isKnown && 'No Results Found' : hint;

  return (
    <ScrollArea contentContainerStyle={pageLook.content}>
      {none && isKnown && <EmptyList {...none} />}
      {isSearched && (
        <View style={fieldLook.box}>
          <TextInput
            accessibilityLabel="Search"
            autoCapitalize="none"
            autoCorrect={false}
            placeholder={search.placeholder}
            placeholderTextColor={rentColors.hint}
            style={[fieldLook.text, styles.input]}
            value={query}
            onChangeText={typed => {
              restartSessionExpiry();
              setQuery(typed);
            }}
          />
          <Icon name="search" size={20} color={rentColors.ink} />
        </View>
      )}
      {note && <Text style={[text.label, styles.note]}>{note}</Text>}
      {found.map(children)}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: 44, outlineWidth: 0 },
  note: { textAlign: 'center' },
});
