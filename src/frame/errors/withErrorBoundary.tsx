/*
 * Builds a new component that passes its props unchanged to the given one, inside an
 * `ErrorBoundary`. Call it at module level: a call during rendering would make a new type each
 * time, and React would remount everything below it.
 */
import type { ComponentProps, ComponentType } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

/** Wraps a component in an `ErrorBoundary` with this fallback. */
export const withErrorBoundary = <Props extends object>(
  Component: ComponentType<Props>,
  fallback?: ComponentProps<typeof ErrorBoundary>['fallback'],
) => {
  const Guarded = (props: Props) => (
    <ErrorBoundary fallback={fallback}>
      <Component {...props} />
    </ErrorBoundary>
  );
  Guarded.displayName = `withErrorBoundary(${Component.displayName || Component.name || 'Component'})`;
  return Guarded;
};
