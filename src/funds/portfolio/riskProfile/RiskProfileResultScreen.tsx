import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { useKnown } from '../../../common/bankCopy';
import { adviserRequest } from '../../core/adviser';
import {
  triggerAPIGTMEvent,
  triggerCleverTapEvent,
  triggerCustomGTMEvent,
  triggerOpenGTMEvent,
} from '../../core/analytics';
import { profileName } from '../../core/clients';
import type { RiskProfileRecord } from '../../core/records';
import { RiskProfileArr } from '../../core/riskProfiles';
import { getAssetAllocation, riskProfile } from '../../core/services/riskProfile';
import { clientRiskProfile } from '../../core/store/reducers';
import { store, useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { Button } from '../../kit/Button';
import { ScreenContainer } from '../../kit/frames';
import { EmptyState, ErrorView, OverlayLoader } from '../../kit/status';
import { MultiSwitchButtons } from '../../kit/switches';
import { useQuestions } from '../../kit/useQuestions';
import type { DrawerScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { changeProfile } from './changeProfile';
import { ModelAllocationView } from './ModelAllocationView';
import { profileChanges } from './profileAge';

const pages = RiskProfileArr.map(({ label }) => ({ key: label, label }));

/** The client's risk profile among the five that there are, and the ways to another one. */
export function RiskProfileResultScreen({ navigation }: DrawerScreenProps) {
  const known = useKnown(riskProfile);
  // While it is loaded again, the former one keeps its place.
  const profile = useMfSelector(clientRiskProfile);
  const { submit, press, isBusy } = useBank();
  const { confirm, tell, dialogs } = useQuestions();
  const current = RiskProfileArr.findIndex(({ label }) => label === profileName(profile));
  const [choice, setChoice] = useState<{ index: number; of?: RiskProfileRecord }>();
  // What was chosen beside a former profile is over.
  const selected = choice && choice.of === profile ? choice.index : current;
  const { canChange, canAnswerAgain } = profileChanges(profile ?? {});

  // It stays behind the next page, and begins anew there for another client: only in front is it visited.
  useFocusEffect(
    useCallback(() => {
      triggerOpenGTMEvent({
        eventCategory: 'mutual_fund',
        eventAction: 'choose_your_risk_profile_landing_page',
        screen_name: 'my_risk_profile_result',
      });
      // Without an answer the pages show no charts, and the next visit asks again.
      const { assetAllocationData } = store.getState().riskProfile;
      if (!assetAllocationData) adviserRequest().then(getAssetAllocation);
      triggerCleverTapEvent({ eventname: 'MF RiskProfile Result' });
      // Who has only looked at another one comes back to his own.
      return () => setChoice(undefined);
    }, []),
  );

  useFocusEffect(useCallback(() => reportPage(selected), [selected]));

  const select = (index: number) => setChoice({ index, of: profile });
  const answerAgain = () => navigation.navigate('RiskProfile', { popOnSave: true });
  const goHome = () => navigation.navigate('Home', { screen: 'HomeScreen' });

  function startInvesting() {
    triggerCleverTapEvent({ eventname: 'MF Start Investment' });
    if (selected !== current) return change();
    triggerCustomGTMEvent('start_investment_CTA_click', 'risk_profile_page');
    goHome();
  }

  const change = () =>
    press(async () => {
      const chosen = RiskProfileArr[selected];
      if (!chosen) return;
      const isSure = await confirm({
        message: `You have changed your risk profile to ${chosen.label}, you will not be able to change it for the next 90 days`,
        yes: 'Ok',
      });
      if (isSure) await tell(await submit(changeProfile(profile, chosen)));
    });

  const isShown = known.is === 'here' && current >= 0;
  return (
    <ScreenContainer
      ownScroll
      innerBodystyle={{ paddingTop: 12 }}
      isBusy={isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name="My Risk Profile"
          onBackExit
          onBackHome
          leftIcon="menu"
        />
      }
      footer={
        isShown && (
          <Button
            multiple={canAnswerAgain}
            leftLabel="Know Your Profile"
            leftOnPress={answerAgain}
            label="Start Investing Now"
            onPress={startInvesting}
          />
        )
      }
    >
      <OverlayLoader isLoading={known.is === 'awaited'} isGrayBG />
      {isShown && (
        <>
          <MultiSwitchButtons
            data={pages}
            selectedIndex={selected}
            onSelectedSwitch={select}
            disabled={!canChange}
          />
          <TabView
            navigationState={{ index: selected, routes: pages }}
            onIndexChange={select}
            swipeEnabled={canChange}
            renderTabBar={() => null}
            renderScene={({ route }) => <ProfilePage label={route.label} />}
          />
        </>
      )}
      {known.is === 'missing' && (
        <ErrorView
          message="Your risk profile could not be loaded."
          onRetry={() => riskProfile.load()}
        />
      )}
      {known.is === 'here' && !isShown && (
        <EmptyState
          image="noNfo"
          message="We don't know your risk profile yet."
          buttonLabel="Create Now"
          onButtonPress={answerAgain}
        />
      )}
      {dialogs}
    </ScreenContainer>
  );
}

function ProfilePage({ label }: { label: string }) {
  const allocations = useMfSelector(state => state.riskProfile.assetAllocationData);
  const item = RiskProfileArr.find(one => one.label === label);
  const rows = useMemo(
    () => allocations?.filter(row => row.risk_profile_name === label),
    [allocations, label],
  );
  return item ? <ModelAllocationView item={item} chartData={rows} /> : null;
}

function reportPage(index: number) {
  const label = eventLabels[index];
  if (label) triggerAPIGTMEvent('choose_your_risk_profile_landing_page', label);
}

const eventLabels = ['risk_averse', 'conservative', 'balanced', 'growth', 'aggresive'];
