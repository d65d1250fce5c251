import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScrollAreaHandle } from '../../../src/common/ScrollArea';
import { AppStyles } from '../../../src/shell/appStyles';
import { Button, IconButton, LinkButton } from '../../../src/shell/kit/Button';
import { Card } from '../../../src/shell/kit/Card';
import { Chip } from '../../../src/shell/kit/Chip';
import { ChipField } from '../../../src/shell/kit/ChipField';
import { CollapsiblePanel } from '../../../src/shell/kit/CollapsiblePanel';
import { DialogHost, useDialogs } from '../../../src/shell/kit/dialogs';
import { Fact } from '../../../src/shell/kit/Fact';
import { TextField } from '../../../src/shell/kit/Field';
import { FoldingCard } from '../../../src/shell/kit/FoldingCard';
import { DashedLine, TextDivider } from '../../../src/shell/kit/Lines';
import { text } from '../../../src/shell/kit/look';
import { OptionList } from '../../../src/shell/kit/OptionList';
import { Page } from '../../../src/shell/kit/Page';
import { PickerField } from '../../../src/shell/kit/PickerField';
import { SearchablePicker } from '../../../src/shell/kit/SearchablePicker';
import { Dialog, Sheet, SheetBody } from '../../../src/shell/kit/Sheet';
import { Tabs } from '../../../src/shell/kit/Tabs';
import { ThreeBounceSpinner } from '../../../src/shell/kit/ThreeBounceSpinner';
import { Tick } from '../../../src/shell/kit/Tick';
import { getThemeColors } from '../../../src/shell/theme';
import { start } from '../../phone/start';

const segments = ['DF', 'PB', 'GPC'];
const reasons = [
  { code: 'late', name: 'The driver is late' },
  { code: 'plans', name: 'My plans have changed' },
  { code: 'other', name: 'Another reason, which needs a few more words than one line holds' },
];

function drawIn(segment: string) {
  const { primaryColor, secondaryColor } = getThemeColors(segment);
  AppStyles.init(primaryColor, secondaryColor);
}

drawIn(start.choice.segment);

/** Every widget that rail, cab and the newer rent screens share, in the colours of a segment. */
export default function ShellKitPage() {
  const [segment, setSegment] = useState(start.choice.segment);

  return (
    <DialogHost key={segment}>
      <Widgets>
        {segments.map(name => (
          <Chip
            oneOf
            key={name}
            label={name}
            chosen={name === segment}
            onPress={() => {
              drawIn(name);
              setSegment(name);
            }}
          />
        ))}
      </Widgets>
    </DialogHost>
  );
}

