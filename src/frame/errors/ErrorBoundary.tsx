/*
 * Catches errors that its children throw while rendering, reports them to the log and the store,
 * and shows a fallback in their place. `ErrorBoundary` reads the location and dispatches through
 * hooks, which a class cannot use, while `Boundary` does the catching, for which React needs a
 * class. The error is cleared by a change of location or by the `reset` that a fallback function
 * receives.
 */
import type { Location } from 'history';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { caughtErrorBoundary } from '~/core/actions/errors';
import { logApp } from '~/core/log';
import { shownLocation } from '~/state/router';

interface Failure {
  error: unknown;
}

interface BoundaryProps {
  location: Location | null | undefined;
  fallback: ReactNode | ((failure: Failure, reset: () => void) => ReactNode);
  onError(error: unknown, info: ErrorInfo): void;
  children?: ReactNode;
}

interface BoundaryState {
  failure?: Failure;
  /** The location at which the error happened. */
  failedAt?: BoundaryProps['location'];
}

class Boundary extends Component<BoundaryProps, BoundaryState> {
  override state: BoundaryState = {};

  static getDerivedStateFromError = (error: unknown): BoundaryState => ({ failure: { error } });

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    this.props.onError(error, info);
    this.setState({ failedAt: this.props.location });
  }

  /**
   * Until `componentDidCatch` has recorded where the error happened, no change of location resets
   * it. Locations are compared by identity, so a new visit to the same path counts as well.
   */
  override componentDidUpdate() {
    const { failedAt } = this.state;
    if (failedAt && failedAt !== this.props.location) this.reset();
  }

  /**
   * An arrow property keeps `this` when a fallback calls it on its own. Clearing `failedAt` too
   * keeps `componentDidUpdate` from resetting again and again.
   */
  reset = () => this.setState({ failure: undefined, failedAt: undefined });

  override render() {
    const { fallback, children } = this.props;
    const { failure } = this.state;
    if (!failure) return children;
    return typeof fallback === 'function' ? fallback(failure, this.reset) : fallback;
  }
}

interface ErrorBoundaryProps extends Partial<Pick<BoundaryProps, 'fallback' | 'children'>> {}

/**
 * Keeps a render error in one part of the page from breaking the rest. It shows the fallback until the next
 * navigation.
 */
export const ErrorBoundary = ({ fallback = null, children }: ErrorBoundaryProps) => {
  const dispatch = useDispatch();
  const location = useSelector(shownLocation);
  const report = (error: unknown, info: ErrorInfo) => {
    logApp('Error Boundary', { error, info });
    dispatch(caughtErrorBoundary({ error, info }));
  };
  return (
    <Boundary location={location} fallback={fallback} onError={report}>
      {children}
    </Boundary>
  );
};
