/** Until when an order gets the price of the day, for each kind of customer. */
export const cutOffTimesBySegment: Record<string, string> = {
  wealth: [
    'Cut off time:',
    'a) All Schemes (except Debt Schemes and Conservative Hybrid Fund): Subscription & Redemption- 2:55 PM ',
    'b) Debt Schemes (Other than liquid and overnight schemes) and Conservative Hybrid Fund: Subscription & Redemption- 12:55 PM ',
    'c) Liquid and Overnight Schemes: Subscription- 12:25 PM & Redemption- 12:55 PM',
  ].join('\n'),
  retail: [
    'The cut-off time for same-day NAV for purchase transactions (including Switch transactions) of Liquid and Overnight Funds is 12:30 p.m. For other funds, it’s 02:00 p.m. The cut-off time for redemptions (all schemes) is 02:00 p.m.',
    "All instructions received on a transaction day (except on Saturdays, Sundays and holidays), before the abovementioned cut-off time, will be eligible for the same day's NAV. For transactions after the cut-off time, the NAV of the following business day shall apply.",
  ].join('\n\n'),
};

export const cutOffDisclaimer =
  'Disclaimer: The cutoff time for NAV applicability depends on transactions getting time stamped and the funds being remitted to respective AMC pool accounts within respective scheme(s) regulatory cutoff time.  In order to get the applicable NAV for the current day customers are requested to transact sufficient time before the actual cut-off time of the respective scheme(s). Qorvi Bank will not be responsible for any delays in reporting the transactions within the scheme cutoff in case of any technical issues. In such instances the transaction will be reported to the AMC after the technical issue is rectified or the refund will be initiated depending the nature of technical issue.';

export const buyFirst = {
  cart: 'You have added both Buy & Sell/Switch transactions together in the investment cart. The Buy transaction/s will be processed first. Please visit the cart again to execute the Sell/Switch transaction/s.',
  rebalancing:
    'You are executing both Buy & Sell/Switch transactions together. The Buy transaction/s will be processed first. Please visit the Rebalancing option again to execute Sell/Switch transaction/s.',
};
