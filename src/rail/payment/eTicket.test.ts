import { expect, test, vi } from 'vitest';
import { downloadFile } from '../../common/files';
import { offerETicket } from './eTicket';

vi.mock('../../common/files', () => ({ downloadFile: vi.fn(), fetchFile: vi.fn() }));

test('who lets the app store no files reads what to allow', async () => {
  vi.mocked(downloadFile).mockResolvedValueOnce({ ok: false, reason: 'permission' });
  const dialogs = {
    showError: vi.fn(),
    showInfo: vi.fn(),
    whileLoading: <Result>(work: () => Promise<Result>) => work(),
    untilDone: <Result>(work: () => Promise<Result>) => work(),
    isHere: () => true,
  };
  const ticket = { transactionId: 'QRV1', pnr: '2412345678', fromCode: 'NDLS', toCode: 'BDTS' };
  await offerETicket(dialogs, ticket, 'download');
  expect(dialogs.showError).toHaveBeenCalledWith(expect.stringContaining('Please allow it'));
});
