/*
 * Shows the widgets of the funds kit in titled groups and lets them be tried with small local
 * state. The page passes extra screens to FundsPage, and the buttons in Dialogs open these by
 * name. Dialogs also decides which overlay is open, while the other groups keep their own choices,
 * so a change in one does not reach another. The order screen is the one part that calls services:
 * it asks for a balance and submits an order only after a successful answer.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { TabView } from 'react-native-tab-view';
import type { Day } from '../../../src/common/kolkata';
import type { ScrollAreaHandle } from '../../../src/common/ScrollArea';
import { fetchBankBalance } from '../../../src/funds/core/services/clients';
import { saveOrder } from '../../../src/funds/core/services/orders';
import { useBank } from '../../../src/funds/core/useBank';
import { AlertModal } from '../../../src/funds/kit/AlertModal';
import { BankAccountRadioList } from '../../../src/funds/kit/BankAccountRadioList';
import { Button, CardButton } from '../../../src/funds/kit/Button';
import { Box, Card, Text } from '../../../src/funds/kit/base';
import { CalendarPicker } from '../../../src/funds/kit/CalendarPicker';
import { CheckboxField, DropdownInput, RadioGroup } from '../../../src/funds/kit/forms';
import { FeaturedBadge, ThemedTabBar } from '../../../src/funds/kit/frames';
import { LabelledTextInput } from '../../../src/funds/kit/LabelledTextInput';
import { PoweredByLabel } from '../../../src/funds/kit/PoweredByLabel';
import { RiskometerGauge } from '../../../src/funds/kit/RiskometerGauge';
import { EmptyState, ErrorView, LoaderModal, MissingPart } from '../../../src/funds/kit/status';
import SegmentSwitchButtons, { RoundSwitchButtons } from '../../../src/funds/kit/switches';
import { FundsPage } from '../fundsPage';

/** First the balance, then the order: the way of every press that moves money. */
function OrderPage() {
  // ask and submit both answer with an object whose ended field tells success from the rest; on
  // success the value is used, otherwise text is what the customer reads.
  const { ask, submit, press, isBusy } = useBank();
  const [outcome, setOutcome] = useState('Nothing ordered yet');

  // The whole sequence is one press, so the wait for the balance and the wait for the order belong
  // to the same action.
  const order = () =>
    press(async () => {
      const balance = await ask(fetchBankBalance('50100112345678'));
      // Anything but 'done' ends the press here with its text on the page, so no order is sent
      // after a failed balance request.
      if (balance.ended !== 'done') return setOutcome(balance.text);
      const answer = await submit(saveOrder([{ FundName: 'Bluechip Fund', TransactionType: 0 }]));
      setOutcome(answer.ended === 'done' ? 'Ordered' : answer.text);
    });

  return (
    <Box padding="m" gap="m">
      <Text variant="text14Light">{outcome}</Text>
      <Button label="Order" loading={Boolean(isBusy)} onPress={order} />
    </Box>
  );
}

/**
 * Each key does double duty: FundsPage receives it with its screen, and Dialogs uses it both as
 * the button's label and as the target of navigate. Since both read this one object, renaming a
 * key keeps them in step.
 */
const others = {
  'Order page': OrderPage,
  'Empty page': () => <EmptyState message="Your cart is empty" buttonLabel="Explore Funds" />,
  'Failed page': () => <ErrorView onRetry={() => {}} />,
};

/** Every widget of the mutual-fund program. */
export default function FundsKitPage() {
  // Null until FundsPage has mounted, hence the optional call below. The handle belongs to the
  // scroll area, so FundsPage has to pass the ref on.
  const page = useRef<ScrollAreaHandle>(null);
  // Runs from 'Buy Now' in the footer. The Units field in Forms carries an errorText, so the page
  // has a field in error to try it with.
  const showFault = () => page.current?.showFirstFault();
  return (
    <FundsPage
      title="Widgets"
      ref={page}
      others={others}
      footer={<Button multiple leftLabel="Add to Cart" label="Buy Now" onPress={showFault} />}
    >
      <Group title="Dialogs and pages">
        <Dialogs />
      </Group>
      <Group title="Buttons">
        <Buttons />
      </Group>
      <Group title="Choices and fields">
        <Forms />
      </Group>
      <Frames />
    </FundsPage>
  );
}

