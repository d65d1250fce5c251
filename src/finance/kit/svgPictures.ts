import { type JsxAST, parse, type XmlAST } from 'react-native-svg';
import { requestText } from '../../common/request';

/** A drawing for any size, with the size that it has of itself. */
export interface SvgPicture {
  drawing: JsxAST;
  viewBox: string;
  width: number;
  height: number;
}

/** Lists show the same pictures again and again, so each is fetched once. */
const texts = new Map<string, Promise<string | undefined>>();

/** The SVG at an address, all of it in one colour when one is named; nothing when it can't be had. */
export async function loadSvg(url: string, color?: string): Promise<SvgPicture | undefined> {
  const loading = texts.get(url) ?? fetchText(url);
  texts.set(url, loading);
  const text = await loading;
  if (text === undefined) texts.delete(url);
  return text === undefined ? undefined : readSvg(text, color);
}

async function fetchText(url: string): Promise<string | undefined> {
  const reply = await requestText({ url, timeout: 30_000 });
  return reply.ok && reply.status === 200 ? reply.body : undefined;
}

function readSvg(text: string, color?: string): SvgPicture | undefined {
  try {
    const drawing = parse(text, root => (color ? painted(root, color) : root));
    return drawing?.tag === 'svg' ? { drawing, ...sizeOf(drawing.props) } : undefined;
  } catch {
    return undefined;
  }
}

const paints = ['fill', 'stroke', 'stopColor'];

/** What has no colour of its own is black; what is to stay empty says "none". */
function painted(root: XmlAST, color: string): XmlAST {
  root.props.fill ??= color;
  paint(root, color);
  return root;
}

function paint({ props, children }: XmlAST, color: string) {
  const { style } = props;
  for (const record of typeof style === 'object' ? [props, style] : [props]) {
    for (const name of paints) {
      if (record[name] !== undefined && record[name] !== 'none') record[name] = color;
    }
  }
  for (const child of children) if (typeof child === 'object') paint(child, color);
}

function sizeOf(props: JsxAST['props']): Omit<SvgPicture, 'drawing'> {
  const box = String(props.viewBox ?? '').split(/[\s,]+/);
  const width = pointsOf(props.width) ?? pointsOf(box[2]) ?? 24;
  const height = pointsOf(props.height) ?? pointsOf(box[3]) ?? 24;
  const viewBox = box.length === 4 ? box.join(' ') : `0 0 ${width} ${height}`;
  return { viewBox, width, height };
}

/** Nothing for a part of the room, such as "100%". */
function pointsOf(length: unknown): number | undefined {
  return /^[\d.]+(px)?$/.test(String(length)) ? Number.parseFloat(String(length)) : undefined;
}
