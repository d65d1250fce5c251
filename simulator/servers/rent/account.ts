import { accepted, type Operation, refused } from './replies';

/** Signing in, the profile, and what the forms look up. */
export const accountOperations: Record<string, Operation> = {
  updateProfile({ state, tell }, request) {
    const { profile } = state;
    if (request.has('tagging')) profile.tagging = request.text('tagging');
    if (request.has('name')) profile.fullName = request.text('name');
    if (request.has('pan')) profile.pan = request.text('pan');
    if (request.has('email_id')) profile.emailId = request.text('email_id');
    tell(`Profile: ${profile.tagging}, ${profile.fullName}, ${profile.pan}, ${profile.emailId}`);
    return accepted();
  },

  /** As on real cards, the fifth letter of a PAN is the first of the holder's surname. */
  validatePAN(_, request) {
    const surname = request.text('name').trim().split(/\s+/).at(-1) ?? '';
    const fits = request.text('pan')[4]?.toUpperCase() === surname[0]?.toUpperCase();
    return fits ? accepted() : refused('100', 'The name does not match the PAN');
  },

  getPincodeData(_, request) {
    const pinCode = request.text('pinCode');
    const place = places.find(([start]) => pinCode.startsWith(start));
    if (!place || pinCode.length !== 6) return refused('100', 'Invalid PIN code');
    const [, cityName, stateName] = place;
    return accepted({ cityName, stateName, zipCode: pinCode });
  },
};

export function isKnownIfsc(ifscCode: string): boolean {
  return /^[A-Z]{4}0[A-Z0-9]{6}$/.test(ifscCode) && !ifscCode.endsWith('000000');
}

const places: [start: string, city: string, state: string][] = [
  ['11', 'New Delhi', 'Delhi'],
  ['40', 'Mumbai', 'Maharashtra'],
  ['41', 'Pune', 'Maharashtra'],
  ['50', 'Hyderabad', 'Telangana'],
  ['56', 'Bengaluru', 'Karnataka'],
  ['60', 'Chennai', 'Tamil Nadu'],
  ['70', 'Kolkata', 'West Bengal'],
];
