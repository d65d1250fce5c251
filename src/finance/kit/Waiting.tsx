import type { StyleProp, ViewStyle } from 'react-native';
import { ErrorBlock } from './ErrorBlock';
import { Loader } from './Loader';

interface WaitingProps {
  /** The error text of the store; empty while all is well. */
  error: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in until there is something to show, or says why there is nothing. */
export function Waiting({ error, style }: WaitingProps) {
  return error ? <ErrorBlock message={error} style={style} /> : <Loader style={style} />;
}
