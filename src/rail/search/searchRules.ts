import type { SearchForm } from '../core/searchForm';

const rules: [text: string, isBroken: (form: SearchForm) => boolean][] = [
  ['Please check disclaimer', form => !form.disclaimer],
  ['Please select from station', form => !form.frmStCode],
  ['Please select to station', form => !form.toStCode],
  ['Form and To stations are same ', form => form.toStCode === form.frmStCode],
  ['Please select quota', form => !form.quota],
];

/** What the customer must still do before trains can be searched; nothing when the form is complete. */
export function validateForm(form: SearchForm): string | undefined {
  return rules.find(([, isBroken]) => isBroken(form))?.[0];
}

/** Changes the direction of the journey. A side that isn't chosen yet shows its placeholder. */
export function swapStations(form: SearchForm): SearchForm {
  const from = isChosen(form.toStCode)
    ? { frmStCode: form.toStCode, frmStName: form.toStName }
    : { frmStCode: '', frmStName: 'From' };
  const to = isChosen(form.frmStCode)
    ? { toStCode: form.frmStCode, toStName: form.frmStName }
    : { toStCode: '', toStName: 'To' };
  return { ...form, ...from, ...to };
}

function isChosen(stationCode: string): boolean {
  return stationCode.length > 1;
}
