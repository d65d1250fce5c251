export const DISCLAIMER =
  "The information pertaining to various mutual fund schemes provided here is as communicated to Qorvi Bank by the respective AMCs from time to time. Please confirm with the respective AMCs details of any Scheme of such AMC or you may also refer to the websites of the various AMCs for information on the Schemes. Qorvi Bank might have varied the format and presentation of the information as provided by the Mutual fund AMC without affecting the substance of the same. As per SEBI guidelines the cut off time for accepting orders in non-liquid funds is 15:00 hrs and in liquid funds it is 14:00 hrs subject to actual credit of funds in the AMC's account before the cut off time. However, taking into consideration the internal processing time Qorvi Bank has kept the cut off time, for accepting orders for non-liquid funds as 14:00 hrs and in liquid funds as 12:30 hrs. The request placed post the cut off time shall be scheduled for the next business day. ";

/** What a client reads whose KYC isn't verified, before and after the address of the page for it. */
export const kycNotice = [
  'Dear Customer',
  'We value you as a customer. However, in accordance with the SEBI guideline, we have noted that your PAN is not verified for Mutual Fund KYC.',
  'We request you to update your Mutual Fund KYC details within 7 days of transaction initiation by using the below link or else visit the nearest Qorvi bank branch for completion of KYC. The transaction is liable to be rejected if the KYC details are not updated with in the said timeline. Please also note that you will be allotted NAV only post completion of the Mutual Fund KYC.',
];
export const kycDisclaimer =
  'Disclaimer: Qorvi bank Limited shall not be liable or responsible for any loss or shortfall resulting from the rejection of the transaction.';
