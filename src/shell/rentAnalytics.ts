import { events } from './analyticsEvent';

/** What the rent screens are called in the reports of their views. */
export const rentScreenNames = {
  DRAVOLUMEN: 'Dravolumen',
  REGISTRATION_PAGE: 'Registration',
  PAYRENT_PAGE: 'PayRent',
  RENTED_PROPERTIES_MANAGE_PAGE: 'RentedProperties-Manage',
  OWNED_PROPERTIES_MANAGE_PAGE: 'OwnedProperties-Manage',
  RENTED_PROPERTIES_LOCKER_PAGE: 'RentedProperties-Locker',
  OWNED_PROPERTIES_LOCKER_PAGE: 'OwnedProperties-Locker',
  RENTED_PROPERTIES_STATEMENTS_PAGE: 'RentedProperties-Statements',
  OWNED_PROPERTIES_STATEMENTS_PAGE: 'OwnedProperties-Statements',
  OWNED_PROPERTIES_ENROLL_PAGE: 'OwnedProperties-Enroll',
  OWNER_MANAGE_PROPERTY_PAGE: 'OwnerManage-Properties-newUI',
  OWNER_MANAGE_TENANTS_PAGE: 'OwnerManage-Tenants',
  OWNER_MANAGE_REMAINDER_PAGE: 'OwnerManage-Remainders',
  TENANT_MANAGE_PROPERTY_PAGE: 'TenantManage-Properties',
  TENANT_MANAGE_LANDLORDS_PAGE: 'TenantManage-Landlords',
  TENANT_MANAGE_REMAINDER_PAGE: 'TenantManage-Remainders',
  OWNER_COLLECT_RENT: 'Collect Rent through UPI',
  OWNER_COLLECT_RENT_CC: 'Collect Rent through CC',
  PAYRENT_PAY_WITH_ACC_PAGE: 'Pay with Account',
  PAYRENT_PAY_WITH_UPI_PAGE: 'Pay with UPI',
  PAYRENT_PAY_WITH_CC_PAGE: 'Pay with Credit Card',
  PAY_WITH_ACC_PRE_CONFIRMATION_PAGE: 'PayWithAccount-PreConfirmation',
  OWNER_MANAGE_ADD_TENANT_PAGE: 'OwnerManage-AddTenant',
  OWNER_MANAGE_UPDATE_TENANT_PAGE: 'OwnerManage-UpdateTenant',
  OWNER_MANAGE_ADD_PROPERTY_PAGE: 'OwnerManage-AddProperty',
  OWNER_MANAGE_UPDATE_PROPERTY_PAGE: 'OwnerManage-UpdateProperty',
  OWNER_MANAGE_ADD_REMINDER_PAGE: 'OwnerManage-AddReminder',
  TENANT_MANAGE_ADD_LANDLORD_PAGE: 'TenantManage-AddLandlord',
  TENANT_MANAGE_UPDATE_LANDLORD_PAGE: 'TenantManage-UpdateLandlord',
  TENANT_MANAGE_ADD_LANDLORD_ACCOUNT_DETAILS_PAGE: 'TenantManage-AddLandlord-AddAccountDetails',
  TENANT_MANAGE_ADD_PROPERTY_PAGE: 'TenantManage-AddProperty',
  TENANT_MANAGE_UPDATE_PROPERTY_PAGE: 'TenantManage-UpdateProperty',
  TENANT_MANAGE_ADD_REMINDER_PAGE: 'TenantManage-AddReminder',
  COMMON_ERROR: 'commonError',
  OWNED_PROPERTY_DETAILS_PAGE: 'Owned Property Details',
  RENTED_PROPERTY_DETAILS_PAGE: 'Rented Property Details',
  RENTED_PROPERTIES_PAGE: 'Rented Properties',
  HELPER_SECTION_PAGE: 'Help section',
  PAY_WITH_LANDLORD_DETAILS: 'Landlord details',
  OWNED_PROPERTIES: 'Owned Properties',
  ADD_TENANT_PAGE: 'Add Tenant',
  UPDATE_TENANT_PAGE: 'Update Tenant',
  ADD_LANDLORD_PAGE: 'Add Landlord',
  UPDATE_LANDLORD_PAGE: 'Update Landlord',
  UPDATE_PROFILE_PAGE: 'User Profile',
  LANDLORD_PROFILE_PAGE: 'Update Profile Landlord',
  LANDLORD_TENANT_PROFILE_PAGE: 'Update Profile Tenant/Landlord',
  TENANT_PROFILE_PAGE: 'Update Profile Tenant',
  ADD_PROPERTY_TENANT_PAGE: 'Add Rental Property - Tenant',
  TENANT_WELCOME_SCREEN: 'tenant',
  LANDLORD_WELCOME_SCREEN: 'landlord',
  LANDLORD_AND_TENANT_WELCOME_SCREEN: 'landlord & tenant',
  PAYRENT_ACCOUNT_PRE_CONFIRMATION: 'Pre-confirmation',
  PAYRENT_ACCOUNT_SUCCESS: 'Success',
  PAYRENT_VPA_PRE_CONFIRMATION: 'Pre-confirmation',
  PAYRENT_VPA_SUCCESS: 'Success',
  COLLECT_RENT_VPA_PRE_CONFIRMATION: 'Pre-Confirmation',
  COLLECT_RENT_VPA_SUCCESS: 'Success',
  COLLECT_RENT_CARDS_AND_NETBANKING_PRE_CONFIRMATION: 'Pre-Confirmation',
  COLLECT_RENT_CARDS_AND_NETBANKING_SUCCESS: 'Success',
  ERROR_SCREEN: 'Error message',
  QUICKPAY_PAY_WITH_UPI: 'Add VPA page',
} as const;

