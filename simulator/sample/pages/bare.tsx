import { Text } from 'react-native';

/** Next to nothing: how fast any program could start. */
export default function BarePage() {
  return <Text>Hello</Text>;
}
