// The records that back ends send and screens show. Each comes through its reader, which keeps the fields that are not
// named here: the program only passes them on.

import { type Flag, flagOf } from '../../common/flags';
import {
  figureOf,
  type JsonRecord,
  recordOf,
  recordReader,
  recordsOf,
  someText,
  textOf,
} from '../../common/reading';
import { type TransactionType, transactionType } from './transactionTypes';

const asItCame = (value: unknown) => value;

/** For records that go back to the server: where it sent null, it gets null. */
const orNull =
  <Field>(read: (value: unknown) => Field) =>
  (value: unknown): Field | null =>
    value === null ? null : read(value);

/** One mutual-fund client code of the customer. */
export type ClientCodeRecord = ReturnType<typeof readClientCode>;
export const readClientCode = recordReader({
  MWIClientCode: textOf,
  ClientName: textOf,
  BankAccountNo: someText,
  Pan_no: someText,
  /** "bulk", "normal", "bulkpr", "bulk reject" or "bulkreject" in any case, or empty. */
  Category: someText,
  /** "0" when the code is not registered for online services. */
  Ombrevia: someText,
  MWIClientType: someText,
  BusinessUnitType: someText,
  /** "True" or "False". */
  IsNRIClient: someText,
  /** "SI" is a single holder. */
  Holdingpattern: someText,
});

/** A bank account that can pay, and its balance once a screen has asked for it. */
export type DebitAccount = ReturnType<typeof readDebitAccount>;
export const readDebitAccount = recordReader({ acctNo: textOf, balance: figureOf });

const folioFields = {
  SchemeCode: textOf,
  /** 0 is a scheme, 1 one of its folios. */
  PortfolioLevel: figureOf,
  SchemeName: someText,
  /** "Equity", "Debt" and the like. */
  Category: someText,
  FolioNo: someText,
  CurrentUnits: figureOf,
  CurrentValue: figureOf,
  InvestmentAmount: figureOf,
  GainLoss: figureOf,
  /** In per cent, like the return by year. */
  AbsoluteReturn: figureOf,
  AnnualisedReturn: figureOf,
  UnSettledUnits: figureOf,
  UnSettledAmount: figureOf,
  /** "Yes" for the branded plan. */
  MarivelSIP: someText,
  SCM_AMC_CD: someText,
  LatestNAV: figureOf,
  FundOption: someText,
  IsDividend: flagOf,
  DividendOption: someText,
};

export type FolioRecord = ReturnType<typeof readFolio>;
const readFolio = recordReader(folioFields);

/** A scheme in which the client holds units, with its folios. */
export interface PortfolioHolding extends FolioRecord {
  FolioData: FolioRecord[];
  ValueResearchRating?: string | number;
}

/** What a whole portfolio is worth. */
export type PortfolioTotals = ReturnType<typeof readTotals>;
const readTotals = recordReader({
  GrandTotal: figureOf,
  PortfolioInvestment: figureOf,
  /** In per cent a year. */
  PortfolioAnnualReturn: figureOf,
});

const readAssetClass = recordReader({
  /** "Equity", "Debt" or "Hybrid". */
  AssetClassName: textOf,
  CurrentFundValueTotal: figureOf,
});

/** A portfolio as the server sends it: schemes and folios in one list. */
export const readPortfolio = recordReader({
  /** One row, or none. */
  PortfolioSummary: value => recordsOf(value, readTotals) ?? [],
  AssetWiseSummary: value => recordsOf(value, readAssetClass) ?? [],
  Portfoliodetails: value => recordsOf(value, readFolio),
});

export interface Portfolio extends Omit<ReturnType<typeof readPortfolio>, 'Portfoliodetails'> {
  Portfoliodetails: PortfolioHolding[];
}

/** One transaction that the adviser suggests. */
export type RebalancingLine = ReturnType<typeof readRebalancingLine> &
  JsonRecord & {
    /** Ordered or stopped, or maybe: it isn't offered again. */
    isFollowed?: boolean;
  };
