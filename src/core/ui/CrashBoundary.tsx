import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logException } from '@/core/api/logException';
import { queryClient } from '@/core/api/queryClient';
import { Container } from './Container';
import { LoadError } from './LoadError';

type Props = { onBack?: () => void; children: ReactNode };

/** Takes the place of what can't be drawn, and leaves the rest of the app alone. */
export class CrashBoundary extends Component<Props, { hasCrashed: boolean }> {
  state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logException(error.message, { componentStack });
  }

  retry = () => {
    // The data may be to blame: what no other screen shows is loaded anew.
    queryClient.removeQueries({ type: 'inactive' });
    this.setState({ hasCrashed: false });
  };

  render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <Container>
        <LoadError
          title="Something Went Wrong"
          message="This can't be shown at the moment. Please try again."
          onRetry={this.retry}
          onBack={this.props.onBack}
        />
      </Container>
    );
  }
}
