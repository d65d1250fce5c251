import { SvgXml } from 'react-native-svg';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { Sign, SvgIcons } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';
import { useUnfolding } from '../../kit/useUnfolding';
import { Fact, FactRow, type LineFact } from '../../ordering/LineFacts';
import { type OrderStatusItem, outcomeOf } from '../../ordering/orderStatus';
import { dividendText, resultParts } from './resultParts';

/** What became of one line of an order. */
export function OrderResultCard({ line }: { line: OrderStatusItem }) {
  const { isOpen, toggle } = useUnfolding();
  const parts = resultParts(line);
  const dividend = dividendText(line);
  return (
    <>
      {parts.map(({ caption, fund, category, main, details }, index) => (
        <Box key={caption ?? ''} marginTop={index > 0 ? 'm' : 'null'}>
          {caption && <Text variant="smallLight">{caption}</Text>}
          <Box flexDirection="row" gap="s">
            <Text variant="text14Bold" color="primary" flex={1}>
              {fund}
            </Text>
            {index === 0 && <OutcomeMark line={line} />}
          </Box>
          {Boolean(category) && <Text variant="smallLight">{category}</Text>}
          {Boolean(dividend) && <Text variant="smallLight">{dividend}</Text>}
          <Facts row={main} />
          {isOpen && details.map(row => <Facts key={row[0]?.label} row={row} />)}
        </Box>
      ))}
      {parts.some(({ details }) => details.length > 0) && (
        <IconButton
          name={isOpen ? 'Show less' : 'Show more'}
          onPress={toggle}
          style={{ marginBottom: -15 }}
        >
          <Picture name={isOpen ? 'upArrow' : 'ArrowDownGray'} width={14} height={8} />
        </IconButton>
      )}
    </>
  );
}

const marks = {
  placed: { name: 'placed', icon: SvgIcons.greenTick },
  refused: { name: 'not placed', icon: SvgIcons.redCross },
  unknown: { name: 'not known', icon: SvgIcons.questionMark },
};

function OutcomeMark({ line }: { line: OrderStatusItem }) {
  const { name, icon } = marks[outcomeOf(line)];
  return (
    <Sign name={`${line.FundName}: ${name}`}>
      <SvgXml xml={icon} />
    </Sign>
  );
}

/** What a line has nothing to say of, like the start of a sale, leaves its room to the others. */
const Facts = ({ row }: { row: LineFact[] }) => (
  <FactRow>
    {row
      .filter(({ value }) => value)
      .map(fact => (
        <Fact key={fact.label} {...fact} />
      ))}
  </FactRow>
);
