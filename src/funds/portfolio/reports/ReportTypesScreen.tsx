import { useEffect, useState } from 'react';
import { snakeCase, triggerLandingGTMEvent, triggerScreenGTMEvent } from '../../core/analytics';
import { Button } from '../../kit/Button';
import { RadioGroup } from '../../kit/forms';
import { ScreenContainer } from '../../kit/frames';
import type { TabScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { type ReportTypeOption, reportTypes } from './reportTypes';

/** Which report the customer wants. */
export function ReportTypesScreen({ navigation }: Pick<TabScreenProps, 'navigation'>) {
  const [reportType, setReportType] = useState<ReportTypeOption>();
  const types = reportTypes();

  useEffect(() => triggerLandingGTMEvent('reports_landing_page'), []);

  function choose(index: number) {
    setReportType(types[index]);
    triggerScreenGTMEvent('MF_reports', { eventAction: snakeCase(types[index]?.label) });
  }

  function proceed() {
    triggerScreenGTMEvent('MF_reports', { eventAction: 'next_CTA' });
    if (reportType) navigation.navigate('ReportDetail', { reportType });
  }

  return (
    <ScreenContainer
      header={
        <ScreenHeader
          navigation={navigation}
          name="Reports"
          onBackExit
          onBackHome
          leftIcon="menu"
        />
      }
      footer={<Button label="Next" disabled={!reportType} onPress={proceed} />}
    >
      <RadioGroup
        data={types}
        selectedRadioObj={reportType}
        onSelectRadio={choose}
        fontSize={16}
        separator
        containerStyle={{ marginVertical: 12 }}
        radioViewStyle={{ minHeight: 54 }}
      />
    </ScreenContainer>
  );
}
