import { profileName } from './clients';
import { riskProfile } from './services/riskProfile';
import { selectedClient } from './services/service';
import { isRetailCustomer } from './session';
import { settings } from './settings';

/** How the adviser's platform knows bank and client. It gets the credentials as the settings have them. */
export async function adviserRequest() {
  const { encrypt } = await import('./gateway/envelope');
  return {
    username: settings.adviserUser,
    pwd: settings.adviserPassword,
    Client_Code: encrypt(selectedClient()?.MWIClientCode),
    Source_Platform: 'Mobile',
    Is_Retail_Flag: isRetailCustomer() ? 1 : 0,
  };
}

/** The same for advice that is made for the client: nothing as long as his risk profile can't be loaded. */
export async function adviceRequest() {
  const profile = await riskProfile.need();
  if (profile === undefined) return undefined;
  return {
    ...(await adviserRequest()),
    Customer_PAN_Number: selectedClient()?.Pan_no,
    Customer_Name: selectedClient()?.ClientName,
    Risk_Profile_Name: profileName(profile) || undefined,
  };
}