function Widgets({ children }: { children: ReactNode }) {
  const dialogs = useDialogs();
  const page = useRef<ScrollAreaHandle>(null);
  const [open, setOpen] = useState<'sheet' | 'dialog' | 'form' | 'picker'>();
  const [isOn, setOn] = useState(true);
  const [reason, setReason] = useState('plans');
  const [name, setName] = useState('');
  const [isChecked, setChecked] = useState(false);
  const close = () => setOpen(undefined);
  const work = () => new Promise(resolve => setTimeout(resolve, 1500));
  const fault = isChecked && name.length < 3 ? 'Please enter a name' : undefined;

  function check() {
    setChecked(true);
    if (name.length >= 3) return dialogs.showInfo('Everything is filled in.', 'Success');
    dialogs.showError('Please enter a name');
    page.current?.showFirstFault();
  }

  return (
    <Page
      ref={page}
      title="Travel and rent"
      onBack={() => {}}
      action={<IconButton icon="help" name="Help" onPress={() => {}} />}
      footer={
        <>
          <Button look="plain" title="Cancel" onPress={() => {}} />
          <Button title="Check the form" onPress={check} />
        </>
      }
    >
      <View style={styles.row}>{children}</View>

      <Card title="Fields">
        <TextField
          mandatory
          label="Name"
          placeholder="Enter a name"
          value={name}
          error={fault}
          onChangeText={setName}
          action={<LinkButton title="Saved List" onPress={() => setOpen('picker')} />}
        />
        <TextField
          label="Mobile"
          inputMode="numeric"
          defaultValue="9820012345"
          end={<IconButton icon="close" name="Clear" onPress={() => {}} />}
        />
        <TextField readOnly label="City" value="Pune" />
        <PickerField
          label="Reason"
          title="Select a reason"
          placeholder="Select a reason"
          options={reasons}
          value={reasons.find(one => one.code === reason)?.name}
          onSelect={setReason}
        />
        <ChipField
          label="Short reason"
          options={reasons.slice(0, 2)}
          selected={reason}
          onSelect={setReason}
        />
      </Card>

      <Card title="Choices">
        <OptionList options={reasons} selected={reason} onSelect={setReason} />
        <TextDivider text="or" />
        <Tick label="I agree to the terms" ticked={isOn} onPress={() => setOn(!isOn)} />
        <View style={styles.row}>
          <Chip oneOf label="SL" chosen={isOn} onPress={() => setOn(true)} />
          <Chip oneOf label="3A" chosen={!isOn} onPress={() => setOn(false)} />
          <Chip label="Sleeper Class" chosen={isOn} onPress={() => setOn(!isOn)} />
        </View>
      </Card>

      <Card title="Facts">
        <Fact stacked name="Boarding Station" value="New Delhi (NDLS), 16:35" />
        <Fact name="Ticket fare" value="₹ 630" />
        <Fact
          name="Drop"
          value="Chhatrapati Shivaji Maharaj International Airport, Terminal 2, Mumbai"
        />
        <DashedLine />
        <Fact name="Total amount" value="₹ 653.6" style={text.heading} />
      </Card>

      <FoldingCard title="A card that folds">
        <Text style={text.body}>What most customers leave alone.</Text>
      </FoldingCard>

      <Card title="Buttons">
        <Button look="primary" title="Primary" onPress={() => {}} />
        <Button title="Secondary" onPress={() => {}} />
        <Button look="plain" icon="chevronRight" title="Plain" onPress={() => {}} />
        <Button disabled title="Disabled" onPress={() => {}} />
        <Button busy title="Busy" onPress={() => {}} />
        <View style={styles.row}>
          <Button small title="BOOK" onPress={() => {}} />
          <Button small look="plain" title="Hide" onPress={() => {}} />
          <LinkButton title="Download" icon="download" onPress={() => {}} />
        </View>
      </Card>

      <Card title="Over the page">
        <View style={styles.row}>
          <Button small look="plain" title="Sheet" onPress={() => setOpen('sheet')} />
          <Button small look="plain" title="Dialog" onPress={() => setOpen('dialog')} />
          <Button small look="plain" title="Form" onPress={() => setOpen('form')} />
          <Button small look="plain" title="Picker" onPress={() => setOpen('picker')} />
          <Button
            small
            look="plain"
            title="Error"
            onPress={() => dialogs.showError('Error while fetching details, Please try again')}
          />
          <Button small look="plain" title="Loader" onPress={() => dialogs.whileLoading(work)} />
        </View>
      </Card>

      <Card title="Loading, and a panel that moves">
        <ThreeBounceSpinner />
        <CollapsiblePanel collapsed={!isOn}>
          <Text style={text.muted}>Here while the terms above are agreed to.</Text>
        </CollapsiblePanel>
      </Card>

      <View style={styles.tabs}>
        <Tabs
          pages={['Book Tickets', 'Check PNR', 'My Bookings'].map(title => ({
            title,
            content: <Text style={[text.body, styles.content]}>{title}</Text>,
          }))}
        />
      </View>

      <Sheet
        title="Why do you cancel?"
        visible={open === 'sheet'}
        onClose={close}
        footer={<Button title="Cancel the ride" onPress={close} />}
      >
        <OptionList options={reasons} selected={reason} onSelect={setReason} />
      </Sheet>
      <Dialog
        title="Delete the schedule?"
        visible={open === 'dialog'}
        onClose={close}
        footer={
          <>
            <Button look="plain" title="No" onPress={close} />
            <Button title="Yes" onPress={close} />
          </>
        }
      >
        <Text style={text.body}>The landlord gets no more rent from it.</Text>
      </Dialog>
      <Dialog ownBody title="Mobile number" visible={open === 'form'} onClose={close}>
        <NumberForm onDone={close} />
      </Dialog>
      <SearchablePicker
        title="Select a reason"
        visible={open === 'picker'}
        options={reasons}
        selectedOption={reason}
        onCancel={close}
        onSelect={code => {
          setReason(code);
          close();
        }}
      />
    </Page>
  );
}

/** Begins anew each time its dialog opens. */
function NumberForm({ onDone }: { onDone: () => void }) {
  const [number, setNumber] = useState('');
  const isWrong = number !== '' && number.length < 10;
  return (
    <SheetBody footer={<Button title="Continue" disabled={!number || isWrong} onPress={onDone} />}>
      <TextField
        label="Mobile"
        inputMode="tel"
        value={number}
        error={isWrong ? 'Ten digits, please' : undefined}
        onChangeText={setNumber}
      />
    </SheetBody>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  tabs: { height: 110 },
  content: { padding: 16 },
});
