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
import { declare, setFatcaMaster, setNomineeDetails, setViewFatca } from '../store/actions';
import { emptyDeclaration } from '../store/reducers';
import { store } from '../store/store';
import {
  asClient,
  callService,
  done,
  isRefused,
  outdate,
  readResponse,
  refused,
  rowsOf,
  selectedClient,
} from './service';

/** Loads the choices of the FATCA form. A list that the reply lacks stays as it was. */
export function fetchFatcaMaster() {
  return callService({
    path: 'fetchFatca',
    urlType: 'v1',
    busy: 'fatcaMasterLoading',
    body: { ...asClient(), MasterID: 0 },
    read(reply) {
      const entries = rowsOf(readResponse(reply, readMasterEntry));
      const masters = { ...store.getState().fatca.fatcaMaster, ...mastersByName(entries) };
      return done(masters, setFatcaMaster(masters));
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

const VIEW_FATCA = 'viewFatca';

/** Loads the client's FATCA declaration and answers whether it is complete. */
export function fetchViewFatca() {
  const failure = technicalGlitch('(#032)');
  return callService({
    path: VIEW_FATCA,
    urlType: 'v1',
    busy: 'viewFatcaLoading',
    body: asClient(),
    client: selectedClient(),
    snapshotOf: VIEW_FATCA,
    read(reply) {
      const [found] = rowsOf(readResponse(reply, readFatcaDeclaration));
      const declaration = found ? judgedNow(found) : noDeclaration();
      return done(Boolean(declaration.isValid), setViewFatca(declaration));
    },
    lost: failure,
    whenLost: { keep: [setViewFatca(noDeclaration(), failure)] },
  });
}

/** Keeps what the customer has declared until it is saved. */
export function keepDeclaration(declaration: FatcaDeclaration): void {
  outdate(VIEW_FATCA);
  store.dispatch(declare(judgedNow(declaration)));
}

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
    urlType: 'v1',
    busy: 'saveFatcaLoading',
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

/** Loads the nominees that the fund back office has registered. */
export function fetchNomineeDetails() {
  const client = selectedClient();
  const { nominee: former } = store.getState().fatca;
  return callService({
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
    read(reply) {
      const record = recordOf(nomineePath.reduce((part, name) => recordOf(part)?.[name], reply));
      if (!record) return refused('');
      const nominees = [1, 2, 3].map(number => nomineeOf(record, number));
      const named = nominees.filter(nominee => nominee.NomineeName !== '');
      const { nominee } = store.getState().fatca;
      const chosen = {
        nomineeDetails: named,
        wantNomination: true,
        applyExistingNominee: named.length > 0,
      };
      // A customer who has answered meanwhile keeps the nominees of their choice.
      const details = { ...(nominee === former ? chosen : nominee), existingNomineeDetails: named };
      return done(details, setNomineeDetails(details));
    },
    lost: '',
  });
}

function nomineeOf(record: JsonRecord, number: number): Nominee {
  const field = (name: string) => someText(record[`L4${name}${number}`]);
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
