import { accepted, type Operation, type Request, refused } from './replies';
import { type Charge, nextId, type Property, type RentServerState } from './state';

export const propertyOperations: Record<string, Operation> = {
  getProperties: ({ state }) => accepted({ properties: state.properties }),

  addProperty({ state, tell }, request) {
    if (!request.text('name')) return refused('100', 'Property name is missing');
    const propertyId = nextId(state);
    const userRole = request.text('user_role') === 'LRD' ? 'LRD' : 'TNT';
    const blank = { propertyId, rentUserId: state.profile.rentUserId, userRole } as Property;
    state.properties.push(written(blank, request));
    tell(`Property added: ${request.text('name')}`);
    return accepted({ property: state.properties, propertyId });
  },

  updateProperties({ state, tell }, request) {
    const index = indexOf(state, request);
    const property = state.properties[index];
    if (!property) return refused('100', 'No such property');
    state.properties[index] = written(property, request);
    tell(`Property changed: ${property.name}`);
    return accepted({ property: state.properties, propertyList: state.properties });
  },

  deleteProperty({ state, tell }, request) {
    const index = indexOf(state, request);
    const [property] = index < 0 ? [] : state.properties.splice(index, 1);
    if (!property) return refused('100', 'No such property');
    tell(`Property removed: ${property.name}`);
    const id = request.text('propertyId');
    state.parties = state.parties.filter(party => party.propertyId !== id);
    state.reminders = state.reminders.filter(reminder => reminder.propertyId !== id);
    return accepted({ propertyList: state.properties });
  },
};

function indexOf(state: RentServerState, request: Request): number {
  return state.properties.findIndex(one => one.propertyId === request.text('propertyId'));
}

const textFields = ['name', 'type', 'address', 'city', 'state', 'stateCode', 'pin', 'status'];
const dayFields = ['aggrementStartDt', 'aggrementEndDt', 'dueDt'];

/** What the form wrote, over what the server had. */
function written(property: Property, request: Request): Property {
  const texts = textFields
    .filter(name => request.has(name))
    .map(name => [name, request.text(name)]);
  const days = dayFields.filter(name => request.has(name)).map(name => [name, request.day(name)]);
  const charges = request
    .list('additionalCharges')
    .map((charge, index) => writtenCharge(property, charge, index + 1));
  return {
    ...property,
    ...Object.fromEntries([...texts, ...days]),
    rentAmount: request.amount('rentAmount'),
    payFrequency: request.text('payFrequency'),
    propertyCharge: charges,
  };
}

function writtenCharge({ propertyId }: Property, charge: Request, displayOrder: number): Charge {
  return {
    propertyChargeId: charge.text('propertyChargeId') || `${propertyId}-${displayOrder}`,
    propertyId,
    amount: charge.amount('amount'),
    name: charge.text('name'),
    displayOrder,
    status: 'A',
    dueDt: charge.day('dueDt'),
    payFrequency: charge.text('payFrequency'),
    isDueDateReq: charge.text('isDueDateReq'),
    isFrequenceReq: charge.text('isFrequenceReq'),
  };
}
