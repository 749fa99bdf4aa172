/*
 * Shows the treatments of the category that the route names. The one lookup feeds the load, the
 * not-found page and the grid, while two selectors tell the cards which price to show and whether
 * to lead to booking. The hooks stand before the early return, since React needs the same hooks on
 * each render.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isFeatureOn } from '~/state/app';
import { showsSpaOffer } from '~/state/purchase/spa';
import type { RootState } from '~/state/types/root';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { Body1 } from '~/widgets/typography/Typography';
import { spaPicture } from '../addresses';
import { useRouteCategory, useTreatmentsLoad } from '../hooks';
import { SpaNotFound } from '../parts';
import { isBookingOffered } from '../selectors';
import { CatalogPage } from './CatalogPage';
import { SpaCardGrid, SpaCardSkeletons, SpaTreatmentCard } from './cards';

/**
 * Either condition is enough: the feature flag brings the booking button even where
 * isBookingOffered is false.
 */
const offersBookNow = (state: RootState) =>
  isBookingOffered(state) || Boolean(isFeatureOn('OSW_SPA_UI')(state));

export function SpaTreatmentsScreen() {
  const lookup = useRouteCategory();
  const { category, serviceGroup, isLoading, hasFailed, retry } = lookup;
  const isPreCruise = useSelector(showsSpaOffer);
  const canBook = useSelector(offersBookNow);
  useTreatmentsLoad(lookup);
  usePageTitle(category?.title, messages.browseSpaCatalog);
  if (!category) return <SpaNotFound {...lookup} />;

  // Treatments that are already there stay in view after a failed load, because hasFailed is read
  // only for an empty list. There it separates a retry from the plain message that nothing is
  // available.
  const content = () => {
    if (isLoading) return <SpaCardSkeletons lines={4} />;
    if (category.treatments.length === 0) {
      if (hasFailed) return <LoadFailedNotice onRetry={retry} />;
      return (
        <Body1 component="h2" align="center" margin="0 1rem">
          {formatMessage(messages.noTreatmentsAvailable)}
        </Body1>
      );
    }
    return (
      <SpaCardGrid>
        {category.treatments.map(treatment => (
          <SpaTreatmentCard key={treatment.id} {...{ treatment, serviceGroup, isPreCruise, canBook }} />
        ))}
      </SpaCardGrid>
    );
  };
  return (
    <CatalogPage image={spaPicture(category.serviceImageUrl, serviceGroup)} title={category.title}>
      {content()}
    </CatalogPage>
  );
}
