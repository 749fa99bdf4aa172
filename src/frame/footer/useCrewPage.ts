import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openCrewPage } from '~/core/helpers/page';
import { isFeatureOn } from '~/state/app';

/** Sends members of the crew to the page of their own, where there is one. */
export const useCrewPage = () => {
  const hasOwnPage = useSelector(isFeatureOn('CREW_REDIRECT_TO_OLD'));
  useEffect(() => {
    if (hasOwnPage) openCrewPage();
  }, [hasOwnPage]);
};