export const readRebalancingLine = recordReader({
  txntype: someText,
  schemeid: someText,
  scheme_name: someText,
  category: someText,
  /** "Equity", "Debt" and the like. */
  asset_type: someText,
  amfi_code: someText,
  value_research_rating: figureOf,
  /** Blank or "0" for a new folio. */
  folioid: someText,
  /** The folios that the client has with the fund house, separated by commas. */
  amcfolio: someText,
  txnamount: figureOf,
  min_amt: figureOf,
  IsDividend: flagOf,
  DividendOption: someText,
  /** Of a SIP to start: "DD MMM YYYY", the days of the month that are allowed, and how long it runs. */
  sip_start_date: someText,
  sipdates: someText,
  sipmonths: figureOf,
  sip_mn_amt: figureOf,
  sip_mn_ins: figureOf,
  /** Of a sale: whether only a part is sold. */
  selltype: someText,
  /** Of a running SIP that is to stop. */
  requestid: figureOf,
  amount: figureOf,
  startdate: someText,
  enddate: someText,
  noofinstallments: figureOf,
  pendinginstallments: figureOf,
});

export type CartItem = ReturnType<typeof readCartItem> & JsonRecord;
export const readCartItem = recordReader({
  ICDID: (value): string | number => figureOf(value) ?? '',
  CartReferenceNumber: figureOf,
  TransactionType: transactionTypeOf,
  AllorPartial: someText,
  /** "U" for units. */
  AmountOrUnit: someText,
  TxnAmountUnit: figureOf,
  FundCode: someText,
  FundName: someText,
  FundCategory: someText,
  /** Leads to the scheme's facts. */
  Amficode: someText,
  FundOption: someText,
  IsDividend: flagOf,
  DividendOption: someText,
  TargetFundCode: someText,
  TargetFundName: someText,
  TargetAmficode: someText,
  /** Empty for a new folio. */
  FolioNo: someText,
  /** YYYYMMDD */
  StartDate: someText,
  /** A letter. */
  Frequency: someText,
  NoofMonth: figureOf,
  Period: figureOf,
  ParentChannelID: someText,
  /** Of a plan that pays an income after the SIP. */
  MarivelSIP: flagOf,
  /** In years. */
  MarivelSIPTenure: figureOf,
  MarivelSWPSchemeCode: someText,
  MarivelSWPScheme: someText,
  MarivelSWPAmount: figureOf,
  MarivelSWPEndDate: someText,
  schemeCode: someText,
});

function transactionTypeOf(value: unknown): TransactionType | undefined {
  const isKnown = textOf(value) !== '' && Object.hasOwn(transactionType, textOf(value));
  return isKnown ? (Number(value) as TransactionType) : undefined;
}

/** A mobile number without the blanks that some write into it: its last ten characters are its digits. */
export const mobileOf = (value: unknown) => textOf(value).replace(/\s/g, '');

/** The mobile numbers that a fund house and the bank have for a folio. */
export type FolioMobileRecord = ReturnType<typeof readFolioMobile>;
export const readFolioMobile = recordReader({
  FolioNumber: textOf,
  FolioMobileNo: mobileOf,
  DelvoraMobileNo: mobileOf,
});