/** The presses and outcomes that the rent screens report. Categories that differ only in a hyphen, a blank or case are different ones. */
export const rentEventNames = {
  ...events('Rent-Home', 'Registration', {
    PROPERTY_OWNER_REG_BUTTON: 'Property Owner',
    PROPERTY_TENANT_REG_BUTTON: 'Tenant',
    PROPERTY_OWNER_AND_TENANT_REG_BUTTON: 'Property Owner and Tenant',
  }),
  ...events('Rent-Dashboard', 'Rented_Properties', {
    RENTED_PROPERTIES_PAYRENT_BUTTON: 'Pay rent',
    RENTED_PROPERTIES_MANAGE_BUTTON: 'Manage',
    RENTED_PROPERTIES_LOCKER_BUTTON: 'Locker',
  }),
  ...events('Rent-Dashboard', 'Owned_Properties', {
    OWNED_PROPERTIES_COLLECTRENT_BUTTON: 'Collect rent',
    OWNED_PROPERTIES_MANAGE_BUTTON: 'Manage',
    OWNED_PROPERTIES_LOCKER_BUTTON: 'Locker',
    ENROLL_BUTTON: 'Enroll',
  }),
  ...events('Rent-Dashboard', 'Statements', {
    STATEMENTS_LAST_10_TRANSACTIONS: 'Last 10 Transactions',
    STATEMENTS_DETAILED_TRANSACTIONS: 'Detailed Transactions',
    STATEMENTS_APPLY_FILTER: 'Apply Filter',
  }),
  ...events('Owned_Properties', 'Sorvex Merchant Registration', {
    CLICK_TO_ENROLL: 'Click to Enroll',
    ENROLL_FAILED: 'Failure',
    ENROLL_SUCCESS: 'Success',
  }),
  ...events('Manage', 'Owner', {
    OWNER_MANAGE_PROPERTY_BUTTON: 'Properties',
    OWNER_MANAGE_TENANTS_BUTTON: 'Tenants',
    OWNER_MANAGE_REMAINDER_BUTTON: 'Remainders',
  }),
  ...events('Manage', 'Tenant', {
    TENANT_MANAGE_PROPERTY_BUTTON: 'Properties',
    TENANT_MANAGE_LANDLORDS_BUTTON: 'Landlords',
    TENANT_MANAGE_REMAINDER_BUTTON: 'Remainders',
  }),
  ...events('Tenant', 'Payrent', {
    PAYRENT_PAY_WITH_ACC_BUTTON: 'Pay with Account',
    PAYRENT_PAY_WITH_UPI_BUTTON: 'Pay with UPI',
    PAYRENT_PAY_WITH_CC_BUTTON: 'Pay with Credit Card',
  }),
  ...events('Tenant', 'Rented Properties', {
    RENTED_PROPERTIES_ADD_PROPERTY_BUTTON: 'Add property button',
    RENTED_PROPERTIES_PAY_NOW_BUTTON: 'Pay Now button',
    RENTED_PROPERTIES_SET_REMINDER_BUTTON: 'Set Reminder button',
    RENTED_PROPERTIES_ADD_LANDLORD_BUTTON: 'Add Landlord button',
    RENTED_PROPERTIES_PROPERTY_CLICK: 'Properties card click',
  }),
  ...events('Owned-Properties', 'Collect Rent', {
    COLLECTRENT_CARDS_NETBANKING: 'Cards/NetBanking',
    COLLECTRENT_UPI: 'UPI',
    COLLECTRENT_NO_LINKED_TNTS: 'No Linked Tenants',
  }),
  ...events('Owned-Properties', 'Collect Rent through CC', {
    COLLECTRENT_PROCEED_TO_COLLECT_BUTTON: 'Proceed to Collect',
    COLLECTRENT_SUCCESS: 'Success',
    COLLECTRENT_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties', 'Collect Rent Terms and Conditions', {
    COLLECTRENT_TERMS_AND_CONDITIONS_ALERT_CONTINUE: 'Continue',
  }),
  ...events('Owned-Properties', 'Manage', {
    OWNED_PROPERTIES_MANAGE_ADD_PROPERTY_BUTTON: 'Add Property',
    ADD_TENANT_BUTTON: 'Add Tenant',
    ADD_REMINDER_OWNED_PROPERTIES: 'Add Reminder',
  }),
  ...events('Collect Rent through UPI', 'Fetching KALVO UPI List', {
    COLLECTRENT_UPI_LIST_SUCCESS_KALVO: 'Success',
    COLLECTRENT_UPI_LIST_FAILURE_KALVO: 'Failure - List unavailable',
  }),
  ...events('Collect Rent through UPI', 'Fetching HLN UPI List', {
    COLLECTRENT_UPI_LIST_SUCCESS_HLN: 'Success',
    COLLECTRENT_UPI_LIST_FAILURE_HLN: 'Failure - List unavailable',
  }),
  ...events('Collect Rent through UPI', 'KALVO UPI Payment', {
    COLLECTRENT_UPI_SUCCESS_KALVO: 'Success',
    COLLECTRENT_UPI_FAILURE_KALVO: 'Failure',
  }),
  ...events('Collect Rent through UPI', 'HLN UPI Payment', {
    COLLECTRENT_UPI_SUCCESS_HLN: 'Success',
    COLLECTRENT_UPI_FAILURE_HLN: 'Failure',
  }),
  ...events('Owned-Propertied', 'Collect Rent through UPI', {
    COLLECTRENT_UPI_PROCEED_TO_COLLECT: 'Proceed to Collect',
  }),
  ...events('Rented-Properties', 'Pay Rent', {
    PAYRENT_NO_LINKED_LRDS: 'No Linked Landlords',
  }),
  ...events('Rented-Properties', 'Manage', {
    RENTED_PROPERTIES_MANAGE_ADD_PROPERTY_BUTTON: 'Add Property',
    ADD_LANDLORD_BUTTON: 'Add Landlord',
    ADD_REMINDER_RENTED_PROPERTIES: 'Add Reminder',
  }),
  ...events('Pay Rent', 'Fetching HLN Payee List', {
    PAYRENT_HLN_PAYEE_LIST_SUCCESS: 'Success',
    PAYRENT_HLN_PAYEE_LIST_FAILURE: 'Failure - List unavailable',
  }),
  ...events('Pay Rent', 'Fetching KALVO Payee List', {
    PAYRENT_KALVO_PAYEE_LIST_SUCCESS: 'Success',
    PAYRENT_KALVO_PAYEE_LIST_FAILURE: 'Failure - List unavailable',
  }),
  ...events('Pay Rent', 'Pay with Account', {
    PAYRENT_PAY_WITH_ACC_PROCEED: 'Proceed',
  }),
  ...events('Pay rent', 'Pay with Account HLN', {
    PAYRENT_PAY_WITH_ACC_QORVI_TRANSFER: 'Qorvi Transfer',
    PAYRENT_PAY_WITH_ACC_IMPS_TRANSFER: 'IMPS Transfer',
    PAYRENT_PAY_WITH_ACC_RTGS_TRANSFER: 'RTGS Transfer',
    PAYRENT_PAY_WITH_ACC_NEFT_TRANSFER: 'NEFT Transfer',
    PAYRENT_PAY_WITH_ACC_QORVI_TRANSFER_SUCCESS: 'Qorvi Transfer Success',
    PAYRENT_PAY_WITH_ACC_IMPS_TRANSFER_SUCCESS: 'IMPS Transfer Success',
    PAYRENT_PAY_WITH_ACC_RTGS_TRANSFER_SUCCESS: 'RTGS Transfer Success',
    PAYRENT_PAY_WITH_ACC_NEFT_TRANSFER_SUCCESS: 'NEFT Transfer Success',
    PAYRENT_PAY_WITH_ACC_QORVI_TRANSFER_FAILURE: 'Qorvi Transfer Failure',
    PAYRENT_PAY_WITH_ACC_IMPS_TRANSFER_FAILURE: 'IMPS Transfer Failure',
    PAYRENT_PAY_WITH_ACC_RTGS_TRANSFER_FAILURE: 'RTGS Transfer Failure',
    PAYRENT_PAY_WITH_ACC_NEFT_TRANSFER_FAILURE: 'NEFT Transfer Failure',
  }),
  ...events('Pay rent', 'Pay with Account KALVO', {
    PAYRENT_PAY_WITH_ACC_PROCEED_PRECONFIRMATION: 'Pre Confirmation',
    PAYRENT_PAY_WITH_ACC_OTP_INITIATION: 'OTP Initiation',
    PAYRENT_PAY_WITH_ACC_OTP_GENERATION_SUCCESS: 'OTP Generation Success',
    PAYRENT_PAY_WITH_ACC_OTP_GENERATION_FAILURE: 'OTP Generation Failure',
    PAYRENT_PAY_WITH_ACC_OTP_COMPLETED: 'OTP Completed',
    PAYRENT_PAY_WITH_ACC_PAYMENT_SUCCESS: 'Payment Successfull',
    PAYRENT_PAY_WITH_ACC_PAYMENT_FAILURE: 'Payment Failed',
  }),
  ...events('Pay rent', 'Pay with UPI - Fetching HLN UPI List', {
    PAYRENT_PAY_WITH_UPI_HLN_UPI_LIST_SUCCESS: 'Success',
    PAYRENT_PAY_WITH_UPI_HLN_UPI_LIST_FAILURE: 'Failure - List unavailable',
  }),
  ...events('Pay rent', 'Pay with UPI - Fetching KALVO UPI List', {
    PAYRENT_PAY_WITH_UPI_KALVO_UPI_LIST_SUCCESS: 'Success',
    PAYRENT_PAY_WITH_UPI_KALVO_UPI_LIST_FAILURE: 'Failure - List unavailable',
  }),
  ...events('Pay rent', 'Pay with UPI', {
    PAYRENT_PAY_WITH_UPI_PROCEED: 'Proceed',
    PAYRENT_PAY_WITH_UPI_VALID_VPA: 'Valid VPA',
    PAYRENT_PAY_WITH_UPI_INVALID_VPA: 'InValid VPA',
  }),
  ...events('Pay rent', 'Pay with UPI HLN', {
    PAYRENT_PAY_WITH_UPI_PAYMENT_SUCCESS_HLN: 'Payment Successfull',
    PAYRENT_PAY_WITH_UPI_PAYMENT_FAILURE_HLN: 'Payment Failed',
  }),
  ...events('Pay rent', 'Pay with KALVO', {
    PAYRENT_PAY_WITH_UPI_PAYMENT_SUCCESS_KALVO: 'Payment Successfull',
    PAYRENT_PAY_WITH_UPI_PAYMENT_FAILURE_KALVO: 'Payment Failed',
  }),
  ...events('Pay rent', 'Pay with CC - Terms and Conditions', {
    PAYRENT_PAY_WITH_CC_TERMS_AND_CONDITIONS_CONTINUE: 'Continue',
  }),
  ...events('Pay rent', 'Pay with CC - Fetching Web URL', {
    PAYRENT_PAY_WITH_CC_WEB_URL_SUCCESS: 'Success',
    PAYRENT_PAY_WITH_CC_WEB_URL_FAILURE: 'Failure',
  }),
  ...events('Pay rent', 'Pay with CC', {
    PAYRENT_PAY_WITH_CC_SUCCESS: 'Success',
    PAYRENT_PAY_WITH_CC_FAILURE: 'Failure',
    PAYRENT_PAY_WITH_CC_CALLBACK: 'Callback',
  }),
  ...events('Owned-Properties-Manage', 'Tenants', {
    CHECK_CIBIL_SCORE: 'Check Cibil Score',
  }),
  ...events('Owned-Properties-Manage', 'Delete Tenant', {
    DELETE_TENANT_SUCCESS: 'Success',
    DELETE_TENANT_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties-Manage', 'Edit Tenant', {
    EDIT_TENANT_SUCCESS: 'Success',
    EDIT_TENANT_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties-Manage', 'Save Property', {
    OWNED_PROPERTIES_MANAGE_SAVE_PROPERTY_BUTTON: 'Save',
    OWNED_PROPERTIES_MANAGE_SAVE_PROPERTY_SUCCESS: 'Success',
    OWNED_PROPERTIES_MANAGE_SAVE_PROPERTY_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties-Manage', 'Edit Property', {
    OWNED_PROPERTIES_MANAGE_EDIT_PROPERTY_BUTTON: 'Update Property',
    OWNED_PROPERTIES_MANAGE_EDIT_PROPERTY_SUCCESS: 'Success',
    OWNED_PROPERTIES_MANAGE_EDIT_PROPERTY_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties-Manage', 'Save Reminder', {
    OWNED_PROPERTIES_MANAGE_SAVE_REMINDER_BUTTON: 'Save',
    OWNED_PROPERTIES_MANAGE_SAVE_REMINDER_SUCCESS: 'Success',
    OWNED_PROPERTIES_MANAGE_SAVE_REMINDER_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties-Manage', 'Add Tenant', {
    SAVE_TENANT_SUCCESS: 'Sucess',
    SAVE_TENANT_FAILURE: 'Failure',
  }),
  ...events('Owned-Properties-Manage', 'Delete Property', {
    OWNED_PROPERTIES_MANAGE_DELETE_PROPERTY_BUTTON: 'Delete Property',
    OWNED_PROPERTIES_MANAGE_DELETE_PROPERTY_SUCCESS: 'Success',
    OWNED_PROPERTIES_MANAGE_DELETE_PROPERTY_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Add Landlord', {
    ADD_LANDLORD_ADD_ACCOUNT_DETAILS_BUTTON: 'Add Account Details',
    SAVE_LANDLORD_SUCCESS: 'Sucess',
    SAVE_LANDLORD_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Delete Landlord', {
    DELETE_LANDLORD_SUCCESS: 'Success',
    DELETE_LANDLORD_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Edit Landlord', {
    EDIT_LANDLORD_SUCCESS: 'Success',
    EDIT_LANDLORD_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Save Landlord KALVO', {
    SAVE_LANDLORD_OTP_INITIATION: 'OTP Initiation',
    SAVE_LANDLORD_OTP_GENERATION_SUCCESS: 'OTP Generation Success',
    SAVE_LANDLORD_OTP_GENERATION_FAILURE: 'OTP Generation Failure',
    SAVE_LANDLORD_OTP_COMPLETED: 'OTP Completed',
  }),
  ...events('Rented-Properties-Manage', 'Save Property', {
    RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_BUTTON: 'Save',
    RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_SUCCESS: 'Success',
    RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Edit Property', {
    RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_BUTTON: 'Update Property',
    RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_SUCCESS: 'Success',
    RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Save Reminder', {
    RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_BUTTON: 'Save',
    RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_SUCCESS: 'Success',
    RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_FAILURE: 'Failure',
  }),
  ...events('Rented-Properties-Manage', 'Delete Property', {
    RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_BUTTON: 'Delete Property',
    RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_SUCCESS: 'Success',
    RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_FAILURE: 'Failure',
  }),
  ...events('Rented Properties', 'Manage', {
    DELETE_LANDLORD: 'Delete Landlord',
    EDIT_LANDLORD: 'Edit Landlord',
    SAVE_LANDLORD: 'Save Landlord',
  }),
  ...events('Statements', 'Detailed-Statements', {
    DOWNLOAD_PDF: 'Download Pdf',
    STATEMENTS_DOWNLOAD_PDF_SUCCESS: 'Download PDF Success',
    STATEMENTS_DOWNLOAD_PDF_FAILURE: 'Download PDF Failure',
  }),
  ...events('Owned Properties', 'Manage', {
    DELETE_TENANT: 'Delete Tenant',
    EDIT_TENANT: 'Edit Tenant',
    SAVE_TENANT: 'Save Tenant',
  }),
  ...events('Propery Details - Landlord', 'Owned Property Details', {
    OWNED_PROPERTY_DETAILS_ADD_TENANT_BUTTON: 'Add Tenant Button',
    OWNED_PROPERTY_DETAILS_EDIT_PROPERTY_BUTTON: 'Edit Property button',
    OWNED_PROPERTY_DETAILS_DELETE_PROPERTY_BUTTON: 'Delete Property Button',
    OWNED_PROPERTY_DETAILS_SET_REMINDER_BUTTON: 'Set Reminder button',
    OWNED_PROPERTY_DETAILS_COLLECT_RENT_BUTTON: 'Collect Rent Button',
    OWNED_PROPERTY_DETAILS_DOWNLOAD_RECEIPT_BUTTON: 'Download Receipt',
    OWNED_PROPERTY_DETAILS_CHECK_CIBIL_SCORE_BUTTON: 'Check cibil score',
  }),
  ...events('Property Details - Tenant', 'Rented Property Details', {
    RENTED_PROPERTY_DETAILS_ADD_LANDLORD_BUTTON: 'Add Landlord button',
    RENTED_PROPERTY_DETAILS_EDIT_PROPERTY_BUTTON: 'Edit Property button',
    RENTED_PROPERTY_DETAILS_DELETE_PROPERTY_BUTTON: 'Delete Property Button',
    RENTED_PROPERTY_DETAILS_PAY_RENT_BUTTON: 'Pay Rent button',
    RENTED_PROPERTY_DETAILS_SET_REMINDER_BUTTON: 'Set Reminder button',
    RENTED_PROPERTY_DETAILS_DOWNLOAD_RECEIPT_BUTTON: 'Download Receipt',
  }),
  ...events('Landlord details', 'Other bank payee', {
    PAY_WITH_LANDLORD_DETAILS_OTHER_BANK: 'Pay Rent button',
  }),
  ...events('Landlord details', 'Qorvi bank Payee', {
    PAY_WITH_LANDLORD_DETAILS_QORVI_BANK: 'Pay Rent button',
  }),
  ...events('Landlord', 'Owned Properties', {
    OWNED_PROPERTIES_SWITCH_CLICK: 'Vacant/Occupied switch click',
    OWNED_PROPERTIES_ADD_PROPERTY: 'Add property button',
    OWNED_PROPERTIES_VACANT_PROPERTY: 'Vacant Property card click',
    OWNED_PROPERTIES_OCCUPIED_PROPERTY: 'Occupied Property card click',
  }),
  ...events('Add Tenant', 'VerifyPan- Success', {
    OWNED_PROPERTIES_ADD_VERIFY_PAN_SUCCESS: 'Add Tenant Button',
  }),
  ...events('Add Tenant', 'VerifyPan- Failure', {
    OWNED_PROPERTIES_ADD_VERIFY_PAN_FAILURE: 'Add Tenant Button',
  }),
  ...events('Add Tenant', 'ValidateVpa- Sucess', {
    OWNED_PROPERTIES_ADD_VERIFY_VPA_SUCCESS: 'Add Tenant Button',
  }),
  ...events('Add Tenant', 'ValidateVpa- Failure', {
    OWNED_PROPERTIES_ADD_VERIFY_VPA_FAILURE: 'Add Tenant Button',
  }),
  ...events('Update Tenant', 'VerifyPan- Success', {
    OWNED_PROPERTIES_UPDATE_VERIFY_PAN_SUCCESS: 'Update Tenant Button',
  }),
  ...events('Update Tenant', 'VerifyPan- Failure', {
    OWNED_PROPERTIES_UPDATE_VERIFY_PAN_FAILURE: 'Update Tenant Button',
  }),
  ...events('Update Tenant', 'ValidateVpa- Sucess', {
    OWNED_PROPERTIES_UPDATE_VERIFY_VPA_SUCCESS: 'Update Tenant Button',
  }),
  ...events('Update Tenant', 'ValidateVpa- Failure', {
    OWNED_PROPERTIES_UPDATE_VERIFY_VPA_FAILURE: 'Update Tenant Button',
  }),
  ...events('Add Landlord', 'VerifyPan- Success', {
    RENTED_PROPERTIES_ADD_VERIFY_PAN_SUCCESS: 'Add Landlord Details Button',
  }),
  ...events('Add Landlord', 'VerifyPan- Failure', {
    RENTED_PROPERTIES_ADD_VERIFY_PAN_FAILURE: 'Add Landlord Details Button',
  }),
  ...events('Add Landlord', 'VerifyIFSC- Success', {
    RENTED_PROPERTIES_ADD_VERIFY_IFSC_SUCCESS: 'Add Landlord Details Button',
  }),
  ...events('Add Landlord', 'VerifyIFSC- Failure', {
    RENTED_PROPERTIES_ADD_VERIFY_IFSC_FAILURE: 'Add Landlord Details Button',
  }),
  ...events('Add Landlord', 'ValidateVpa- Sucess', {
    RENTED_PROPERTIES_ADD_VERIFY_VPA_SUCCESS: 'Add Landlord Details Button',
  }),
  ...events('Add Landlord', 'ValidateVpa- Failure', {
    RENTED_PROPERTIES_ADD_VERIFY_VPA_FAILURE: 'Add Landlord Details Button',
  }),
  ...events('Update Landlord', 'VerifyPan- Success', {
    RENTED_PROPERTIES_UPDATE_VERIFY_PAN_SUCCESS: 'Update Rental Details Button',
  }),
  ...events('Update Landlord', 'VerifyPan- Failure', {
    RENTED_PROPERTIES_UPDATE_VERIFY_PAN_FAILURE: 'Update Rental Details Button',
  }),
  ...events('Update Landlord', 'VerifyIFSC- Success', {
    RENTED_PROPERTIES_UPDATE_VERIFY_IFSC_SUCCESS: 'Update Rental Details Button',
  }),
  ...events('Update Landlord', 'VerifyIFSC- Failure', {
    RENTED_PROPERTIES_UPDATE_VERIFY_IFSC_FAILURE: 'Update Rental Details Button',
  }),
  ...events('Update Landlord', 'ValidateVpa- Sucess', {
    RENTED_PROPERTIES_UPDATE_VERIFY_VPA_SUCCESS: 'Update Rental Details Button',
  }),
  ...events('Update Landlord', 'ValidateVpa- Failure', {
    RENTED_PROPERTIES_UPDATE_VERIFY_VPA_FAILURE: 'Update Rental Details Button',
  }),
  ...events('User Profile', 'UpdateProfile- Success', {
    UPDATEPROFILE_TENANT_SUCCESS: 'Next and Save Changes Button',
    UPDATEPROFILE_LANDLORD_SUCCESS: 'Next and Save Changes Button',
    UPDATEPROFILE_TENANT_AND_LANDLORD_SUCCESS: 'Next and Save Changes Button',
  }),
  ...events('User Profile', 'UpdateProfile- Failure', {
    UPDATEPROFILE_TENANT_FAILURE: 'Next and Save Changes Button',
    UPDATEPROFILE_LANDLORD_FAILURE: 'Next and Save Changes Button',
    UPDATEPROFILE_TENANT_AND_LANDLORD_FAILURE: 'Next and Save Changes Button',
  }),
  ...events('User Profile', 'Terms and Conditions', {
    UPDATEPROFILE_TERMS_AND_CONDITIONS: 'Terms and Conditions text click',
  }),
  ...events('Add Rental Property - Tenant', 'Terms and Conditions', {
    OWNED_PROPERTIES_TERMS_AND_CONDITIONS: 'Terms and Conditions text click',
  }),
  ...events('tenant welcome screen', 'tenant', {
    TENANT_WELCOME_SCREEN_ADD_PROPERTY: 'add property',
  }),
  ...events('landlord welcome screen', 'landlord', {
    LANDLORD_WELCOME_SCREEN_ADD_PROPERTY: 'add property',
  }),
  ...events('landlord & tenant welcome screen', 'landlord & tenant', {
    LANDLORD_AND_TENANT_WELCOME_SCREEN_ADD_PROPERTY: 'add property',
  }),
  ...events('Pre-Confirmation', 'Pre-confirmation', {
    PAY_RENT_ACCOUNT_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON: 'Confirm Payment Button',
    PAY_RENT_VPA_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON: 'Confirm Payment Button',
  }),
  ...events('Pre-Confirmation', 'Pre-Confirmation', {
    COLLECT_RENT_VPA_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON: 'Confirm Payment Button',
    COLLECT_RENT_CARDS_AND_NETBANKING_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON:
      'Confirm Payment Button',
  }),
  ...events('Success', 'Success', {
    PAY_RENT_ACCOUNT_SUCCESS_SET_REMINDER_BUTTON: 'Set Reminder Button',
    PAY_RENT_VPA_SUCCESS_SET_REMINDER_BUTTON: 'Set Reminder Button',
    COLLECT_RENT_VPA_SUCCESS_SET_REMINDER_BUTTON: 'Set Reminder button',
    COLLECT_RENT_CARDS_AND_NETBANKING_SUCCESS_SET_REMINDER_BUTTON: 'Set Reminder button',
  }),
  ...events('Error Screen', 'Error message', {
    ERROR_SCREEN_RETRY_BUTTON: 'Retry Button',
  }),
  ...events('Add VPA page', 'Add VPA page', {
    QUICKPAY_UPI_PAYMENT_PAYRENT_BUTTON: 'Pay rent button',
  }),
  ...events('Dashboard', 'Owned Properties', {
    DASHBOARD_OWNED_PROPERTIES_CARD_CLICK: 'Properties card click',
    DASHBOARD_OWNED_PROPERTIES_SET_REMINDER_BUTTON: 'Set Reminder button',
    DASHBOARD_OWNED_PROPERTIES_ADD_PROPERTY_BUTTON: 'Add property button',
    DASHBOARD_OWNED_PROPERTIES_SEE_MORE_PROPERTIES_BUTTON: 'see more properties button',
    DASHBOARD_OWNED_PROPERTIES_ADD_TENANT_BUTTON: 'Add Tenant Button',
  }),
  ...events('Dashboard', 'Rented Properties', {
    DASHBOARD_RENTED_PROPERTIES_CARD_CLICK: 'Properties card click',
    DASHBOARD_RENTED_PROPERTIES_SET_REMINDER_BUTTON: 'Set Reminder button',
    DASHBOARD_RENTED_PROPERTIES_ADD_PROPERTY_BUTTON: 'Add property button',
    DASHBOARD_RENTED_PROPERTIES_SEE_MORE_PROPERTIES_BUTTON: 'see more properties button',
    DASHBOARD_RENTED_PROPERTIES_ADD_TENANT_BUTTON: 'Add Landlord Button',
  }),
};
