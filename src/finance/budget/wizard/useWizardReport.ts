import { useReport } from '../../analysis/useReport';
import { mainBridge } from '../../core/hostBridge';

/** For the steps to a budget: their presses, and what the host's campaigns are told. */
export function useWizardReport(screen_name: string) {
  const { report } = useReport(screen_name);
  return {
    report(action?: string, label?: string) {
      const name = action ? 'custom_event' : 'open_screen';
      report(['Create_Budget', action, label], { name, withSegment: false });
    },
    tellCampaigns(event: string) {
      mainBridge()?.trackCleverTap(event, JSON.stringify({ testData: 'test' }));
    },
  };
}
