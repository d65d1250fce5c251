/** The three programs, and the sample that shows the phone and the widgets. */
export const programs = ['QorviIrt', 'Zelmarquin', 'Plentora', 'Sample'] as const;
export type Program = (typeof programs)[number];

/** How a program is started: who the customer is, in which host app, on which phone. */
export interface StartChoice {
  program: Program;
  /** The feature of the travel-and-rent program: "RAIL", "OLA", anything else is rent. */
  target: string;
  /** The host app: "Harlune" (retail) or "KALVO" (business). */
  from: string;
  segment: string;
  os: 'android' | 'ios';
  /** "outside": the program stands between the phone's bars, as on Android 14 and older, not under them. */
  bars: string;
  /** "shown": a keyboard comes up while a text field has the focus. */
  keyboard: string;
  /** How much larger the customer wants all text: "1.3" is 130 %. */
  fontScale: string;
  /** Whether the phone tells where it is: "rough" or "refused" as its customer wants, "none" without a signal. */
  position: string;
  /** One of the customers that the program's start file describes. */
  customer: string;
}

/** Every part of the choice has a default, so that an address needs to name only what matters. */
export function readChoice(query: URLSearchParams): StartChoice {
  return {
    program: programs.find(program => program === query.get('program')) ?? 'QorviIrt',
    target: query.get('target') ?? '',
    from: query.get('from') ?? 'Harlune',
    segment: query.get('segment') ?? 'DF',
    os: query.get('os') === 'ios' ? 'ios' : 'android',
    bars: query.get('bars') ?? '',
    keyboard: query.get('keyboard') ?? '',
    fontScale: query.get('fontScale') ?? '1',
    position: query.get('position') ?? '',
    customer: query.get('customer') ?? '',
  };
}
