import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { isHomePageV2 } from '~/state/home';
import { PageBodyBox } from './PageBodyBox';

/** The content of a screen that fills the space between header and footer. */
export const PageBody = ({ header, ...boxProps }: ComponentProps<typeof PageBodyBox>) => {
  const hasNoHeader = useSelector(isHomePageV2);
  return <PageBodyBox header={header && !hasNoHeader} {...boxProps} />;
};
