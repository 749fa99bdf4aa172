import { useSelector } from 'react-redux';
import { lazyComponent } from '~/widgets/lazyComponent';
import { activeGuidedFeature } from '~/state/app';

const ActiveGuide = lazyComponent(() => import('./ActiveGuide'), 'ActiveGuide');

/** Shows the active guide over any screen. Its code loads when the first guide opens. */
export const GuidedFeatureModal = () => {
  const active = useSelector(activeGuidedFeature);
  return active && <ActiveGuide key={active.featureId} />;
};
