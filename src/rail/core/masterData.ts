import { RailApi } from './api';
import { type JsonRecord, type ReplyRules, recordOf } from './replies';
import { type MasterData, RailData } from './session';

/** Asks for all lists that the rail screens offer. */
export async function getInitialData() {
  const { userId, bayUserId } = RailData.userDtl;
  const reply = await RailApi.getInitialData({
    stationsFlag: true,
    stationName: '',
    countriesFlag: true,
    quotasFlag: true,
    clazzesFlag: true,
    berthsFlag: true,
    serviceTaxsFlag: true,
    accountsFlag: false,
    userId,
    bayUserId,
    questionsFlag: true,
    stationsMapFlag: false,
  });
  // This one reply carries its result and its refusal beside `data`.
  return { ...reply, data: reply };
}

export const masterDataRules: ReplyRules<JsonRecord> = {
  read: reply => recordOf(recordOf(reply)?.initialData) ?? {},
};

const lists: (keyof MasterData)[] = [
  'stations',
  'countries',
  'quotas',
  'classes',
  'addressCountries',
  'berthsKV',
  'questions',
  'languages',
  'occupations',
  'slidesUrls',
];

/** Keeps the lists that came; one that is missing leaves the former one in place. */
export function setValues(masterData: JsonRecord) {
  const given: JsonRecord = {
    ...masterData,
    languages: masterData.languages || masterData.language,
    occupations: masterData.occupations || masterData.occupation,
  };
  const present = lists.filter(name => given[name]);
  Object.assign(RailData, Object.fromEntries(present.map(name => [name, given[name]])));
}