export interface Nominee {
  NomineeSrno: number;
  NomineeName: string;
  IsNomineeMinor?: Flag;
  NomineeAddress?: string;
  NomineeShare?: string;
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

export type NriTaxDetails = ReturnType<typeof readNriTaxDetails>;
const readNriTaxDetails = recordReader({
  CountrySrNo: orNull(figureOf),
  CountryOfTaxResidence: orNull(someText),
  IsTINFunctionalEquivalent: asItCame,
  TINEquivalent: orNull(someText),
  PassportNumber: orNull(someText),
});

/** Whether the checkout finds it complete; the server doesn't say that. */
interface Judged {
  isValid?: boolean;
}

export type FatcaHolder = ReturnType<typeof readFatcaHolder> & Judged;
const readFatcaHolder = recordReader({
  Name: orNull(someText),
  /** "P" is the primary holder, "JH1" the first who holds jointly. */
  HolderType: orNull(someText),
  /** "Yes", "No" or "Relative"; the server may answer with the first letter. */
  PoliticalStatus: orNull(someText),
  AddressType: orNull(figureOf),
  OccupationType: orNull(figureOf),
  Networth: orNull(figureOf),
  IsNRI: asItCame,
  NoOfNRICountries: orNull(figureOf),
  NRIDetails: orNull(value => recordsOf(value, readNriTaxDetails)),
  CountryOfBirth: orNull(figureOf),
  PlaceOfBirth: orNull(someText),
  SourceOfWealth: orNull(figureOf),
  GrossAnnualIncome: orNull(figureOf),
  Occupation: orNull(figureOf),
});

/** Someone who owns the client behind its name. */
export type BeneficialOwner = ReturnType<typeof readOwner> & Judged & JsonRecord;
const readOwner = recordReader({
  SrNo: orNull(figureOf),
  Name: orNull(someText),
  Pan: orNull(someText),
  Gender: orNull(someText),
  Type: orNull(figureOf),
  /** Set for India, like the country of tax residence. */
  Nationality: orNull(flagOf),
  AddressLine1: orNull(someText),
  AddressLine2: orNull(someText),
  AddressLine3: orNull(someText),
  State: orNull(figureOf),
  City: orNull(someText),
  Pin: orNull(figureOf),
  Country: orNull(figureOf),
  AddressType: orNull(figureOf),
  CountryOfBirth: orNull(figureOf),
  CountryOfTaxResidence: orNull(flagOf),
});

export type OwnershipDetails = ReturnType<typeof readOwnership>;
const readOwnership = recordReader({
  NoOfUBOs: orNull(figureOf),
  EntityInvolved: orNull(figureOf),
  UBODetails: orNull((value): BeneficialOwner[] | undefined => recordsOf(value, readOwner)),
});

export type FatcaDeclaration = ReturnType<typeof readFatcaDeclaration> & Judged;
export const readFatcaDeclaration = recordReader({
  FatcaDetails: (value): FatcaHolder[] => recordsOf(value, readFatcaHolder) ?? [],
  HUFDetails: orNull(
    value =>
      recordsOf(value, readOwnership) ?? (recordOf(value) ? readOwnership(value) : undefined),
  ),
  IsHuf: orNull(flagOf),
  FathersName: orNull(someText),
  Gender: orNull(someText),
  ApplicantFatherOrSpouse: orNull(someText),
  ApplicantMaidenFirstName: orNull(someText),
  ApplicantMotherName: orNull(someText),
  MaritalStatus: orNull(someText),
  Nationality: orNull(someText),
});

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
export type RiskProfileRecord = ReturnType<typeof readRiskProfile>;
export const readRiskProfile = recordReader({
  MWIClientCode: someText,
  ProfileName: someText,
  AgreedProfile: someText,
  /** DD-MM-YYYY */
  ProfileExpiryDate: someText,
  ProfileDesc: someText,
  /** YYYY-MM-DD */
  RiskprofileDate: someText,
});

/** What part of the money of a risk profile the adviser puts into one kind of scheme. */
export type AllocationRecord = ReturnType<typeof readAllocation>;
export const readAllocation = recordReader({
  risk_profile_name: textOf,
  asset_type: textOf,
  scheme_category: textOf,
  weightage: figureOf,
});

/** The questions for a wealth customer's risk profile. */
export type QuestionSet = ReturnType<typeof readQuestionSet>;
export const readQuestionSet = recordReader({
  QuestionSetCode: textOf,
  QuestionSet: value => recordsOf(value, readQuestion) ?? [],
});
const readQuestion = recordReader({
  QuestionCode: textOf,
  QuestionDesc: textOf,
  /** The address of a picture. */
  QuesImage: someText,
  Answers: value => recordsOf(value, readChoice) ?? [],
});
const readChoice = recordReader({ AnswerCode: textOf, AnswerDesc: textOf });

export const systematicTypes = ['SIP', 'FIP', 'STP', 'SWP'] as const;
export type SystematicType = (typeof systematicTypes)[number];

/** Of a plan. */
export type RequestId = string | number;

export type SystematicTransaction = ReturnType<typeof readSystematicTransaction>;
export const readSystematicTransaction = recordReader({
  RequestID: (value): RequestId => figureOf(value) ?? '',
  SIPType: textOf,
  SIPStatus: textOf,
  FromSchemeName: someText,
  ToSchemeName: someText,
  Amount: figureOf,
  StartDate: someText,
  EndDate: someText,
  NoOfInstallment: textOf,
  PendingInstallment: textOf,
  Frequency: someText,
  FolioNo: someText,
  MarivelSIP: someText,
});

export type SystematicTransactions = Record<SystematicType, SystematicTransaction[]>;

export type SchemeRecord = ReturnType<typeof readScheme>;
export const readScheme = recordReader({
  SchemeCode: textOf,
  SCM_SCHEME_NAME: textOf,
  SCM_AMC_CD: someText,
  SchemeCategory: someText,
  Amficode: someText,
  /** "Low" to "High". */
  Riskometer: someText,
  ValueResearchRating: figureOf,
  SCHEME_RETURNS_1_YEAR: figureOf,
  SCHEME_RETURNS_3_YEAR: figureOf,
  SCHEME_RETURNS_5_YEAR: figureOf,
  PurchaseAllowed: Boolean,
  SIPAllowed: Boolean,
  /** Its day comes first or last. */
  NFOISSUECLOSURE: someText,
  IsDividend: flagOf,
  DividendOption: someText,
  SCM_STATUS: someText,
  ETF_flag: someText,
});

/** The transactions that a holding allows: flags, and "yes" or "no" in any case. */
export type AvailableTransactions = ReturnType<typeof readAvailableTransactions>;
export const readAvailableTransactions = recordReader({
  PurchaseAllowed: Boolean,
  SIPAllowed: Boolean,
  SCM_STP_AVAILABLE: flagOf,
  SCM_SWITCH_OUT_AVAILABLE: flagOf,
  SCM_RED_AVAILABLE: someText,
  SCM_SWP_AVAILABLE: someText,
});

/** Limits, frequencies and days that a scheme sets for an order. */
export type OrderValidationRecord = ReturnType<typeof readOrderValidation> & JsonRecord;
export const readOrderValidation = recordReader({
  SchemeCode: someText,
  SCM_SCHEME_NAME: someText,
  IsDividend: flagOf,
  DividendOption: someText,
  SCM_MIN_PURCHASE_AMT: figureOf,
  SCM_MAX_PURCHASE_AMT: figureOf,
  SCM_PUR_MULTIPLES_AMT: figureOf,
  /** Frequency letters, separated by commas. What follows for SIPs has an entry for each. */
  SCM_SIP_FREQ: someText,
  /** Days of the month by frequency: commas between days, "|" between frequencies. */
  SipStartDates: someText,
  MinSipInstAmt: someText,
  MinSipNoOfInst: someText,
  SCM_SIP_MAX_AMT: someText,
  /** Whether transfers can go into the scheme, again and again or once. */
  SCM_STP_AVAILABLE: flagOf,
  SCM_SWITCH_IN_AVAILABLE: flagOf,
  SCM_STP_FREQ: someText,
  SCM_STP_DATES: someText,
  SCM_STP_MIN_AMT: someText,
  SCM_STP_MIN_INSTALL: someText,
  SCM_SWP_FREQ: someText,
  SCM_SWP_DATES: someText,
  SCM_SWP_MIN_AMT: someText,
  SCM_SWP_MIN_INSTALL: someText,
});

export const orderStatuses = ['inProcess', 'processed', 'failed'] as const;
export type OrderStatus = (typeof orderStatuses)[number];

/** A former order, in the words of the bank. */
export type OrderHistoryRecord = ReturnType<typeof readFormerOrder>;
export const readFormerOrder = recordReader({
  FundName: textOf,
  OrderStatus: textOf,
  OrderNo: textOf,
  InvestmentType: textOf,
  InvestmentAmount: figureOf,
  InvestmentDate: textOf,
  NumberOfUnits: figureOf,
  PurchaseNav: figureOf,
  FolioNo: textOf,
});
