interface Place {
  state: string;
  /** Post offices by city. */
  cities: Record<string, string[]>;
}

const places: Record<string, Place> = {
  '110001': { state: 'DELHI', cities: { 'New Delhi': ['Connaught Place S.O'] } },
  '400001': {
    state: 'MAHARASHTRA',
    cities: { Mumbai: ['Mumbai G.P.O.', 'Stock Exchange S.O', 'Town Hall S.O (Mumbai)'] },
  },
  '462001': { state: 'MADHYA PRADESH', cities: { Bhopal: ['Bhopal G.P.O.', 'Jahangirabad S.O'] } },
  '560001': {
    state: 'KARNATAKA',
    cities: { Bengaluru: ['Bangalore G.P.O.'], 'Bangalore North': ['Vidhana Soudha S.O'] },
  },
};

/** The cities of a pincode, and the post offices of the named one or of all. */
export function pinDetails(pin: string, city?: string) {
  const place = places[pin];
  if (!place) return { errorMessage: 'Invalid pincode, please enter a valid one.' };
  const cityList = Object.keys(place.cities);
  const postofficeList = city ? (place.cities[city] ?? []) : Object.values(place.cities).flat();
  return { cityList, city: cityList[0], state: place.state, postofficeList };
}
