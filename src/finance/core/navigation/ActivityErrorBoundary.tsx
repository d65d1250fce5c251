import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { mainBridge } from '../hostBridge';
import { ErrorScreen } from './ErrorScreen';

interface Failure {
  error?: unknown;
  hasFailed: boolean;
}

/** Tells the host of every touch, and shows the error page in place of screens that can't be drawn. */
export class ActivityErrorBoundary extends Component<{ children: ReactNode }, Failure> {
  override state: Failure = { hasFailed: false };

  static getDerivedStateFromError(error: unknown): Failure {
    return { error, hasFailed: true };
  }

  restart = () => {
    this.setState({ error: undefined, hasFailed: false });
    mainBridge()?.resetartSdk();
  };

  override render() {
    const { error, hasFailed } = this.state;
    return (
      <View style={styles.whole} onStartShouldSetResponderCapture={reportActivity}>
        {hasFailed ? <ErrorScreen error={error} onRestart={this.restart} /> : this.props.children}
      </View>
    );
  }
}

/** Sees each touch before the controls below do, and leaves it to them. */
function reportActivity(): boolean {
  console.info('active');
  mainBridge()?.increasedPlentoraSession();
  return false;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
