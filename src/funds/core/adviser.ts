import { profileName } from './clients';
import type { ClientCodeRecord, RiskProfileRecord } from './records';
import { isRetailCustomer } from './session';
import { settings } from './settings';

/** How the adviser's platform knows bank and client. It gets the credentials as the settings have them. */
export async function adviserRequest({ MWIClientCode }: ClientCodeRecord) {
  const { encrypt } = await import('./gateway/envelope');
  return {
    username: settings.adviserUser,
    pwd: settings.adviserPassword,
    Client_Code: encrypt(MWIClientCode),
    Source_Platform: 'Mobile',
    Is_Retail_Flag: isRetailCustomer() ? 1 : 0,
  };
}

/** The same for advice that is made for the client. */
export const adviceRequest = async (
  client: ClientCodeRecord,
  profile: RiskProfileRecord | undefined,
) => ({
  ...(await adviserRequest(client)),
  Customer_PAN_Number: client.Pan_no,
  Customer_Name: client.ClientName,
  Risk_Profile_Name: profileName(profile) || undefined,
});
