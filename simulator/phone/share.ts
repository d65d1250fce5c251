import type Share from 'react-native-share';
import { recordCall } from '../host/bridge';

/** The share sheet: what it was offered is recorded, and the customer shares it. It takes files by their paths only. */
const share: Pick<typeof Share, 'open'> = {
  async open(options) {
    if (options.url?.startsWith('content:')) throw new Error('No such file');
    recordCall('Share', 'open', options);
    return { success: true, message: '' };
  },
};

export default share;
