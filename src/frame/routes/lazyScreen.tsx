import { type ComponentType, useEffect, useState } from 'react';
import { lazyComponent } from '~/widgets/lazyComponent';
import { LoadingPage } from '../LoadingPage';

/** Screens usually load from the phone's storage so quickly that a spinner would only flicker. */
const SPINNER_DELAY_MS = 300;

const SlowLoading = () => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsSlow, SPINNER_DELAY_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <LoadingPage />;
};

/**
 * A screen whose code loads when it is first opened: `lazyScreen(() => import('./MapScreen'), 'MapScreen')`.
 * A screen on which guests pay names its confirmation, too.
 */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
  loadConfirmation?: () => Promise<unknown>,
): ComponentType => lazyComponent(load, name, <SlowLoading />, loadConfirmation);
