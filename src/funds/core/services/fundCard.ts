import { recordOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import { type FundCardWidget, readFundCard } from '../fundCard';
import { getEncodedParams } from '../requestParts';
import { callService, done, refused } from './service';

interface FundCardRequest {
  /** The fund, as its record names it. */
  amfiCode: string;
  /** What is asked for. */
  widgets: FundCardWidget[];
}

const failure = technicalGlitch('(#013)');

/** Loads parts of the facts of a fund. */
export const fetchFundCardDetails = ({ amfiCode, widgets }: FundCardRequest) =>
  callService({
    path: 'FetchFundCardData',
    noApiType: true,
    body: { amfiCode, widgets: getEncodedParams(widgets) },
    read: reply => (isFundCard(reply) ? done(readFundCard(reply)) : refused(failure)),
    lost: failure,
  });

/** These replies have no error code, and may say nothing about their success. */
function isFundCard(reply: unknown): boolean {
  const { error, success, ...widgets } = recordOf(reply) ?? {};
  const isEmpty = success === undefined && Object.keys(widgets).length === 0;
  return !isEmpty && !error && !noSuccess.includes(success);
}

const noSuccess: unknown[] = ['false', '0', '', 0, false];
