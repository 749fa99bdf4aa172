/*
 * Shows the tours of the current day as a grid of cards, or whatever explains their absence:
 * placeholders, a notice with a retry, or a message that there are none. The page draws the frame
 * and the error text, while an inner component picks exactly one state for the area below it. Both
 * read the same failure flag, so the inner part can stay empty when the error text already says
 * enough. The retry callback is just passed down from the parent.
 */
import { useSelector } from 'react-redux';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { messages } from '~/messages/messages';
import { userFeatureState } from '~/state/featureState';
import { refreshShorexFailure } from '~/state/purchase/shorex';
import { areCurrentExcursionsFetched } from '~/state/purchase/shorexTours';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { MarginBox } from '~/widgets/page/MarginBox';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { Body2 } from '~/widgets/typography/Typography';
import { catalogGrid } from '../../catalogGrid';
import { PromotionalCreditBanner } from '../../credits/PromotionalCreditBanner';
import { ShorexCatalogCard, ShorexCatalogCardSkeleton } from './ShorexCatalogCard';
import { catalogEntries, isBookingOffered, isDayLoading, isItineraryMissing } from './selectors';

/**
 * The numbers serve as React keys; the length of the list sets how many placeholder cards appear.
 */
const SKELETON_CARDS = [1, 2, 3, 4, 5, 6];

const ShorexCatalogGrid = styled('div')(catalogGrid(theme.shorex.catalogCard.size));

/**
 * A signed-in guest away from the voyage gets one line, any other guest two. The message ids are
 * the keys, so the lines of one list must differ.
 */
function NoShorexMessage() {
  const lines =
    useSelector(userFeatureState) === 'AUTHENTICATED'
      ? [messages.preCruiseNoKvt]
      : [messages.shorexNotAvailable, messages.checkOutEvents];
  return lines.map(line => (
    <Body2 key={line.id} align="center" margin="0 1.5rem 0.5rem">
      <Text message={line} />
    </Body2>
  ));
}

interface ShorexCatalogPageProps {
  onRetry(): void;
}

/**
 * The order of the checks matters. Loading comes first, so neither the notice nor the empty
 * message flashes up while an answer is pending, and the missing itinerary comes before the empty
 * list, which it would otherwise look like.
 */
function Tours({ onRetry }: ShorexCatalogPageProps) {
  const entries = useSelector(catalogEntries);
  const isOffered = useSelector(isBookingOffered);
  const isLoading = useSelector(isDayLoading);
  const isLoaded = useSelector(areCurrentExcursionsFetched);
  const hasFailed = useSelector(refreshShorexFailure);
  const hasNoItinerary = useSelector(isItineraryMissing);

  if (isLoading) {
    return (
      <ShorexCatalogGrid aria-busy>
        {SKELETON_CARDS.map(card => (
          <ShorexCatalogCardSkeleton key={card} />
        ))}
      </ShorexCatalogGrid>
    );
  }
  if (hasNoItinerary) return <LoadFailedNotice onRetry={onRetry} />;
  // A day that failed to load must not read as a day without tours.
  if (entries.length === 0) return (isLoaded || !hasFailed) && <NoShorexMessage />;
  // A card offers booking when its tour has a bookable departure and the guest may book at this
  // time. Both are needed, as the first is judged for each tour and the second once for the whole
  // page.
  return (
    <ShorexCatalogGrid>
      {entries.map(({ excursion, bookable }) => (
        <ShorexCatalogCard key={excursion.nbrTour} excursion={excursion} canBook={bookable && isOffered} />
      ))}
    </ShorexCatalogGrid>
  );
}

/**
 * The error text does not replace the tours: entries still in the store after a failed refresh
 * stay visible below it.
 */
export function ShorexCatalogPage({ onRetry }: ShorexCatalogPageProps) {
  const hasFailed = useSelector(refreshShorexFailure);
  usePageTitle(messages.shoreExcursionsCatalog);
  return (
    <PageBody>
      <ContentWidth>
        <PromotionalCreditBanner type={PURCHASE_TYPE_SHOREX} />
        <ScreenReaderPageTitle>
          <Text message={messages.kvtToursTitle} />
        </ScreenReaderPageTitle>
        <MarginBox margin="1.5rem 0">
          {hasFailed && (
            <Body2 role="alert" color="error" align="center" margin="0 1.5rem 1.5rem">
              <Text message={messages.shorexFetchingError} />
            </Body2>
          )}
          <Tours onRetry={onRetry} />
        </MarginBox>
      </ContentWidth>
    </PageBody>
  );
}
