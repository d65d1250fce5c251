import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useTapShield } from '../../../common/TapShield';
import { useLock } from '../../../common/useLock';
import type { RiskQuestion } from '../../core/riskProfiles';
import type { ScreenContainer } from '../../kit/frames';
import { reportAnswer, reportQuestion } from './questionEvents';

export interface QuestionnaireProps {
  questions: RiskQuestion[];
  /** Gets the place of the chosen answer for each question. The questions stay closed until it has ended. */
  onComplete: (places: number[]) => Promise<unknown>;
  /** Of the page around the questions. */
  frame: Pick<Parameters<typeof ScreenContainer>[0], 'header' | 'isBusy'>;
}

/** Leads through the questions, one after the other. Until the next one stands there, nothing can be answered. */
export function useAnswering(
  { questions, onComplete }: QuestionnaireProps,
  { isPrivileged = false } = {},
) {
  const { run, isBusy } = useLock();
  const [given, setGiven] = useState<number[]>([]);
  const [chosen, setChosen] = useState<number>();
  const [slide] = useState(() => new Animated.Value(0));
  const place = given.length;
  const question = questions[place];
  useTapShield(question);

  useEffect(() => reportQuestion(place, isPrivileged), [place, isPrivileged]);

  const answer = (taken: number) =>
    run(async () => {
      setChosen(taken);
      if (!isPrivileged) reportAnswer(place, question?.Answers[taken]?.AnswerDesc);
      const places = [...given, taken];
      if (places.length === questions.length) return onComplete(places);
      await moveTo(slide, -1);
      setGiven(places);
      setChosen(undefined);
      slide.setValue(1);
      await moveTo(slide, 0);
    });

  return {
    place,
    question,
    /** The place of the answer that is marked. */
    chosen,
    /** Marks an answer that is taken later. */
    choose: setChosen,
    answer,
    /** Nothing can be answered at this moment. */
    isBusy,
    /** For the card of the question: it leaves to the left, and the next one comes from the right. */
    cardStyle: {
      opacity: slide.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
      transform: [
        { translateX: slide.interpolate({ inputRange: [-1, 0, 1], outputRange: [-80, 0, 80] }) },
      ],
    },
  };
}

const moveTo = (value: Animated.Value, toValue: number) =>
  new Promise<void>(resolve => {
    const move = { toValue, duration: 180, easing: Easing.out(Easing.quad), useNativeDriver: true };
    Animated.timing(value, move).start(() => resolve());
  });
