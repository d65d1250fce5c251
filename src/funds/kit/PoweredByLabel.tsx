import { Text } from './base';

/** Names the firm whose research and advice a page shows. */
export const PoweredByLabel = () => (
  <Text variant="text12Bold" color="text" textAlign="center">
    Powered by Quenzel
  </Text>
);
