import type { ComponentProps } from 'react';
import { UnauthenticatedFeaturePage } from '~/frame/UnauthenticatedFeaturePage';
import { OnboardOnly } from './OnboardOnly';
import { OutsideSite } from './OutsideSite';

/** A web site for guests on board. Others read what to look forward to. */
export const OnboardSite = (site: ComponentProps<typeof OutsideSite>) => (
  <OnboardOnly elsewhere={<UnauthenticatedFeaturePage />}>
    <OutsideSite {...site} />
  </OnboardOnly>
);
