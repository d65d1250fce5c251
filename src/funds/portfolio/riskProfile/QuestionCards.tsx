import { Animated, Image } from 'react-native';
import { questionPlaces, type RiskQuestion } from '../../core/riskProfiles';
import { CardButton } from '../../kit/Button';
import { Box, Card, Text, useMfTheme } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { Picture } from '../../kit/pictures/Picture';
import { Dots } from './Dots';
import { type QuestionnaireProps, useAnswering } from './useAnswering';

/** A card for each question. A tap on an answer leads to the next one. */
export function QuestionCards(props: QuestionnaireProps) {
  const { place, question, chosen, answer, isBusy, cardStyle } = useAnswering(props);
  return (
    <ScreenContainer {...props.frame} innerBodystyle={{ paddingVertical: 12, gap: 16 }}>
      <Animated.View style={cardStyle}>
        {question && (
          <QuestionCard
            item={question}
            quote={questionPlaces[place]?.quote}
            selected={chosen}
            isClosed={isBusy}
            onAnswerSelect={answer}
          />
        )}
      </Animated.View>
      <Dots count={props.questions.length} current={place} />
    </ScreenContainer>
  );
}

function QuestionCard({
  item,
  quote,
  selected,
  isClosed,
  onAnswerSelect,
}: {
  item: RiskQuestion;
  quote?: string;
  selected?: number;
  isClosed: boolean;
  onAnswerSelect: (place: number) => void;
}) {
  const { colors } = useMfTheme();
  const marked = { borderWidth: 2, backgroundColor: colors.primaryOpaque0_05 };
  return (
    <>
      {quote && (
        <Box alignSelf="center" backgroundColor="primary" style={tab}>
          <Text variant="text12BWhite">{quote}</Text>
        </Box>
      )}
      <Card variant="marivelSip" style={card}>
        <QuestionPicture item={item} />
        <Text role="heading" variant="text18" textAlign="center">
          {item.QuestionDesc}
        </Text>
        <Box gap="s">
          {item.Answers.map(({ AnswerCode, AnswerDesc }, place) => (
            <CardButton
              key={AnswerCode}
              label={AnswerDesc}
              selected={place === selected}
              disabled={isClosed}
              onPress={() => onAnswerSelect(place)}
              btnStyle={[answerRow, place === selected && marked]}
              txtStyle={[centred, place !== selected && { color: colors.title }]}
            />
          ))}
        </Box>
      </Card>
    </>
  );
}

function QuestionPicture({ item: { QuesImage, picture } }: { item: RiskQuestion }) {
  if (QuesImage) {
    return (
      <Image
        source={{ uri: QuesImage }}
        resizeMode="contain"
        style={{ width: '100%', height: PICTURE_HEIGHT }}
      />
    );
  }
  return picture ? (
    <Picture name={picture} height={PICTURE_HEIGHT} style={{ alignSelf: 'center' }} />
  ) : null;
}

const PICTURE_HEIGHT = 84;

const tab = {
  paddingHorizontal: 16,
  paddingVertical: 6,
  borderTopLeftRadius: 10,
  borderTopRightRadius: 10,
} as const;
const card = { borderRadius: 12, paddingVertical: 16, gap: 14 } as const;
const centred = { textAlign: 'center' } as const;
const answerRow = {
  height: 'auto',
  minHeight: 48,
  maxWidth: '100%',
  paddingVertical: 10,
  borderRadius: 10,
} as const;
