import type { ComponentType } from 'react';
import { lookupTable } from '~/data/lookupTable';
import { Guide } from './Guide';
import { HalfMast, ThirdMast } from './Masthead';
import { Promo, Story } from './Promo';
import type { PageTemplateProps } from './pageTemplate';

/** By the name that editors choose; a page with any other name is a `Promo`. */
export const PAGE_TEMPLATES = lookupTable<ComponentType<PageTemplateProps>>({
  Promo,
  Story,
  HalfMast,
  ThirdMast,
  Guide,
});
