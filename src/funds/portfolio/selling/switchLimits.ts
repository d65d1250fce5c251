import { isMultiple } from '../../core/amounts';
import type { Mode } from '../../core/folioQuantities';
import type { OrderValidationRecord } from '../../core/records';

/** Why a fund doesn't take what is switched into it. It has limits for rupees only. */
export function switchFault(
  limits: OrderValidationRecord | undefined,
  mode: Mode,
  total: number,
): string | undefined {
  if (!limits || mode === 'Units') return undefined;
  const {
    SCM_SCHEME_NAME: fund,
    SCM_MIN_PURCHASE_AMT: least,
    SCM_MAX_PURCHASE_AMT: most,
    SCM_PUR_MULTIPLES_AMT: unit,
  } = limits;
  if (total < Number(least)) {
    return `Minimum Investment Amount for Fund ${fund} is ₹${least}, please increase the investment amount`;
  }
  if (Number(most) > 0 && total > Number(most)) {
    return `Maximum Investment Amount for Fund ${fund} is ₹${most}, please reduce the investment amount`;
  }
  if (isMultiple(String(total), unit)) return undefined;
  return `The investment amount ${total} should be in Multiples of  ₹${unit}, please change the investment amount`;
}
