import { payeeOf } from './customers';
import {
  accepted,
  type Operation,
  type RentCall,
  type Reply,
  type Request,
  refused,
} from './replies';
import { nextId, type RentServerState } from './state';

/** The payees that the host banks keep, and the one-time passwords that confirm a change of them. */
export const payeeOperations: Record<string, Operation> = {
  getHarlunePayeeList({ state }) {
    const payeeList = state.payees.map(payee => ({
      accountNo: payee.accNo,
      payeeName: payee.name,
      payeeId: payee.payeeId,
      payeeListid: `L-${payee.payeeId}`,
      consumerNo: `C-${payee.payeeId}`,
    }));
    return accepted({ payeeList });
  },

  /** "TPA" asks for payees at the bank itself, "RTG" for those at other banks. */
  getPayeeList({ state }, request) {
    if (state.payees.length === 0) return refused('146', 'No payee found');
    const elsewhere = request.text('payeeType') === 'RTG';
    const payeeDetails = state.payees
      .filter(payee => Boolean(payee.ifscCode) === elsewhere)
      .map(payee => ({
        accNum: payee.accNo,
        accName: payee.name,
        payeeListId: `L-${payee.payeeId}`,
        beneficiaryID: `B-${payee.payeeId}`,
      }));
    return accepted({ payeeDetails });
  },

  addPayeeDetails(call, request) {
    const otp = request.inner('vortaAccountVO').text('otpValue');
    return isRightOtp(call.state, otp) ? addPayee(call, request) : refused('110', 'Invalid OTP');
  },
  addPayeeDetailsInHarlune(call, request) {
    const code = request.inner('vortaAccountVO').text('otpValue');
    return code === retailPayeeCode ? addPayee(call, request) : refused('110', 'Invalid OTP');
  },

  generateOtp({ state, tell }) {
    const otp = String(100_000 + ((Number(nextId(state)) * 48_271) % 900_000));
    state.otp = otp;
    tell(`One-time password: ${otp}`);
    return accepted({ message: 'OTP sent' });
  },
  validateOtp: ({ state }, request) =>
    isRightOtp(state, request.text('otpValue')) ? accepted() : refused('110', 'Invalid OTP'),
};

/** What the retail host takes in place of a one-time password when a payee is saved. */
export const retailPayeeCode = '604718';

/** A one-time password serves once. */
export function isRightOtp(state: RentServerState, otp: string): boolean {
  if (!state.otp || state.otp !== otp) return false;
  state.otp = undefined;
  return true;
}

function addPayee({ state, now, tell }: RentCall, request: Request): Reply {
  const id = request.text('landlordTenantId');
  const party = state.parties.find(one => one.landlordTenantId === id);
  if (!party) return refused('100', 'No such landlord');
  state.payees.push(payeeOf(party, now.getTime()));
  tell(`Payee registered: ${party.name}`);
  return accepted({ message: 'Payee added' });
}
