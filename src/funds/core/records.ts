// The records that back ends send and screens show. Fields that the program only passes on are not named.
import type { TransactionType } from './transactionTypes';

/** One mutual-fund client code of the customer. */
export interface ClientCodeRecord {
  MWIClientCode: string;
  ClientName: string;
  BankAccountNo?: string;
  Pan_no?: string;
  /** "bulk", "normal", "bulkpr", "bulk reject" or "bulkreject" in any case, or empty. */
  Category?: string;
  /** "0" when the code is not registered for online services. */
  Ombrevia?: string;
  MWIClientType?: string;
  BusinessUnitType?: string;
  /** "True" or "False". */
  IsNRIClient?: string;
  /** "SI" is a single holder. */
  Holdingpattern?: string;
}

/** A bank account that can pay, and its balance once a screen has asked for it. */
export interface DebitAccount {
  acctNo: string;
  balance?: string | number | null;
}

export interface FolioRecord {
  SchemeCode: string;
  PortfolioLevel: number;
  FolioNo?: string;
  CurrentUnits?: string | number;
  CurrentValue?: string | number;
  UnSettledUnits?: string | number;
  UnSettledAmount?: string | number;
  CurrentAmountUnits?: string | number;
  UnSettledAmountUnits?: string | number;
  MarivelSIP?: string;
}

/** A scheme in which the client holds units, with its folios. */
export interface PortfolioHolding extends FolioRecord {
  SCM_AMC_CD?: string;
  LatestNAV?: string | number;
  FolioData: FolioRecord[];
  ValueResearchRating?: string | number;
}

export interface Portfolio {
  PortfolioSummary?: unknown;
  AssetWiseSummary?: unknown;
  Portfoliodetails: PortfolioHolding[];
}

/** One transaction that the adviser suggests. */
export interface RebalancingLine {
  txntype?: string;
  schemeid?: string;
  IsDividend?: string | number;
  DividendOption?: string;
  [field: string]: unknown;
}

export interface CartItem {
  ICDID: string | number;
  FundCode?: string;
  FundName?: string;
  TransactionType?: TransactionType;
  TxnAmountUnit?: string | number;
  StartDate?: string;
  Frequency?: string;
  FolioNo?: string;
  CartReferenceNumber?: string | number;
  schemeCode?: string;
  [field: string]: unknown;
}

export interface Nominee {
  NomineeSrno: number;
  NomineeName: string;
  IsNomineeMinor?: string;
  NomineeAddress?: string;
  NomineeShare?: string | number;
  NomineerelationShip?: string;
  GuardianName?: string;
  GuardianAddress?: string;
  GuardianPan?: string;
  GuardianRelationship?: string;
}

export interface NomineeDetails {
  nomineeDetails: Nominee[];
  existingNomineeDetails: Nominee[];
  wantNomination: boolean;
  applyExistingNominee: boolean;
}

export interface NriTaxDetails {
  CountrySrNo?: string | number;
  CountryOfTaxResidence?: string;
  IsTINFunctionalEquivalent?: string | number | boolean;
  TINEquivalent?: string;
  PassportNumber?: string;
}

export interface FatcaHolder {
  Name?: string;
  /** "P" is the primary holder. */
  HolderType?: string;
  IsNRI?: string | number | boolean;
  NoOfNRICountries?: string | number;
  NRIDetails?: NriTaxDetails[] | null;
  CountryOfBirth?: string | number;
  PlaceOfBirth?: string;
  SourceOfWealth?: string | number;
  GrossAnnualIncome?: string | number;
  Occupation?: string | number;
  isValid?: boolean;
}

/** Someone who owns the client behind its name. */
export interface BeneficialOwner {
  Name?: string;
  Pan?: string;
  Pin?: string | number;
  isValid?: boolean;
  [field: string]: unknown;
}

export interface OwnershipDetails {
  NoOfUBOs: number;
  EntityInvolved?: string | number;
  UBODetails?: BeneficialOwner[] | null;
}

