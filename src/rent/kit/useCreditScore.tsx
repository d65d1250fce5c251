import { type ReactNode, useState } from 'react';
import { Overlay } from '../../common/Overlay';
import { RentApi } from '../core/api';
import { type Next, next } from '../core/chain';
import { dashboard } from '../core/dashboard';
import { type Ending, go, tell } from '../core/endings';
import type { LandlordTenant } from '../core/party';
import { markScoreRequested } from '../core/partyLists';
import { CibilShowCase } from './CibilShowCase';

interface ScoreProps {
  /** He was asked to share it, and hasn't agreed yet. */
  awaiting(): Ending;
  /** The bank has asked him just now. */
  requested(): Ending;
  Sheet?: typeof CreditScoreSheet;
}

const later = 'Something went wrong, Please try after some time.';
const mayBeSent = 'The request may have been sent.';

/** The credit score of a tenant or landlord: he is asked to share it first, and shown once he has agreed. */
export function useCreditScore({ awaiting, requested, Sheet = CreditScoreSheet }: ScoreProps) {
  const [shown, setShown] = useState<LandlordTenant>();

  /** For `chain.start`, or as a step of a chain. */
  function scoreOf(party: LandlordTenant): Exclude<Next, undefined> {
    const { cbilAproveStatus, landlordTenantId, type = 'TNT' } = party;
    if (cbilAproveStatus === 'S') return go(() => setShown(party));
    if (cbilAproveStatus === 'P') return awaiting();
    return next({
      send: () => RentApi.getCbillScore({ landlordId: landlordTenantId }),
      done() {
        markScoreRequested(landlordTenantId, type);
        return requested();
      },
      refused: () => tell('Failure', later, undefined, 'Ok'),
      unanswered() {
        // Then the bank's records tell whether he was asked.
        dashboard.changed();
        return tell('Your last request', `${mayBeSent} ${later}`, undefined, 'Ok');
      },
    });
  }

  const sheet: ReactNode = <Sheet party={shown} close={() => setShown(undefined)} />;
  return { scoreOf, sheet };
}

function CreditScoreSheet({ party, close }: { party?: LandlordTenant; close: () => void }) {
  return (
    <Overlay visible={party !== undefined} name="Cibil Score" place="bottom" onBackPress={close}>
      <CibilShowCase cibilScore={party?.cbilScore} tenantName={party?.name ?? ''} close={close} />
    </Overlay>
  );
}
