import {
  customerFields,
  snakeCase,
  triggerAPIGTMEvent,
  triggerGTMEvent,
} from '../../core/analytics';
import { questionPlaces } from '../../core/riskProfiles';
import { isRetailCustomer } from '../../core/session';

const category = () => `MF_risk_profile_creation_${isRetailCustomer() ? 'retail' : 'wealth'}`;
const eventName = (place: number) => questionPlaces[place]?.eventName ?? '';

/** The customer sees a question. */
export function reportQuestion(place: number, isPrivileged = false): void {
  if (!isPrivileged) report('open_screen', place);
  const kind = isPrivileged ? 'priviledge_banking' : 'general_question';
  triggerAPIGTMEvent(`choose_your_risk_profile_${kind}_landing_page`, `question_${place + 1}`);
}

export const reportAnswer = (place: number, text: string | undefined) =>
  report('custom_event', place, { eventLabel: snakeCase(text) });

const report = (event: string, place: number, more?: object) =>
  triggerGTMEvent(event, {
    eventCategory: category(),
    eventAction: eventName(place),
    screen_name: category(),
    ...customerFields(),
    risk_profile: 'no',
    ...more,
  });
