import { Globals } from '../../core/session';
import { cutOffDisclaimer, cutOffTimesBySegment } from '../../ordering/cutOffTexts';

export interface Faq {
  question: string;
  /** HTML with paragraphs, lists and bold text. */
  answer: string;
  /** False for what doesn't concern non-resident clients. */
  isNRI?: false;
}

const paragraphs = (text: string) =>
  text
    .replace(/&/g, '&amp;')
    .split('\n')
    .filter(Boolean)
    .map(line => `<p>${line}</p>`)
    .join('');

export const faqs: Faq[] = [
  {
    question: 'What are the charges for using this service?',
    answer: `
      <p>Qorvi Bank charges nothing for registering or for placing orders here. What the law and the
      fund houses take stays the same wherever you invest:</p>
      <ul>
        <li>stamp duty on every purchase, SIP instalment and switch;</li>
        <li>securities transaction tax when you sell units of equity funds;</li>
        <li>an exit load where a scheme has one, usually if you sell within its first year;</li>
        <li>the scheme’s own yearly expenses, which its NAV already reflects.</li>
      </ul>`,
  },
  {
    question: 'What is the minimum amount that I can invest?',
    answer: `
      <p>Each scheme sets its own minimum. You see it as soon as you choose the scheme and how you want
      to invest. For a portfolio that we suggest, the minimum is:</p>
      <ul>
        <li>₹500 a month for a systematic portfolio (SIP);</li>
        <li>₹1,000 for a one-time portfolio.</li>
      </ul>`,
  },
  {
    question: 'How do I get started?',
    answer: `
      <ol>
        <li>Register for Ombrevia, the bank’s online mutual-fund service.
          <ul>
            <li>If your KYC is verified, this happens inside the app when you open Mutual Funds for the
            first time. There is nothing to sign on paper.</li>
            <li>Paperless registration is open to you if:
              <ul>
                <li>you are the only holder of your savings account;</li>
                <li>your PAN is recorded with the bank;</li>
                <li>your KYC status at the registration agency is verified.</li>
              </ul>
            </li>
            <li>In all other cases, please visit a Qorvi Bank branch or ask your Relationship
            Manager.</li>
          </ul>
        </li>
        <li>Complete your KYC if it isn’t verified yet. Please take to the branch:
          <ul>
            <li>a copy of your PAN card;</li>
            <li>a proof of your address:
              <ul>
                <li>Aadhaar, passport, voter’s identity card or driving licence;</li>
                <li>the original too, so that the copy can be verified;</li>
              </ul>
            </li>
            <li>a recent passport-size photograph.</li>
          </ul>
        </li>
        <li>Answer the questions about your risk profile. It takes less than a minute, and shows which
        funds suit you.</li>
        <li>Choose a fund, or let us suggest a portfolio, and place your first order.</li>
      </ol>`,
  },
  {
    question: 'What is KYC, and who must comply with it?',
    answer: `
      <p>KYC means “Know Your Customer”. The law against money laundering asks every fund house to
      verify the identity and address of its investors. It applies to <b>every investor</b>, whatever
      the amount: to each joint holder, to the guardian of a minor and to the holder of a power of
      attorney. You do it once, and it is valid for all fund houses.</p>`,
  },
  {
    question: 'Which types of transactions can I make here?',
    answer: `
      <ul>
        <li>Purchase: invest an amount once.</li>
        <li>Systematic Investment Plan (SIP): invest an amount regularly.</li>
        <li>Flexible Investment Plan (FIP): invest regularly, at the frequency and from the day that you
        choose.</li>
        <li>Redemption: sell units.</li>
        <li>Switch: move money from one scheme to another of the same fund house.</li>
        <li>Systematic Transfer Plan (STP): switch an amount regularly.</li>
        <li>Systematic Withdrawal Plan (SWP): receive an amount regularly.</li>
      </ul>`,
  },
  {
    question: 'Can I invest in funds other than the suggested ones?',
    answer: `
      <p>Yes. Our suggestions are only a starting point. You can change or delete each of them, and under
      “Invest More” you find every scheme that the bank distributes, by category or by name.</p>`,
    isNRI: false,
  },
  {
    question: 'What is a Flexible Investment Plan (FIP)?',
    answer: `
      <p>With an FIP you invest the same amount again and again, like with a SIP, but you decide on the
      rhythm: daily, weekly, fortnightly, monthly, quarterly, half-yearly or yearly, starting on any
      day. Each instalment counts as a purchase of its own, so the scheme’s minimum for purchases
      applies.</p>`,
  },
  {
    question: 'What is a Systematic Transfer Plan (STP)?',
    answer: `
      <p>An STP moves a fixed amount at regular intervals from one scheme that you hold into another of
      the same fund house. Many investors place a large sum in a liquid fund first and let an STP carry
      it into an equity fund step by step, so that they don’t buy everything at one price.</p>`,
  },
  {
    question: 'What is a Systematic Withdrawal Plan (SWP)?',
    answer: `
      <p>An SWP sells as many units at regular intervals as it takes to pay you a fixed amount, for
      example as a monthly income. It runs until the date that you set, or until no units are left. What
      remains stays invested. Each withdrawal is a redemption, with its exit load and tax.</p>`,
  },
  {
    question: 'How do I stop a SIP?',
    answer: `
      <ul>
        <li>Open the menu, choose “Systematic Transactions” and tick the SIP that you want to stop; or</li>
        <li>open “My MF”, press the three dots of the scheme and choose “Stop Transactions”.</li>
      </ul>
      <p>Please do so some working days before the next instalment: one that is already on its way to the
      fund house can’t be called back. The units that you have stay yours, and stopping costs
      nothing.</p>`,
  },
  {
    question: 'When does my portfolio show a transaction?',
    answer: `
      <p>Usually two to four working days after the order, once the fund house has allotted the units and
      told the bank. Until then you can follow the order under “Order History” in the menu.</p>`,
  },
  {
    question: 'How do I update my nominee details?',
    answer: `
      <p>When you buy into a new folio, the checkout asks for your nominees. For a folio that you already
      have, please give the fund house’s nomination form, signed by all holders, to a Qorvi Bank branch
      or to the fund house’s registrar. Most registrars also accept the change on their web site.</p>`,
  },
  {
    question: 'Can I redeem my units here?',
    answer: `
      <p>Yes, if the bank is the distributor of the folio. Open “My MF”, press the three dots of the
      scheme and choose “Sell”. You can sell by amount, by units, or everything at once, and you see the
      approximate capital gain before you confirm. Units under a lock-in, as in tax-saver funds, can be
      sold when it ends.</p>`,
  },
  {
    question: 'Can I authenticate several transactions at once?',
    answer: `
      <p>Yes. Collect them in the cart and place them together: one authentication covers them all. If
      the cart holds both purchases and sales, the purchases are placed first, and the sales when you
      open the cart again.</p>`,
  },
  {
    question: 'Will the transactions in my cart still be there when I log in again?',
    answer: `
      <p>Yes. The cart is kept until you place or delete what is in it. If the start date of a plan has
      passed meanwhile, you choose a new one before you place it.</p>`,
  },
  {
    question: 'How do I delete a transaction from the cart?',
    answer: `
      <p>Open the cart and press the bin on the card of the transaction. Nothing has been ordered or
      debited for it.</p>`,
  },
  {
    question: 'How many nominees can I name?',
    answer: `
      <p>Up to three for each folio. You decide on each one’s share; together the shares must make 100
      per cent. You may also declare that you don’t want to nominate anybody.</p>`,
  },
  {
    question: 'Which portfolio reports can I view or download?',
    answer: `
      <p>Under “Reports” you find what there is for your kind of account:</p>
      <ul>
        <li>for all customers, the Transaction Report of a period;</li>
        <li>for retail customers, the Order Status Report;</li>
        <li>for wealth customers, the Consolidated Financial Summary, the Mutual Fund Holding Statement
        and the Capital Gain/Loss Report, which helps with the tax return.</li>
      </ul>`,
  },
  {
    question:
      'Only one of my savings accounts is registered for Ombrevia. Can I debit any linked savings account?',
    answer: `
      <p>Yes. Any savings account that is linked to your customer ID and held in the same way can pay for a
      purchase. You choose it when you place the order. Redemptions are always credited to the account
      that is registered in the folio.</p>`,
    isNRI: false,
  },
  {
    question:
      'Where do I find the Key Information Memorandum and the Scheme Additional Information?',
    answer: `
      <p>On the web site of the Association of Mutual Funds in India, to which the fund facts of every
      scheme lead, and on the web site of each fund house. Please read them before you invest.</p>`,
  },
  {
    question: 'What commission does Qorvi Bank earn, and where can I see it?',
    answer: `
      <p>The bank distributes regular plans, for which fund houses pay it a yearly commission out of the
      scheme’s expenses. You pay nothing on top. The rates of all schemes are listed on the bank’s web
      site, under the disclosure of commissions for mutual funds.</p>`,
  },
  {
    question: 'What are the cut-off times for the same day’s NAV?',
    get answer() {
      return paragraphs(`${cutOffTimesBySegment[Globals.DelvoraFlag]}\n${cutOffDisclaimer}`);
    },
  },
  {
    question: 'How do I change my address, my registered bank account or my nominee?',
    answer: `
      <ul>
        <li>Address: update your KYC, online at the registrar or at any Qorvi Bank branch. All fund houses
        then take it over.</li>
        <li>Registered bank account: send the fund house’s form for a change of bank mandate with a
        cancelled cheque of the new account. For your safety, redemptions may wait for some days after the
        change.</li>
        <li>Nominee: send the fund house’s nomination form, signed by all holders of the folio.</li>
      </ul>`,
  },
  {
    question: 'Can I transact on a holiday?',
    answer: `
      <p>Yes, you can place orders on every day of the year. What you place on a Saturday, Sunday or
      holiday is processed on the next business day, at that day’s NAV.</p>`,
  },
  {
    question: 'Will I get units at the NAV that I see on the screen?',
    answer: `
      <p>Not necessarily. The screen shows the latest NAV that was published, usually that of the
      business day before. Your units are allotted at the NAV of the day on which the fund house has both
      your order and your money before its cut-off time. That NAV is only published in the
      evening.</p>`,
  },
  {
    question: 'How do I receive dividend payouts and redemption amounts?',
    answer: `
      <p>The fund house credits them to the bank account that is registered in your folio: redemptions of
      liquid funds usually on the next working day, of other funds within three working days, and
      dividends within seven working days of the record date.</p>`,
  },
  {
    question: 'When can I place an order?',
    answer: `
      <p>At any hour of any day. The cut-off time only decides which day’s NAV you get.</p>`,
  },
];
