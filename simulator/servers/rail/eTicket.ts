import type { Booking } from './state';
import { stationNames } from './stations';

/** The e-ticket as a PDF of one page. */
export function eTicket(booking: Booking): string {
  const lines = [
    `PNR ${booking.pnrNo}`,
    `Booking ID ${booking.bookingId}`,
    `${booking.trainNo} ${booking.trainName}, class ${booking.clazz}`,
    `${stationNames[booking.frmStation]} ${booking.depatureTime} - ${stationNames[booking.toStation]} ${booking.arrivalTime}`,
    `Journey date ${booking.journeyDate}`,
    ...booking.passengers.map(
      passenger =>
        `${passenger.passengerSerialNumber}. ${passenger.passengerName}, ${passenger.passengerAge}, ${passenger.passengerGender}`,
    ),
  ];
  const written = lines.map(line => `(${line.replace(/[()\\]/g, '\\$&')}) Tj T*`).join('\n');
  const content = `BT /F1 20 Tf 56 780 Td (Electronic Reservation Slip) Tj /F1 12 Tf 20 TL T* T*\n${written}\nET`;
  return pdf([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ]);
}

function pdf(objects: string[]): string {
  let text = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = text.length;
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  return `${text}${table}trailer << /Size ${size} /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF\n`;
}
