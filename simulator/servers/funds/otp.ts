import { json } from '../backEnd';
import { keyed } from './gateway';
import { openRequest, sealReply } from './otpEnvelope';
import type { FundsCall } from './state';

/** Sends one-time passwords, which the simulator's list shows, and checks them. */
export const oneTimePassword = keyed('otpGatewayKey', call => {
  const data = openRequest(call.body);
  const isNew = call.query.get('service') === 'create';
  return json(sealReply(isNew ? create(call, data) : verify(call, data)));
});

const accepted = { ResponseCode: '000', ErrorCode: '', ErrorDescription: '' };

/** For how long a password is good. */
const VALID = 180_000;

function create({ state, now, tell }: FundsCall, data: Record<string, string | number>) {
  const { MobileNumber, TransactionIdentifier } = data;
  const code = String(100_000 + ((Number(TransactionIdentifier) * 7919) % 900_000));
  state.otp = { code, id: TransactionIdentifier, mobile: MobileNumber, sent: Number(now) };
  tell(`One-time password for ${MobileNumber}: ${code}`);
  return { ...accepted, MobileNumber, TransactionIdentifier };
}

function verify({ state, now }: FundsCall, data: Record<string, string | number>) {
  const { otp } = state;
  const isRight =
    otp?.code === String(data.OTP) &&
    otp.id === data.TransactionIdentifier &&
    otp.mobile === data.MobileNumber;
  if (!isRight)
    return { ResponseCode: '999', ErrorCode: '555', ErrorDescription: 'Wrong password' };
  if (Number(now) > otp.sent + VALID) {
    return { ResponseCode: '999', ErrorCode: '556', ErrorDescription: 'Password expired' };
  }
  state.otp = undefined;
  return accepted;
}
