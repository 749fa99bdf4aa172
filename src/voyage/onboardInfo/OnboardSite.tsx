import type { ComponentProps } from 'react';
import { UnauthenticatedFeaturePage } from '~/frame/UnauthenticatedFeaturePage';
import { OnboardOnly } from './OnboardOnly';
import { OutsideSite } from './OutsideSite';

/** Opens a web site for guests on board. Guests who are not on the voyage see a page about the feature. */
export const OnboardSite = (site: ComponentProps<typeof OutsideSite>) => (
  <OnboardOnly elsewhere={<UnauthenticatedFeaturePage />}>
    <OutsideSite {...site} />
  </OnboardOnly>
);
