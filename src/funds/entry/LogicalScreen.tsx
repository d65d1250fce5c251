import { useEffect } from 'react';
import { triggerAPIGTMEvent, triggerOpenGTMEvent } from '../core/analytics';
import { exitApp } from '../core/host';
import { fetchClientIdentification } from '../core/services/clients';
import { isBusinessHost, sessionRecalled } from '../core/session';
import { store } from '../core/store/store';
import { ScreenContainer } from '../kit/frames';
import { LoaderModal } from '../kit/status';
import { palette } from '../kit/theme';
import type { FundScreenProps } from '../navigation/routes';
import { ScreenHeader } from '../navigation/ScreenHeader';
import { AdmissionDialogs } from './AdmissionDialogs';
import { gateManner } from './manner';
import { COUNTRY_NOT_SERVED, NOT_REGISTERED } from './texts';
import { useAdmission } from './useAdmission';

/** The first screen: finds out whether the customer may enter, and lets them in. */
export function LogicalScreen({ navigation }: FundScreenProps<'LogicalScreen'>) {
  const { isBusy, ask, refuse, admit, register, dialogs } = useAdmission({
    manner: gateManner,
    navigation,
    openRiskProfile: () => navigation.navigate('RiskProfile'),
    onProfileAsked: reportProfileNotice,
  });

  async function receive() {
    const { IsNRI, Geography_Allowed } = store.getState().user.zelmarquinParams;
    if (IsNRI === '1' && Geography_Allowed === 'N') return refuseCountry();
    triggerAPIGTMEvent('clientIdentification_api_calling');
    const [answer] = await ask(Promise.all([fetchClientIdentification(), sessionRecalled()]));
    if (answer.ended !== 'done') return refuse(answer);
    const [client, ...others] = store.getState().user.userData;
    if (others.length > 0) return navigation.replace('SelectAccount');
    if (client) return admit(client);
    if (!isBusinessHost()) return register();
    return refuse({ text: NOT_REGISTERED, event: 'kalvoret_clientActivation_not_allowed' });
  }

  async function refuseCountry() {
    triggerAPIGTMEvent('nri_geography_not_allowed');
    await ask(new Promise(resolve => setTimeout(resolve, 1000)));
    return refuse({ text: COUNTRY_NOT_SERVED });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the way in is gone once a start
  useEffect(() => {
    reportArrival();
    receive();
  }, []);

  return (
    <ScreenContainer
      ownScroll
      header={
        <ScreenHeader
          navigation={navigation}
          name="Mutual Funds"
          isHomeHeader
          onBackExit
          OnExitPopUp={exitApp}
        />
      }
    >
      <LoaderModal isLoading={Boolean(isBusy)} imageLoader bgColor={palette.white} />
      <AdmissionDialogs dialogs={dialogs} onClose={exitApp} />
    </ScreenContainer>
  );
}

function reportArrival() {
  triggerAPIGTMEvent('gif_loader');
  triggerOpenGTMEvent({ eventCategory: 'MF_dashboard_new', eventAction: 'gif_screenview' });
}

function reportProfileNotice() {
  triggerOpenGTMEvent({
    eventCategory: 'mutual_fund',
    eventAction: 'choose_your_risk_profile_landing_page',
    screen_name: 'home_screen',
  });
  triggerAPIGTMEvent('riskprofile_popup');
  triggerOpenGTMEvent({
    eventCategory: 'MF_dashboard_new',
    eventAction: 'risk_profile_screenview',
  });
}
