import { type RequestFailure, requestText } from '../../../common/request';
import { Globals } from '../session';
import { settings } from '../settings';

const TIMEOUT = 60_000;

/** The kind of a service; it decides path and key. Without one it is a fund service. */
type UrlType = 'V2' | 'OTP' | 'CRM' | 'cvl';

const gateway = `${settings.gatewayBaseUrl}/api`;
const fundServices = { base: `${gateway}/v1/mutualFund/`, key: settings.gatewayKey };

const services: Record<UrlType, typeof fundServices> = {
  V2: { base: `${gateway}/v2/mutualFund/`, key: settings.gatewayKey },
  OTP: { base: `${gateway}/v1/`, key: settings.otpGatewayKey },
  CRM: { base: `${gateway}/v0/`, key: settings.crmGatewayKey },
  cvl: { base: `${gateway}/v1/`, key: settings.kycGatewayKey },
};

/** Where the directly exported statements come from. */
export const reportDownloadUrl = `${gateway}/v1/mutualFund/wealthSegment/`;

export interface GatewayRequest {
  path: string;
  urlType?: UrlType;
  body: unknown;
  headers?: Record<string, string>;
  /** The customer's segment family. */
  apiType?: string;
  noApiType?: boolean;
}

/** An exchange without a usable reply. */
export class ExchangeFailure extends Error {
  constructor(
    message: string,
    /** Whether the server may have done what it was asked for. */
    readonly outcomeUnknown: boolean,
    /** What the server said with its refusal. */
    readonly body?: unknown,
  ) {
    super(message);
  }
}

/** Sends a request to the bank's gateway and gives back the body of its reply. */
export async function sendToGateway({
  path,
  urlType,
  body,
  headers,
  apiType = Globals.DelvoraFlag,
  noApiType,
}: GatewayRequest): Promise<unknown> {
  const { base, key } = urlType ? services[urlType] : fundServices;
  const reply = await requestText({
    url: base + path,
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      apiKey: key,
      ...(!noApiType && { apiType }),
      ...headers,
    },
    body,
    timeout: TIMEOUT,
  });
  if (!reply.ok) throw new ExchangeFailure(failureTexts[reply.reason], true);
  const answer = parsed(reply.body);
  if (reply.status >= 200 && reply.status < 300) return answer;
  throw new ExchangeFailure(
    `Request failed with status ${reply.status}`,
    reply.status >= 500,
    answer,
  );
}

const failureTexts: Record<RequestFailure, string> = {
  timeout: 'The request took too long',
  connection: 'Network Error',
  aborted: 'The request was aborted',
  unreadable: 'The reply could not be read',
};

/** Some services answer in XML, which stays a text. */
function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
