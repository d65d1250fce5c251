import { colors } from '../../shell/kit/look';
import { isWaitListed } from '../core/availability';

/** Behind an availability: a seat is there, or the traveller must wait for one. */
export function statusShade(availablityStatus: string): string {
  return isWaitListed(availablityStatus) ? colors.warnShade : colors.goodShade;
}
