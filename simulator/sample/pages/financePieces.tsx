/*
 * Lays out the building blocks of the analysis and budget screens with sample data, so that each
 * can be tried without its real screen. Pickers, bubbles, tiles, offers and budget buttons stand
 * in cards on a scrolling page. Three buttons in the last card raise flags held in Pieces, and the
 * dialog, alert and sheet that read those flags are drawn beside the Screen, not within its
 * scrolled content. Each of them lowers its own flag through the callback it is given.
 */
import '../../host/fonts.css';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreateBudgetButton } from '../../../src/finance/analysis/CreateBudgetButton';
import { DetailsCard } from '../../../src/finance/analysis/offers/OfferCard';
import { monthOption } from '../../../src/finance/core/months';
import {
  BottomSheet,
  BubbleArea,
  BubbleText,
  Button,
  cardLook,
  Dropdown,
  ErrorAlert,
  Header,
  InfoButton,
  ModalPop,
  palette,
  Screen,
  SectionHeading,
  Segments,
  SpringDialog,
  Text,
  Tile,
} from '../../../src/finance/kit';
import { serversAddress } from '../../phone/start';
import { picturesAt } from '../../servers/finance/pictures';
import { FinanceCard, FinancePage } from '../financePage';

/**
 * Made once, when the module is loaded, so serversAddress must already be able to answer at that
 * moment. The tiles and offer cards below build their picture addresses from it.
 */
const pictures = picturesAt(`${serversAddress()}/finance`);
/**
 * The numbers run backwards, so April 2026 heads the list and January ends it.
 */
const months = [4, 3, 2, 1].map(month => monthOption(month, 2026));
/**
 * The const assertion keeps the icon names as literals instead of widening them to string. Where
 * labelSHort is given it repeats the last four digits of value, as 7821 does for 50100044417821,
 * and the label shows the same digits on its second line. Keep the three in step when changing an
 * account.
 */
const accounts = [
  { label: 'ALL ACCOUNTS', value: '', icon: 'rupeeThumb' },
  {
    label: 'Savings Account\n**7821',
    labelSHort: '7821',
    value: '50100044417821',
    icon: 'savings',
  },
  { label: 'Credit Card\n**6034', labelSHort: '6034', value: '4375518800126034', icon: 'card' },
] as const;

/** What the screens of the analysis and the budget are put together from. */
function Pieces() {
  // The three flags are independent, so closing one overlay leaves the others as they are. The
  // dialog has two ways to close, its own onClose and the button inside it, and both set this flag
  // to false.
  const [isDialogOpen, openDialog] = useState(false);
  // ErrorAlert gets this setter itself as removeFAQScreen, so whatever it passes becomes the flag:
  // false closes the alert, true would keep it open. ModalPop closes it through onClose.
  const [isAlertShown, showAlert] = useState(false);
  // Drives both show and showBackdrop of the sheet, so the backdrop comes and goes with it. A
  // press outside lowers the flag.
  const [isSheetUp, raiseSheet] = useState(false);
  // Holds the value of a segment, not its label or position, so it must equal one of the option
  // values for that segment to be marked. Nothing else on the page depends on it.
  const [view, setView] = useState('categories');
  // The dropdowns and the heading's link get empty callbacks, since no other part of the page
  // follows them. Both offer cards get the same data, so any difference between them comes from
  // type alone. The budget button is drawn twice, with an income of 42000 and of 0, to show how it
  // treats a customer without income. The alert and the dialog come after the sheet in the
  // fragment.
  return (
    <>
      <Screen
        preset="scroll"
        wallpaper="medium"
        backgroundColor={palette.offWhite}
        style={styles.page}
      >
        <Header headerText="Pieces" titleStyle={styles.light} />
        <BubbleArea style={styles.area}>
          <FinanceCard title="Pickers">
            <View style={styles.row}>
              <Dropdown title="Month" data={months} parentCallback={() => {}} />
              <Dropdown title="Account" data={accounts} parentCallback={() => {}} />
            </View>
          </FinanceCard>
          <FinanceCard title="Bubble">
            <View style={styles.row}>
              <Text text="Total cash flow of 30 days" />
              <InfoButton name="What is cash flow?">
                <BubbleText text="Cash flow is the difference between inflows and outflows (including investments)" />
              </InfoButton>
              <InfoButton name="Help" icon="help">
                <BubbleText text="Another one" />
              </InfoButton>
            </View>
          </FinanceCard>
          <View style={styles.card}>
            <SectionHeading
              title="Heading"
              subtitle="with a link and a choice of views"
              action={{ text: 'See details', onPress() {} }}
            />
            <Segments
              options={[
                { value: 'categories', label: 'Categories' },
                { value: 'merchants', label: 'Merchant' },
              ]}
              chosen={view}
              onChoose={setView}
              style={styles.segments}
            />
          </View>
          <FinanceCard title="Tiles">
            <View style={styles.row}>
              <Tile url={pictures.drawing('cutlery', '#ffffff')} color="#ee7b4d" />
              <Tile url={pictures.drawing('car', '#ffffff')} color="#4a90c2" />
              <Tile url={pictures.merchant('Fresh Basket')} pictureSize={36} />
              <Tile name="Corner Bakery" />
            </View>
          </FinanceCard>
          {(['odd', 'even'] as const).map(type => (
            <DetailsCard
              key={type}
              type={type}
              dataValue={{
                heading: 'Let your savings grow',
                desc: 'Open a fixed deposit at up to 7.2% a year',
                button: { text: 'Invest now', url: '#DepositSection' },
                bckgImageUrl: pictures.scene('pot'),
              }}
            />
          ))}
          <FinanceCard title="Budget">
            <CreateBudgetButton income={42000} redirectToBudget="budgetScreen" />
            <CreateBudgetButton income={0} redirectToBudget="budgetScreen" />
          </FinanceCard>
          <FinanceCard title="Over the page">
            <View style={styles.row}>
              <Button text="Dialog" onPress={() => openDialog(true)} />
              <Button text="Alert" onPress={() => showAlert(true)} />
              <Button text="Bottom sheet" onPress={() => raiseSheet(true)} />
            </View>
          </FinanceCard>
        </BubbleArea>
      </Screen>
      <BottomSheet
        show={isSheetUp}
        height={260}
        showBackdrop={isSheetUp}
        onOuterClick={() => raiseSheet(false)}
        style={styles.sheet}
      >
        <Text preset="header" text="Categories" />
      </BottomSheet>
      <ModalPop visible={isAlertShown} onClose={() => showAlert(false)}>
        <ErrorAlert
          message="Minimum 5 categories needs to be selected for budget creation."
          removeFAQScreen={showAlert}
        />
      </ModalPop>
      <SpringDialog visible={isDialogOpen} name="Congratulations" onClose={() => openDialog(false)}>
        <Text preset="header" text="Congratulations" />
        <Button text="Close" onPress={() => openDialog(false)} />
      </SpringDialog>
    </>
  );
}

/**
 * Pieces keeps its flags in its own state, so they start lowered whenever it is mounted anew.
 */
export default function FinancePiecesPage() {
  return <FinancePage Page={Pieces} />;
}

/**
 * In card the gap stands after the spread, so 12 wins over a gap that cardLook might bring. The
 * alignSelf of segments keeps the control at its own width; otherwise the column would stretch it
 * across the card.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  area: { gap: 16 },
  light: { color: palette.white },
  card: { ...cardLook, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  sheet: { padding: 20 },
  segments: { alignSelf: 'flex-start' },
});
