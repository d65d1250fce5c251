import { expect, test, vi } from 'vitest';
import { downloadFile } from '../../common/files';
import { restartRailData } from '../core/session';
import { offerETicket } from './eTicket';

vi.mock('../../common/files', () => ({ downloadFile: vi.fn(), fetchFile: vi.fn() }));

const dialogs = {
  showError: vi.fn(),
  showInfo: vi.fn(),
  whileLoading: <Result>(work: () => Promise<Result>) => work(),
  untilDone: <Result>(work: () => Promise<Result>) => work(),
  isHere: () => true,
};
const ticket = { transactionId: 'QRV1', pnr: '2412345678', fromCode: 'NDLS', toCode: 'BDTS' };

test('who lets the app store no files reads what to allow', async () => {
  vi.mocked(downloadFile).mockResolvedValueOnce({ ok: false, reason: 'permission' });
  await offerETicket(dialogs, ticket, 'download');
  expect(dialogs.showError).toHaveBeenCalledWith(expect.stringContaining('Please allow it'));
});

test('a ticket is not asked for in the name of the next customer', async () => {
  vi.mocked(downloadFile).mockClear();
  let signIn = (_: Response) => {};
  vi.stubGlobal('fetch', () => new Promise<Response>(resolve => (signIn = resolve)));
  const late = offerETicket(dialogs, ticket, 'download');
  restartRailData();
  signIn(Response.json({ status: { code: '200' } }));
  await late;
  expect(downloadFile).not.toHaveBeenCalled();
});
