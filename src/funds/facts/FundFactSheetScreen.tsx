import { type ComponentType, useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { triggerGTMEvent } from '../core/analytics';
import type { FundCardData, FundCardWidget } from '../core/fundCard';
import { linkUrl } from '../core/linkUrl';
import { useScreenProps } from '../core/screenProps';
import { fetchFundCardDetails } from '../core/services/fundCard';
import { useBank } from '../core/useBank';
import { Box, Text } from '../kit/base';
import { ScreenContainer, ThemedTabBar } from '../kit/frames';
import { PoweredByLabel } from '../kit/PoweredByLabel';
import { ErrorView, LoaderModal } from '../kit/status';
import { useOutsidePage } from '../navigation/outsidePages';
import type { FundScreenProps } from '../navigation/routes';
import { ScreenHeader } from '../navigation/ScreenHeader';
import { About } from './about/About';
import { Peers } from './peers/Peers';
import { Performance } from './performance/Performance';
import { Skills } from './skills/Skills';

const widgets: FundCardWidget[] = [
  'fundDetails',
  'fundOverview',
  'fundamentalRatios',
  'riskReturnStatistics',
  'holdings',
];

const tabs = ['About', 'Performance', 'Peers', 'Skills'].map(title => ({ key: title, title }));

/** What each of these shows loads by itself, when its tab is first opened. */
const sections: Record<string, ComponentType<{ amfiCode: string }>> = {
  Performance,
  Peers,
  Skills,
};

const PATIENCE = 15_000;

/** What is known about a fund. */
export function FundFactSheetScreen({ navigation, route }: FundScreenProps<'FundFactSheet'>) {
  const { amfiCode = '' } = route.params ?? {};
  const { ask, pause } = useBank();
  const { resetTimer } = useScreenProps();
  const [card, setCard] = useState<FundCardData>();
  const [hasFailed, setHasFailed] = useState(!amfiCode);
  const [tab, setTab] = useState(0);
  const [isSlow, setIsSlow] = useState(false);

  async function load() {
    setHasFailed(false);
    triggerGTMEvent('screen_view', { screen_name: 'MF_fund_fact_sheet' });
    const answer = await ask(fetchFundCardDetails({ amfiCode, widgets }));
    if (answer.ended === 'done') setCard(answer.result);
    else setHasFailed(true);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the fund with which the page opens
  useEffect(() => {
    if (amfiCode) load();
    pause(PATIENCE).then(() => setIsSlow(true));
  }, []);

  function openTab(index: number) {
    resetTimer();
    setTab(index);
  }

  return (
    <ScreenContainer
      ownScroll
      noPadding
      header={<ScreenHeader navigation={navigation} name="Fund Fact Sheet" leftIcon="back" />}
      footer={card && <Footer />}
    >
      {card && (
        <TabView
          lazy
          swipeEnabled={false}
          navigationState={{ index: tab, routes: tabs }}
          onIndexChange={openTab}
          renderTabBar={props => <ThemedTabBar {...props} />}
          renderScene={({ route: { key } }) => {
            const Section = sections[key];
            return Section ? <Section amfiCode={amfiCode} /> : <About {...card} />;
          }}
        />
      )}
      {hasFailed && <ErrorView onRetry={amfiCode ? load : undefined} />}
      <LoaderModal
        isLoading={!card && !hasFailed}
        bgColor="rgba(255, 255, 255, 0.85)"
        loadingMsg={isSlow ? 'It is taking longer than usual' : undefined}
        textColor="text"
      />
    </ScreenContainer>
  );
}

function Footer() {
  const openPage = useOutsidePage();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="s"
      borderTopWidth={0.5}
      borderColor="border"
    >
      <Pressable
        role="link"
        onPress={() => openPage(linkUrl.sidKim)}
        style={{ minHeight: 44, minWidth: 80, justifyContent: 'center' }}
      >
        <Text variant="text14Bold" color="primary">
          SID / KIM
        </Text>
      </Pressable>
      <PoweredByLabel />
    </Box>
  );
}
