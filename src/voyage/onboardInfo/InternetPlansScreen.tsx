import { fleet } from '~/data/fleet';
import { OnboardSite } from './OnboardSite';

/** Where guests buy internet plans: the ship's own portal. */
export const InternetPlansScreen = () => <OnboardSite address={fleet.internetPortalUrl} />;
