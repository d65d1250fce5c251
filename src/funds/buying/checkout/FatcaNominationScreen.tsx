import { useEffect, useState } from 'react';
import { customerFields, triggerGTMEvent, triggerScreenGTMEvent } from '../../core/analytics';
import { cartOrder, completedOrder } from '../../core/orderLines';
import { saveFatca } from '../../core/services/fatca';
import { Globals, isBusinessHost, isRetailCustomer } from '../../core/session';
import { useMfSelector } from '../../core/store/store';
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
import { nominationAnswer, orderedNominees } from '../declaration/nominees';
import { useRegisteredNominees } from '../declaration/useRegisteredNominees';
import { CheckoutSectionCard } from './CheckoutSectionCard';
import { EmployeeIdField } from './EmployeeIdField';

const SCREEN = 'MF_fatca_&_nomination';

/** The last step of a purchase: tax declarations, nominees and the account that pays. */
export function FatcaNominationScreen({
  navigation,
  route: { params = {} },
}: FundScreenProps<'FatcaNomination'>) {
  const { saveOrderData, stopSipData, showEmployeeId, back } = params;
  const order = useSaveOrder();
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  const nominee = useMfSelector(state => state.fatca.nominee);
  const cart = useMfSelector(state => state.cart.investmentCartItems);
  // It may have been declared on an earlier visit, from which it was not saved.
  const hasDeclared = useMfSelector(state => state.fatca.hasDeclared);
  const [hasAnswered, setHasAnswered] = useState(false);
  const [isOptOutTicked, setIsOptOutTicked] = useState(false);
  const [employeeId, setEmployeeId] = useState('');

  const withNominees =
    !isBusinessHost() && clientType !== 'On Behalf of Minor' && !params.isEveryExitingFolio;
  const wantsNominees = nominationAnswer(nominee, hasAnswered);
  const isAsked = !params.isAtleatNewFolioAndMohJoint;
  const isOptingOut = withNominees && isAsked && hasAnswered && !wantsNominees;
  const registered = useRegisteredNominees(withNominees);
  // Without a word of the bank or the customer, an order would leave the registered nominees out.
  const isUndecided = !registered.areHere && !hasAnswered;

  useEffect(() => {
    triggerGTMEvent('open_screen', {
      eventCategory: SCREEN,
      screen_name: SCREEN,
      risk_profile: Globals.riskProfile,
      ...customerFields(),
    });
  }, []);

  const save = () =>
    order.press(async () => {
      const { wantNomination, applyExistingNominee } = nominee;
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
    const lines = saveOrderData ?? cart.filter(isBuy).map(cartOrder);
    // The cart may have been emptied since: it says so.
    if (lines.length === 0) return navigation.goBack();
    const account = lines.some(isBuy) ? await chooseDebitAccount(lines, order) : '';
    if (account === undefined) return;
    const completion = {
      account,
      employeeId: showEmployeeId ? employeeId : undefined,
      nominees: orderedNominees(nominee),
    };
    // A new folio needs a password, also one that waits in the cart.
    const withPassword = [...cart, ...lines].some(line => isBuy(line) && !line.FolioNo?.trim());
    await order.place(
      lines.map(line => completedOrder(line, completion)),
      { withPassword, stops: stopSipData },
    );
  }

  return (
    <ScreenContainer
      isBusy={order.isBusy}
      innerBodystyle={{ paddingBottom: 15 }}
      header={
        <ScreenHeader
          navigation={navigation}
          name="FATCA & NOMINATION"
          leftIcon="back"
          onPressLeftIcon={navigation.goBack}
        />
      }
      footer={
        <Button
          label="Save"
          disabled={isUndecided || (isOptingOut && !isOptOutTicked)}
          onPress={save}
        />
      }
    >
      {withNominees && (
        <CheckoutSectionCard title="Nominee Details">
          {!registered.areHere && (
            <Box padding="s">
              <MissingPart
                isAwaited={registered.isAwaited}
                message="Your registered nominees could not be loaded."
                onRetry={registered.load}
              />
            </Box>
          )}
          {(registered.areHere || (isAsked && !registered.isAwaited)) && (
            <NominationSection
              answer={wantsNominees ? 'Yes' : 'No'}
              isAsked={isAsked}
              onAnswer={() => setHasAnswered(true)}
            />
          )}
        </CheckoutSectionCard>
      )}
      <CheckoutSectionCard title="FATCA Details" subtitle="Foreign Account Tax Compliance Act">
        <FatcaHolderList />
      </CheckoutSectionCard>
      {showEmployeeId && isRetailCustomer() && (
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

const yesOrNo = (flag: boolean) => (flag ? 'yes' : 'no');
