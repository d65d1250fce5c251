import DeviceInfo from 'react-native-device-info';
import { hostBridge } from './host';
import { Globals, isBusinessHost } from './session';

type Parameters = Record<string, unknown>;

/** Sends an event to the host's tag manager. It never fails or delays its caller. */
export function triggerGTMEvent(event: string, parameters: Parameters): void {
  const timestamp = localTime(new Date());
  const segment = eventSegment();
  deviceName().then(name => {
    const device_info = `${DeviceInfo.getSystemName()}  ${DeviceInfo.getSystemVersion()} ${name} ${DeviceInfo.getBrand()}`;
    const sdk_version = DeviceInfo.getVersion();
    const record = { ...parameters, sdk_version, device_info, timestamp, segment };
    hostBridge()?.triggerGTMEvent(event, JSON.stringify(record));
  });
}

const deviceName = () => DeviceInfo.getDeviceName().catch(() => '');

/** Reports what has opened for the customer. */
export function triggerOpenGTMEvent(fields: Parameters): void {
  triggerGTMEvent('open_screen', { ...fields, ...customerFields() });
}

/** Reports an event of the program, such as the outcome of a request. */
export function triggerAPIGTMEvent(action: string, label = ''): void {
  triggerOpenGTMEvent({
    eventCategory: 'mutual_fund',
    eventAction: action,
    eventLabel: label,
    screen_name: 'mutual_fund',
  });
}

/** Reports that the customer sees a page. */
export function triggerLandingGTMEvent(action: string): void {
  triggerOpenGTMEvent({
    eventCategory: 'mutual_fund',
    eventAction: action,
    screen_name: 'mutual_fund',
  });
}

/** Reports a press or a choice. */
export function triggerCustomGTMEvent(
  action: string,
  label?: string | false,
  category = 'MF_dashboard',
  userType?: string,
): void {
  triggerGTMEvent('custom_event', {
    eventCategory: category,
    eventAction: action,
    ...(label && { eventLabel: label }),
    screen_name: category,
    ...(userType && { user_type: userType }),
    ...customerFields(),
  });
}

/** Reports what a customer with their risk profile does on a screen. */
export function triggerScreenGTMEvent(screen: string, fields: Parameters): void {
  const risk_profile = Globals.riskProfile;
  const names = { eventCategory: screen, screen_name: screen };
  triggerGTMEvent('custom_event', { ...names, ...fields, risk_profile, ...customerFields() });
}

export function triggerCleverTapEvent(event: { eventname: string } & Parameters): void {
  if (!isBusinessHost()) hostBridge()?.triggerCleverTapEvent(JSON.stringify(event));
}

/** Who the customer is, as every event says it. */
export function customerFields() {
  const { login_status, user_id, client_id } = Globals;
  return { login_status, user_id, client_id };
}

/** Words in small letters joined by "_": they end at blanks, punctuation and before a capital. */
export function snakeCase(text: unknown): string {
  return String(text ?? '')
    .replace(/(\p{Ll}|\d)(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .join('_')
    .toLowerCase();
}

function eventSegment(): string {
  const name = Globals.DelvoraFlag;
  return `${Globals.isNriClient ? 'NRI-' : ''}${name.charAt(0).toUpperCase()}${name.slice(1)}`;
}

/** DD-MM-YYYY HH:mm:ss, as the phone's clock shows it. */
function localTime(now: Date): string {
  const two = (value: number) => String(value).padStart(2, '0');
  const day = [two(now.getDate()), two(now.getMonth() + 1), now.getFullYear()].join('-');
  return `${day} ${[now.getHours(), now.getMinutes(), now.getSeconds()].map(two).join(':')}`;
}
