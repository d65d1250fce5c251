import { dropOffScreen } from '../crmPriority';
import type { HostParams } from '../hostParams';
import { settings } from '../settings';
import { store } from '../store/store';
import { callService, done } from './service';

/** Tells the CRM how far a customer came who leaves without an order. */
export function callCrm(screenName: string) {
  return callService({
    path: 'CRMNext/save',
    urlType: 'CRM',
    body: crmLead(store.getState().user.zelmarquinParams, screenName),
    read: () => done(undefined),
    lost: '',
  });
}

/** Sends the drop-off lead when the customer reached a step and ordered nothing. Nobody waits for it. */
export function callCrmCallback(): void {
  const screenName = dropOffScreen(store.getState().crm);
  if (screenName) callCrm(screenName);
}

function crmLead(host: HostParams, screenName: string) {
  const words = (host.NameofRedemptionAcc ?? '').split(' ');
  return {
    CampaignKey: settings.crmCampaign,
    Custom: {
      Type_RC_l: '2',
      Type_l: '1',
      PAN_Number_l: host.PAN,
      Remarks_Aggregate_l: screenName,
      Business_Line_l: settings.crmBusinessLine,
      Source_of_Lead_l: settings.crmLeadSource,
      Customer_Relationship_l: host.RedemptionAccountNo,
      DropofTile_l: '',
      Lead_Warmth_l: '1',
      Remarks_l: screenName,
    },
    FirstName: words[0],
    LastName: words.length > 1 ? words.at(-1) : '',
    IsDedupeSearch: '1',
    Email: '',
    LayoutKey: settings.crmLayout,
    MobilePhone: host.MobileNumber,
    ProductCategoryID: settings.crmProductCategory,
    ProductKey: settings.crmProduct,
    RatingKey: settings.crmRating,
    SalutationKey: settings.crmSalutation,
    StatusCodeKey: settings.crmStatus,
  };
}
