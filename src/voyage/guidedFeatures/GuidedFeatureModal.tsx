import { useSelector } from 'react-redux';
import { activeGuidedFeature } from '~/state/app';
import { lazyComponent } from '~/widgets/lazyComponent';

const ActiveGuide = lazyComponent(() => import('./ActiveGuide'), 'ActiveGuide');

/** Shows the active guide over any screen. Its code loads when the first guide opens. */
export const GuidedFeatureModal = () => {
  const active = useSelector(activeGuidedFeature);
  return active && <ActiveGuide key={active.featureId} />;
};
