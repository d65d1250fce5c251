import { Animated } from 'react-native';
import { Button } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { RadioGroup } from '../../kit/forms';
import { ScreenContainer } from '../../kit/frames';
import { Dots } from './Dots';
import { type QuestionnaireProps, useAnswering } from './useAnswering';

/** The questions for clients of privileged banking: an answer counts once its button is pressed. */
export function PrivilegedQuestions(props: QuestionnaireProps) {
  const { questions, frame } = props;
  const { place, question, chosen, choose, answer, isBusy, cardStyle } = useAnswering(props, {
    isPrivileged: true,
  });
  const choices = question?.Answers.map(({ AnswerDesc }, id) => ({ id, label: AnswerDesc })) ?? [];
  return (
    <ScreenContainer
      {...frame}
      innerBodystyle={{ paddingVertical: 20, gap: 20 }}
      footer={
        <Button
          label={place === questions.length - 1 ? 'Submit' : 'Next'}
          disabled={chosen === undefined || isBusy}
          onPress={() => chosen !== undefined && answer(chosen)}
        />
      }
    >
      <Box alignSelf="center" backgroundColor="primary" style={circle}>
        <Text variant="text18" color="white">
          {place + 1}
        </Text>
      </Box>
      <Dots count={questions.length} current={place} />
      <Animated.View style={cardStyle}>
        <Card variant="marivelSip" style={{ borderRadius: 12, gap: 16 }}>
          <Text role="heading" variant="text18">
            {question?.QuestionDesc}
          </Text>
          <RadioGroup
            data={choices}
            selectedRadioObj={choices[chosen ?? -1]}
            onSelectRadio={choose}
            textVariant="cardHeaderLarge"
            separator
          />
        </Card>
      </Animated.View>
    </ScreenContainer>
  );
}

const circle = {
  width: 44,
  height: 44,
  borderRadius: 22,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
