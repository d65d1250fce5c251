import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { Dialog } from '../../shell/kit/Sheet';

/** Tells customers with berth needs where to say so. */
export function BerthPreferenceNote(props: { visible: boolean; onClose: () => void }) {
  return (
    <Dialog title="Have specific berth requirements?" {...props}>
      <Text style={text.body}>
        Berth preference does not guarantee allotment of prefered berth type. If you need assured
        Lower Berth os assured compact accommodation (in same coach), please use "Additional
        Preferences" option.
      </Text>
    </Dialog>
  );
}
