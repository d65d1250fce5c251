import { type Faq, faqs } from './faqs';

/** The questions for a client that hold the text as it was typed, or all of them without one. */
export function findFaqs(clientType: string | undefined, text: string): Faq[] {
  const own = clientType === 'NRI' ? faqs.filter(({ isNRI }) => isNRI !== false) : faqs;
  if (!text.trim()) return own;
  return own.filter(({ question }) => question.toLowerCase().includes(text.toLowerCase()));
}
