import type { ReactNode } from 'react';
import { SvgXml } from 'react-native-svg';
import type { Outlook } from '../core/fundCard';
import { Box, Text } from '../kit/base';
import { Sign, SvgIcons } from '../kit/icons';

export interface Column {
  name: string;
  /** How wide it is beside the others. */
  share: number;
  /** Shown instead of the name. */
  head?: ReactNode;
}

/** A table whose first column is read along the lines, the others down their middle. */
export const Table = ({ columns, rows }: { columns: Column[]; rows: ReactNode[][] }) => (
  <Box>
    <Row columns={columns} cells={columns.map(({ name, head }) => head ?? name)} isHead />
    {rows.map((cells, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: rows keep nothing, and may be alike
      <Row key={index} columns={columns} cells={cells} />
    ))}
  </Box>
);

const Row = ({
  columns,
  cells,
  isHead,
}: {
  columns: Column[];
  cells: ReactNode[];
  isHead?: boolean;
}) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="xs"
    minHeight={isHead ? 30 : 44}
    borderBottomWidth={0.5}
    borderColor="border"
  >
    {columns.map(({ name, share }, place) => (
      <Box key={name} style={{ flex: share }} alignItems={place > 0 ? 'center' : 'flex-start'}>
        {typeof cells[place] === 'string' ? (
          <Text
            variant={isHead ? 'text10' : 'cardHeader'}
            textAlign={place > 0 ? 'center' : 'left'}
          >
            {cells[place]}
          </Text>
        ) : (
          cells[place]
        )}
      </Box>
    ))}
  </Box>
);

/** Whether the fund does better than its index. */
export const OutlookSign = ({ outlook }: { outlook: NonNullable<Outlook> }) => (
  <Sign name={outlook === 'better' ? 'Better' : 'Worse'}>
    <SvgXml xml={SvgIcons[outlook === 'better' ? 'thumbUp' : 'thumbDown']} />
  </Sign>
);
