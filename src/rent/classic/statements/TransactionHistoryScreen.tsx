import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { pageLook } from '../../../shell/kit/look';
import { rentEventNames as events, rentScreenNames as views } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { isHarlune } from '../../core/hostApp';
import { useRentState } from '../../core/store';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicPage } from '../../kit/pages';
import { RentTabView } from '../../kit/RentTabView';
import { DetailedTransactions, useStatement } from './DetailedTransactions';
import { PaymentList } from './PaymentList';

const tabs = [
  { key: 'tab1', title: 'Last 10', title1: 'Transactions' },
  { key: 'tab2', title: 'Detailed', title1: 'Statement' },
  { key: 'tab3', title: 'Scheduled', title1: 'Transactions' },
];

/** What was paid and is planned, and statements to keep. */
export function TransactionHistoryScreen() {
  const isTenant = useRentState(state => state.isTenant);
  const { download, ...statement } = useStatement();
  const [shown, setShown] = useState(0);
  return (
    <ClassicPage
      ownScroll
      title="Transaction History"
      view={
        isTenant ? views.RENTED_PROPERTIES_STATEMENTS_PAGE : views.OWNED_PROPERTIES_STATEMENTS_PAGE
      }
      footer={shown === 1 && <GradientButton title="Download pdf" onPress={download} />}
    >
      <RentTabView
        // Only the retail host plans payments.
        routes={isHarlune() ? tabs : tabs.slice(0, 2)}
        scenes={{
          tab1: <MiniStatement />,
          tab2: <DetailedTransactions {...statement} />,
          tab3: <ScheduledTransactions />,
        }}
        onChange={setShown}
      />
    </ClassicPage>
  );
}

function MiniStatement() {
  useEffect(() => gaRentTrackEvent(events.STATEMENTS_LAST_10_TRANSACTIONS), []);
  return (
    <ListTab>
      <PaymentList
        name="Property"
        load={() => RentApi.getPayments()}
        none="No Transactions done yet"
      />
    </ListTab>
  );
}

function ScheduledTransactions() {
  const none = 'No Transaction done for this category. ';
  return (
    <ListTab>
      <PaymentList name="Property" load={scheduledPayments} none={none} />
    </ListTab>
  );
}

async function scheduledPayments() {
  const answer = await RentApi.getScheduledTransactions({
    captureDt: ' ',
    identification1: ' ',
    localTxtDtTime: ' ',
    scheduleId: ' ',
    stan: ' ',
    timeStamp: ' ',
  });
  if (answer.ended !== 'done') return answer;
  return { ...answer, body: { payments: answer.body.schedulePayment } };
}

function ListTab({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={pageLook.content}>{children}</ScrollView>;
}
