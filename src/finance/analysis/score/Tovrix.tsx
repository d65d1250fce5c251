import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onDemand } from '../../../common/onDemand';
import { useOpenRoute } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import { ActionLink, Button, Icon, palette, SpringDialog, Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { shownScore } from './scoreBands';

// The drawing loads behind the first screen, into its room: nothing below it moves.
const gaugeRoom = <View style={{ height: 260 }} />;
const ScoreGauge = onDemand(() => import('./ScoreGauge'), 'ScoreGauge', gaugeRoom);
const FaqQuestion = onDemand(() => import('./FaqQuestion'), 'FaqQuestion');

interface TovrixProps {
  /** The home has questions and answers and the exclusive offers too. */
  fromWhere?: 'dashboard';
  /** Leaves out the way to a better score. */
  hideButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The customer's score with its badge. It lies on the orange wallpaper. */
export const Tovrix = observer(function Tovrix({ fromWhere, hideButton, style }: TovrixProps) {
  const { curatedForYou, tovrix } = useStores().curatedStore;
  const { report } = useReport('Dashboard');
  const openRoute = useOpenRoute();
  const [faqOpen, setFaqOpen] = useState(false);
  const isOnHome = fromWhere === 'dashboard';
  const { availLoan } = getSnapshot(curatedForYou);

  function openQuestions() {
    report(['Tovrix', 'question_mark_click']);
    setFaqOpen(true);
  }

  function openScore() {
    openRoute('tovrix');
    report(['Plentora', 'Tovrix'], { withSegment: false });
  }

  function findOutHow() {
    report(['Plentora', 'Tovrix', 'Find_Out_How'], { withSegment: false });
    openRoute('tovrix', { fromWhere: 'findOutHow' });
  }

  return (
    <View style={[styles.card, style]}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" text="Your Tovrix" style={styles.title} />
        {isOnHome && (
          <Button
            preset="link"
            accessibilityLabel="FAQs for Tovrix"
            style={styles.questions}
            onPress={openQuestions}
          >
            <Icon icon="faq" style={styles.white} />
          </Button>
        )}
      </View>
      <ScoreGauge
        score={shownScore(tovrix.tovrixvalue)}
        text={tovrix.tovrixText}
        iconUrl={tovrix.tovrixIconUrl}
        onPress={openScore}
      />
      {isOnHome && availLoan?.subItems && availLoan.subItems.length > 0 && (
        <ExclusiveOffers
          onPress={() => {
            const params = { dataValue: availLoan, fromWhere: 'Avail_Now_Dashboard' };
            openRoute('relationship', params);
          }}
        />
      )}
      {!hideButton && tovrix.pushYourTovrix?.displayNudgeFlag === 'Y' && (
        <View style={styles.nudge}>
          <Text text="Want to improve your Tovrix?" style={styles.question} />
          <ActionLink
            text="Find out how"
            ink={palette.white}
            style={styles.way}
            onPress={findOutHow}
          />
        </View>
      )}
      <SpringDialog visible={faqOpen} name="FAQs for Tovrix" onClose={() => setFaqOpen(false)}>
        <FaqQuestion removeFAQScreen={setFaqOpen} />
      </SpringDialog>
    </View>
  );
});

function ExclusiveOffers({ onPress }: { onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={styles.offers} onPress={onPress}>
      <View style={styles.pill}>
        <Icon icon="celebration" style={styles.celebration} />
        <Text text="Congratulations!" style={styles.pillText} />
      </View>
      <Text
        preset="fieldLabel"
        text="Your Tovrix has unlocked handpicked offers for you"
        style={styles.unlocked}
      />
      <Text text="Avail Now" style={styles.avail} />
      <Icon icon="arrow" style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 20 },
  heading: { minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: typography.MulishBold, fontSize: 18, color: palette.white },
  questions: {
    position: 'absolute',
    right: -8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { tintColor: palette.white },
  offers: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingTop: 18,
    paddingBottom: 12,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 236, 221, 0.94)',
  },
  pill: {
    position: 'absolute',
    // Large text grows upwards, off what stands below.
    bottom: '100%',
    left: 14,
    marginBottom: -12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 13,
    backgroundColor: '#c74c14',
  },
  celebration: { width: 16, height: 16, tintColor: palette.white },
  pillText: {
    fontFamily: typography.MulishBold,
    fontSize: 12,
    lineHeight: 18,
    color: palette.white,
  },
  unlocked: { flex: 1, color: palette.blue },
  avail: { fontFamily: typography.MulishExtraBold, fontSize: 13, color: palette.blue },
  arrow: {
    width: 14,
    height: 14,
    tintColor: palette.blue,
    transform: [{ rotate: '-90deg' }],
  },
  // Large text has the link below the question.
  nudge: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginTop: 14,
  },
  question: {
    flexGrow: 1,
    flexBasis: 150,
    fontFamily: typography.MulishSemiBold,
    fontSize: 14,
    lineHeight: 19,
    color: palette.white,
  },
  way: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    backgroundColor: 'rgba(255, 231, 210, 0.2)',
  },
});
