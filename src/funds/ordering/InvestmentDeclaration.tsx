import { TermsConsent } from './TermsConsent';

/** What every customer agrees to before an order. */
export const InvestmentDeclaration = (props: {
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}) => (
  <TermsConsent
    before="I have read and understood the terms and contents of key infomation memorandum and statement of additional information and I agree with the"
    link="Terms and Conditions"
    after="mentioned here within and I understand that Mutual Funds Investments are subject to market risks."
    {...props}
  />
);
