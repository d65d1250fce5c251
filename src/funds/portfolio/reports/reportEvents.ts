import {
  snakeCase,
  triggerAPIGTMEvent,
  triggerOpenGTMEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import type { ChosenPeriod } from '../period/periods';

const screenOf = (label: string) => `MF_${snakeCase(label)}`;

function reportShown(screen: string, eventAction: string) {
  triggerOpenGTMEvent({ eventCategory: screen, screen_name: screen, eventAction });
}

export const reportOpening = (label: string, eventLabel = 'request_report') =>
  triggerAPIGTMEvent(`${snakeCase(label)}_landing_page`, eventLabel);

/** Reports which part of a period was chosen for a report. */
export function reportPeriod(
  label: string,
  { period }: ChosenPeriod,
  changed: keyof ChosenPeriod,
): void {
  const screen = screenOf(label);
  if (changed !== 'period') {
    const eventAction = changed === 'from' ? 'start_date_select' : 'end_date_select';
    // The days of all reports are counted under this name.
    triggerScreenGTMEvent('MF_capital_gain_loss_report', { eventAction });
    reportShown(screen, eventAction);
    return;
  }
  const eventAction = snakeCase(period?.label);
  triggerScreenGTMEvent(screen, { eventAction });
  reportShown(screen, eventAction);
  if (period?.value === 'custom') reportOpening(label, 'reports_custom_period');
}

/** Reports a press on the button of the capital gains; those of other reports aren't counted. */
export function reportTap(label: string, eventAction: 'request_report_CTA' | 'done_CTA'): void {
  if (label !== 'Capital Gain/Loss Report') return;
  triggerScreenGTMEvent(screenOf(label), { eventAction });
}

export function reportSuccess(label: string): void {
  triggerAPIGTMEvent(`mf_${snakeCase(label)}_success_alert_landing_page`, 'request_successful');
  reportShown(screenOf(label), 'done_CTA');
}
