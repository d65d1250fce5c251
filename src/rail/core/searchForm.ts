import { dayOf, formatDay } from '../../common/kolkata';
import { textsOf } from '../../common/reading';

/** What the customer searches, and the train and day that he then chose. */
export interface SearchForm {
  frmStCode: string;
  frmStName: string;
  toStCode: string;
  toStName: string;
  /** "DD-MM-YYYY" */
  jDate: string;
  clazz: string;
  quota: string;
  qName: string;
  disclaimer: boolean;
  selectedClass: string;
  selectedDate: string;
  trainNo: string;
  selectedFromSt: string;
  selectedToSt: string;
  selectedfrmStName: string;
  selectedtoStName: string;
}

const noTrainChosen = {
  selectedClass: '',
  selectedDate: '',
  trainNo: '',
  selectedFromSt: '',
  selectedToSt: '',
  selectedfrmStName: '',
  selectedtoStName: '',
};

export function getInitSearchForm(): SearchForm {
  return {
    frmStCode: '',
    frmStName: 'From',
    toStCode: '',
    toStName: 'To',
    jDate: formatDay(dayOf(), 'DD-MM-YYYY'),
    clazz: 'SL',
    quota: 'GN',
    qName: 'General',
    disclaimer: true,
    ...noTrainChosen,
  };
}

/** One that the phone has kept. */
export function readSearchForm(value: unknown): SearchForm {
  const { disclaimer, ...texts } = getInitSearchForm();
  return { disclaimer, ...textsOf(value, ...(Object.keys(texts) as (keyof typeof texts)[])) };
}

/** A new search for the same stations, day, class and quota: no train is chosen in it yet. */
export function freshSearch(form: SearchForm): SearchForm {
  return { ...form, ...noTrainChosen };
}
