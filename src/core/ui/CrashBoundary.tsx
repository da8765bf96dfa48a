import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logException } from '@/core/api/logException';
import { queryClient } from '@/core/api/queryClient';
import { Container } from './Container';
import { LoadError } from './LoadError';

type Props = { onBack?: () => void; children: ReactNode };

/** Shows an error page when its children crash, while the rest of the app works on. */
export class CrashBoundary extends Component<Props, { hasCrashed: boolean }> {
  state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logException(error.message, { componentStack });
  }

  componentWillUnmount() {
    if (this.state.hasCrashed) dropData();
  }

  retry = () => {
    dropData();
    this.setState({ hasCrashed: false });
  };

  render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <Container>
        <LoadError
          message="This can't be shown at the moment. Please try again."
          onRetry={this.retry}
          onBack={this.props.onBack}
        />
      </Container>
    );
  }
}

/** Bad data may be the cause, so everything that no other screen shows is loaded again. */
const dropData = () => queryClient.removeQueries({ type: 'inactive' });
