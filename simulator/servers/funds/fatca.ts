import { noClient, rows } from './gateway';
import { clientOf, type Fields, type FundsCall } from './state';

/** The lists of the FATCA form by their number; the code stands before the text. */
const masters: Record<number, [code: string, text: string][]> = {
  1: [
    ['01', 'Business'],
    ['02', 'Service'],
    ['03', 'Professional'],
    ['04', 'Agriculturist'],
    ['05', 'Retired'],
    ['06', 'Housewife'],
    ['07', 'Student'],
    ['08', 'Others'],
  ],
  2: [
    ['91', 'India'],
    ['1', 'United States of America'],
    ['44', 'United Kingdom'],
    ['971', 'United Arab Emirates'],
    ['65', 'Singapore'],
    ['61', 'Australia'],
  ],
  3: [
    ['01', 'Salary'],
    ['02', 'Business income'],
    ['03', 'Gift'],
    ['04', 'Ancestral property'],
    ['05', 'Rental income'],
    ['06', 'Prize money'],
    ['07', 'Royalty'],
    ['08', 'Others'],
  ],
  4: [
    ['31', 'Below 1 lakh'],
    ['32', '1 to 5 lakh'],
    ['33', '5 to 10 lakh'],
    ['34', '10 to 25 lakh'],
    ['35', '25 lakh to 1 crore'],
    ['36', 'Above 1 crore'],
  ],
  5: [
    ['S', 'Service'],
    ['B', 'Business'],
    ['O', 'Others'],
  ],
  6: [
    ['1', 'Residential or business'],
    ['2', 'Residential'],
    ['3', 'Business'],
    ['4', 'Registered office'],
  ],
  7: [
    ['C01', 'Owner'],
    ['C02', 'Trustee'],
    ['C03', 'Protector'],
    ['C04', 'Beneficiary'],
  ],
  8: [
    ['MUM', 'Mumbai'],
    ['PUN', 'Pune'],
    ['DEL', 'New Delhi'],
    ['BLR', 'Bengaluru'],
    ['CHE', 'Chennai'],
    ['KOL', 'Kolkata'],
  ],
  9: [
    ['1', 'United States of America'],
    ['44', 'United Kingdom'],
    ['971', 'United Arab Emirates'],
    ['65', 'Singapore'],
  ],
  10: [
    ['MH', 'Maharashtra'],
    ['DL', 'Delhi'],
    ['KA', 'Karnataka'],
    ['TN', 'Tamil Nadu'],
    ['WB', 'West Bengal'],
  ],
  11: [
    ['1', 'Active non-financial entity'],
    ['2', 'Passive non-financial entity'],
  ],
  12: [
    ['01', 'Individual'],
    ['03', 'HUF'],
    ['04', 'Company'],
    ['21', 'NRI'],
  ],
  13: [
    ['W', 'Work visa'],
    ['S', 'Student visa'],
    ['R', 'Resident visa'],
  ],
  14: [
    ['P', 'Passport'],
    ['V', 'Visa copy'],
  ],
  15: [
    ['1', 'United States of America'],
    ['44', 'United Kingdom'],
    ['971', 'United Arab Emirates'],
    ['65', 'Singapore'],
    ['61', 'Australia'],
  ],
};

export const masterLists = () =>
  rows(
    Object.entries(masters).flatMap(([id, list]) =>
      list.map(([Code, Description]) => ({ Code, Description, MasterID: Number(id) })),
    ),
  );

export function declaration(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  return rows([client.fatca]);
}

export function saveDeclaration(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  const { OberlynxID, MWIClientCode, ReferenceNumber, AddToCart, ICDIDList, ...fatca } = data;
  client.fatca = fatca;
  call.tell('Tax declaration saved');
  return rows([{ Description: 'Success' }]);
}

/** The back office answers with a document in the form of JSON. Without nominees it has no record of them. */
export function nominees(call: FundsCall, data: Fields) {
  const list = clientOf(call, data)?.nominees ?? [];
  const Nominee = Object.fromEntries(
    [1, 2, 3].flatMap(number => {
      const nominee = list[number - 1];
      return [
        [`L4NomineeName${number}`, nominee?.name ?? ''],
        [`L4NomineeShare${number}`, nominee?.share ?? ''],
        [`L4NomineeRelationship${number}`, nominee?.relation ?? ''],
        [`L4NomineeIsMinor${number}`, 'N'],
        [`L4NomineeAddress${number}`, nominee ? '14 Lake View Road, Pune' : ''],
        [`L4GuardianName${number}`, ''],
        [`L4GuardianAddress${number}`, ''],
        [`L4GuardianPan${number}`, ''],
        [`L4GuardianRelationship${number}`, ''],
      ];
    }),
  );
  const Data = list.length > 0 ? { Nominee } : {};
  const Reply = { DataBlock: { DataDetails: { Data } } };
  return {
    Envelope: {
      Body: { GetNomineeDetailResponseResponse: { GetNomineeDetailResponseResult: { Reply } } },
    },
  };
}
