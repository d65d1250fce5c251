import type { QuestionSet } from '../../core/records';
import type { ChosenAnswers } from '../../core/services/riskProfile';

/** A wealth customer's answers: for each question the place of the one that was chosen, counted from 0. */
export const wealthAnswers = (
  { QuestionSetCode, QuestionSet: questions }: QuestionSet,
  places: number[],
): ChosenAnswers => ({
  QuestionSetCode,
  QuestionSet: questions.map(({ QuestionCode, Answers }, index) => ({
    QuestionCode,
    Answers: Answers.filter((_, place) => place === places[index]).map(({ AnswerCode }) => ({
      AnswerCode,
      Selected: 'Y',
    })),
  })),
});

/** A retail customer's answers, which the bank counts from 1, or the profile that they picked themselves. */
export const retailAnswers = (
  AccountId: string | undefined,
  places: number[],
  ManualProfile = ' ',
) => ({
  AccountId,
  ManualProfile,
  ProfileData: { Answers: { SelectedOption: places.map(place => place + 1) } },
});
