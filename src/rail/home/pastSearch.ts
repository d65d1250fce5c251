import { getQuotaName, titleCase } from '../core/names';
import type { PastBooking } from '../core/records';
import { getInitSearchForm, type SearchForm } from '../core/searchForm';

/** The search that leads to a past journey again: today, whatever its day was. */
export function searchLike(booking: PastBooking): SearchForm {
  return {
    ...getInitSearchForm(),
    frmStCode: booking.frmStation,
    frmStName: titleCase(booking.frmStationName),
    toStCode: booking.toStation,
    toStName: titleCase(booking.toStationName),
    clazz: booking.clazz,
    quota: booking.quota,
    qName: getQuotaName(booking.quota),
  };
}
