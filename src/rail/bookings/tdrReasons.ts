const names = [
  'Difference of fare as Passenger travelled in Lower class',
  'AC Failure',
  'Excess fare charged by TTE',
  'Party Partially Confirmed /Waitlisted And Waitlisted Passengers Did Not travel',
  'Train cancelled',
  'Train late more than three hours and Passengers not travelled',
  'Difference of fare in case proper coach not attached and passenger has to travel in lower class',
  'Party partially travelled',
  'Passenger not travelled',
  'Train diverted and Passenger not travelled',
  'Train diverted and Train not touching boarding station',
  'Train diverted and Train not touching destination station',
  'Train terminated short of destination',
  'Party partially confirmed /waitlisted and All passengers did not travel',
  'Party could not cancel because Chart prepared at Originating Or previous remote location',
  'Change in reservation status from confirmed to Waitlisted/Part Waitlisted/RAC after chart preparation',
  'After Charting No room provided',
];

/** What the operator refunds tickets for. It wants the words, not the code. */
export const TDR_REASONS = names.map((name, index) => ({ code: String(index + 1), name }));
