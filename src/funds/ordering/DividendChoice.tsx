import { isSet } from '../../common/flags';
import { type DividendOption, dividendChoices, type PayingFund } from '../core/dividends';
import { Box, Text } from '../kit/base';
import { RadioGroup } from '../kit/forms';

/** What becomes of a fund's dividends. Of a fund without any it asks nothing. */
export function DividendChoice({
  fund,
  chosen,
  onChoose,
}: {
  fund: PayingFund;
  chosen?: DividendOption;
  onChoose: (option: DividendOption) => void;
}) {
  if (!isSet(fund.IsDividend)) return null;
  const options = dividendChoices(fund);
  return (
    <Box>
      <Text variant="smallText">Dividend Option</Text>
      <RadioGroup
        half
        data={options}
        selectedRadioObj={chosen}
        onSelectRadio={index => options[index] && onChoose(options[index])}
      />
    </Box>
  );
}
