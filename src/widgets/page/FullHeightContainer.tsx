import type { ComponentProps } from 'react';
import { PageBodyBox } from './PageBodyBox';

type BoxProps = ComponentProps<typeof PageBodyBox>;

/** Fills the space between the header and the footer. */
export const FullHeightContainer = (props: BoxProps) => <PageBodyBox header footer {...props} />;

/** Fills the space between the tabs under the header and the footer. */
export const TabbedPageContainer = (props: BoxProps) => <FullHeightContainer tabs {...props} />;
