import type { ReactNode } from 'react';
import { settings } from '~/settings';
import { Redirect } from '../routes/Redirect';

/** For developers: closed in every build that guests receive. */
export const FeatureFlagRoute = ({ children }: { children: ReactNode }) =>
  settings.ENABLE_TEST_HOOKS === 'true' ? children : <Redirect to="/" />;
