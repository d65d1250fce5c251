import { useEffect, useState } from 'react';
import { useKnown } from '../../../common/bankCopy';
import { triggerOpenGTMEvent, triggerScreenGTMEvent } from '../../core/analytics';
import { cartOrder, completedOrder, type SaveOrderItem } from '../../core/orderLines';
import { registeredNominees, saveFatca } from '../../core/services/fatca';
import { Globals, isBusinessHost, isRetailCustomer } from '../../core/session';
import { setNomineeDetails } from '../../core/store/actions';
import { namesRegistered } from '../../core/store/reducers';
import { store, useMfSelector } from '../../core/store/store';
import { isBuy } from '../../core/transactionTypes';
import { Button } from '../../kit/Button';
import { Box } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { MissingPart } from '../../kit/status';
import { TickRow } from '../../kit/TickRow';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { chooseDebitAccount } from '../../ordering/debitAccount';
import { useSaveOrder } from '../../ordering/useSaveOrder';
import { FatcaHolderList } from '../declaration/FatcaHolderList';
import { NominationOptOutDeclaration, NominationSection } from '../declaration/NominationSection';
import { type NominationAnswer, nominationAnswer, nomineesOfOrder } from '../declaration/nominees';
import { CheckoutSectionCard } from './CheckoutSectionCard';
import { EmployeeIdField, isTooLong } from './EmployeeIdField';

const SCREEN = 'MF_fatca_&_nomination';

/** The last step of an order: tax declarations and, for purchases, nominees and the account that pays. */
export function FatcaNominationScreen({
  navigation,
  route: { params = {} },
}: FundScreenProps<'FatcaNomination'>) {
  const { saveOrderData, stopSipData, showEmployeeId, back } = params;
  const order = useSaveOrder();
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  const nominee = useMfSelector(state => state.fatca.nominee);
  // Also on an earlier visit: it is saved with each try, until an order has gone out with it.
  const hasDeclared = useMfSelector(state => state.fatca.hasDeclared);
  const [answer, setAnswer] = useState<NominationAnswer>();
  const [isOptOutTicked, setIsOptOutTicked] = useState(false);
  const [employeeId, setEmployeeId] = useState('');
  // As the page opens: an order empties the cart.
  const [hasBuys] = useState(() => (saveOrderData ?? cartLines()).some(isBuy));

  const withNominees =
    hasBuys &&
    !isBusinessHost() &&
    clientType !== 'On Behalf of Minor' &&
    !params.isEveryExitingFolio;
  const isAsked = !params.isAtleatNewFolioAndMohJoint;
  const isOptingOut = withNominees && isAsked && answer === 'No';
  const { is: registered } = useKnown(registeredNominees);
  // Who buys sees whom the order names.
  const isUndecided =
    withNominees && !back && registered !== 'here' && namesRegistered(nominee) && !isOptingOut;

  useEffect(() => {
    triggerOpenGTMEvent({
      eventCategory: SCREEN,
      screen_name: SCREEN,
      risk_profile: Globals.riskProfile,
    });
  }, []);

  useEffect(() => {
    if (withNominees) registeredNominees.need();
  }, [withNominees]);

  const save = () =>
    order.press(async () => {
      // Who leaves without saving keeps the nominees that there were.
      const { existingNomineeDetails } = nominee;
      if (isOptingOut) store.dispatch(setNomineeDetails({ existingNomineeDetails }));
      const { wantNomination, applyExistingNominee } = store.getState().fatca.nominee;
      triggerScreenGTMEvent(SCREEN, {
        eventAction: 'Save',
        eventLabel: [wantNomination, applyExistingNominee].map(yesOrNo).join(' | '),
      });
      if (hasDeclared) {
        const answer = await order.submit(saveFatca());
        if (answer.ended !== 'done') return order.tell(answer.text);
      }
      if (back) return navigation.goBack();
      await buy();
    });

  async function buy() {
    const cart = cartLines();
    const lines = saveOrderData ?? cart.filter(isBuy).map(cartOrder);
    // The cart may have been emptied since: it says so.
    if (lines.length === 0) return navigation.goBack();
    const nominees = await order.ask(nomineesOfOrder(hasBuys));
    if (nominees.ended !== 'done') return order.tell(nominees.text);
    const account = lines.some(isBuy) ? await chooseDebitAccount(lines, order) : '';
    if (account === undefined) return;
    const completion = {
      account,
      employeeId: showEmployeeId ? employeeId : undefined,
      nominees: nominees.result,
    };
    // A new folio needs a password, also one that waits in the cart.
    await order.place(
      lines.map(line => completedOrder(line, completion)),
      { withPassword: [...lines, ...cart].some(opensFolio), stops: stopSipData },
    );
  }

  return (
    <ScreenContainer
      isBusy={order.isBusy}
      innerBodystyle={{ paddingBottom: 15 }}
      header={<ScreenHeader navigation={navigation} name="FATCA & NOMINATION" leftIcon="back" />}
      footer={
        <Button
          label="Save"
          disabled={isUndecided || (isOptingOut && !isOptOutTicked) || isTooLong(employeeId)}
          onPress={save}
        />
      }
    >
      {withNominees && (
        <CheckoutSectionCard title="Nominee Details">
          {registered !== 'here' && (
            <Box padding="s">
              <MissingPart
                isAwaited={registered === 'awaited'}
                message="Your registered nominees could not be loaded."
                onRetry={() => registeredNominees.load()}
              />
            </Box>
          )}
          {(registered === 'here' || (isAsked && registered === 'missing')) && (
            <NominationSection
              answer={answer ?? nominationAnswer(nominee)}
              isAsked={isAsked}
              onAnswer={setAnswer}
            />
          )}
        </CheckoutSectionCard>
      )}
      <CheckoutSectionCard title="FATCA Details" subtitle="Foreign Account Tax Compliance Act">
        <FatcaHolderList />
      </CheckoutSectionCard>
      {showEmployeeId && hasBuys && isRetailCustomer() && (
        <EmployeeIdField value={employeeId} onChange={setEmployeeId} />
      )}
      {isOptingOut && (
        <TickRow name="No nominee" isTicked={isOptOutTicked} onTick={setIsOptOutTicked}>
          <NominationOptOutDeclaration />
        </TickRow>
      )}
      {order.dialogs}
    </ScreenContainer>
  );
}

const cartLines = () => store.getState().cart.investmentCartItems;

const opensFolio = (line: Pick<SaveOrderItem, 'TransactionType' | 'FolioNo'>) =>
  isBuy(line) && !line.FolioNo?.trim();

const yesOrNo = (flag: boolean) => (flag ? 'yes' : 'no');
