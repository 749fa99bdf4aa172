/*
 * Offers the itinerary days in a dropdown that reads and writes the same stored position as
 * PortDaySubHeader, so a choice in one shows in the other. A position that is not set counts as 0,
 * the first day of the list, and the value is passed on without limiting it to the list's length.
 */
import { useDispatch, useSelector } from 'react-redux';
import { setSelectedShorexIndex } from '~/core/actions/shorex';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shorexSelectedIndex } from '~/state/purchase/shorex';
import { cruiseItineraryFromToday } from '~/state/voyage/itinerary';
import { ItineraryDropdown } from '~/widgets/fields/ItineraryDropdown';

/** Chooses the day of an excursion list from within the page. */
export function ShorexDateSelect() {
  const dispatch = useDispatch();
  return (
    <ItineraryDropdown
      itinerary={useSelector(cruiseItineraryFromToday)}
      selectedIndex={useSelector(shorexSelectedIndex) ?? 0}
      onChange={index => dispatch(setSelectedShorexIndex(index))}
      label={formatMessage(messages.selectDate)}
      showLabel={false}
      arrivalLabel={formatMessage(messages.arrive)}
      allAboardLabel={formatMessage(messages.allAboard)}
      hasBottomMargin={false}
      noMargin
    />
  );
}