/**
 * The children are spaced by the card's gap, so a group need not set margins; Buttons and Forms
 * return bare fragments for this reason.
 */
const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card variant="regular" style={{ gap: 14 }}>
    <Text variant="text16Bold">{title}</Text>
    {children}
  </Card>
);

const Row = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" gap="s" alignItems="center">
    {children}
  </Box>
);

/**
 * Must be rendered inside a navigator, because useNavigation throws without one. The loose
 * ParamListBase type lets navigate take a name from Object.keys, which is a plain string.
 */
function Dialogs() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // One string names the open overlay, so two can't be open at once. Each label in the list below
  // must equal the string its overlay compares with: a button 'Sheet' opens what tests for
  // 'Sheet'.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');

  // The loader is given no way to close, so a timer takes it down after 3000 milliseconds. The
  // cleanup cancels the timer when open changes or the page goes away, or an old timer could close
  // an overlay opened later. The effect calls setOpen, which React keeps stable, and not close,
  // which is new on every render and would have to be a dependency.
  useEffect(() => {
    if (open !== 'Loader') return;
    const timer = setTimeout(() => setOpen(''), 3000);
    return () => clearTimeout(timer);
  }, [open]);

  // The overlays stay in the tree and are switched by a prop, so PlanSheet keeps its state while
  // it is closed.
  return (
    <Row>
      {['Alert', 'Question', 'Sheet', 'Calendar', 'Loader'].map(label => (
        <CardButton key={label} label={label} onPress={() => setOpen(label)} />
      ))}
      {Object.keys(others).map(name => (
        <CardButton key={name} label={name} onPress={() => navigation.navigate(name)} />
      ))}
      <AlertModal
        isModalVisible={open === 'Alert'}
        message="Your KYC is not verified."
        showDiscalimerIcon
        showCvlKycCancelIcon
        onPressCancel={close}
        onBtnPress={close}
      />
      <AlertModal
        isModalVisible={open === 'Question'}
        title="Exit"
        message="Are you sure you want to exit?"
        multipleBtns
        onLeftBtnPress={close}
        onBtnPress={close}
      />
      <PlanSheet isOpen={open === 'Sheet'} onClose={close} />
      <CalendarPicker
        isModalVisible={open === 'Calendar'}
        enabledDates={[1, 5, 10, 15, 20, 25]}
        onDateSelect={() => {}}
        onClose={close}
      />
      <LoaderModal isLoading={open === 'Loader'} imageLoader loadingMsg="Please wait" />
      <MissingPart isAwaited={false} message="This could not be loaded." onRetry={() => {}} />
    </Row>
  );
}

/** A form on a sheet, with the calendar for its date. */
function PlanSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  // Undefined until a day is picked, and the button reads 'Start date' until then. The day
  // outlives the closing of the sheet, so opening it again shows the last choice.
  const [day, setDay] = useState<Day>();
  // The calendar is shown by the same AlertModal as the form, through its own props, rather than
  // by a second modal over it. Picking a day only stores it; this flag falls when onCalendarClose
  // is called.
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <AlertModal
      isModalVisible={isOpen}
      title="Select a plan"
      position="bottom"
      onCloseModal={onClose}
      onBtnPress={onClose}
      isCalendarVisible={isChoosing}
      selectedStartDate={day}
      onDateSelect={setDay}
      onCalendarClose={() => setIsChoosing(false)}
    >
      <Choices />
      <Row>
        <LabelledTextInput topLabel="Instalment" defaultValue="500" keyboardType="number-pad" />
        <CardButton label={day ?? 'Start date'} onPress={() => setIsChoosing(true)} />
      </Row>
    </AlertModal>
  );
}

function Buttons() {
  // The position in pair, 0 for 'One-time' and 1 for 'SIP'. Both switches read and set it, so
  // pressing either one moves the other too.
  const [choice, setChoice] = useState(0);
  const pair = [{ label: 'One-time' }, { label: 'SIP' }];
  return (
    <>
      <Button label="Invest" />
      <Button multiple leftLabel="Waiting" leftLoading label="Waiting" loading />
      <Button label="Disabled" disabled />
      <Button label="Light" type="light" />
      <Row>
        <CardButton label="₹5,000" />
        <CardButton label="₹10,000" selected={false} />
      </Row>
      <RoundSwitchButtons
        buttonArray={pair}
        selectedSwitchIndex={choice}
        onSelectSwitch={setChoice}
      />
      <SegmentSwitchButtons data={pair} selectedSwitchBtn={choice} onSelectSwitchBtn={setChoice} />
    </>
  );
}

