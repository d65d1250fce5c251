import { Fragment, type ReactNode, useMemo } from 'react';
import { type Piece, readFragment } from '../core/xml';
import { Box, Text } from './base';

/** Draws paragraphs, lists and bold words of HTML as the program's own text. */
export function HtmlText({ html }: { html: string }) {
  const pieces = useMemo(() => readFragment(html), [html]);
  return <Pieces pieces={pieces} />;
}

type Element = Exclude<Piece, string>;

const isBlock = (piece: Piece | undefined): piece is Element =>
  typeof piece === 'object' && ['p', 'ul', 'ol'].includes(piece.name);

const Pieces = ({ pieces }: { pieces: Piece[] }) => (
  <Box gap={8}>
    {drawn(runsOf(pieces), run => {
      const [first] = run;
      if (!isBlock(first)) return <Words run={run} />;
      return first.name === 'p' ? <Pieces pieces={first.content} /> : <List list={first} />;
    })}
  </Box>
);

/** Words that follow each other make one text; paragraphs and lists stand alone. */
function runsOf(pieces: Piece[]): Piece[][] {
  const runs: Piece[][] = [];
  for (const piece of pieces) {
    if (typeof piece === 'string' && !piece.trim()) continue;
    const last = runs.at(-1);
    if (!last || isBlock(piece) || isBlock(last[0])) runs.push([piece]);
    else last.push(piece);
  }
  return runs;
}

const Words = ({ run }: { run: Piece[] }) => (
  <Text variant="valueText" lineHeight={20}>
    {drawn(run, (piece, index) => {
      if (typeof piece !== 'string')
        return <Text variant="text14Bold">{piece.content.join('')}</Text>;
      const words = piece.replace(/\s+/g, ' ');
      return index === 0 ? words.trimStart() : words;
    })}
  </Text>
);

const List = ({ list }: { list: Element }) => (
  <Box gap={4}>
    {drawn(
      list.content.filter(piece => typeof piece !== 'string'),
      (item, index) => (
        <Box flexDirection="row">
          <Text variant="valueText" lineHeight={20} width={20}>
            {list.name === 'ol' ? `${index + 1}.` : '•'}
          </Text>
          <Box flex={1}>
            <Pieces pieces={item.content} />
          </Box>
        </Box>
      ),
    )}
  </Box>
);

/** The parts of a text never change places, so that each is known by its own. */
const drawn = <Part,>(parts: Part[], draw: (part: Part, index: number) => ReactNode) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: see above
  parts.map((part, index) => <Fragment key={index}>{draw(part, index)}</Fragment>);
