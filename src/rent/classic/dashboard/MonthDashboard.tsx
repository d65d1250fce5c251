import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, IconButton } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { getRentMonths } from '../../core/dropdownItem';
import { useRentNavigation } from '../../core/navigation';
import { turnToOtherSide } from '../../core/role';
import { useRentState } from '../../core/store';
import { useTagging } from '../../home/RoleHeader';
import { FieldRow } from '../../kit/FieldRow';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { SideSwitch, SwitchBar } from '../../kit/SideSwitch';
import { Legend } from '../Legend';
import { type PartNames, PropertyBar, PropertyTotal, paidColor, unpaidColor } from './PaidBar';
import { TransactionTable } from './TransactionTable';
import { useLinkedParties } from './useLinkedParties';
import { Spot } from './Walkthrough';

interface MonthDashboardProps
  extends Pick<ComponentProps<typeof ClassicPage>, 'onBackPress' | 'onBackKey'> {
  openProfile: () => void;
  /** What the parts of the bars are called on the tenant's and on the owner's side. */
  legend: { tenant: PartNames; owner: PartNames };
  /** What an owner with tenants comes to. */
  collect: () => void;
}

/** What was paid and is still to be paid in a month, for each property of the side shown. */
export function MonthDashboard({ openProfile, legend, collect, ...wayOut }: MonthDashboardProps) {
  const { open } = useRentNavigation();
  const whenLinked = useLinkedParties();
  const tagging = useTagging();
  const { isTenant, dashboardData } = useRentState(state => state);
  const { months = [], recentTransactions = [], upcomingTransactions = [] } = dashboardData;
  const { tenantMonthlyData, lanloardMonthlyData } = dashboardData;
  const [month, setMonth] = useState(months[0] ?? '');
  const figures = (isTenant ? tenantMonthlyData : lanloardMonthlyData)?.[month];
  const names = isTenant ? legend.tenant : legend.owner;

  return (
    <ClassicPage
      {...wayOut}
      view={false}
      title="Dashboard"
      action={<IconButton icon="more" name="My Profile" onPress={openProfile} />}
      footer={
        <>
          <Spot name="manage" style={styles.button}>
            <Button look="plain" title="MANAGE" onPress={() => open('Manage')} />
          </Spot>
          <Spot name="rent" style={styles.button}>
            <GradientButton
              title={isTenant ? 'PAY RENT' : 'COLLECT RENT'}
              onPress={() => whenLinked(() => (isTenant ? open('PayRent') : collect()))}
            />
          </Spot>
        </>
      }
    >
      <Card>
        <FieldRow needs={[170, 120]}>
          <Spot name="switch" style={styles.switch}>
            <SideSwitch
              textOne="Tenant"
              textTwo="Owner"
              isTenant={isTenant}
              disabled={tagging !== 'LNT'}
              onSelect={turnToOtherSide}
            />
          </Spot>
          <PickerDropdown
            items={getRentMonths(months)}
            value={month}
            config={{ label: 'Month', placeholder: 'Month' }}
            onItemSelect={({ label }) => setMonth(label)}
          />
        </FieldRow>
        {figures && figures.payments.length > 0 && (
          <>
            <Spot name="bars" style={styles.bars}>
              {figures.payments.map(property => (
                <PropertyBar key={property.propertyId} rProperty={property} names={names} />
              ))}
            </Spot>
            {figures.total && <PropertyTotal rProperty={figures.total} names={names} />}
            <Legend
              entries={[
                { word: names[0], color: paidColor },
                { word: names[1], color: unpaidColor },
              ]}
            />
          </>
        )}
      </Card>
      <Transactions recent={recentTransactions} upcoming={upcomingTransactions} />
    </ClassicPage>
  );
}

type Payments = ComponentProps<typeof TransactionTable>['payments'];

function Transactions({ recent, upcoming }: { recent: Payments; upcoming: Payments }) {
  const [tab, setTab] = useState(0);
  return (
    <Card>
      <SwitchBar
        texts={['Recent\nTransactions', 'Upcoming\nTransactions']}
        chosen={tab}
        onPress={setTab}
      />
      {tab === 0 ? (
        <TransactionTable hasReferences payments={recent} />
      ) : (
        <TransactionTable payments={upcoming} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, flexDirection: 'row' },
  // Level with the month beside it, which keeps room below its field.
  switch: { marginBottom: 9 },
  bars: { gap: 12 },
});
