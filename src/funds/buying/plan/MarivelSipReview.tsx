import { useEffect, useState } from 'react';
import { SvgXml } from 'react-native-svg';
import { formatAmount } from '../../core/amounts';
import { triggerAPIGTMEvent } from '../../core/analytics';
import { AlertModal } from '../../kit/AlertModal';
import { Button } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { SvgIcons } from '../../kit/icons';
import { Round } from '../../navigation/LandingHeader';
import { planDates } from '../../ordering/incomePlan';
import { TermsConsent } from '../../ordering/TermsConsent';
import { type IncomePlan, incomeOf, ordinalDay } from './planRules';

interface MarivelSipReviewProps {
  visible: boolean;
  plan: IncomePlan;
  onCloseModal: () => void;
  onSubmit: () => void;
}

/** The whole plan once more, with the terms. Only its cross closes it. */
export function MarivelSipReview({ visible, plan, onCloseModal, onSubmit }: MarivelSipReviewProps) {
  const [isTicked, setIsTicked] = useState(false);

  useEffect(() => triggerAPIGTMEvent('marivel_sip_landing_page', 'review_your_investment'), []);

  return (
    <AlertModal
      isModalVisible={visible}
      title="REVIEW YOUR INVESTMENT"
      position="bottom"
      customHeader={<Header onClose={onCloseModal} />}
      footer={
        <Box paddingHorizontal="m" paddingVertical={12}>
          <Button marivelSip label="CONFIRM INVESTMENT" disabled={!isTicked} onPress={onSubmit} />
        </Box>
      }
    >
      <Facts plan={plan} />
      <TermsConsent
        before="I agree with the"
        link="terms and conditions"
        after="mentioned here within and also understand that the funds that I have chosen may not be basis my risk profile and that mutual fund investments are subject to market risks."
        isTicked={isTicked}
        onTick={setIsTicked}
      />
    </AlertModal>
  );
}

const Header = ({ onClose }: { onClose: () => void }) => (
  <Box>
    <Box alignItems="flex-end" padding="xs">
      <IconButton name="Close" onPress={onClose}>
        <Round>
          <SvgXml xml={SvgIcons.greyClose} />
        </Round>
      </IconButton>
    </Box>
    <Box backgroundColor="marivelSipBg" paddingVertical={12}>
      <Text role="heading" variant="text16Bold" color="primary" textAlign="center">
        REVIEW YOUR INVESTMENT
      </Text>
    </Box>
  </Box>
);

function Facts({ plan }: { plan: IncomePlan }) {
  const { sipFund, start, incomeFund, amount, tenure } = plan;
  const { sipEnds, incomeStarts } = planDates(start, tenure.years);
  const rows = [
    [
      {
        label: 'YOUR SIP AMOUNT',
        amount: formatAmount(amount),
        notes: ['per month', `INVESTING FOR ${tenure.years} YRS`],
      },
      {
        label: 'YOUR MONTHLY INCOME\n\n(POST SIP TENURE)',
        amount: formatAmount(incomeOf(amount, tenure)),
        notes: ['per month'],
      },
    ],
    [
      { label: 'INVESTING IN', value: sipFund.SCM_SCHEME_NAME },
      { label: 'POST TENURE TRANSFERRED TO', value: incomeFund.SCM_SCHEME_NAME },
    ],
    [
      { label: 'YOUR SIP STARTS ON', value: ordinalDay(start) },
      { label: 'YOUR INCOME STARTS ON', value: ordinalDay(incomeStarts) },
    ],
    [
      { label: 'YOUR SIP ENDS ON', value: ordinalDay(sipEnds) },
      {
        label: 'YOUR INCOME ENDS ON',
        value: ordinalDay(`2099-12-${start.slice(8)}`),
        notes: ['or till the units last*'],
      },
    ],
  ];
  return rows.map(row => (
    <Box key={row[0]?.label} flexDirection="row" gap="s" marginBottom="s">
      {row.map(fact => (
        <Fact key={fact.label} {...fact} />
      ))}
    </Box>
  ));
}

/** An amount is written large. */
const Fact = ({
  label,
  amount,
  value,
  notes = [],
}: {
  label: string;
  amount?: string;
  value?: string;
  notes?: string[];
}) => (
  <Box flex={1} borderWidth={0.5} borderColor="border" borderRadius="l" padding={12}>
    <Text variant="text10" fontWeight="bold" marginBottom="xs">
      {label}
    </Text>
    {amount !== undefined && <Text variant="text24">₹{amount}</Text>}
    {value && (
      <Text variant="text14Bold" color="title">
        {value}
      </Text>
    )}
    {notes.map(note => (
      <Text key={note} variant="text10">
        {note}
      </Text>
    ))}
  </Box>
);
