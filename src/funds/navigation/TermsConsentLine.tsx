import { Text } from '../kit/base';

/** For pages whose use means consent. Without `onPress` the link does nothing. */
export const TermsConsentLine = ({ onPress }: { onPress?: () => void }) => (
  <Text variant="smallLight" color="black" textAlign="center">
    {'By Continuing you agree to '}
    <Text
      role="link"
      variant="smallLight"
      color="primary"
      textDecorationLine="underline"
      onPress={onPress}
    >
      Terms of Use
    </Text>
  </Text>
);
