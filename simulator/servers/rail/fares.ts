import type { Ride } from './trains';

/** Rupees a kilometre, and what a short journey costs at least. */
const tariffs: Record<string, [perKm: number, least: number]> = {
  '1A': [2.95, 1175],
  '2A': [1.78, 700],
  '3A': [1.24, 505],
  SL: [0.46, 145],
  '2S': [0.3, 60],
  CC: [1.46, 265],
  EC: [2.98, 645],
};

const insurancePerPerson = 0.45;
const serviceCharges = 35.4;
const discount = 11.8;

export interface Traveller {
  age: number;
  /** Children of five to eleven years pay half when they take none. */
  withBerth: boolean;
}

export function fareOf(ride: Ride, clazz: string): number {
  const [perKm, least] = tariffs[clazz] ?? [1, 100];
  return Math.max(least, Math.round((ride.km * perKm) / 5) * 5);
}

/** The amounts of an enquiry, as the program shows them. */
export function amountsOf(ride: Ride, clazz: string, travellers: Traveller[], insured: boolean) {
  const fare = fareOf(ride, clazz);
  const half = Math.round(fare / 2);
  const tickets = travellers
    .map(({ age, withBerth }) => (age < 12 && !withBerth ? half : fare))
    .reduce((sum, ticket) => sum + ticket, 0);
  const travelInsuranceCharge = insured ? rounded(insurancePerPerson * travellers.length) : 0;
  return {
    baseFare: fare,
    totalFare: tickets,
    totalCollectibleAmount: tickets,
    travelInsuranceCharge,
    qorviCharges: serviceCharges,
    qorviChargesDiscount: discount,
    totalAmount: rounded(tickets + travelInsuranceCharge + serviceCharges - discount),
  };
}

function rounded(amount: number): number {
  return Math.round(amount * 100) / 100;
}
