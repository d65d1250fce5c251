import { useState } from 'react';
import { Button } from '../../shell/kit/Button';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { after, go, tell } from '../core/endings';
import type { LandlordTenant } from '../core/party';
import type { Chain } from '../core/useChain';
import { DoneSheet } from '../kit/DoneSheet';
import { useCreditScore } from '../kit/useCreditScore';

/** An owner looks at the credit score of his tenant, who is asked to share it first. */
export function CreditScoreButton({ chain, tenant }: { chain: Chain; tenant: LandlordTenant }) {
  const [isRequested, setRequested] = useState(false);
  const score = useCreditScore({
    awaiting: () => after(60, tell('CIBIL Initiated', "Waiting for tenant's approval.")),
    requested: () => go(() => setRequested(true)),
  });

  function check() {
    const counts = chain.start(score.scoreOf(tenant));
    if (counts) gaRentTrackEvent(rentEventNames.OWNED_PROPERTY_DETAILS_CHECK_CIBIL_SCORE_BUTTON);
  }

  return (
    <>
      <Button title="Check CIBIL Score" onPress={check} />
      {score.sheet}
      <DoneSheet
        visible={isRequested}
        title="Success!"
        text="Your CIBIL request has been successfully initiated."
        onOkay={() => setRequested(false)}
      />
    </>
  );
}
