/*
 * Lays out the four kinds of plan as tabs and decides what an open tab shows. All tabs share one
 * loading state from useStopping: the children are called with the tab's kind only once the list
 * is here, and until then a loader or an error with a retry takes their place.
 */
import { type ReactNode, useState } from 'react';
import { TabView } from 'react-native-tab-view';
import type { SystematicType } from '../../core/records';
import { runningPlans } from '../../core/services/systematic';
import { ThemedTabBar } from '../../kit/frames';
import { ErrorView, OverlayLoader } from '../../kit/status';
import type { Stopping } from './useStopping';

const tabs = (['SIP', 'FIP', 'SWP', 'STP'] as const).map(kind => ({ key: kind, title: kind }));

/** A tab for each kind of plan. */
export function PlanTabs({
  stopping: { list, load },
  onOpen,
  children,
}: {
  stopping: Stopping;
  onOpen?: (kind: SystematicType) => void;
  /** The list of a tab, once the plans are here. */
  children: (kind: SystematicType) => ReactNode;
}) {
  const [index, setIndex] = useState(0);

  // onOpen hears of changes only, not of the first tab, so a caller that counts visits has to
  // report "SIP" itself.
  function open(next: number) {
    setIndex(next);
    if (tabs[next]) onOpen?.(tabs[next].key);
  }

  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={open}
      renderTabBar={props => <ThemedTabBar {...props} />}
      renderScene={({ route }) => {
        if (list === 'here') return children(route.key);
        if (list === 'awaited') return <OverlayLoader isLoading />;
        return <ErrorView message={runningPlans.failure?.text} onRetry={load} />;
      }}
    />
  );
}
