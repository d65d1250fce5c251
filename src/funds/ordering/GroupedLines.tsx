import { Fragment, type ReactNode } from 'react';
import { formatTwoDecimals } from '../core/amounts';
import { Box, Text } from '../kit/base';
import { groupedLines, type LineGroup } from './lineGroups';

/** The lines of a cart or an order under a heading for each kind, with its sum. The caller draws the lines. */
export function GroupedLines<Line extends Parameters<typeof groupedLines>[0][number]>({
  lines,
  children,
}: {
  lines: Line[];
  children: (group: LineGroup<Line>) => ReactNode;
}) {
  return groupedLines(lines).map(group => {
    const unit = group.isUnits ? 'Unit' : 'Amt';
    return (
      <Fragment key={`${group.title} ${unit}`}>
        <Box flexDirection="row" justifyContent="space-between" marginTop="sm" marginBottom="s">
          <Text role="heading" variant="text14Bold" color="title">
            {`${group.title} (${group.lines.length})`}
          </Text>
          <Text variant="cardHeaderLarge">
            {`Total ${unit}: ${formatTwoDecimals(group.total)}`}
          </Text>
        </Box>
        {children(group)}
      </Fragment>
    );
  });
}
