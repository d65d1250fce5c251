import { downloadFile, type FileOutcome, fetchFile } from '../../common/files';
import { Constants } from '../../shell/constants';
import { tokenHeader } from '../core/client';

/** The ticket's PDF, kept to be shared or also where the customer looks for downloads. */
export function getETicket(
  ticket: { transactionId: string; name: string },
  keep: 'shared' | 'downloaded',
): Promise<FileOutcome> {
  const receive = keep === 'shared' ? fetchFile : downloadFile;
  return receive({
    url: `${Constants.URL.root}/v2/getESR/${encodeURIComponent(ticket.transactionId)}`,
    headers: { 'Content-Type': 'application/json', ...tokenHeader() },
    name: `${ticket.name}_${Date.now()}.pdf`,
    type: 'application/pdf',
  });
}
