import { randomInt } from 'node:crypto';
import { type Answer, json } from '../backEnd';
import { code, data, type RailCall, refusal } from './booking';
import { captchaPicture, letters } from './captchaPicture';
import type { RailState } from './state';

/** Whether the operator has nobody yet with a login, a mobile number or an e-mail address. */
export function availability({ body, state }: RailCall): Answer {
  const [[kind, value] = []] = Object.entries(body as Record<string, string>);
  if (!value) return refusal('Please enter a value');
  return data({ [`${kind}Available`]: state.registered.has(value) ? 'FALSE' : 'TRUE' });
}

export function captcha({ state, tell }: RailCall): Answer {
  state.captcha = Array.from({ length: 4 }, () => letters[randomInt(letters.length)]).join('');
  tell(`Captcha: ${state.captcha}`);
  const picture = captchaPicture(state.captcha).toString('base64');
  return json({
    status: { code: '000', desc: 'Success' },
    catpcha: `data:image/png;base64,${picture}`,
    captchaId: idOf(state),
  });
}

/** Belongs to the picture, and comes back with the typed letters. */
const idOf = ({ captcha }: RailState) => Buffer.from(captcha).toString('hex');

interface Registration {
  userName: string;
  mobile: string;
  email: string;
  captcha: { catpcha: string; captchaId?: string };
}

export function register({ state, body, tell }: RailCall): Answer {
  const { userName, mobile, email, captcha: typed } = body as Registration;
  const isRead = typed.catpcha.toUpperCase() === state.captcha;
  if (!isRead || typed.captchaId !== idOf(state)) return code('201');
  if (state.registered.has(userName) || state.registered.has(mobile)) {
    const errorList = ['This user ID or mobile number is already registered.'];
    return data({ errorMessage: 'Registration failed', errorList });
  }
  for (const one of [userName, mobile, email]) state.registered.add(one);
  state.userLogin = userName;
  tell(`Registered with the operator: ${userName}`);
  return data({
    regFlag: true,
    status: `Thank you, you have been successfully registered. Your user ID is ${userName}. IRCTC has sent your password to ${email}.`,
  });
}
