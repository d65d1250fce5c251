import { downloadFile, fetchFile, shareFile } from '../../common/files';
import { Constants } from '../../shell/constants';
import type { Dialogs } from '../../shell/kit/dialogs';
import { whenSignedIn } from '../core/api';
import { tokenHeader } from '../core/client';
import { FETCH_FAILED } from '../core/replies';
import { RailData } from '../core/session';

const NOT_ALLOWED =
  'The ticket was not saved, because the app may not store files on your phone. Please allow it and try again.';

export interface ETicket {
  transactionId: string;
  pnr: string;
  fromCode: string;
  toCode: string;
}

/** Kept to be shared, or also where the customer looks for downloads, with the word for it there. */
const ways = {
  share: { receive: fetchFile, word: 'ERS' },
  download: { receive: downloadFile, word: 'ESR' },
  downloadFromList: { receive: downloadFile, word: 'ERS' },
};

/** Fetches a ticket as PDF and offers it to the apps of the phone. */
export async function offerETicket(dialogs: Dialogs, ticket: ETicket, way: keyof typeof ways) {
  const { receive, word } = ways[way];
  const { transactionId, pnr, fromCode, toCode } = ticket;
  const fetchTicket = () =>
    receive({
      url: `${Constants.URL.root}/v2/getESR/${encodeURIComponent(transactionId)}`,
      headers: { 'Content-Type': 'application/json', ...tokenHeader() },
      name: `${[fromCode, toCode, pnr, Date.now()].join('_')}.pdf`,
      type: 'application/pdf',
    });
  const outcome = await dialogs.whileLoading(() => whenSignedIn(fetchTicket));
  if (!outcome) return;
  if (!outcome.ok) {
    if (outcome.status === 401) RailData.isAuthenticated = false;
    return dialogs.showError(outcome.reason === 'permission' ? NOT_ALLOWED : FETCH_FAILED);
  }
  // The phone shows no share sheet while the loader is still leaving.
  await new Promise(resolve => setTimeout(resolve, 500));
  // By now it may be another customer's turn.
  if (!dialogs.isHere()) return;
  await shareFile(outcome.file, {
    title: 'Rail ticket',
    message: `Rail Ticketing ${word}  PNR No${pnr}`,
    subject: `Rail Ticketing ${word} PNR No${pnr}`,
  });
}
