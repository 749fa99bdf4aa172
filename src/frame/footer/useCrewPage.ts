import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openCrewPage } from '~/core/helpers/page';
import { isFeatureOn } from '~/state/app';

/** Redirects crew members to the separate crew page, while CREW_REDIRECT_TO_OLD is on. */
export const useCrewPage = () => {
  const hasOwnPage = useSelector(isFeatureOn('CREW_REDIRECT_TO_OLD'));
  useEffect(() => {
    if (hasOwnPage) openCrewPage();
  }, [hasOwnPage]);
};
