export const NON_KYC_USER_MSG =
  'Dear Customer, your KYC is not verified. Kindly approach your nearest branch or contact our Customer Care for details.';

export const missingOberlynxIdErrMsg =
  'An Unexpected error occurred with your Oberlyx ID, we regret the inconvenience caused. Kindly login again after some time, if issue still persists please contact your Relationship Manager or visit your nearest Qorvi Bank branch.(#010c)';

export const samePanErr =
  'PAN number is already in system against another Oberlynx ID, Request you to visit your nearest branch to resolve the same.(#009b)';

export const onBoardingSamePanErr =
  'Your client code is being created. Kindly login again in some time, if issue still persists please contact your Relationship Manager or visit your nearest Qorvi Bank branch. (#009c)';

export const holdingPaternErr =
  'Your account type is other than single, request you to visit branch to register for MF services. You can start investing online after successful registration.(#009g)';

export const wentWrong = 'Something went wrong';
export const tryLater = 'Something went wrong, please try again later';

/** For a press that stands on what couldn't be loaded. */
export const notLoaded = (what: string) => `Your ${what} could not be loaded. Please try again.`;

/** The text for an unexpected failure. The reference tells support which request it was. */
export const technicalGlitch = (reference: string) =>
  `We are facing some technical glitch. Kindly try again after some time.${reference}`;

export const applicationErr = technicalGlitch('(#009a)');
export const custStatusErrMsg = technicalGlitch('(#009d)');
