import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { CREW_PAGE } from '~/core/constants/routes';
import { isFeatureOn } from '~/state/app';

/** Sends members of the crew to the page of their own, where there is one. */
export const useCrewPage = () => {
  const hasOwnPage = useSelector(isFeatureOn('CREW_REDIRECT_TO_OLD'));
  useEffect(() => {
    if (hasOwnPage && !window.location.href.includes(CREW_PAGE)) window.location.assign(CREW_PAGE);
  }, [hasOwnPage]);
};
