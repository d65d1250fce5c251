export const NOT_REGISTERED =
  'You are not registered for Online Mutual Fund Services. Please contact your Relationship Manager or the nearest Qorvi Bank for more details';

export const COUNTRY_NOT_SERVED = 'These services are not available for your country of residence.';

const documents =
  '\n\n  1. Address Proof\n  2. PAN Card Copy\n  3. Recent Passport Size Photograph';

export const PAPERLESS_CANCELLED = `Dear Customer, you were registered for online MF services through paperless registration mode. However, your paperless registration has been cancelled due to lack of documents in system and transaction was also not executed. Please complete your MF KYC verification by submitting the following documents at the nearest Qorvi Bank Branch:${documents}\n  \nPlease ignore this message, if you have already submitted the documents.`;

export const REGISTRATION_ISSUE = `Dear Customer, there seems to be an issue with your online MF services registration. Please contact your relationship manager or visit the nearest Qorvi Bank Branch with the below mentioned documents.${documents}`;

const lessThanAMinute = '\n\nIt will take less than a minute';

export const CREATE_PROFILE = `You need to create a risk profile before you can start investing${lessThanAMinute}`;

export const PROFILE_EXPIRED = `Your risk profile is expired, you need to create a risk profile before you can start investing${lessThanAMinute}`;
