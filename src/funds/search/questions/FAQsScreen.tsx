import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { triggerLandingGTMEvent } from '../../core/analytics';
import { useMfSelector } from '../../core/store/store';
import { Box, Text, TextInput, useMfTheme } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { Picture } from '../../kit/pictures/Picture';
import type { DrawerRoutes } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { FAQItem } from './FAQItem';
import { findFaqs } from './findFaqs';

/** Questions that customers often ask, with their answers. */
export function FAQsScreen({ navigation }: { navigation: DrawerNavigationProp<DrawerRoutes> }) {
  useEffect(() => triggerLandingGTMEvent('faqs_landing_page'), []);

  return (
    <ScreenContainer
      noPadding
      ownScroll
      header={
        <ScreenHeader navigation={navigation} name="FAQs" onBackExit onBackHome leftIcon="menu" />
      }
    >
      <FAQList />
    </ScreenContainer>
  );
}

function FAQList() {
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  const [search, setSearch] = useState('');
  return (
    <>
      <FAQSearchBar onSearch={setSearch} />
      <FlatList
        data={findFaqs(clientType, search)}
        keyExtractor={({ question }) => question}
        renderItem={({ item }) => <FAQItem item={item} />}
        ListEmptyComponent={
          <Text variant="text14Light" marginTop="ml">
            Sorry, try searching some other keyword
          </Text>
        }
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={list}
      />
    </>
  );
}

function FAQSearchBar({ onSearch }: { onSearch: (text: string) => void }) {
  const { colors, borderRadii } = useMfTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      margin={12}
      marginBottom={4}
      paddingHorizontal={12}
      borderWidth={1}
      borderColor="border"
      style={{ borderRadius: borderRadii.l }}
    >
      <Picture name="SearchIcon" width={20} height={20} />
      <TextInput
        aria-label="Search"
        placeholder="search for keywords, terms"
        placeholderTextColor={colors.text}
        onChangeText={onSearch}
        returnKeyType="search"
        style={field}
      />
    </Box>
  );
}

const list = { padding: 12, paddingTop: 8, gap: 10 };
const field = { flex: 1, minWidth: 0, height: 46, fontSize: 16 };
