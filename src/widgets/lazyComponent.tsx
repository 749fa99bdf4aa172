import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

interface Chunk<Props> {
  load(): Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
  placeholder: ReactNode;
}

const Lazy = <Props extends object>({ chunk, props }: { chunk: Chunk<Props>; props: Props }) => {
  const [{ Component, failure }, setOutcome] = useState<{
    Component?: ComponentType<Props>;
    failure?: { error: unknown };
  }>({ Component: chunk.loaded });

  useEffect(() => {
    if (Component) return;
    chunk.load().then(
      loaded => {
        chunk.loaded = loaded;
        setOutcome({ Component: loaded });
      },
      error => setOutcome({ failure: { error } }),
    );
  }, [chunk, Component]);

  if (failure) throw failure.error;
  return Component ? <Component {...props} /> : chunk.placeholder;
};

/**
 * A component whose code loads when it is first rendered: `lazyComponent(() => import('./Cart'), 'Cart')`.
 * `React.lazy` is not used, because it shows its fallback for at least 300 ms and never retries a chunk that failed
 * to load.
 */
export const lazyComponent = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  placeholder: ReactNode = null,
): ComponentType<Props> => {
  const chunk: Chunk<Props> = { load: async () => (await load())[name], placeholder };
  return props => <Lazy chunk={chunk} props={props} />;
};
