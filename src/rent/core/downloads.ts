import { downloadFile, type PhoneFile } from '../../common/files';
import { RentApi, rentAddress } from './api';
import { restartSessionExpiry } from './keeper';
import type { RentAnswer } from './reply';

/**
 * Saves a statement or a receipt on the phone: its operation with the parts of its path, and the name of the
 * file. "refused" is a download that ended without the document, "unanswered" one whose connection failed.
 */
export async function downloadRentPdf(
  path: string[],
  name: string,
  headers: Record<string, string> = RentApi.getStatementHeaders(),
): Promise<RentAnswer<{ file: PhoneFile }>> {
  restartSessionExpiry();
  const url = rentAddress(`rent/oapi/V1/${path.map(partOfPath).join('/')}`);
  const outcome = await downloadFile({ url, headers, name, type: 'application/pdf' });
  if (outcome.ok) return { ended: 'done', body: { file: outcome.file } };
  if (outcome.reason === 'connection') return { ended: 'unanswered' };
  return { ended: 'refused', code: outcome.reason, text: '', bodyText: '', hasBody: false };
}

/** A name of the customer's may hold what would end its part of the path. */
function partOfPath(part: string): string {
  return encodeURI(part).replace(/[/?#]/g, encodeURIComponent);
}
