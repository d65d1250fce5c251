import { type ComponentType, useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { onDemand } from '../common/onDemand';
import { endAlerts } from '../common/phoneAlert';
import { readRecord } from '../common/reading';
import { TapShield } from '../common/TapShield';
import { RailData } from '../rail/core/session';
import { gaRentTrackView } from '../rent/core/analytics';
import { AppStyles } from './appStyles';
import { rentScreenNames } from './rentAnalytics';
import { type StartProps, setAccounts } from './setAccounts';
import { getThemeColors, globalParams } from './theme';

const CabRoot = onDemand(() => import('../cab/core/CabRoot'), 'CabRoot');
const RailRoot = onDemand(() => import('../rail/core/RailRoot'), 'RailRoot');
const RentRoot = onDemand(() => import('../rent/core/RentRoot'), 'RentRoot');

/** Shows the one feature that the host asks for, as long as the host's screen lives. */
export function App(props: StartProps) {
  const [{ FeatureRoot }] = useState(() => begin(props));

  useEffect(() => gaRentTrackView(rentScreenNames.DRAVOLUMEN), []);
  useEffect(() => endAlerts, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <TapShield>
        <FeatureRoot />
      </TapShield>
    </SafeAreaProvider>
  );
}

/** Comes before the first frame: every feature draws from these records and styles. */
function begin(props: StartProps) {
  setAccounts(props);
  globalParams.custSegment = RailData.userDtl.segmentCode;
  const { primaryColor, secondaryColor } = getThemeColors(globalParams.custSegment);
  AppStyles.init(primaryColor, secondaryColor);
  return { FeatureRoot: featureRoot(readRecord(props.intentData)?.targetType) };
}

function featureRoot(targetType: unknown): ComponentType {
  if (targetType === 'OLA') return CabRoot;
  if (targetType === 'RAIL') return RailRoot;
  return RentRoot;
}
