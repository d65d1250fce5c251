import { type ReactNode, useState } from 'react';
import type { Day } from '../../common/kolkata';
import { downloadRentPdf } from '../core/downloads';
import { go, tell } from '../core/endings';
import type { Chain } from '../core/useChain';
import { DoneSheet } from './DoneSheet';

interface Receipt {
  paymentId: string;
  propertyId: string;
  day: Day;
  /** Of the file. */
  name: string;
}

/** Saves the receipt of a payment on the phone, and says whether it is there. `success` is the good news. */
export function useReceipt(
  chain: Chain,
  success: string,
): { download: (receipt: Receipt) => boolean; overlay: ReactNode } {
  const [isSaved, setSaved] = useState(false);

  function download({ paymentId, propertyId, day, name }: Receipt) {
    return chain.start({
      send: () => downloadRentPdf(['downloadReceiptPdf', paymentId, propertyId, day], name),
      done: () => go(() => setSaved(true)),
      unanswered: () => tell('Failure', 'File not downloaded. Please try after sometime'),
    });
  }

  const overlay = (
    <DoneSheet visible={isSaved} title="Sucesss!" text={success} onOkay={() => setSaved(false)} />
  );
  return { download, overlay };
}
