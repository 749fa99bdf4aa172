import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

interface Chunk<Props> {
  load(): Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
  placeholder: ReactNode;
}

/** Is thrown where a component would be rendered whose code could not be loaded. `load` tries again. */
export class CodeNotLoadedError extends Error {
  constructor(
    cause: unknown,
    readonly load: () => Promise<unknown>,
  ) {
    super(String(cause));
  }
}

const Lazy = <Props extends object>({ chunk, props }: { chunk: Chunk<Props>; props: Props }) => {
  const [{ Component, failure }, setOutcome] = useState<{
    Component?: ComponentType<Props>;
    failure?: CodeNotLoadedError;
  }>({ Component: chunk.loaded });

  useEffect(() => {
    if (Component) return;
    chunk.load().then(
      loaded => {
        chunk.loaded = loaded;
        setOutcome({ Component: loaded });
      },
      error => setOutcome({ failure: new CodeNotLoadedError(error, chunk.load) }),
    );
  }, [chunk, Component]);

  if (failure) throw failure;
  return Component ? <Component {...props} /> : chunk.placeholder;
};

/**
 * A component whose code loads when it is first rendered: `lazyComponent(() => import('./Cart'), 'Cart')`.
 * `React.lazy` is not used, because it shows its fallback for at least 300 ms and never retries a chunk that failed
 * to load. Where guests pay, `loadConfirmation` loads the screen that follows, too: the network may be gone by then.
 */
export const lazyComponent = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  placeholder: ReactNode = null,
  loadConfirmation?: () => Promise<unknown>,
): ComponentType<Props> => {
  const chunk: Chunk<Props> = {
    load: async () => (await Promise.all([load(), loadConfirmation?.()]))[0][name],
    placeholder,
  };
  return props => <Lazy chunk={chunk} props={props} />;
};
