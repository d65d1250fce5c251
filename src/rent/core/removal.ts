import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from './analytics';
import { RentApi } from './api';
import { type AnyRequest, type Next, next } from './chain';
import { dashboard } from './dashboard';
import { type Ending, later, tell } from './endings';
import { isHarlune } from './hostApp';
import type { LandlordTenant } from './party';
import { refreshLandlordTenantLists } from './partyLists';
import { deleteAccountRequestVO, harluneDeletePayeeRequestVO } from './payee';
import { payeeLookup, reportPayee } from './payeeLookup';
import { refreshPropertyLists } from './propertyLists';
import type { RentAnswer } from './reply';
import { trackSideEvent } from './sideEvents';

/** Asks for the password of the business host, and goes on with it. */
type AskPassword = (use: (otp: string) => AnyRequest) => AnyRequest;

/**
 * Removes a property. After a failure the customer leaves the screen. What the answer didn't tell, the
 * dashboard does: the bank may have removed it all the same, and then refuses to do it once more.
 */
export function propertyRemoval(
  propertyId: string,
  { removed, leave }: { removed: () => Next; leave: () => void },
): AnyRequest {
  function failed() {
    dashboard.changed();
    trackSideEvent('RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_FAILURE');
    const text = 'Failed to delete property Details. Please check your list before you try again.';
    return tell('Failure', text, leave);
  }

  return next({
    send: () => RentApi.deleteProperty({ propertyId }),
    done({ propertyList }) {
      if (!propertyList) return failed();
      refreshPropertyLists(propertyList, propertyList);
      trackSideEvent('RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_SUCCESS');
      return removed();
    },
    unanswered: failed,
  });
}

/**
 * Removes a landlord, and the payee whom the customer's host bank keeps for him; without such a payee, the
 * landlord alone. `lost` comes when the payees of the retail host can't be had.
 */
export function landlordRemoval(
  landlord: LandlordTenant,
  steps: { askPassword: AskPassword; removed: () => Next; lost: () => Ending },
): AnyRequest {
  const { askPassword, removed } = steps;
  const { account, landlordTenantId } = landlord;

  const broken = () => tell('Failure', later);
  const withoutPayee = () =>
    deletion(
      () => RentApi.deleteLandLordInRent({ accountNo: account.accNo, landlordTenantId }),
      removed,
      'Failure.',
    );

  return payeeLookup(account, {
    found(payees) {
      if (isHarlune()) reportPayee(true);
      const ids = payees.flatMap(payee => ('beneficiaryID' in payee ? [payee.beneficiaryID] : []));
      // Who rents two flats from him may have him twice among the payees: the other one stays.
      const beneficiaryId = ids.find(id => id === account.beneficiaryID) ?? ids[0];
      return payeeRemoval(landlord, { askPassword, removed, beneficiaryId });
    },
    missing() {
      if (isHarlune()) reportPayee(false);
      return withoutPayee();
    },
    none: withoutPayee,
    refused: broken,
    unanswered: isHarlune() ? steps.lost : broken,
  });
}

/** Removes a tenant. The dashboard tells what the answer didn't. */
export function tenantRemoval({ landlordTenantId }: LandlordTenant): AnyRequest {
  function failed() {
    dashboard.changed();
    gaRentTrackEvent(rentEventNames.DELETE_TENANT_FAILURE);
    return tell('Failure', 'Failed to delete Tenant. Please check your list before you try again.');
  }

  return next({
    send: () => RentApi.deleteTenant({ landlordTenantId }),
    done({ landLoradTenatList }) {
      if (!landLoradTenatList) return failed();
      gaRentTrackEvent(rentEventNames.DELETE_TENANT_SUCCESS);
      refreshLandlordTenantLists(landLoradTenatList, 'TNT');
      return undefined;
    },
    unanswered: failed,
  });
}

/** Removes a landlord who is among the payees of the host bank; on the business host with a password. */
export function payeeRemoval(
  landlord: LandlordTenant,
  steps: {
    askPassword: AskPassword;
    removed: () => Next;
    /** As the host names the payee; without it, as the landlord's account does. */
    beneficiaryId?: string;
  },
): AnyRequest {
  const { account, landlordTenantId } = landlord;
  const { askPassword, removed, beneficiaryId } = steps;
  const remove = (payee: PayeeBlock) =>
    deletion(() => RentApi.deleteLandlord({ landlordTenantId, ...payee }), removed, 'Warning');

  if (isHarlune()) {
    return remove({ harluneDeletePayeeRequestVO: harluneDeletePayeeRequestVO(account) });
  }
  return askPassword(otp =>
    remove({ deleteAccountRequestVO: deleteAccountRequestVO(otp, account, beneficiaryId) }),
  );
}

type PayeeBlock = Omit<Parameters<typeof RentApi.deleteLandlord>[0], 'landlordTenantId'>;
type Remaining = { landLoradTenatList: LandlordTenant[] };

function deletion(
  send: () => Promise<RentAnswer<Remaining>>,
  removed: () => Next,
  /** For the bank's own words, when it doesn't remove him yet. */
  refusalTitle: string,
): AnyRequest {
  const { DELETE_LANDLORD_SUCCESS, DELETE_LANDLORD_FAILURE } = rentEventNames;

  function failed(
    title = 'Failure',
    text = 'Failed to delete landlord Details. Please check your list before you try again.',
  ) {
    gaRentTrackEvent(DELETE_LANDLORD_FAILURE);
    return tell(title, text);
  }
  function unclear() {
    dashboard.changed();
    return failed();
  }

  return next({
    send,
    done({ landLoradTenatList }) {
      gaRentTrackEvent(DELETE_LANDLORD_SUCCESS);
      if (!landLoradTenatList) return unclear();
      refreshLandlordTenantLists(landLoradTenatList, 'LRD');
      return removed();
    },
    codes: { 145: ({ text }) => failed(refusalTitle, text) },
    unanswered: unclear,
  });
}
