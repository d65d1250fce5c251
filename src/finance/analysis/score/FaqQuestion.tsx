import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import { useStores } from '../../core/stores/StoreContext';
import { CloseButton, color, discLook, Icon, palette, Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { FaqVideo } from './FaqVideo';

interface FaqQuestionProps {
  /** Told false when the customer closes the questions. */
  removeFAQScreen: (isOpen: false) => void;
}

/** What customers ask about the score; the first answer is open. */
export function FaqQuestion({ removeFAQScreen }: FaqQuestionProps) {
  const { faq } = useStores().curatedStore;
  const { report } = useReport('Dashboard');
  const { height } = useWindowDimensions();
  const [questions] = useState(() =>
    (faq.questions ?? []).map(({ question = '', answer = '' }) => ({ question, answer })),
  );
  const [open, setOpen] = useState([0]);

  function press(index: number) {
    setOpen(open.includes(index) ? open.filter(one => one !== index) : [...open, index]);
    report(['Tovrix', 'FAQs_for_tovrix_drop_down_arrow_click', questions[index]?.question]);
  }

  return (
    <View style={{ maxHeight: height - 190 }}>
      <View style={styles.header}>
        <Text accessibilityRole="header" text="FAQs for Tovrix" style={styles.title} />
        <CloseButton style={styles.close} onPress={() => removeFAQScreen(false)} />
      </View>
      <ScrollArea showsVerticalScrollIndicator={false} style={styles.scroll}>
        {questions.map(({ question, answer }, index) => {
          const isOpen = open.includes(index);
          return (
            <View key={question} style={styles.entry}>
              <Pressable
                accessibilityRole="button"
                aria-expanded={isOpen}
                style={styles.row}
                onPress={() => press(index)}
              >
                <Text text={question} style={styles.question} />
                <Icon icon="arrow" style={[styles.arrow, isOpen && styles.turned]} />
              </Pressable>
              {isOpen && <Text text={answer} style={styles.answer} />}
            </View>
          );
        })}
        <FaqVideo style={styles.video} />
        <View style={styles.closing}>
          <View style={styles.logo}>
            <Icon icon="qorvi" />
          </View>
          <Text text="Everything about Qorvi Bank Tovrix" style={styles.everything} />
        </View>
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, fontFamily: typography.MulishBold, fontSize: 17, lineHeight: 23 },
  close: { margin: -12 },
  scroll: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  entry: { borderBottomWidth: 1, borderBottomColor: color.line },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  question: { flex: 1, fontFamily: typography.MulishSemiBold, fontSize: 14, lineHeight: 20 },
  arrow: { width: 18, height: 18, tintColor: palette.darkRed },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: { paddingBottom: 12, fontSize: 13, lineHeight: 19, color: color.dim },
  video: { marginTop: 16 },
  closing: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  logo: {
    ...discLook(40),
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  everything: { flex: 1, fontFamily: typography.MulishBold, fontSize: 14, lineHeight: 19 },
});
