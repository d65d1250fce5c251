export interface HelpTopic {
  heading: string;
  title: string | false;
  stepsArray: { id: number; content: string }[];
  footer: string | false;
  /** Steps begin with a bullet, not with their number. */
  dot: boolean;
  isTenant: boolean;
}

function steps(...contents: string[]): HelpTopic['stepsArray'] {
  return contents.map((content, index) => ({ id: index + 1, content }));
}

const landlordTerms =
  'T&C: The landlord must be registered on Dravolumen in the Harlune or Kalvoret app beforehand.';
const maintenance = 'You can also add maintenance charges. They are included in the rent.';

export const helper1: HelpTopic = {
  heading: 'How do I pay rent with Dravolumen?',
  title: 'Pay your rent in three quick steps:',
  stepsArray: steps(
    'Add the property that you rent.',
    'Add the details of your landlord.',
    'Pay the rent from your account, by UPI or by card.',
  ),
  footer: landlordTerms,
  dot: false,
  isTenant: true,
};

export const helper2: HelpTopic = {
  heading: 'How do I add a property to pay rent for?',
  title: 'Press "Add Property" and keep these details ready:',
  stepsArray: steps(
    'Name and type of the property',
    'Its address with the pincode',
    'The monthly rent and the day on which it is due',
    'The period of the rent agreement',
  ),
  footer: maintenance,
  dot: true,
  isTenant: true,
};

export const helper3: HelpTopic = {
  heading: 'How do I add my landlord?',
  title: 'Press "Add Landlord" on the property and enter:',
  stepsArray: steps(
    'Name of the landlord',
    'Mobile number',
    'PAN',
    'E-mail ID',
    'UPI ID or bank account',
  ),
  footer: "The landlord's name must match the name that NSDL has registered for the PAN.",
  dot: true,
  isTenant: true,
};

export const helper4: HelpTopic = {
  heading: 'Which ways are there to pay rent?',
  title: false,
  stepsArray: steps(
    "Add your landlord's bank account and pay from your own account.",
    "Add your landlord's UPI ID and pay by UPI.",
    'Pay with your card.',
  ),
  footer: landlordTerms,
  dot: false,
  isTenant: true,
};

export const helper5: HelpTopic = {
  heading: 'How do I keep track of my rent?',
  title: false,
  stepsArray: steps(
    'See the amount due on the dashboard, and all your payments in the statement.',
    'Set a reminder to hear of the rent every month before it is due.',
  ),
  footer: false,
  dot: true,
  isTenant: true,
};

export const helper6: HelpTopic = {
  heading: 'How do I collect rent with Dravolumen?',
  title: 'Collect your rent in three quick steps:',
  stepsArray: steps(
    'Add the property that you let.',
    'Add the details of your tenant.',
    'Send your tenant a request for the rent.',
  ),
  footer: landlordTerms,
  dot: false,
  isTenant: false,
};

export const helper7: HelpTopic = {
  heading: 'How do I add my own property to collect rent for?',
  title: 'Press "Add Property" and keep these details ready:',
  stepsArray: helper2.stepsArray,
  footer: maintenance,
  dot: true,
  isTenant: false,
};

export const helper8: HelpTopic = {
  heading: 'How do I add my tenant?',
  title: 'Press "Add Tenant" on the property and enter:',
  stepsArray: steps('Name of the tenant', 'Mobile number', 'PAN', 'E-mail ID', 'UPI ID'),
  footer: "The tenant's name must match the name that NSDL has registered for the PAN.",
  dot: true,
  isTenant: false,
};

export const helper9: HelpTopic = {
  heading: 'Which ways are there to collect rent?',
  title: false,
  stepsArray: steps(
    "Add your tenant's UPI ID and send a request by UPI.",
    'Enroll once, and let your tenant pay by card or net banking.',
  ),
  footer: landlordTerms,
  dot: false,
  isTenant: false,
};

export const helper10: HelpTopic = {
  heading: 'How do I keep track of the rent that I collect?',
  title: false,
  stepsArray: steps(
    'See the amount due on the dashboard, and all your collections in the statement.',
    'Set a reminder to hear of the rent every month before it is due.',
  ),
  footer: false,
  dot: true,
  isTenant: false,
};

export const helper11: HelpTopic = {
  heading: "How do I check a tenant's credit score?",
  title:
    'Invite your tenant from the page of the property. Once the tenant has agreed, you see the CIBIL score there.',
  stepsArray: [],
  footer: false,
  dot: false,
  isTenant: false,
};

export const helpTopics = [
  helper1,
  helper2,
  helper3,
  helper4,
  helper5,
  helper6,
  helper7,
  helper8,
  helper9,
  helper10,
  helper11,
];
