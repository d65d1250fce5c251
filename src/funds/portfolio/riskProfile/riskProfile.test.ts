import { afterEach, expect, test, vi } from 'vitest';
import { addDays, dayOf, formatDay } from '../../../common/kolkata';
import { wealthAnswers } from './answers';
import { profileChanges } from './profileAge';

afterEach(() => vi.useRealTimers());

test.each([
  { age: 0, canChange: true, canAnswerAgain: false },
  { age: 2, canChange: true, canAnswerAgain: false },
  { age: 3, canChange: false, canAnswerAgain: false },
  { age: 89, canChange: false, canAnswerAgain: false },
  { age: 90, canChange: true, canAnswerAgain: false },
  { age: 91, canChange: true, canAnswerAgain: true },
  { age: 3 * 365, canChange: true, canAnswerAgain: true },
  { age: 3 * 365 + 1, canChange: true, canAnswerAgain: false },
])('what a client can do about a profile of $age days', ({ age, ...changes }) => {
  // Shortly after midnight in India.
  vi.useFakeTimers({ now: new Date('2026-05-01T00:10:00+05:30') });
  const made = addDays(dayOf(), -age);
  expect(profileChanges({ RiskprofileDate: made })).toEqual(changes);
  expect(profileChanges({ ProfileExpiryDate: formatDay(made, 'DD-MM-YYYY') })).toEqual(changes);
});

test('a wealth client sends one answer for each question, and none where the question has no such answer', () => {
  const Answers = ['a', 'b', 'c'].map(AnswerCode => ({ AnswerCode, AnswerDesc: '' }));
  const QuestionSet = ['1', '2', '3'].map(QuestionCode => ({
    QuestionCode,
    QuestionDesc: '',
    Answers,
  }));
  const sent = wealthAnswers({ QuestionSetCode: 'W', QuestionSet }, [0, 2, 3]);
  expect(sent.QuestionSet).toEqual([
    { QuestionCode: '1', Answers: [{ AnswerCode: 'a', Selected: 'Y' }] },
    { QuestionCode: '2', Answers: [{ AnswerCode: 'c', Selected: 'Y' }] },
    { QuestionCode: '3', Answers: [] },
  ]);
});
