import { type ComponentType, useEffect, useState } from 'react';
import { LoadingPage } from '../LoadingPage';

/** Screens mostly come out of the phone's own storage: too fast to announce that they are loading. */
const PATIENCE_MS = 300;

const SlowLoading = () => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsSlow, PATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <LoadingPage />;
};

interface Part {
  load(): Promise<ComponentType>;
  loaded?: ComponentType;
}

const LazyScreen = ({ part }: { part: Part }) => {
  const [{ Screen, failure }, setOutcome] = useState<{
    Screen?: ComponentType;
    failure?: { error: unknown };
  }>({
    Screen: part.loaded,
  });

  useEffect(() => {
    if (part.loaded) return;
    part.load().then(
      loaded => {
        part.loaded = loaded;
        setOutcome({ Screen: loaded });
      },
      error => setOutcome({ failure: { error } }),
    );
  }, [part]);

  if (failure) throw failure.error;
  return Screen ? <Screen /> : <SlowLoading />;
};

/**
 * A screen whose code loads when it is first opened: `lazyScreen(() => import('./MapScreen'), 'MapScreen')`.
 * React's own `lazy` shows its placeholder for a third of a second each time, and never asks again for a part
 * that did not arrive.
 */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType => {
  const part: Part = { load: async () => (await load())[name] };
  return () => <LazyScreen part={part} />;
};
