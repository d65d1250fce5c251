import { useNavigation } from '@react-navigation/native';
import { onDemand } from '../../../common/onDemand';
import type { SaveOrderItem } from '../../core/orderLines';
import type { RootNavigation } from '../../navigation/routes';
import type { useSaveOrder } from '../../ordering/useSaveOrder';
import type { Investment, InvestOutcome } from './InvestSheet';

/** Pages that sell funds come up before the sheet is loaded. */
const InvestSheet = onDemand(() => import('./InvestSheet'), 'InvestSheet');

/**
 * Lets the customer set up the purchase of a fund on the invest sheet. What goes into the cart is done with it; an order
 * at once comes back as its lines when the customer has confirmed the cut-off times.
 */
export function useInvestSheet({
  put,
  tell,
  confirmCutOff,
}: Pick<ReturnType<typeof useSaveOrder>, 'put' | 'tell' | 'confirmCutOff'>) {
  const navigation = useNavigation<RootNavigation>();

  return async (investment: Investment): Promise<SaveOrderItem[] | undefined> => {
    const { refusal, goesToCart, lines } = await put<InvestOutcome>((answer, isOpen) => (
      <InvestSheet {...investment} isModalVisible={isOpen} onEnd={answer} />
    ));
    if (refusal) await tell(refusal);
    if (goesToCart) navigation.navigate('Cart');
    return lines && (await confirmCutOff()) ? lines : undefined;
  };
}
