/** The terms of the service. `TermsText` gives them their look. */
export const termsHtml = `
<ol>
<li><h2>DEFINITIONS</h2>
  In these terms, unless the context requires otherwise:
  <ol type="a">
    <li>“Account” means a savings or current account of the Customer with the Bank that is linked to the
    Services, whether it is held singly or jointly.</li>
    <li>“AMC” means an asset management company that manages the schemes of a mutual fund registered with
    the Securities and Exchange Board of India (“SEBI”).</li>
    <li>“Bank” means Qorvi Bank, its successors and assigns. The Bank is registered with the Association
    of Mutual Funds in India (“AMFI”) as a distributor of mutual funds.</li>
    <li>“Business Day” means a day on which the Bank, the clearing systems and the AMC concerned are open
    for mutual fund transactions.</li>
    <li>“Customer” means the person who has been registered for the Services, and includes all joint
    holders, the guardian of a minor and any person whom the Customer has authorised in writing.</li>
    <li>“Folio” means an account that an AMC keeps for the Customer’s Units.</li>
    <li>“Instruction” means any request that reaches the Bank through the Platform after the Customer has
    been identified in the manner that the Bank prescribes.</li>
    <li>“NAV” means the net asset value of one Unit, as the AMC publishes it.</li>
    <li>“Platform” means Zelmarquin, the Bank’s application for investments in mutual funds, wherever it
    is opened inside the Bank’s applications.</li>
    <li>“Scheme Documents” means the Scheme Information Document, the Statement of Additional Information
    and the Key Information Memorandum of a scheme, with their addenda.</li>
    <li>“Services” means everything that the Bank offers through the Platform, as described in section 4.</li>
    <li>“Units” means the units of a mutual fund scheme, or fractions of them.</li>
  </ol>
</li>
<li><h2>APPLICABILITY OF THE TERMS</h2>
  <ol type="a">
    <li>These terms form the agreement between the Customer and the Bank for the use of the Services. By
    continuing on the Platform, the Customer confirms having read, understood and accepted them.</li>
    <li>They apply in addition to the terms of the Account and of the Bank’s internet and mobile banking.
    Where these differ on a matter that concerns the Services, these terms prevail.</li>
    <li>Every transaction is also governed by the Scheme Documents and by the rules of SEBI, AMFI and the
    Reserve Bank of India. Those rules prevail over these terms.</li>
    <li>Non-resident Customers remain responsible for complying with the Foreign Exchange Management Act,
    1999 and with the law of the country in which they live.</li>
    <li>The Services are offered to persons in India and in those countries in which the Bank makes them
    available. Nothing on the Platform is an offer to anybody to whom it would be unlawful to make
    it.</li>
  </ol>
</li>
<li><h2>REGISTRATION AND RISK PROFILING</h2>
  <ol type="a">
    <li>The Services are available after registration for Ombrevia, the Bank’s online mutual fund
    registration service. The Bank may refuse a registration, and will then inform the Customer.</li>
    <li>For the registration, and for as long as the Services are used, the Customer must have:
      <ol type="i">
        <li>a Permanent Account Number that is recorded with the Bank;</li>
        <li>a verified KYC status at a KYC registration agency;</li>
        <li>a complete declaration of tax residence under the FATCA and CRS rules;</li>
        <li>an operative Account in the Customer’s own name.</li>
      </ol>
    </li>
    <li>The Bank registers the Customer with the particulars that its records contain. The Customer must
    check them and have them corrected before the first transaction if they are not right.</li>
    <li>A registration without paper documents can be cancelled if a registrar or an AMC does not confirm
    the Customer’s particulars. Transactions that were placed meanwhile may then be rejected.</li>
    <li>Before the first investment the Customer answers questions on age, income, experience, goals and
    the willingness to bear losses. The answers lead to a risk profile.</li>
    <li>The Customer must answer truthfully and repeat the questionnaire when circumstances change, and in
    any case when the Platform says that the profile has expired.</li>
    <li>The risk profile is a guide. It doesn’t ensure that an investment suits the Customer, and it is no
    promise that a loss will stay within what the profile describes.</li>
    <li>A Customer who chooses a scheme whose risk is higher than the risk profile suggests does so at the
    Customer’s own decision and risk.</li>
  </ol>
</li>
<li><h2>SERVICES OF THE PLATFORM</h2>
  <ol type="a">
    <li>Through the Platform the Customer can:
      <ol type="i">
        <li>buy Units once or by systematic plans;</li>
        <li>sell Units once or by systematic withdrawal plans;</li>
        <li>switch between schemes of one AMC, once or by systematic transfer plans;</li>
        <li>see the value of holdings and the status of orders;</li>
        <li>request statements and reports;</li>
        <li>see facts about schemes and model portfolios for a risk profile.</li>
      </ol>
    </li>
    <li>The Bank acts as a distributor. It passes Instructions and money on to the AMC or its registrar.
    It neither manages the schemes nor holds the Customer’s Units.</li>
    <li>The Bank decides which schemes it distributes. It may add or withdraw schemes, and limit the types
    of transactions that are available for a scheme.</li>
    <li>Facts, ratings and past returns of schemes come from the AMCs and from independent agencies. They
    serve as information only. Past performance may or may not be sustained in future.</li>
    <li>Model portfolios are prepared with the help of an advisory platform, from the risk profile and the
    amount that the Customer enters. They are general suggestions, which the Customer may change or
    ignore.</li>
    <li>Calculators on the Platform illustrate the effect of compounding at a rate that the Customer
    chooses. Their results are neither a forecast nor a promise.</li>
    <li>The Bank earns commissions from AMCs for the schemes that it distributes. Their rates are
    published on the Bank’s web site.</li>
  </ol>
</li>
<li><h2>UNAUTHORISED ACCESS</h2>
  <ol type="a">
    <li>The Customer must keep passwords, personal identification numbers and one-time passwords secret
    and must not share them with anybody, including employees of the Bank, who will never ask for
    them.</li>
    <li>The Customer must protect the phone on which the Platform is used by a lock, and must not leave it
    unattended while the Platform is open.</li>
    <li>If the phone is lost, or if the Customer suspects that another person knows a password or has used
    the Platform, the Customer must inform the Bank at once. The Bank will then block the access.</li>
    <li>The Customer’s liability for unauthorised transactions is limited as the Reserve Bank of India
    prescribes. It depends on whose fault made them possible and on how soon they were reported.</li>
    <li>The Bank may suspend the access without notice when it has reason to believe that somebody other
    than the Customer is using it.</li>
  </ol>
</li>
<li><h2>REPRESENTATIONS AND WARRANTIES OF THE CUSTOMER</h2>
  The Customer represents and warrants, on registration and with every Instruction, that:
  <ol type="a">
    <li>the Customer is at least eighteen years old, of sound mind and legally able to enter into this
    agreement, or acts as the lawful guardian of a minor;</li>
    <li>all particulars and documents given to the Bank are true, complete and up to date, and any change
    will be reported within thirty days;</li>
    <li>the money invested belongs to the Customer, comes from a legitimate source and is not meant to
    evade any law on taxes, money laundering or corruption;</li>
    <li>the Customer is not barred from the securities market by an order of SEBI or of a court;</li>
    <li>the Customer has read the Scheme Documents of every scheme before investing in it, and understands
    its objectives, its risks and its costs;</li>
    <li>the Customer has not been induced to invest by any rebate or gift, directly or indirectly;</li>
    <li>a company, firm, trust or Hindu undivided family has taken all decisions that the investment
    requires, and the person who gives the Instruction is authorised to do so;</li>
    <li>the Customer will not use the Platform for any purpose other than the Customer’s own investments.</li>
  </ol>
</li>
<li><h2>JOINT ACCOUNTS</h2>
  <ol type="a">
    <li>The Services are available for joint Accounts that can be operated by any one holder alone. The
    Bank may offer them for other modes of operation with the approval of all holders.</li>
    <li>An Instruction from one holder binds all of them. Their liability to the Bank is joint and
    several.</li>
    <li>If a holder informs the Bank of a dispute between the holders, the Bank may stop carrying out
    Instructions until all holders have agreed in writing or a court has decided.</li>
    <li>On the death of a holder the Units pass as the Folio and the law provide. The survivors must
    inform the Bank, and the AMC through the Bank or directly.</li>
  </ol>
</li>
<li><h2>SUFFICIENT BALANCE</h2>
  <ol type="a">
    <li>The Customer must keep enough cleared money in the Account for each purchase at the time of the
    Instruction, and for each instalment of a plan from the day before it falls due.</li>
    <li>If the balance does not suffice, the Bank need not carry out the Instruction, neither in part nor
    later. The AMC may end a plan after repeated failures.</li>
    <li>If the Bank, without being obliged to, pays in spite of an insufficient balance, the Customer must
    repay the amount at once with the interest that applies to overdrawn Accounts.</li>
  </ol>
</li>
<li><h2>AUTHORITY TO THE BANK</h2>
  <ol type="a">
    <li>The Customer authorises the Bank to debit the Account with the amount of each purchase and of each
    instalment, and with stamp duty and other charges that the law imposes.</li>
    <li>The Customer authorises the Bank to pass on Instructions, particulars and declarations to the AMC
    and its registrar, and to sign application forms to the extent that an Instruction requires it.</li>
    <li>The Customer authorises the Bank to receive from AMCs, registrars and depositories the particulars
    of the Customer’s Folios, so that the Platform can show them.</li>
    <li>The Customer authorises the Bank to correct entries in the Account that were made in error, and
    will be informed of each correction.</li>
    <li>This authority stays valid until the Customer revokes it in writing and the Bank has had a
    reasonable time to act on it. Instructions that were given before are not affected.</li>
  </ol>
</li>
<li><h2>INSTRUCTIONS</h2>
  <ol type="a">
    <li>The Bank may rely on every Instruction that was authenticated as it prescribes, by password,
    one-time password or otherwise. It need not make any other enquiry into who gave it.</li>
    <li>The Customer is responsible for the correctness of an Instruction: scheme, option, amount, Folio
    and date. These should be checked before the Instruction is confirmed.</li>
    <li>An Instruction is complete when the Platform shows an order number. If the outcome is not shown,
    for instance because the connection was lost, the Customer should look at the order history before
    placing the order again.</li>
    <li>An order that was placed cannot be changed or withdrawn through the Platform. Plans can be stopped
    for the instalments that have not yet been sent to the AMC.</li>
    <li>Instructions received after the cut-off time, or on a day that is no Business Day, are processed
    on the next Business Day.</li>
    <li>The Bank may refuse or delay an Instruction that is unclear, that appears to be unlawful or
    fraudulent, or that exceeds a limit which the Bank, the AMC or the law has set. It will inform the
    Customer.</li>
    <li>The Bank keeps records of Instructions. In the absence of an obvious error, they are evidence of
    what was instructed and when.</li>
  </ol>
</li>
<li><h2>LIABILITY OF THE USER AND OF THE BANK</h2>
  <ol type="a">
    <li>The Customer bears the losses that result from a breach of these terms by the Customer, from wrong
    or late particulars, and from a failure to keep passwords secret.</li>
    <li>The Bank is liable for the direct loss that its own negligence, fraud or wilful default causes to
    the Customer.</li>
    <li>The Bank is not liable for losses that result from:
      <ol type="i">
        <li>a fall in the NAV, or any other development of the market;</li>
        <li>acts or omissions of an AMC, a registrar or another outside party;</li>
        <li>the rejection of a transaction because KYC, tax or nomination particulars are missing;</li>
        <li>failures of the Customer’s phone or of a telecommunication network;</li>
        <li>orders of a court or of an authority;</li>
        <li>events beyond its reasonable control, such as natural disasters, strikes or attacks on its
        systems that it could not prevent with due care.</li>
      </ol>
    </li>
    <li>The Bank is not liable for loss of profit or for indirect or consequential loss.</li>
    <li>If the Bank fails to carry out an Instruction that it had accepted, it will place the order as
    soon as the failure is noticed, or refund the amount that was debited, as the Customer prefers.</li>
    <li>The Customer must check statements and confirmations when they arrive, and report any discrepancy
    within thirty days.</li>
    <li>Nothing in these terms limits a liability that the law does not allow to be limited.</li>
  </ol>
</li>
<li><h2>DISCLAIMER OF WARRANTIES</h2>
  <ol type="a">
    <li>Mutual fund investments are subject to market risks. The Bank does not guarantee returns, the
    repayment of the capital, or that a scheme will reach its objective.</li>
    <li>Units are neither deposits with the Bank nor obligations of the Bank, and they are not covered by
    deposit insurance.</li>
    <li>The Bank takes reasonable care to keep the Platform available, secure and free from errors, but
    does not warrant that it will always be so. It may interrupt the Platform for maintenance.</li>
    <li>Information that comes from AMCs and other outside parties is shown as received. The Bank does not
    warrant that it is complete or up to date.</li>
  </ol>
</li>
<li><h2>INDEMNITY</h2>
  <ol type="a">
    <li>The Customer will compensate the Bank for claims of third parties, and for reasonable costs, that
    arise from the Customer’s breach of these terms, from false particulars or from unlawful use of the
    Platform.</li>
    <li>The Customer will also compensate the Bank for what it has to pay because it acted in good faith
    on the Customer’s Instruction.</li>
    <li>This section does not apply to the extent that the Bank’s own negligence, fraud or wilful default
    has caused the claim.</li>
  </ol>
</li>
<li><h2>DISCLOSURE OF INFORMATION</h2>
  <ol type="a">
    <li>The Bank collects and uses the Customer’s personal data to provide the Services, to meet its legal
    duties and as its privacy policy describes.</li>
    <li>For these purposes the Bank may disclose personal data to:
      <ol type="i">
        <li>AMCs, their registrars and depositories;</li>
        <li>KYC registration agencies and credit information companies;</li>
        <li>courts, tax authorities, SEBI and other authorities that may ask for them by law;</li>
        <li>service providers who work for the Bank and are bound to secrecy;</li>
        <li>persons to whom the Customer has agreed.</li>
      </ol>
    </li>
    <li>The Customer may ask the Bank which data it holds, have wrong data corrected, and withdraw a
    consent for the future. Some of the Services may then no longer be available.</li>
  </ol>
</li>
<li><h2>CHANGE OF TERMS</h2>
  <ol type="a">
    <li>The Bank may change these terms. It announces changes on the Platform or on its web site at least
    thirty days before they take effect, unless the law requires a change sooner.</li>
    <li>A Customer who does not agree may end the use of the Services, without any charge, before the
    change takes effect. Using them afterwards means acceptance.</li>
    <li>A change does not affect transactions that were placed before it took effect.</li>
  </ol>
</li>
<li><h2>NON-TRANSFERABILITY</h2>
  <ol type="a">
    <li>The registration for the Services is personal. The Customer may not transfer it, or let another
    person use it.</li>
    <li>The nomination, transmission and pledge of Units follow the rules of the AMC and are not affected
    by this section.</li>
  </ol>
</li>
<li><h2>TERMINATION</h2>
  <ol type="a">
    <li>The Customer may end the registration at any time by written notice to a branch of the Bank.</li>
    <li>The Bank may end the Services with thirty days’ notice.</li>
    <li>The Bank may end or suspend them at once if the Customer has broken these terms, if the Account is
    closed or frozen, if the law demands it, or when it learns of the Customer’s death, insolvency or loss
    of legal capacity.</li>
    <li>The end of the Services does not affect the Units. The Customer can deal with them through the AMC
    or through another distributor.</li>
    <li>Plans that are running when the Services end go on until the Customer stops them with the Bank or
    the AMC.</li>
    <li>Rights and duties that arose before the end remain, in particular those under the sections on
    liability, indemnity and set-off.</li>
  </ol>
</li>
<li><h2>NOTICES</h2>
  <ol type="a">
    <li>The Bank may give notices on the Platform, by e-mail, by text message or by post, to the address
    or number that its records contain.</li>
    <li>An electronic notice counts as received when it was sent, and a notice by post three days after it
    was posted.</li>
    <li>Notices to the Bank must be in writing and must be delivered to the branch that keeps the Account,
    unless the Platform offers another way.</li>
    <li>The Customer must keep the e-mail address, the mobile number and the postal address up to date.
    The Bank is not responsible for notices that do not arrive because they are not.</li>
  </ol>
</li>
<li><h2>GOVERNING LAW</h2>
  <ol type="a">
    <li>These terms are governed by the laws of India.</li>
    <li>The courts of Mumbai have jurisdiction over disputes that arise from them. The Bank may also take
    proceedings in another court that has jurisdiction.</li>
    <li>The Customer’s right to turn to the Banking Ombudsman, to SEBI’s complaints system or to a
    consumer forum is not affected.</li>
  </ol>
</li>
<li><h2>APPLICABILITY TO FUTURE ACCOUNTS</h2>
  <ol type="a">
    <li>If the Customer opens further Accounts or Folios and links them to the Services, these terms apply
    to them too.</li>
    <li>No new acceptance is needed for this, unless the Bank asks for one.</li>
  </ol>
</li>
<li><h2>GENERAL</h2>
  <ol type="a">
    <li>If one of these terms is invalid or cannot be enforced, the others stay valid.</li>
    <li>A right that the Bank does not exercise, or exercises late, is not waived by this.</li>
    <li>Headings serve orientation only. The singular includes the plural, and the other way round.</li>
    <li>The Customer bears the costs of the phone and of the connection that the use of the Platform
    requires.</li>
    <li>The Customer is responsible for the taxes on income and capital gains from the Units. The Bank
    gives no tax advice.</li>
    <li>Where these terms are translated, the English text prevails.</li>
  </ol>
</li>
<li><h2>ASSIGNMENT</h2>
  <ol type="a">
    <li>The Bank may assign its rights and duties under these terms to another company that takes over the
    Services, and may use agents and contractors to provide them. It remains responsible for its
    agents.</li>
    <li>The Customer may not assign rights or duties under these terms without the Bank’s written
    consent.</li>
  </ol>
</li>
<li><h2>SET-OFF AND LIEN</h2>
  <ol type="a">
    <li>The Bank may set off amounts that the Customer owes it under these terms against money in the
    Customer’s Accounts, and has a lien on that money to the same extent.</li>
    <li>This does not extend to money that the Customer holds in trust for others, or that the law
    protects.</li>
    <li>The Bank will inform the Customer of each set-off.</li>
  </ol>
</li>
<li><h2>PROPRIETARY RIGHTS</h2>
  <ol type="a">
    <li>The Platform, its software, its texts and its design belong to the Bank or to its licensors. The
    Customer may use them only for the purposes of these terms.</li>
    <li>The Customer may not copy, change, sell or decompile the Platform, or read data from it by
    automatic means.</li>
    <li>Names and marks of AMCs and of other outside parties belong to their owners.</li>
  </ol>
</li>
<li><h2>COMMUNICATION BY ELECTRONIC MEANS</h2>
  <ol type="a">
    <li>The Customer agrees to receive confirmations, statements and one-time passwords by electronic
    means.</li>
    <li>E-mail and text messages can be delayed, read or altered by others. The Customer accepts this risk
    for the messages that the Customer has asked for.</li>
    <li>The Bank never asks for passwords in a message, and never sends links to a page that does.</li>
    <li>The Customer may ask the Bank to stop messages that advertise. Messages about transactions cannot
    be stopped.</li>
  </ol>
</li>
<li><h2>24-HOUR CUSTOMER CARE CENTRE</h2>
  <ol type="a">
    <li>The Bank’s customer care centre answers questions about the Services and blocks the access on
    request, at any hour of any day.</li>
    <li>The centre identifies callers before it gives information. Calls may be recorded for training and
    as evidence.</li>
    <li>The centre takes no orders for mutual funds, and its staff give no investment advice.</li>
  </ol>
</li>
<li><h2>DISCLAIMER ON OUTSIDE SERVICE PROVIDERS</h2>
  <ol type="a">
    <li>The Platform contains links to pages of AMCs, registrars, AMFI and others. The Bank does not
    control these pages and is not responsible for their content or for their handling of data.</li>
    <li>Services that outside parties provide to the Customer directly are governed by their own terms.</li>
    <li>The Bank’s reference to an outside party is no recommendation, unless the Bank expressly says so.</li>
  </ol>
</li>
<li><h2>DECLARATIONS FOR PURCHASES</h2>
  With every purchase the Customer declares and agrees as follows:
  <ol type="a">
    <li>I have read and understood the Scheme Documents and apply for Units under their terms.</li>
    <li>I know the riskometer of the scheme, and that the value of my investment can fall as well as
    rise.</li>
    <li>I authorise the Bank to debit my Account and to pay the amount to the AMC.</li>
    <li>I receive the NAV of the Business Day on which both my order and my money have reached the AMC
    before its cut-off time. So that orders can be processed in time, the Bank’s own cut-off times are
    earlier:
      <table>
        <tr>
          <th rowspan="2">Schemes</th>
          <th colspan="2">Cut-off of SEBI</th>
          <th colspan="2">Cut-off of the Bank</th>
        </tr>
        <tr><th>Buy</th><th>Sell, switch</th><th>Buy</th><th>Sell, switch</th></tr>
        <tr>
          <td>Liquid and overnight schemes</td>
          <td>1:30 pm</td><td>3:00 pm</td><td>12:30 pm</td><td>2:00 pm</td>
        </tr>
        <tr>
          <td>All other schemes</td>
          <td>3:00 pm</td><td>3:00 pm</td><td>2:00 pm</td><td>2:00 pm</td>
        </tr>
      </table>
      <ul>
        <li>Where the cut-off alert shows other times for my kind of account before I place an order,
        those times apply.</li>
      </ul>
    </li>
    <li>The AMC may reject my application. The amount is then credited to my Account without interest.</li>
    <li>The Bank has told me of the commissions that it receives for the different schemes of the AMCs
    from which this scheme is recommended or offered to me.</li>
    <li>My purchase in a tax-saver scheme is locked in for three years from the allotment.</li>
    <li>My particulars for FATCA and CRS are right, and I will report changes within thirty days.</li>
    <li>For a new Folio:
      <ol type="i">
        <li>I have nominated up to three persons, or have declared that I do not want to nominate
        anybody;</li>
        <li>the mode of holding is that of my Account;</li>
        <li>my Account is the one to which redemptions and dividends are credited;</li>
        <li>the AMC may use the mobile number and the e-mail address that the Bank has on record.</li>
      </ol>
    </li>
    <li>As a non-resident investor, I have paid the amount from my non-resident Account and in accordance
    with the Foreign Exchange Management Act, 1999.</li>
  </ol>
</li>
<li><h2>DECLARATIONS FOR REDEMPTIONS</h2>
  With every redemption the Customer declares and agrees as follows:
  <ol type="a">
    <li>I am entitled to the Units. They are neither pledged nor locked in.</li>
    <li>I receive the NAV that applies under the cut-off times above, less any exit load and the
    securities transaction tax.</li>
    <li>The capital gain that the Platform shows before I confirm is an estimate. It is no tax advice.</li>
    <li>The AMC credits the proceeds to the bank account that is registered in the Folio, normally within
    three Business Days.</li>
    <li>If fewer Units remain than the scheme requires, the AMC may redeem them too.</li>
    <li>For non-resident investors, the AMC deducts tax at source before it pays.</li>
  </ol>
</li>
<li><h2>DECLARATIONS FOR SWITCHES</h2>
  With every switch the Customer declares and agrees as follows:
  <ol type="a">
    <li>A switch is a redemption from one scheme and a purchase in another. The declarations for both
    apply.</li>
    <li>A switch can lead to an exit load and to a taxable capital gain, although no money is paid to me.</li>
    <li>The Units of the new scheme are allotted when the proceeds of the old one are available. The two
    NAVs can be those of different days.</li>
    <li>I have read the Scheme Documents of the scheme into which I switch.</li>
  </ol>
</li>
<li><h2>DECLARATIONS FOR SIP TRANSACTIONS</h2>
  With every systematic investment plan the Customer declares and agrees as follows:
  <ol type="a">
    <li>I authorise the Bank to debit my Account with each instalment on its due date, or on the next
    Business Day, until the plan ends or I stop it.</li>
    <li>Each instalment is a purchase of its own, at the NAV of its day. The declarations for purchases
    apply to each.</li>
    <li>If I have chosen a perpetual plan, it has no last instalment and runs until I stop it.</li>
    <li>I can stop the plan on the Platform. An instalment that has already been sent to the AMC is still
    carried out.</li>
    <li>If instalments fail repeatedly because my balance does not suffice, the AMC may end the plan.</li>
  </ol>
</li>
</ol>`;
