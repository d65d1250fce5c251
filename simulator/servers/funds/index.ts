import { readFileSync } from 'node:fs';
import { defineBackEnd, file, page } from '../backEnd';
import * as adviser from './adviser';
import * as clients from './clients';
import * as fatca from './fatca';
import { fundCard } from './fundCard';
import { keyed, rows, sealed, sealedText } from './gateway';
import { panInquiry } from './kyc';
import * as orders from './orders';
import { oneTimePassword } from './otp';
import { otpSettings } from './otpEnvelope';
import * as plans from './plans';
import * as portfolio from './portfolio';
import * as reports from './reports';
import * as schemes from './schemeSearch';
import { createState, type FundsCall } from './state';

/** The services of the mutual-fund back end, below the gateway's path for them. */
const fundServices: Record<string, (call: FundsCall) => ReturnType<ReturnType<typeof sealed>>> = {
  clientIdentification: sealed(clients.identify),
  clientCreation: sealed(clients.createClient),
  clientInfo: sealedText(clients.customerRecord),
  accountInfo: sealedText(clients.accountRecord),
  nominee: sealedText(clients.accountNominees),
  fetchAccountNumber: sealed(clients.debitAccounts),
  balanceInquiry: sealed(clients.balance),

  portfoliofetch: sealed(portfolio.portfolio),
  modelportfolio: sealed(adviser.modelPortfolio),
  rebalancingdetails: sealed(adviser.rebalancing),
  assetallocation: sealed(adviser.allocation),
  getriskprofile: sealed(portfolio.wealthProfile),
  getquestion: sealed(portfolio.questions),
  saveRisk: sealed(portfolio.saveWealthProfile),
  'riskProfile/fetchRequest': sealed(portfolio.retailProfile),
  'riskProfile/submitRequest': sealed(portfolio.saveRetailProfile),

  schemesearch: sealed(schemes.search),
  TSDSearchSchemeNew: sealed(schemes.search),
  GetSearchScheme: sealed(schemes.details),
  transactionAvailable: sealed(schemes.availableTransactions),
  SIPOrderValidation: sealed(schemes.rules),
  buyOrderValidation: sealed(schemes.rules),
  SWPOrderValidation: sealed(schemes.rules),
  STPOrderValidation: sealed(schemes.transferTargets),
  sellOrderValidation: sealed(schemes.rules),
  capitalGainloss: sealed(portfolio.capitalGain),
  FetchFundCardData: sealed(fundCard),

  saveInvestment: sealed(orders.saveCartLine),
  getInvestment: sealed(orders.cart),
  saveOrderApi: sealed(orders.placeOrder),
  GetOrderHistoryReport: sealed(reports.orderHistory),
  fetchSystematicTransactions: sealed(plans.runningPlans),
  stopSelectedTransaction: sealed(plans.stopPlans),
  fetchdemogdetails: sealed(orders.folioMobiles),

  fetchFatca: sealed(fatca.masterLists),
  viewFatca: sealed(fatca.declaration),
  saveFatca: sealed(fatca.saveDeclaration),
  nomination: sealed(fatca.nominees),

  reportGeneration: sealed(reports.requestReport),
  reportGenerationStatus: sealed(reports.requestedReports),
  fetchReport: sealed(reports.finishedReport),
  'wealthSegment/exportTransactions': reports.exportOf('Transactions'),
  'wealthSegment/exportGains': reports.exportOf('Gains and losses'),
  'wealthSegment/exportHoldings': reports.exportOf('Holdings'),
  'wealthSegment/downloadHDReportPDF': reports.exportOf('Consolidated Financial Summary'),
};

const outsidePage = (title: string) => () =>
  page(`<body style="font: 16px sans-serif; padding: 24px"><h1>${title}</h1></body>`);

const videoPicture = () => readFileSync(new URL('video.png', import.meta.url));

/** The bank's gateway with the mutual-fund services, the KYC agency and the CRM behind it. */
export const funds = defineBackEnd({
  name: 'funds',
  createState,
  settings: otpSettings,
  operations: {
    ...Object.fromEntries(
      Object.entries(fundServices).map(([path, service]) => [
        `POST /api/v1/mutualFund/${path}`,
        service,
      ]),
    ),
    'POST /api/v1/eotp': oneTimePassword,
    'POST /api/v1/cvlkyc/paninquiry.asmx': keyed('kycGatewayKey', panInquiry),
    'POST /api/v0/CRMNext/save': sealed(({ tell }, lead) => {
      tell(`Lead for the CRM: ${Object(lead.Custom).Remarks_l}`);
      return rows([]);
    }, 'crmGatewayKey'),
    'GET /pages/commissions': outsidePage('Commissions on mutual funds'),
    'GET /pages/scheme-documents': outsidePage('Scheme documents'),
    'GET /pages/terms': outsidePage('Terms and conditions'),
    'GET /pages/kyc-update': outsidePage('Update your KYC'),
    'GET /videos/:name': outsidePage('A video'),
    'GET /videos/:name/picture': () => file(videoPicture(), 'image/png'),
  },
});
