import { stationsOfCity } from './stations';

interface Stop {
  code: string;
  /** Minutes since midnight of the day on which the train sets out. */
  minutes: number;
  km: number;
}

interface Train {
  number: string;
  name: string;
  classes: string[];
  stops: Stop[];
}

/** Number, name, classes, and the stops with time and kilometres. Times run on past midnight. */
const timetable: [string, string, string, string][] = [
  [
    '12952',
    'MUMBAI RAJDHANI',
    '1A 2A 3A',
    'NDLS 16:55 0,KOTA 21:30 465,BRC 03:20 993,ST 04:58 1123,BVI 07:48 1353,MMCT 08:35 1386',
  ],
  [
    '12954',
    'AUGUST KRANTI RAJDHANI',
    '1A 2A 3A',
    'NZM 17:15 0,KOTA 21:55 458,BRC 04:26 986,ST 06:20 1116,BVI 09:17 1347,MMCT 10:05 1380',
  ],
  [
    '12904',
    'GOLDEN TEMPLE MAIL',
    '1A 2A 3A SL',
    'ASR 18:55 0,UMB 23:05 249,NZM 03:35 455,KOTA 09:15 913,BRC 17:05 1441,ST 19:00 1571,MMCT 00:05 1835',
  ],
  [
    '12926',
    'PASCHIM EXPRESS',
    '1A 2A 3A SL',
    'ASR 08:10 0,UMB 12:05 249,NDLS 16:35 448,KOTA 23:05 913,BRC 06:43 1441,ST 08:57 1571,BDTS 13:55 1822',
  ],
  [
    '12138',
    'PUNJAB MAIL',
    '1A 2A 3A SL',
    'NDLS 05:10 0,AGC 08:10 195,GWL 10:00 313,BPL 17:00 701,CSMT 07:35 1541',
  ],
  [
    '12302',
    'HOWRAH RAJDHANI',
    '1A 2A 3A',
    'NDLS 16:50 0,CNB 21:32 440,DDU 01:37 787,HWH 09:55 1451',
  ],
  [
    '12304',
    'POORVA EXPRESS',
    '1A 2A 3A SL',
    'NDLS 17:40 0,CNB 22:50 440,DDU 04:10 787,PNBE 07:25 998,HWH 16:30 1530',
  ],
  [
    '12310',
    'RAJENDRA NAGAR RAJDHANI',
    '1A 2A 3A',
    'NDLS 17:10 0,CNB 21:57 440,DDU 02:05 787,PNBE 04:45 998',
  ],
  ['12002', 'BHOPAL SHATABDI', 'CC EC', 'NDLS 06:00 0,AGC 07:50 195,GWL 09:23 313,BPL 14:05 701'],
  ['12004', 'LUCKNOW SHATABDI', 'CC EC', 'NDLS 06:10 0,CNB 11:20 440,LKO 12:45 512'],
  ['12230', 'LUCKNOW MAIL', '1A 2A 3A SL', 'NDLS 22:05 0,LKO 06:50 490'],
  ['12015', 'AJMER SHATABDI', 'CC EC', 'NDLS 06:10 0,JP 10:40 309'],
  ['12013', 'AMRITSAR SHATABDI', 'CC EC', 'NDLS 16:30 0,UMB 18:58 199,ASR 22:35 448'],
  ['12011', 'KALKA SHATABDI', 'CC EC', 'NDLS 07:40 0,UMB 10:12 199,CDG 11:05 244'],
  ['22461', 'SHRI SHAKTI EXPRESS', '1A 2A 3A SL', 'NDLS 19:05 0,UMB 21:55 199,SVDK 06:25 655'],
  ['12560', 'SHIV GANGA EXPRESS', '1A 2A 3A SL', 'NDLS 20:05 0,CNB 01:10 440,BSB 06:10 760'],
  ['12009', 'AHMEDABAD SHATABDI', 'CC EC', 'MMCT 06:20 0,ST 09:21 263,BRC 10:52 392,ADI 12:45 491'],
  [
    '12901',
    'GUJARAT MAIL',
    '1A 2A 3A SL 2S',
    'MMCT 21:45 0,ST 01:40 263,BRC 03:35 392,ADI 05:55 491',
  ],
  ['12123', 'DECCAN QUEEN', 'CC 2S', 'CSMT 17:10 0,LNL 19:25 128,PUNE 20:25 192'],
  ['12127', 'PUNE INTERCITY', 'CC 2S', 'CSMT 06:40 0,LNL 08:44 128,PUNE 09:57 192'],
  ['12007', 'MYSURU SHATABDI', 'CC EC', 'MAS 06:00 0,KPD 07:28 130,SBC 10:45 362,MYS 12:55 500'],
  ['12639', 'BRINDAVAN EXPRESS', 'CC 2S', 'MAS 07:40 0,KPD 09:33 130,SBC 13:40 362'],
  ['12657', 'BENGALURU MAIL', '1A 2A 3A SL', 'MAS 22:50 0,KPD 00:48 130,SBC 04:30 362'],
  [
    '12603',
    'HYDERABAD EXPRESS',
    '1A 2A 3A SL',
    'MAS 16:45 0,BZA 22:55 431,SC 04:45 782,HYB 05:45 792',
  ],
  [
    '12727',
    'GODAVARI EXPRESS',
    '1A 2A 3A SL',
    'VSKP 17:20 0,BZA 23:25 350,SC 05:30 700,HYB 06:15 710',
  ],
  ['12837', 'PURI EXPRESS', '1A 2A 3A SL', 'HWH 22:35 0,PURI 07:35 500'],
  [
    '12626',
    'KERALA EXPRESS',
    '2A 3A SL',
    'NDLS 20:10 0,AGC 22:45 195,BPL 06:05 701,NGP 12:40 1091,BZA 22:55 1752,KPD 06:45 2143,ERS 17:05 2816,TVC 21:55 3031',
  ],
];

