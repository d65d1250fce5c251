import { dayOf, formatDay } from '../../../common/kolkata';
import { recordOf } from '../../../common/reading';

const marks: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const escaped = (text: string) => text.replace(/[&<>"']/g, mark => marks[mark] ?? mark);

/**
 * Fills in a format text: "{point.y}" names a property of what it is about, "{point.y:.1f}" with so many decimals.
 * The markup of the format stays; names that come with the data can't add any.
 */
export function filled(format: string | null = '', about: object, decimals?: number): string {
  return (format ?? '').replace(
    /\{([\w.]+)(?::\.(\d+)f)?\}/g,
    (_, path: string, digits?: string) => {
      const value = path.split('.').reduce<unknown>((part, name) => recordOf(part)?.[name], about);
      const places = digits ? Number(digits) : decimals;
      if (places !== undefined && value != null && Number.isFinite(Number(value))) {
        return Number(value).toFixed(places);
      }
      return escaped(String(value ?? ''));
    },
  );
}

const dateParts: Record<string, string> = {
  A: 'dddd',
  b: 'MMM',
  d: 'DD',
  e: 'D',
  m: 'MM',
  Y: 'YYYY',
};

/** A day by a format like "%A, %b %d, %Y". */
export const dateText = (format: string, time: number) =>
  format.replace(/%([AbdemY])/g, (_, part: string) =>
    formatDay(dayOf(time), dateParts[part] ?? ''),
  );
