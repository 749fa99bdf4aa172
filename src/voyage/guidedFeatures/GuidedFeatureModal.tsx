import { useSelector } from 'react-redux';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import { activeGuidedFeature } from '~/state/app';

const ActiveGuide = lazyScreen(() => import('./ActiveGuide'), 'ActiveGuide');

/** Shows the active guide over any screen. Its code loads when the first guide opens. */
export const GuidedFeatureModal = () => {
  const active = useSelector(activeGuidedFeature);
  return active && <ActiveGuide key={active.featureId} />;
};
