import { flagOf } from '../../../common/flags';
import { type JsonRecord, recordOf, someText } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import {
  type FatcaMasterEntry,
  type FatcaMasters,
  fatcaMasterMapping,
  readMasterEntry,
} from '../fatcaMasters';
import { judgedDeclaration } from '../fatcaRules';
import { type FatcaDeclaration, type Nominee, readFatcaDeclaration } from '../records';
import { settings } from '../settings';
import {
  declare,
  nameRegistered,
  setFatcaMaster,
  setNomineeDetails,
  setViewFatca,
} from '../store/actions';
import { emptyDeclaration, namesRegistered } from '../store/reducers';
import { store } from '../store/store';
import {
  asClient,
  callService,
  clientCopy,
  done,
  isRefused,
  keepInStore,
  listOrNone,
  readResponse,
  refused,
  rowsOf,
  selectedClient,
} from './service';

/** The choices of the FATCA form. A list that an answer lacks stays as it was. */
export const fatcaLists = clientCopy({
  ask: fetchFatcaMaster,
  keep: masters => [setFatcaMaster(masters)],
  read: ({ fatca }) => fatca.fatcaMaster,
});

function fetchFatcaMaster() {
  return callService({
    path: 'fetchFatca',
    body: { ...asClient(), MasterID: 0 },
    read(reply) {
      const entries = rowsOf(readResponse(reply, readMasterEntry));
      return done({ ...store.getState().fatca.fatcaMaster, ...mastersByName(entries) });
    },
    lost: '',
  });
}

function mastersByName(entries: FatcaMasterEntry[]): Partial<FatcaMasters> {
  const lists = Object.entries(fatcaMasterMapping).map(([id, name]) => [
    name,
    entries.filter(entry => String(entry.MasterID) === id),
  ]);
  return Object.fromEntries(lists.filter(([name, list]) => name !== 'All' && list?.length));
}

/** What the client declares, as the bank has it or as the customer has changed it since. */
export const declaration = clientCopy({
  ask: fetchViewFatca,
  keep: declared => [setViewFatca(declared)],
  lack: () => [setViewFatca(noDeclaration())],
  read: ({ fatca }) => fatca.viewFatca,
});

/** Asks for the client's FATCA declaration. `isValid` says whether it is complete. */
export function fetchViewFatca() {
  return callService({
    path: 'viewFatca',
    body: asClient(),
    read(reply) {
      const [found] = rowsOf(readResponse(reply, readFatcaDeclaration));
      return done(found ? judgedNow(found) : noDeclaration());
    },
    lost: technicalGlitch('(#032)'),
  });
}

/** Keeps what the customer has declared until an order has gone out with it. */
export const keepDeclaration = (declared: FatcaDeclaration) =>
  declaration.changed(() => keepInStore(declare(judgedNow(declared))));

/** The lists and the KYC record may have come after the request, or after the form was opened. */
function judgedNow(declaration: FatcaDeclaration): FatcaDeclaration {
  const { cvl, fatca } = store.getState();
  return judgedDeclaration(declaration, {
    client: selectedClient(),
    isKyc: cvl.cvlStatus.isKyc,
    masters: fatca.fatcaMaster,
  });
}

const noDeclaration = () => ({ ...emptyDeclaration(), isValid: false });

/** Saves the declaration that the store holds. */
export function saveFatca() {
  const { viewFatca } = store.getState().fatca;
  return callService({
    path: 'saveFatca',
    body: { ...asClient(), AddToCart: 0, ICDIDList: 0, ...viewFatca },
    read(reply) {
      const response = readResponse(reply, recordOf);
      return isRefused(response) ? refused(response.ErrorDescription) : done(undefined);
    },
    lost: technicalGlitch('(#022)'),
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

/** The nominees that the bank has registered. */
export const registeredNominees = clientCopy({
  ask: () => listOrNone(fetchNomineeDetails),
  keep(nominees) {
    const { nominee } = store.getState().fatca;
    if (namesRegistered(nominee)) return [nameRegistered(nominees)];
    return [setNomineeDetails({ ...nominee, existingNomineeDetails: nominees })];
  },
  read: ({ fatca }) => fatca.nominee.existingNomineeDetails,
});

/** Asks for the nominees that the fund back office has registered. */
export function fetchNomineeDetails() {
  return callService({
    path: 'nomination',
    body: {
      MWIClientCode: selectedClient()?.MWIClientCode,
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
    read(reply) {
      const record = recordOf(nomineePath.reduce((part, name) => recordOf(part)?.[name], reply));
      const nominees = record && [1, 2, 3].map(number => nomineeOf(record, number));
      return done(nominees?.filter(nominee => nominee.NomineeName !== ''));
    },
    lost: '',
  });
}

function nomineeOf(record: JsonRecord, number: number): Nominee {
  const field = (name: string) => someText(record[`L4${name}${number}`]);
  return {
    NomineeSrno: number,
    IsNomineeMinor: flagOf(record[`L4NomineeIsMinor${number}`]),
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
