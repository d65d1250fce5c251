import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { ScrollArea } from '../../../common/ScrollArea';
import { Text } from '../../../common/Text';
import { TypedInput } from '../../../common/TypedInput';
import { pageLook, text } from '../../../shell/kit/look';
import { ThreeBounceSpinner } from '../../../shell/kit/ThreeBounceSpinner';
import { rentEventNames as events, rentScreenNames as views } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { restartSessionExpiry } from '../../core/keeper';
import { useScreenView } from '../../core/opening';
import type { RentAnswer } from '../../core/reply';
import { rentColors } from '../../core/theme';
import type { DrawingName } from '../../kit/drawings';
import { EmptyList } from '../../kit/EmptyList';
import { fieldLook } from '../../kit/fields/fieldLook';
import { useLoaded } from '../../kit/useLoaded';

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
  /** Brings the store in step with the bank. */
  load: () => Promise<RentAnswer>;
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
  load: send,
  rows,
  none,
  search,
  hint,
  children,
}: ManageListProps<Row>) {
  const [query, setQuery] = useState('');
  const { body: isKnown, hasFailed, load } = useLoaded(send);
  useScreenView(views[`${name}_PAGE`]);
  useEffect(() => gaRentTrackEvent(events[`${name}_BUTTON`]), [name]);

  // The field goes when a deletion leaves a short list, and what was typed in it must not hide the rest.
  const isSearched = search?.isOffered;
  const wanted = query.toUpperCase();
  const found = isSearched
    ? rows.filter(row => search.textsOf(row).some(words => words.toUpperCase().includes(wanted)))
    : rows;
  const note = search && found.length === 0 ? isKnown && 'No Results Found' : hint;

  return (
    <ScrollArea contentContainerStyle={pageLook.content}>
      {none && !isKnown && !hasFailed && <ThreeBounceSpinner />}
      {none && isKnown && <EmptyList {...none} />}
      {none && hasFailed && (
        <EmptyList picture={none.picture} line="Your records could not be loaded." onRetry={load} />
      )}
      {isSearched && (
        <View style={fieldLook.box}>
          <TypedInput
            accessibilityLabel="Search"
            autoCapitalize="none"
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
