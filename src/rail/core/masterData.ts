import { type JsonRecord, recordOf, recordsOf, textsOf } from '../../common/reading';
import { RailApi } from './api';
import { readOption } from './records';
import type { ReplyRules } from './replies';
import { type MasterData, RailData } from './session';

/** Asks for the lists that rail screens offer: for those of a booking, unless others are named. */
export async function getInitialData(lists: object = listsOfBooking()) {
  const reply = await RailApi.getInitialData(lists);
  // This one reply carries its result and its refusal beside `data`.
  return { ...reply, data: reply };
}

function listsOfBooking() {
  const { userId, bayUserId } = RailData.userDtl;
  return {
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
  };
}

export const masterDataRules: ReplyRules<JsonRecord> = {
  read: reply => recordOf(recordOf(reply)?.initialData) ?? {},
};

const readOptions = (value: unknown) => recordsOf(value, readOption);

const readers: { [Name in keyof MasterData]-?: (value: unknown) => MasterData[Name] | undefined } =
  {
    stations: readOptions,
    countries: readOptions,
    quotas: readOptions,
    classes: readOptions,
    addressCountries: readOptions,
    berthsKV: value => textsOf(value, ...Object.keys(recordOf(value) ?? {})),
    questions: readOptions,
    languages: readOptions,
    occupations: readOptions,
    slidesUrls: value => recordsOf(value, slide => textsOf(slide, 'url', 'title', 'caption')),
  };

/** Keeps the lists that came; one that is missing leaves the former one in place. */
export function setValues(masterData: JsonRecord) {
  const given: JsonRecord = {
    ...masterData,
    languages: masterData.languages || masterData.language,
    occupations: masterData.occupations || masterData.occupation,
  };
  for (const [name, read] of Object.entries(readers)) {
    const list = given[name] && read(given[name]);
    if (list) Object.assign(RailData, { [name]: list });
  }
}