const trains: Train[] = timetable.map(([number, name, classes, stops]) => ({
  number,
  name,
  classes: classes.split(' '),
  stops: readStops(stops),
}));

function readStops(text: string): Stop[] {
  let previous = 0;
  return text.split(',').map(stop => {
    const [code = '', time = '', km] = stop.split(' ');
    let minutes = minutesOf(time);
    while (minutes < previous) minutes += 1440;
    previous = minutes;
    return { code, minutes, km: Number(km) };
  });
}

/** One train between two of its stops. */
export interface Ride {
  number: string;
  name: string;
  classes: string[];
  from: string;
  to: string;
  departure: string;
  arrival: string;
  duration: string;
  km: number;
}

/** What runs between two cities, at whichever of their stations it stops. */
export function ridesBetween(from: string, to: string): Ride[] {
  const [fromCity, toCity] = [stationsOfCity(from), stationsOfCity(to)];
  return trains.flatMap(({ stops, ...train }) => {
    const start = stops.find(stop => fromCity.includes(stop.code));
    const end = stops.findLast(stop => toCity.includes(stop.code));
    if (!start || !end || end.minutes <= start.minutes) return [];
    return {
      ...train,
      from: start.code,
      to: end.code,
      departure: clock(start.minutes % 1440),
      arrival: clock(end.minutes % 1440),
      duration: clock(end.minutes - start.minutes),
      km: end.km - start.km,
    };
  });
}

export function rideOf(trainNumber: string, from: string, to: string): Ride | undefined {
  return ridesBetween(from, to).find(ride => ride.number === trainNumber);
}

function minutesOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return 60 * hours + minutes;
}

function clock(minutes: number): string {
  return [Math.floor(minutes / 60), minutes % 60]
    .map(part => String(part).padStart(2, '0'))
    .join(':');
}
