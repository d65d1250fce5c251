import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { onDemand } from '../../../common/onDemand';
import { mainBridge } from '../../core/hostBridge';
import type { PlentoraScreenProps } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import {
  BackNav,
  BubbleArea,
  BubbleText,
  Button,
  Icon,
  InfoButton,
  palette,
  Screen,
  type ScrollGoal,
  sheetLook,
  Text,
  typography,
} from '../../kit';
import { Card } from '../offers/Card';
import { useReport } from '../useReport';
import { ScorePlace } from './ScorePlace';
import { ServiceRecommendation } from './ServiceRecommendation';
import { SpendingAnalysis } from './SpendingAnalysis';

const OpenOffers = onDemand(() => import('../offers/OpenOffers'), 'OpenOffers');
const BudgetSetDialog = onDemand(() => import('./BudgetSetDialog'), 'BudgetSetDialog');

/** The program's home: the score, this month's money, and what the bank offers. */
export const DashboardScreen = observer(function DashboardScreen({
  route: { params },
}: PlentoraScreenProps<'dashboard'>) {
  const { BudgetStore, curatedStore, spendingStore } = useStores();
  const { report } = useReport('Dashboard');
  const [curatedExpanded, setCuratedExpanded] = useState(false);
  const [goal, setGoal] = useState<ScrollGoal>();
  const { height } = useWindowDimensions();
  const spendingCard = useRef<View>(null);
  const servicesCard = useRef<View>(null);
  const isBudgetNew = BudgetStore.budget.isBudgetCreatedNow === true;

  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the home is opened anew
  useEffect(() => {
    // It notes the customer first, whom the reports below name.
    curatedStore.getDataFromApi();
  }, [params, isBudgetNew, curatedStore]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the program opens
  useEffect(() => {
    mainBridge()?.trackAppsFlyers('Harlune-Plentora-Landing');
    report(['Plentora'], { name: 'open_screen', withSegment: false });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the home is opened anew
  useEffect(() => {
    if (isBudgetNew) report(['Create_Budget', 'Budget_Set', 'Success'], { withSegment: false });
  }, [params, isBudgetNew]);

  function showList(isOpen: boolean) {
    setCuratedExpanded(isOpen);
    setGoal({});
  }

  function scrollToCard(view: ScrollGoal['view'], action: string) {
    report(['Plentora', action], { withSegment: false });
    setCuratedExpanded(false);
    setGoal({ view });
  }

  const list = { currentCuratedState: curatedExpanded, onShowList: showList };
  return (
    <Screen
      preset="scroll"
      wallpaper="stretch"
      scrollTo={goal}
      footer={
        <>
          <Shortcut
            icon="rupee"
            text={spendingStore.isOfBudget ? 'Budget Analysis' : 'Spend Analysis'}
            onPress={() => scrollToCard(spendingCard, 'Budget_Analyzer')}
          />
          <Shortcut
            icon="group"
            text="Service Recommendations"
            onPress={() => scrollToCard(servicesCard, 'Service_Recommendation')}
          />
        </>
      }
    >
      <BubbleArea>
        {curatedExpanded ? (
          <OpenOffers {...list} />
        ) : (
          <>
            <ScorePlace />
            <BackNav url="Harlune" fromWhere="dashboard" style={styles.back} />
          </>
        )}
        {/* With few cards it still reaches down to the buttons. */}
        <View style={[styles.cards, { minHeight: height - 200 }]}>
          <View ref={spendingCard} collapsable={false}>
            <SpendingAnalysis>
              <View style={styles.caption}>
                <Text text="Total cash flow of 30 days" style={styles.captionText} />
                <InfoButton name="What is cash flow?">
                  <BubbleText text="Cash flow is the difference between inflows and outflows (including investments)" />
                </InfoButton>
              </View>
            </SpendingAnalysis>
          </View>
          {!curatedExpanded && curatedStore.curatedForYou.items && <Card {...list} />}
          <View ref={servicesCard} collapsable={false}>
            <ServiceRecommendation />
          </View>
        </View>
      </BubbleArea>
      <BudgetSetDialog visible={isBudgetNew && params?.fromPage === 'dashboard'} />
    </Screen>
  );
});

interface ShortcutProps {
  icon: 'rupee' | 'group';
  text: string;
  onPress: () => void;
}

/** Scrolls to a card. */
function Shortcut({ icon, text, onPress }: ShortcutProps) {
  return (
    <Button
      preset="accent"
      text={text}
      style={styles.shortcut}
      textStyle={styles.shortcutText}
      onPress={onPress}
    >
      <Icon icon={icon} style={styles.shortcutIcon} />
    </Button>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', top: 4, left: 0 },
  cards: { ...sheetLook, gap: 24 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  captionText: {
    flexShrink: 1,
    fontFamily: typography.MulishSemiBold,
    fontSize: 14,
    lineHeight: 20,
  },
  shortcut: { flex: 1, flexDirection: 'column', gap: 2, borderRadius: 16 },
  shortcutText: {
    paddingHorizontal: 0,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 0,
    textTransform: 'none',
  },
  shortcutIcon: { width: 20, height: 20, tintColor: palette.white },
});
