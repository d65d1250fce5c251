import { Component, type ReactNode } from 'react';
import { mainBridge } from '../hostBridge';
import { ErrorScreen } from './ErrorScreen';

interface Failure {
  error?: unknown;
  hasFailed: boolean;
}

/** Shows the error page in place of screens that can't be drawn. */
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
    return hasFailed ? <ErrorScreen error={error} onRestart={this.restart} /> : this.props.children;
  }
}
