/** Codes and names as the rail operator writes them. */
export const stationNames: Record<string, string> = {
  ADI: 'AHMEDABAD JN',
  AGC: 'AGRA CANTT',
  ASR: 'AMRITSAR JN',
  BVI: 'BORIVALI',
  BDTS: 'BANDRA TERMINUS',
  BPL: 'BHOPAL JN',
  BRC: 'VADODARA JN',
  BSB: 'VARANASI JN',
  BZA: 'VIJAYAWADA JN',
  CDG: 'CHANDIGARH',
  CNB: 'KANPUR CENTRAL',
  CSMT: 'MUMBAI CSMT',
  DDU: 'PT DEEN DAYAL UPADHYAYA JN',
  DLI: 'DELHI JN',
  ERS: 'ERNAKULAM JN',
  GWL: 'GWALIOR JN',
  HWH: 'HOWRAH JN',
  HYB: 'HYDERABAD DECCAN',
  JP: 'JAIPUR JN',
  KOTA: 'KOTA JN',
  KPD: 'KATPADI JN',
  LKO: 'LUCKNOW NR',
  LNL: 'LONAVALA',
  MAS: 'CHENNAI CENTRAL',
  MMCT: 'MUMBAI CENTRAL',
  MYS: 'MYSURU JN',
  NDLS: 'NEW DELHI',
  NGP: 'NAGPUR JN',
  NZM: 'HAZRAT NIZAMUDDIN',
  PNBE: 'PATNA JN',
  PUNE: 'PUNE JN',
  PURI: 'PURI',
  SBC: 'KSR BENGALURU',
  SC: 'SECUNDERABAD JN',
  ST: 'SURAT',
  SVDK: 'SHRI MATA VAISHNO DEVI KATRA',
  TVC: 'THIRUVANANTHAPURAM CENTRAL',
  UMB: 'AMBALA CANTT JN',
  VSKP: 'VISAKHAPATNAM JN',
};

/** Stations of one city: a search for one of them also finds the trains of the others. */
const cities = [
  ['NDLS', 'NZM', 'DLI'],
  ['MMCT', 'BDTS', 'CSMT', 'BVI'],
  ['SC', 'HYB'],
];

export function stationsOfCity(code: string): string[] {
  return cities.find(city => city.includes(code)) ?? [code];
}
