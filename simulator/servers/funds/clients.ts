import { XMLParser } from 'fast-xml-parser';
import { refusal, rows } from './gateway';
import { type Fields, type FundsCall, type FundsState, newInvestor, nextId } from './state';

export function identify({ state }: FundsCall, { OberlynxID }: Fields) {
  if (OberlynxID !== state.host.OberlynxID) return refusal('1003', 'Unknown customer');
  return rows(state.clients);
}

const textOf = (part: unknown) => Buffer.from(String(part), 'base64').toString('utf8');

/** Makes a client code, or registers one that exists. The bank's records must come with the request. */
export function createClient({ state, tell }: FundsCall, data: Fields) {
  const parts = ['AccountInfo', 'ClientInfo', 'NomineeInfo', 'CVLKYC'].map(name =>
    textOf(data[name]),
  );
  const isComplete = ['<AccountInfo>', '<ClientInfo>', '<NomineeInfo>', '<CVLKYCResponse>'].every(
    (tag, index) => parts[index]?.startsWith(tag),
  );
  if (!isComplete) return refusal('999', 'The records of the bank are missing');
  if (data.MOP !== 'SING') return refusal('100', 'Not a single holder');
  const known = state.clients.find(one => one.MWIClientCode === data.MWIClientCode);
  const MWIClientCode = known?.MWIClientCode ?? `MF${nextId(state)}99`;
  const created = {
    MWIClientCode,
    ClientName: String(data.NameofRedemptionAcc),
    BankAccountNo: String(data.BankAccountNumber),
    Pan_no: String(data.PAN),
    Category: 'normal',
    Ombrevia: '1',
    MWIClientType: String(data.IsNRI) === '1' ? 'NRI' : 'Individual',
    BusinessUnitType: 'Retail',
    IsNRIClient: String(data.IsNRI) === '1' ? 'True' : 'False',
    Holdingpattern: 'SI',
  };
  state.clients = [...state.clients.filter(one => one !== known), created];
  state.byClient[MWIClientCode] ??= newInvestor(created.ClientName);
  tell(`Client code ${MWIClientCode} registered with account ${created.BankAccountNo}`);
  return rows([created]);
}

/** Accounts that can pay have "01" as their fifth and sixth digits; the card account hasn't. */
export function debitAccounts({ state }: FundsCall) {
  const own = state.clients.flatMap(one => (one.BankAccountNo ? [one.BankAccountNo] : []));
  const others = [state.host.RedemptionAccountNo ?? '', ...state.moreAccounts, '50109900001111'];
  const all = [...new Set([...own, ...others])];
  return { AccountNo: all.map(acctNo => ({ acctNo })) };
}

export function balance({ state }: FundsCall, { acctNo }: Fields) {
  return { balance: String(balanceOf(state, acctNo)) };
}

export function balanceOf({ spent }: FundsState, acctNo: unknown): number {
  const digits = Number(String(acctNo).slice(-4));
  return 250_000 + digits * 37.5 - (spent[String(acctNo)] ?? 0);
}

const parser = new XMLParser({ parseTagValue: false });

export function customerRecord({ state }: FundsCall, text: string): string {
  const id = parser.parse(text).FIXML.Body.RetCustInqRequest.RetCustInqRq.CustId;
  return `<FIXML><Header><Status>${id === state.host.CustID ? 'SUCCESS' : 'FAILURE'}</Status></Header><Body><CustDtls><CustId>${id}</CustId><Name>${state.host.NameofRedemptionAcc}</Name></CustDtls></Body></FIXML>`;
}

export function accountRecord(_call: FundsCall, text: string): string {
  const request = parser.parse(text).FIXML.Body.executeFinacleScriptRequest;
  const { acctno } = request.executeFinacleScript_CustomData;
  return `<FIXML><Header><Status>SUCCESS</Status></Header><Body><Account><acctno>${acctno}</acctno><Branch>Pune &amp; Camp</Branch></Account></Body></FIXML>`;
}

export function accountNominees(_call: FundsCall, text: string): string {
  const { accountNo } = parser.parse(text);
  return `<Reply><XML><accountNo>${accountNo}</accountNo><Nominee>Rohan Verma</Nominee></XML></Reply>`;
}