/**
 * Kept outside the components so that the objects stay the same between renders. The initial
 * choice, plans[0], is then the very object in the list, whether a widget compares by reference or
 * by id.
 */
const plans = [
  { id: 1, label: 'Monthly' },
  { id: 2, label: 'Quarterly' },
];

/**
 * Used both in Forms and on the sheet, and each use has its own plan: choosing Quarterly in one
 * leaves the other at Monthly.
 */
function Choices() {
  const [plan, setPlan] = useState(plans[0]);
  return (
    <RadioGroup
      data={plans}
      selectedRadioObj={plan}
      onSelectRadio={(_, item) => setPlan(item)}
      textVariant="cardHeaderLarge"
      separator
    />
  );
}

/**
 * Labels run from '1' at index 0 to '999' at index 998, which gives the dropdown a long list to
 * cope with.
 */
const instalments = Array.from({ length: 999 }, (_, index) => ({ label: `${index + 1}` }));
const accounts = [{ acctNo: '50100112345678' }, { acctNo: '50100198765432' }];

function Forms() {
  const [plan, setPlan] = useState(plans[0]);
  // Starts undefined, so this dropdown shows how it looks with nothing chosen, while Frequency
  // starts with a plan. The type has to be written out because there is no initial value to infer
  // it from.
  const [count, setCount] = useState<(typeof instalments)[number]>();
  const [account, setAccount] = useState(accounts[0]);
  // Shared by two opposite checkboxes. 'Others' shows the negation and negates what it reports, so
  // ticking it clears 'Terms'.
  const [isTicked, setIsTicked] = useState(true);
  return (
    <>
      <DropdownInput topLabel="Frequency" items={plans} value={plan} onSelectItem={setPlan} />
      <DropdownInput
        topLabel="No. of Instalments"
        items={instalments}
        value={count}
        onSelectItem={setCount}
      />
      <Choices />
      <Row>
        <CheckboxField name="Terms" value={isTicked} onValueChange={setIsTicked} />
        <CheckboxField name="Others" value={!isTicked} onValueChange={on => setIsTicked(!on)} />
        <LabelledTextInput topLabel="Amount" defaultValue="5,000" bottomLabel="Minimum ₹500" />
        <LabelledTextInput topLabel="Units" defaultValue="0" errorText="Enter the units" />
      </Row>
      <BankAccountRadioList
        data={accounts}
        selectedRadioObj={account}
        onSelectRadio={(_, chosen) => setAccount(chosen)}
        separator
      />
    </>
  );
}

/**
 * The title serves as the key as well, so titles must differ for TabView to tell the scenes apart.
 */
const routes = ['Equity', 'Debt', 'Hybrid'].map(title => ({ key: title, title }));

function Frames() {
  // TabView is controlled: it shows the tab this index names, so without setIndex a swipe or press
  // would not last.
  const [index, setIndex] = useState(0);
  // The gauge gets numbers and words mixed, and 'Odd' as a word outside the usual scale. The risks
  // are also React keys and so must differ. The Box needs its fixed height because TabView fills
  // its parent and has no height of its own inside scrolled content.
  return (
    <>
      <Card variant="regular">
        <FeaturedBadge label="MARIVEL SIP" />
        <Text variant="text16Bold">Brightwell Bluechip Fund</Text>
        <Text variant="valueText">Large cap</Text>
        <Row>
          {[1, 'Moderately Low', 3, 'Moderately High', 'High', 'Very High', 'Odd'].map(risk => (
            <RiskometerGauge key={risk} risk={risk} />
          ))}
        </Row>
        <PoweredByLabel />
      </Card>
      <Box height={90}>
        <TabView
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderTabBar={props => <ThemedTabBar {...props} />}
          renderScene={({ route }) => <Text margin="s">{route.title}</Text>}
        />
      </Box>
    </>
  );
}
