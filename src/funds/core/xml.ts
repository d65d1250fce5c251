import { XMLBuilder, XMLParser, XMLValidator } from 'fast-xml-parser';

/** An element as the parser keeps it in order: its name with its children, and its attributes. */
type Node = Record<string, unknown>;

const attributes = ':@';
const inOrder = {
  preserveOrder: true,
  ignoreAttributes: false,
  parseTagValue: false,
  trimValues: false,
} as const;
const reader = new XMLParser({ ...inOrder, htmlEntities: true });

/** Leaves signs like "&#39;" and character data as they were written. */
const verbatim = { ...inOrder, processEntities: false, cdataPropName: '#cdata' } as const;
const copyReader = new XMLParser(verbatim);
const copyWriter = new XMLBuilder(verbatim);

const composer = new XMLBuilder({ ignoreAttributes: false });

/** Writes a message. Names that begin with "@_" are attributes; every value is escaped. */
export function composeXml(message: object, encoding = 'UTF-8'): string {
  const declaration = { '@_version': '1.0', '@_encoding': encoding };
  return composer.build({ '?xml': declaration, ...message });
}

/** Writes a message that has no declaration. */
export const composeElement = (message: object): string => composer.build(message);

/** Reads the texts of a reply by the names of their elements; the first of a name counts. */
export function readXml(text: unknown): (name: string) => string | undefined {
  const nodes = parse(text, reader);
  return name => {
    const element = find(nodes, name);
    return element && textOf(childrenOf(element));
  };
}

/** The first element of a name, written out again; an error when there is none. */
export function getParsedData(text: string, name: string): string {
  const element = find(parse(text, copyReader), name);
  if (!element) throw new Error(`The reply has no ${name}`);
  return withPrefixes(copyWriter.build([element]), text);
}

/** A part may use prefixes that its reply declares further out, as in `xsi:nil`. */
function withPrefixes(part: string, reply: string): string {
  const declared = reply.matchAll(/\sxmlns:([\w.-]+)=(?:"[^"]*"|'[^']*')/g);
  const byPrefix = new Map(Array.from(declared, ([text, prefix]) => [prefix, text]));
  const missing = [...byPrefix].filter(
    ([prefix]) => new RegExp(`[<\\s]${prefix}:`).test(part) && !part.includes(`xmlns:${prefix}=`),
  );
  return part.replace(/[^\s/>]+/, name => name + missing.map(([, text]) => text).join(''));
}

/** Part of a text with markup: plain words, or an element with what it holds. */
export type Piece = string | { name: string; content: Piece[] };

/** Reads a fragment of well-formed HTML. Attributes are left out. */
export const readFragment = (html: string): Piece[] =>
  parse(`<div>${html}</div>`, reader).flatMap(node => piecesOf(childrenOf(node)));

const piecesOf = (nodes: Node[]): Piece[] =>
  nodes.map(node => {
    if ('#text' in node) return String(node['#text']);
    const name = Object.keys(node).find(key => key !== attributes) ?? '';
    return { name, content: piecesOf(childrenOf(node)) };
  });

function parse(text: unknown, parser: XMLParser): Node[] {
  // Before the declaration there may be blanks, which no reader of XML allows.
  const message = typeof text === 'string' ? text.trim() : '';
  if (XMLValidator.validate(message) !== true) throw new Error('The reply is not XML');
  return parser.parse(message);
}

function find(nodes: Node[], name: string): Node | undefined {
  for (const node of nodes) {
    const found = name in node ? node : find(childrenOf(node), name);
    if (found) return found;
  }
  return undefined;
}

function childrenOf(node: Node): Node[] {
  const children = Object.entries(node).find(([name]) => name !== attributes)?.[1];
  return Array.isArray(children) ? children : [];
}

const textOf = (nodes: Node[]): string =>
  nodes.map(node => String(node['#text'] ?? textOf(childrenOf(node)))).join('');
