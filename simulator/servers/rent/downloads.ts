import { type Answer, file, json } from '../backEnd';
import { settled } from './payments';
import type { RentCall } from './replies';

export function statement({ state, params }: RentCall): Answer {
  const { from = '', to = '', type = 'All', property = 'All' } = params;
  const wanted = { Credit: 'C', Debit: 'P' }[type];
  const rows = settled(state)
    .filter(one => one.paymentDt >= from && one.paymentDt <= to)
    .filter(one => !wanted || one.txnType === wanted)
    .filter(one => property === 'All' || one.propertyName === property)
    .map(one => `${one.paymentDt}   ${one.propertyName ?? one.payeeName}   Rs. ${one.amount}`);
  return pdf([`Rent payments ${from} to ${to}`, state.profile.fullName, '', ...rows]);
}

export function receipt({ state, params }: RentCall): Answer {
  const payment = state.payments.find(one => one.paymentId === params.payment);
  if (!payment) return json({ error: 'No such payment' }, { status: 404 });
  return pdf([
    'Rent receipt',
    `Property: ${payment.propertyName}`,
    `Paid by: ${payment.payerName}`,
    `Paid to: ${payment.payeeName}`,
    `Amount: Rs. ${payment.amount}`,
    `Date: ${payment.paymentDt}`,
    `Reference: ${payment.refNo}`,
  ]);
}

/** A page with these lines, as small as a PDF can be. */
function pdf(lines: string[]): Answer {
  const escaped = lines.map(line => line.replace(/[\\()]/g, '\\$&').replace(/[^ -~]/g, '?'));
  const text = `BT /F1 12 Tf 60 780 Td 18 TL ${escaped.map(line => `(${line}) Tj T*`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let body = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer << /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return file(body + table + end, 'application/pdf');
}
