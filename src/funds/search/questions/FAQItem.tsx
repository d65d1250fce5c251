import { Pressable } from 'react-native';
import { Box, Card, Text } from '../../kit/base';
import { HtmlText } from '../../kit/HtmlText';
import { AngleDown, AngleUp } from '../../kit/icons';
import { useUnfolding } from '../../kit/useUnfolding';
import type { Faq } from './faqs';

/** A question. A tap shows its answer, or hides it again. */
export function FAQItem({ item }: { item: Faq }) {
  const { isOpen, toggle } = useUnfolding();
  const Angle = isOpen ? AngleUp : AngleDown;
  return (
    <Card variant="regular">
      <Pressable role="button" aria-expanded={isOpen} hitSlop={15} onPress={toggle} style={row}>
        <Text variant="text14Bold" color="title" lineHeight={20} flex={1}>
          {item.question}
        </Text>
        <Angle />
      </Pressable>
      {isOpen && (
        <Box marginTop="s">
          <HtmlText html={item.answer} />
        </Box>
      )}
    </Card>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 24 } as const;
