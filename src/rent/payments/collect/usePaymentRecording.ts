import { rentEventNames as events, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent, gaRentTrackView } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { type AnyRequest, next } from '../../core/chain';
import { ask, type Ending, go, invalid, later, tell } from '../../core/endings';
import { isHarlune } from '../../core/hostApp';
import { useRentNavigation } from '../../core/navigation';
import { recording } from '../../core/paid';
import { type LandlordTenant, namesOf } from '../../core/party';
import { type HarlunePayee, type KalvoPayee, retailPayee, vortaAccountVO } from '../../core/payee';
import { payeeLookup, reportPayee } from '../../core/payeeLookup';
import { newPayment, rentFacts, rentRemarks } from '../../core/payment';
import { type RentProperty, rentDue } from '../../core/property';
import { rentSession } from '../../core/session';
import type { Chain } from '../../core/useChain';
import { usePassword } from '../../kit/usePassword';
import { passwordEvents } from '../accountTransfer';
import type { AccountPayment } from '../routes';
import { type AccountChoice, accountChoiceFault } from './accountChoice';

/**
 * A payment from an account until the page that confirms it: it is recorded, and the landlord found among the
 * payees of the host, or added to them once more. No money moves here.
 */
export function usePaymentRecording(
  chain: Chain,
  { property, landlord, choice, isNew }: AccountRent,
) {
  const { open, back } = useRentNavigation();
  const password = usePassword(chain, { events: passwordEvents });
  const { account } = landlord;

  function paywithAccount() {
    if (!chain.start(paying())) return;
    gaRentTrackView(rentScreenNames.PAYRENT_PAY_WITH_ACC_PAGE);
    gaRentTrackEvent(events.PAYRENT_PAY_WITH_ACC_BUTTON);
  }

  function paying(): AnyRequest {
    const ownMode = isHarlune() ? 'WITHIN QORVI' : 'ACCOUNT';
    const payment = newPayment({
      ...rentFacts(property, landlord),
      payerName: rentSession.user.fullName ?? '',
      fromAccNo: choice.accountNo,
      paymentMode: account.accBank === 'OTHERS' ? choice.mode : ownMode,
    });
    return recording(payment, namesOf(landlord), {
      check: () => invalid(accountChoiceFault(choice, landlord, property.rentAmount)),
      recorded: lookup,
      refused: () => failure('Pay with account failed.'),
      unanswered: () => failure(later),
    });
  }

  function lookup(paymentId: string): AnyRequest {
    return payeeLookup(account, {
      found(payees) {
        reportPayee(true);
        return go(() => confirm(paymentId, payees));
      },
      missing() {
        reportPayee(false);
        return addAgain(isHarlune() ? undefined : back);
      },
      none: () => addAgain(),
      refused: () => tell('Failure', later, () => open('userDashboard')),
      unanswered: () => failure('Pay with account failed.'),
    });
  }

  function addAgain(cancelled?: () => void): Ending {
    const host = isHarlune() ? 'Harlune' : 'Kalvoret';
    const text = `Seems your payee is deleted from ${host}. Do you want to add it again?`;
    return ask('Warning', text, [
      { text: 'OK', onPress: () => chain.start(registering()) },
      { text: 'Cancel', onPress: cancelled },
    ]);
  }

  function registering(): AnyRequest {
    const { landlordTenantId } = landlord;
    const outcomes = {
      done: paying,
      refused: ({ text }: { text: string }) => tell('Failure', text),
      unanswered: () => tell('Failure', 'Please try after sometime.'),
    };
    if (isHarlune()) {
      return next({ send: () => RentApi.harluneAddPayee(retailPayee(landlord)), ...outcomes });
    }
    return password.ask(otp =>
      next({
        send: () =>
          RentApi.addPayee({ landlordTenantId, vortaAccountVO: vortaAccountVO(otp, account) }),
        ...outcomes,
      }),
    );
  }

  function confirm(paymentId: string, payees: HarlunePayee[] | KalvoPayee[]) {
    const payment: AccountPayment = {
      tranAmount: rentDue(property),
      remarks: rentRemarks(),
      paymentId,
      landLord: landlord,
      payees,
      property,
      paymentMode: choice.mode,
      ...(isHarlune()
        ? { fromAccNo: choice.accountNo, noOfInstallment: 0 }
        : { fromAcc: choice.accountNo, scheduledDate: '' }),
      propertName: property.name,
      propertyId: property.propertyId,
      isScheduled: false,
    };
    if (!isNew) return open('PayRentAccountPreConfirm', { ftDataObj: payment });
    gaRentTrackView(rentScreenNames.PAY_WITH_ACC_PRE_CONFIRMATION_PAGE);
    open('AllPropertyPreConfirmation', {
      ConfirmationReqObj: {
        ...payment,
        payerName: landlord.name,
        agreementStartDate: property.aggrementStartDt,
        aggrementEndDt: property.aggrementEndDt,
        dueDate: property.dueDt,
        frequency: 'Monthly',
      },
    });
  }

  const failure = (text: string) => go(() => open('Error', { text }));

  return { paywithAccount, passwordSheet: password.sheet };
}

interface AccountRent {
  property: RentProperty;
  landlord: LandlordTenant;
  choice: AccountChoice;
  /** The landlord was only just added: his payments are confirmed on a page of their own. */
  isNew: boolean;
}
