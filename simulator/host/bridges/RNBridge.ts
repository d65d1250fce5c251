import { defineBridge } from '../bridge';
import { endProgram } from '../program';

/** The bridge of the host apps to the mutual-fund program. */
export const RNBridge = defineBridge('RNBridge', {
  triggerSessionEvent() {},
  clearListeners() {},
  goBack: endProgram,
  triggerGTMEvent() {},
  triggerCleverTapEvent() {},
});
