import { type ReactNode, useState } from 'react';
import { useTapShield } from '../../../common/TapShield';
import { Text } from '../../../common/Text';
import { useWhenOpened } from '../../../common/useWhenOpened';
import { LinkButton } from '../../../shell/kit/Button';
import { text } from '../../../shell/kit/look';
import type { AnyRequest, Next } from '../../core/chain';
import type { LandlordTenant } from '../../core/party';
import { upiAddressRules } from '../../core/upi';
import { upiFormCheck } from '../../core/upiRoads';
import type { Chain } from '../../core/useChain';
import { isValidText } from '../../kit/fields/inputConfig';
import { upiAddressField } from '../../kit/paymentFields';
import { UpiAddressField } from '../../kit/UpiAddressField';
import { ownAddressesLoading, useOwnUpiAddress } from '../../kit/useOwnUpiAddress';

/**
 * Between which UPI addresses rent moves: one of the customer's own, and that of his landlord or tenant. His own are
 * loaded beside the page: whoever pays from an account doesn't wait for them.
 */
export function useUpiAddresses(
  chain: Chain,
  { landlordTenantId, vpa }: LandlordTenant,
  isTenant: boolean,
): {
  own: string;
  other: string;
  /** Begins every road by UPI, with what follows when nothing is wrong. */
  formCheck: (passed: () => Next) => AnyRequest;
  fields: ReactNode;
} {
  const [typed, setTyped] = useState<{ by: string; address: string }>();
  const other = typed?.by === landlordTenantId ? typed.address : vpa;
  const [ownSide, otherSide] = isTenant
    ? (['Tenant', 'Landlord'] as const)
    : (['Landlord', 'Tenant'] as const);
  const { address: own, picker, lack } = useOwnUpiAddress(`${ownSide} VPA ID`);
  const load = () => chain.ask('own', ownAddressesLoading());
  useWhenOpened(load);
  useTapShield(lack);

  function faultOf(isKnown: boolean) {
    if (!own) return 'Please Select your vpa';
    const isValid = isKnown && isValidText(other, upiAddressRules);
    return isValid ? undefined : 'Please Enter valid vpa';
  }

  const fields = (
    <>
      {lack ? (
        <>
          <Text style={text.body}>{lack}</Text>
          <LinkButton icon="refresh" title="Retry" onPress={load} />
        </>
      ) : (
        picker
      )}
      <UpiAddressField
        chain={chain}
        config={upiAddressField(otherSide)}
        value={other}
        onChangeText={address => setTyped({ by: landlordTenantId, address })}
      />
    </>
  );
  return { own, other, formCheck: passed => upiFormCheck(other, faultOf, passed), fields };
}
