import { technicalGlitch } from '../failureTexts';
import { type FatcaMasterEntry, fatcaMasterMapping } from '../fatcaMasters';
import { judgedDeclaration } from '../fatcaRules';
import type { FatcaDeclaration, Nominee } from '../records';
import { settings } from '../settings';
import { setFatcaMaster, setNomineeDetails, setViewFatca } from '../store/actions';
import { emptyDeclaration } from '../store/reducers';
import { store } from '../store/store';
import {
  asClient,
  isRefused,
  type PairCallback,
  refusalText,
  type ServiceResponse,
  selectedClient,
  service,
} from './service';

interface MasterRow {
  Code: string | number;
  Description: string;
  MasterID: number;
}

/** Loads the choices of the FATCA form. A list that the reply lacks stays as it was. */
export function fetchFatcaMaster() {
  return service({
    path: 'fetchFatca',
    urlType: 'v1',
    busy: 'fatcaMasterLoading',
    body: { ...asClient(), MasterID: 0 },
    read(reply: { Data: MasterRow[] }) {
      const entries = reply.Data.map(({ Code, Description, MasterID }) => ({
        value: Code,
        label: Description,
        MasterID,
      }));
      const { fatcaMaster } = store.getState().fatca;
      return { after: [setFatcaMaster({ ...fatcaMaster, ...mastersByName(entries) })] };
    },
    failed: {},
  });
}

function mastersByName(entries: FatcaMasterEntry[]): Record<string, FatcaMasterEntry[]> {
  const lists = Object.entries(fatcaMasterMapping).map(([id, name]) => [
    name,
    entries.filter(entry => String(entry.MasterID) === id),
  ]);
  return Object.fromEntries(lists.filter(([name, list]) => name !== 'All' && list?.length));
}

/** Loads the client's FATCA declaration and answers whether it is complete. */
export function fetchViewFatca({ callbackFunc }: { callbackFunc?: PairCallback<boolean> }) {
  const client = selectedClient();
  const { cvl, fatca } = store.getState();
  const failure = technicalGlitch('(#032)');
  return service({
    path: 'viewFatca',
    urlType: 'v1',
    busy: 'viewFatcaLoading',
    body: asClient(),
    client,
    callbackFunc,
    read(reply: ServiceResponse<FatcaDeclaration> & { Data: FatcaDeclaration[] }) {
      const declaration = judgedDeclaration(reply.Data[0] ?? emptyDeclaration(), {
        client,
        isKyc: cvl.cvlStatus.isKyc,
        masters: fatca.fatcaMaster,
      });
      return { before: [setViewFatca(declaration)], answer: [null, declaration.isValid] };
    },
    failed: () => ({
      before: [setViewFatca({ ...emptyDeclaration(), isValid: false }, failure)],
      answer: [failure],
    }),
  });
}

/** Saves the declaration that the store holds. */
export function saveFatca({ callbackFunc }: { callbackFunc: PairCallback<ServiceResponse> }) {
  const { viewFatca } = store.getState().fatca;
  return service({
    path: 'saveFatca',
    urlType: 'v1',
    busy: 'saveFatcaLoading',
    body: { ...asClient(), AddToCart: 0, ICDIDList: 0, ...viewFatca },
    callbackFunc,
    read: (reply: ServiceResponse) => ({
      answer: isRefused(reply) ? [refusalText(reply), null] : [null, reply],
    }),
    failed: { answer: [technicalGlitch('(#022)'), null] },
  });
}

/** Where the back office keeps the nominee in its document. */
const nomineePath = [
  'Envelope',
  'Body',
  'GetNomineeDetailResponseResponse',
  'GetNomineeDetailResponseResult',
  'Reply',
  'DataBlock',
  'DataDetails',
  'Data',
  'Nominee',
];

/** Loads the nominees that the fund back office has registered. */
export function fetchNomineeDetails() {
  const client = selectedClient();
  return service({
    path: 'nomination',
    urlType: 'v1',
    busy: 'viewFatcaLoading',
    body: {
      MWIClientCode: client?.MWIClientCode,
      HostUserId: settings.nominationUser,
      VersionNum: 'ab',
      ChannelType: 'IN',
      IsOnline: 'Y',
      ContinueOnError: 'N',
      ChannelPwd: settings.nominationPassword,
      TxnRefNum: 'Mmjciqw-6784244323021-7277',
      ChannelUserId: 'ab',
      MachineRef: settings.clientIpAddress,
      ServiceId: 'ab',
      ModuleId: 'ab',
      ChannelId: 'ab',
      TxnDate: '20201222',
    },
    client,
    read(reply: unknown) {
      const record = nomineePath.reduce((part, name) => Object(part)[name], reply);
      if (!record) return {};
      const nominees = [1, 2, 3].map(number => nomineeOf(Object(record), number));
      const named = nominees.filter(nominee => nominee.NomineeName !== '');
      return {
        after: [
          setNomineeDetails({
            nomineeDetails: named,
            existingNomineeDetails: named,
            wantNomination: true,
            applyExistingNominee: named.length > 0,
          }),
        ],
      };
    },
    failed: {},
  });
}

function nomineeOf(record: Record<string, string>, number: number): Nominee {
  const field = (name: string) => record[`L4${name}${number}`];
  return {
    NomineeSrno: number,
    IsNomineeMinor: field('NomineeIsMinor'),
    NomineeAddress: field('NomineeAddress'),
    NomineeName: field('NomineeName') ?? '',
    NomineeShare: field('NomineeShare'),
    NomineerelationShip: field('NomineeRelationship'),
    GuardianAddress: field('GuardianAddress'),
    GuardianName: field('GuardianName'),
    GuardianPan: field('GuardianPan'),
    GuardianRelationship: field('GuardianRelationship'),
  };
}
