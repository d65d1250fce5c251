import type { OrderValidationRecord } from '../../core/records';
import { DropdownInput } from '../../kit/forms';
import type { useTarget } from './useTarget';

/** Chooses the fund into which money goes. */
export const TargetField = ({
  label,
  into,
  onChoose,
}: {
  label: string;
  into: ReturnType<typeof useTarget>;
  onChoose: (fund: OrderValidationRecord) => void;
}) => (
  <DropdownInput
    topLabel={label}
    labelKey="SCM_SCHEME_NAME"
    containerStyle={{ marginBottom: 0 }}
    items={into.targets}
    value={into.target}
    onSelectItem={fund => {
      // The one that is chosen already is only asked about again while its limits are missing.
      if (fund !== into.target || !into.limits) onChoose(fund);
    }}
  />
);
