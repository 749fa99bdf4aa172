/*
 * Loads the opening hours when it opens and lists the selected day's venues under category
 * headings. The categories and the day's venues come from separate selectors, and each category
 * section picks out its own venues. The dialog and the full page share this list, and `inDialog`
 * only switches the text styles and the deck link. While the request is pending, the overlay
 * stands in place of the list.
 */
import { useDispatch, useSelector } from 'react-redux';
import { openingHoursActions } from '~/core/actions/dining';
import { messages } from '~/messages/messages';
import { allCategories, appSelectedDateAllHours, type VenueOfTheDay } from '~/state/dining/venueHours';
import { isWaitingFor } from '~/state/waiting';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PlainList } from '~/widgets/lists/PlainList';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { H1, H3 } from '~/widgets/typography/Typography';
import { VenueHoursRow } from './VenueHoursRow';
import { compareVenueCategories } from './venueHours';

const { getOpeningHours } = openingHoursActions;

interface VenueHoursCategoryProps {
  category: string;
  hoursList: readonly VenueOfTheDay[];
  inDialog: boolean;
}

/**
 * The venue name is the React key of a row, so names must be unique within a category.
 */
const VenueHoursCategory = ({ category, hoursList, inDialog }: VenueHoursCategoryProps) => {
  // Only the venue's side is lowercased, so `category` must already be in lower case to match.
  const venues = hoursList.filter(venue => venue.category?.toLowerCase() === category);
  // Categories are not limited to the selected day, so one without venues on that day must not
  // leave a bare heading behind.
  if (venues.length === 0) return null;
  // Changes the look only: both variants are rendered as `h2`, which keeps the outline of headings
  // the same.
  const Heading = inDialog ? H3 : H1;
  return (
    <section>
      <Heading component="h2" aria-label={category} textTransform="capitalize" margin="1.5rem 0 0">
        {category}
      </Heading>
      <PlainList>
        {venues.map(venue => (
          <VenueHoursRow key={venue.venueName} venue={venue} inDialog={inDialog} />
        ))}
      </PlainList>
    </section>
  );
};

/** Loads the opening hours and lists the venues that open on the selected day, by category. */
export const VenueHoursList = ({ inDialog = false }: { inDialog?: boolean }) => {
  const dispatch = useDispatch();
  // Watches the type of the very action dispatched on opening, so the two must stay the same.
  const isLoading = useSelector(isWaitingFor(getOpeningHours.type));
  // Copied before sorting in the markup, because `sort` works in place and would change the
  // selector's own array.
  const categories = useSelector(allCategories);
  const hoursList = useSelector(appSelectedDateAllHours);
  usePageTitle(messages.hoursForDiningAndDrinks);

  useOnOpen(() => dispatch(getOpeningHours()));

  return (
    <>
      <LoadingOverlay display={isLoading} isFixedPosition={false} />
      {!isLoading &&
        [...categories]
          .sort(compareVenueCategories)
          .map(category => (
            <VenueHoursCategory
              key={category}
              category={category}
              hoursList={hoursList}
              inDialog={inDialog}
            />
          ))}
    </>
  );
};