export interface FatcaDeclaration {
  FatcaDetails: FatcaHolder[];
  HUFDetails?: OwnershipDetails[] | OwnershipDetails;
  IsHuf?: string | number;
  FathersName?: string | null;
  Gender?: string | null;
  ApplicantFatherOrSpouse?: string | null;
  ApplicantMaidenFirstName?: string | null;
  ApplicantMotherName?: string | null;
  MaritalStatus?: string | null;
  Nationality?: string | null;
  isValid?: boolean;
}

/** What the KYC agency says about a PAN. */
export interface KycStatus {
  isKyc: boolean;
  /** Whether the customer may go on to register or transact. */
  transAllowed: boolean;
  errMsg: string | null;
  /** The agency has no record of the PAN. */
  kycNA?: true;
}

/** A customer's risk profile: wealth and retail customers have different fields. */
export interface RiskProfileRecord {
  MWIClientCode?: string;
  ProfileName?: string;
  AgreedProfile?: string;
  /** DD-MM-YYYY */
  ProfileExpiryDate?: string;
  ProfileDesc?: string;
  /** YYYY-MM-DD */
  RiskprofileDate?: string;
}

export const systematicTypes = ['SIP', 'FIP', 'STP', 'SWP'] as const;
export type SystematicType = (typeof systematicTypes)[number];

export interface SystematicTransaction {
  RequestID: string | number;
  SIPType: SystematicType;
  SIPStatus: string;
  FromSchemeName?: string;
  ToSchemeName?: string;
  Amount?: string | number;
  StartDate?: string;
  EndDate?: string;
  Frequency?: string;
  MarivelSIP?: string;
}

export interface SystematicTransactions {
  systematicTransactionsData: Record<SystematicType, SystematicTransaction[]>;
  systematicTransactionsError: string | null;
}

export interface SchemeRecord {
  SchemeCode: string;
  SCM_SCHEME_NAME: string;
  SCM_AMC_CD?: string;
  SchemeCategory?: string;
  Amficode?: string;
  ValueResearchRating?: string | number;
  SCHEME_RETURNS_1_YEAR?: string | number;
  SCHEME_RETURNS_3_YEAR?: string | number;
  SCHEME_RETURNS_5_YEAR?: string | number;
  PurchaseAllowed?: boolean;
  SIPAllowed?: boolean;
  NFOISSUECLOSURE?: string;
  SCM_STATUS?: string;
  ETF_flag?: string;
}

/** The transactions that a holding allows. */
export interface AvailableTransactions {
  PurchaseAllowed?: boolean;
  SIPAllowed?: boolean;
  SCM_RED_AVAILABLE?: string;
  SCM_STP_AVAILABLE?: string;
  SCM_SWITCH_OUT_AVAILABLE?: string;
  SCM_SWP_AVAILABLE?: string;
}

/** Limits, frequencies and days that a scheme sets for an order. */
export interface OrderValidationRecord {
  SchemeCode?: string;
  IsDividend?: string | number;
  DividendOption?: string;
  SCM_MIN_PURCHASE_AMT?: string | number;
  SCM_MAX_PURCHASE_AMT?: string | number;
  SCM_PUR_MULTIPLES_AMT?: string | number;
  /** Frequency letters, separated by commas. */
  SCM_SIP_FREQ?: string;
  /** Days of the month by frequency: commas between days, "|" between frequencies. */
  SipStartDates?: string;
  SCM_SIP_MAX_AMT?: string | number;
  SCM_STP_FREQ?: string;
  SCM_STP_DATES?: string;
  SCM_STP_MIN_AMT?: string | number;
  SCM_SWP_FREQ?: string;
  SCM_SWP_DATES?: string;
  SCM_SWP_MIN_AMT?: string | number;
  SCM_MIN_REDEEM_AMT?: string | number;
  SCM_MIN_REDEEM_UNITS?: string | number;
  [field: string]: unknown;
}

export const orderStatuses = ['inProcess', 'processed', 'failed'] as const;
export type OrderStatus = (typeof orderStatuses)[number];
