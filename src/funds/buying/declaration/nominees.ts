import { isSet } from '../../../common/flags';
import type { Day } from '../../../common/kolkata';
import { notLoaded } from '../../core/failureTexts';
import type { Nominee, NomineeDetails } from '../../core/records';
import { registeredNominees } from '../../core/services/fatca';
import type { Answer } from '../../core/services/service';
import { isBusinessHost } from '../../core/session';
import { namesRegistered } from '../../core/store/reducers';
import { store } from '../../core/store/store';
import { isValidPan } from '../../core/textTests';

const MOST_NOMINEES = 3;

/** Shares are added up as whole millionths of a per cent: three thirds must come to 100 exactly. */
const PRECISION = 1_000_000;
const WHOLE = 100 * PRECISION;

const millionths = (share: string | undefined) =>
  Math.round(Number.parseFloat(share ?? '') * PRECISION);

const assigned = (nominees: Nominee[]) =>
  nominees.reduce((total, { NomineeShare }) => total + millionths(NomineeShare), 0);

/** Whether a further nominee can have what is left. Nobody knows when a share is no number. */
export const hasShareLeft = (nominees: Nominee[]) =>
  nominees.length < MOST_NOMINEES && assigned(nominees) < WHOLE;

/** Whether the nominees that there are don't get everything, though others could. */
export const lacksNominee = (nominees: Nominee[]) =>
  hasShareLeft(nominees) && assigned(nominees) > 0;

/** What is wrong with the share of the next nominee. */
export function shareFault(text: string, others: Nominee[]): string | undefined {
  const share = millionths(text);
  const left = WHOLE - assigned(others);
  const shownLeft = `${left / PRECISION}%`;
  if (share > left) return `Max share can be ${shownLeft}`;
  if (text === '' || share <= 0) return 'Share cannot be 0%';
  if (!/^\d*\.?\d{1,6}$/.test(text)) return 'Please enter valid share amount';
  const isLast = others.length === MOST_NOMINEES - 1;
  return isLast && share < left ? `Share of this nominee should be ${shownLeft}` : undefined;
}

/** What the customer says about a new nominee. */
export interface NewNominee
  extends Record<
    | 'NomineeName'
    | 'NomineeShare'
    | 'NomineeAddress'
    | 'NomineerelationShip'
    | 'GuardianName'
    | 'GuardianPan'
    | 'GuardianRelationship'
    | 'GuardianAddress',
    string
  > {
  isMinor: 'Yes' | 'No';
  bornOn: Day;
}

/** Minors have the guardian that was given first: an order names only one. */
export function newNominee(others: Nominee[]): NewNominee {
  const ward = others.find(one => isSet(one.IsNomineeMinor) && one.GuardianName);
  return {
    NomineeName: '',
    NomineeShare: '',
    NomineeAddress: '',
    NomineerelationShip: '',
    isMinor: 'No',
    bornOn: '',
    GuardianName: ward?.GuardianName ?? '',
    GuardianPan: ward?.GuardianPan ?? '',
    GuardianRelationship: ward?.GuardianRelationship ?? '',
    GuardianAddress: ward?.GuardianAddress ?? '',
  };
}

export function isNomineeComplete(nominee: NewNominee, others: Nominee[]): boolean {
  const needed = [nominee.NomineeName, nominee.NomineeAddress];
  if (nominee.isMinor === 'Yes') {
    needed.push(
      nominee.bornOn,
      nominee.NomineerelationShip,
      nominee.GuardianName,
      nominee.GuardianRelationship,
      nominee.GuardianAddress,
    );
    if (!isValidPan(nominee.GuardianPan)) return false;
  }
  return needed.every(text => text.trim()) && !shareFault(nominee.NomineeShare, others);
}

/** The nominees with a new one, in the first place that is free. */
export function withNominee(others: Nominee[], { isMinor, bornOn: _, ...nominee }: NewNominee) {
  const taken = others.map(({ NomineeSrno }) => NomineeSrno);
  const NomineeSrno = [1, 2].find(place => !taken.includes(place)) ?? MOST_NOMINEES;
  const { GuardianName, GuardianPan, GuardianRelationship, GuardianAddress, ...own } = nominee;
  const guardian = { GuardianName, GuardianPan, GuardianRelationship, GuardianAddress };
  const IsNomineeMinor = isMinor === 'Yes';
  return [...others, { NomineeSrno, ...own, IsNomineeMinor, ...(IsNomineeMinor && guardian) }];
}

const orderedNominees = ({ wantNomination, nomineeDetails }: NomineeDetails) =>
  wantNomination ? nomineeDetails : [];

/** Whom an order names. The business host has no nominees, and a sale doesn't wait for them. */
export async function nomineesOfOrder(hasBuys: boolean): Promise<Answer<Nominee[]>> {
  const chosen = () => store.getState().fatca.nominee;
  const needsRegistered = hasBuys && !isBusinessHost() && namesRegistered(chosen());
  if (needsRegistered && !(await registeredNominees.need())) {
    return { ended: 'refused', text: notLoaded('registered nominees') };
  }
  return { ended: 'done', result: orderedNominees(chosen()) };
}

/** Whether there shall be nominees. Those that are named already say it until the customer does. */
export const nominationAnswer = (nominee: NomineeDetails): NominationAnswer =>
  orderedNominees(nominee).length > 0 ? 'Yes' : 'No';

export type NominationAnswer = 'Yes' | 'No';
