import { useEffect, useState } from 'react';
import { useScreenBackKey } from '../../../common/navigation';
import { triggerAPIGTMEvent, triggerCleverTapEvent } from '../../core/analytics';
import { wentWrong } from '../../core/failureTexts';
import { exitApp, isAndroid } from '../../core/host';
import type { QuestionSet } from '../../core/records';
import { RetailRiskProfileQuestions } from '../../core/riskProfiles';
import {
  fetchQuestions,
  saveRetailRiskProfile,
  saveRiskProfile,
} from '../../core/services/riskProfile';
import type { Answer } from '../../core/services/service';
import { Globals, isRetailCustomer } from '../../core/session';
import { setChangeRiskProfile } from '../../core/store/actions';
import { useMfDispatch, useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { ScreenContainer } from '../../kit/frames';
import { OverlayLoader } from '../../kit/status';
import { useQuestions } from '../../kit/useQuestions';
import { LandingHeader } from '../../navigation/LandingHeader';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { retailAnswers, wealthAnswers } from './answers';
import { profileNow } from './changeProfile';
import { PrivilegedQuestions } from './PrivilegedQuestions';
import { QuestionCards } from './QuestionCards';

/** Asks what the bank works the client's risk profile out from. */
export function RiskProfileScreen({
  navigation,
  route: { params = {} },
}: FundScreenProps<'RiskProfile'>) {
  const { popOnSave = false } = params;
  // An iPhone has no key of its own that leads back.
  const hideBackBtn = params.hideBackBtn === true && isAndroid();
  const dispatch = useMfDispatch();
  const client = useMfSelector(state => state.user.clientCode);
  const hasSeveralClients = useMfSelector(state => state.user.userData.length > 1);
  const loading = useBank();
  const saving = useBank();
  const { tell, dialogs } = useQuestions();
  const [questionSet, setQuestionSet] = useState<QuestionSet>();
  const isRetail = isRetailCustomer();
  const isPrivileged = client?.BusinessUnitType === 'GPC';
  const questions = isRetail ? RetailRiskProfileQuestions : questionSet?.QuestionSet;
  useScreenBackKey(leave);

  function leave() {
    const event = 'back_button_pressed_on_risk_profile_creation';
    if (!popOnSave && !hasSeveralClients) {
      triggerAPIGTMEvent(event, `back_to_${Globals.Platform}_dashboard`);
      return exitApp();
    }
    triggerAPIGTMEvent(event);
    if (popOnSave) navigation.goBack();
    else navigation.replace('SelectAccount');
  }

  /** Without questions or after a failure there is nothing left to do here. */
  async function giveUp(text: string) {
    await tell(text);
    leave();
  }

  async function load() {
    triggerAPIGTMEvent('getquestions_api_calling');
    const answer = await loading.ask(fetchQuestions());
    if (answer.ended !== 'done') return giveUp(answer.text);
    if (answer.result.QuestionSet.length > 0) return setQuestionSet(answer.result);
    triggerAPIGTMEvent('getquestion_api_success_with_unexpected_response');
    return giveUp('Unable to fetch questions at this moment');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every visit
  useEffect(() => {
    triggerCleverTapEvent({ eventname: 'MF RiskProfile Page' });
    if (!isRetail) load();
  }, []);

  async function save(places: number[]) {
    const saved = await saving.submit(
      questionSet ? saveWealth(questionSet, places) : saveRetail(places),
    );
    if (saved.ended === 'refused') return giveUp(saved.text);
    if (saved.ended === 'unknown') {
      const { holds, text } = await saving.submit(profileNow());
      if (!holds) return giveUp(text);
      await tell(text);
    }
    dispatch(setChangeRiskProfile());
    if (popOnSave) return navigation.goBack();
    const params = { screen: 'RiskProfileResult', initial: false } as const;
    navigation.reset({ index: 0, routes: [{ name: 'AppDrawer', params }] });
  }

  async function saveRetail(places: number[]): Promise<Answer<unknown>> {
    triggerAPIGTMEvent('submitRequest_api_calling');
    const answer = await saveRetailRiskProfile(retailAnswers(client?.BankAccountNo, places));
    // An answer may leave the options out. Where it has none of them, nothing was saved.
    const isEmpty = answer.ended === 'done' && answer.result.selOptions?.length === 0;
    return isEmpty ? { ended: 'refused', text: wentWrong } : answer;
  }

  const withHeader = isPrivileged && !hideBackBtn;
  const withIntroduction = isRetail || !isPrivileged;
  const header = (withHeader || withIntroduction) && (
    <>
      {withHeader && (
        <ScreenHeader
          navigation={navigation}
          name="Choose your Risk Profile"
          leftIcon="back"
          onPressLeftIcon={leave}
        />
      )}
      {withIntroduction && (
        <LandingHeader
          name="These questions will help us recommend the best portfolio for YOU!"
          onPressLeftIcon={withHeader || hideBackBtn ? undefined : leave}
        />
      )}
    </>
  );
  const Questionnaire = isPrivileged && !isRetail ? PrivilegedQuestions : QuestionCards;
  return (
    <>
      {questions ? (
        <Questionnaire
          questions={questions}
          onComplete={save}
          frame={{ header, isBusy: saving.isBusy }}
        />
      ) : (
        <ScreenContainer header={header} ownScroll>
          <OverlayLoader isLoading={Boolean(loading.isBusy)} isGrayBG />
        </ScreenContainer>
      )}
      {dialogs}
    </>
  );
}

function saveWealth(questions: QuestionSet, places: number[]) {
  triggerAPIGTMEvent('saveRisk_api_calling');
  return saveRiskProfile(wealthAnswers(questions, places));
}
