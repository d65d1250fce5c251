import { isSet } from '../../../common/flags';
import type { AvailableTransactions } from '../../core/records';
import type { MfImageName } from '../../kit/pictures/mfImages';

const isYes = (text: string | undefined) => text?.toLowerCase() === 'yes';

export interface MoreAction {
  page: 'FIP' | 'Switch' | 'STP' | 'SWP';
  details: string;
  picture: MfImageName;
  isAllowed: (allowed: AvailableTransactions) => boolean;
}

/** What a customer rarely does with a holding; it has a sheet of its own. */
const moreActionItems: MoreAction[] = [
  {
    page: 'FIP',
    details: 'Flexible Investment Plan-Regular Investments at frequency of your choice',
    picture: 'noFip',
    isAllowed: ({ PurchaseAllowed }) => PurchaseAllowed,
  },
  {
    page: 'Switch',
    details: 'Transfer your holdings from one fund to another',
    picture: 'Switch',
    isAllowed: ({ SCM_SWITCH_OUT_AVAILABLE }) => isSet(SCM_SWITCH_OUT_AVAILABLE),
  },
  {
    page: 'STP',
    details: 'Transfer your holdings from one fund to another at regular intervals',
    picture: 'noStp',
    isAllowed: ({ SCM_STP_AVAILABLE }) => isSet(SCM_STP_AVAILABLE),
  },
  {
    page: 'SWP',
    details: 'Sell the holding in systematic monthly withdrawal',
    picture: 'noSwp',
    isAllowed: ({ SCM_SWP_AVAILABLE }) => isYes(SCM_SWP_AVAILABLE),
  },
];

export const moreActions = (allowed: AvailableTransactions) =>
  moreActionItems.filter(({ isAllowed }) => isAllowed(allowed));

/** What the bank has said about a holding; nothing before it has answered. */
export interface HoldingState {
  /** Null when the bank didn't say. */
  allowed?: AvailableTransactions | null;
  /** An answer about it got lost. */
  isLost?: boolean;
  /** A plan of the client is running in the scheme. */
  hasPlans?: boolean;
}

export interface HoldingAction {
  key: 'Sip' | 'Lumpsum' | 'Sell' | 'More' | 'StopTransactions';
  label: string;
  /** What analytics calls it. */
  eventLabel: string;
  isOffered: (state: HoldingState) => boolean | null | undefined;
}

/** The menu of a holding, from top to bottom. */
const holdingMenuItems: HoldingAction[] = [
  {
    key: 'Sip',
    label: 'Invest More via SIP',
    eventLabel: 'invest_more_via_sip',
    isOffered: ({ allowed }) => allowed?.SIPAllowed,
  },
  {
    key: 'Lumpsum',
    label: 'Invest More via Lumpsum',
    eventLabel: 'invest_more_via_lumpsum',
    isOffered: ({ allowed }) => allowed?.PurchaseAllowed,
  },
  {
    key: 'Sell',
    label: 'Sell',
    eventLabel: 'sell',
    isOffered: ({ allowed }) => isYes(allowed?.SCM_RED_AVAILABLE),
  },
  {
    key: 'More',
    label: 'More',
    eventLabel: 'more',
    isOffered: ({ allowed }) => allowed && moreActions(allowed).length > 0,
  },
  {
    key: 'StopTransactions',
    label: 'Stop Transactions',
    eventLabel: 'stop_transactions',
    isOffered: ({ hasPlans }) => hasPlans,
  },
];

export const holdingActions = (state: HoldingState) =>
  holdingMenuItems.filter(({ isOffered }) => isOffered(state));
