import type Share from 'react-native-share';
import { recordCall } from '../host/bridge';

/** The share sheet: what it was offered is recorded, and the customer shares it. */
const share: Pick<typeof Share, 'open'> = {
  async open(options) {
    recordCall('Share', 'open', options);
    return { success: true, message: '' };
  },
};

export default share;
