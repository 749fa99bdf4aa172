/*
 * Shows the banner with the chosen day of the cruise and a select to change it. The choice lives
 * in the store as a position in the itinerary from today on, not as a date, so it can fall outside
 * a list that has become shorter. The component therefore limits the position while rendering and
 * writes the limited value back afterwards.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { setSelectedShorexIndex } from '~/core/actions/shorex';
import { BACKGROUND_IMAGES } from '~/data/images';
import { messages } from '~/messages/messages';
import { shorexSelectedIndex } from '~/state/purchase/shorex';
import { cruiseItineraryFromToday } from '~/state/voyage/itinerary';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { growingLength } from '~/widgets/cards/growingLength';
import { itineraryOptions } from '~/widgets/fields/itineraryOptions';
import { Select } from '~/widgets/fields/Select';
import { ItineraryDayTimes } from '~/widgets/info/ItineraryDayTimes';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { Text } from '~/widgets/Text';

/**
 * The growing height is held between 10% and 50% of the window's height by the clamp below, so a
 * low window keeps room for the page.
 */
const BANNER_HEIGHT = growingLength('6.25rem', '12.5rem', theme.breakpoints.laptopL);

const ItineraryHeaderBanner = styled('div')({
  background: `${coveringImage(BACKGROUND_IMAGES.header)} ${theme.headerBackground}`,
  color: theme.white,
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '0.5rem',
  minHeight: `clamp(10vh, ${BANNER_HEIGHT}, 50vh)`,
  padding: `1rem calc(1.5rem + ${SAFE_AREA.right}) 1rem calc(1.5rem + ${SAFE_AREA.left})`,
  '& select': { textAlign: 'center' },
  textShadow: '2px 2px 2px rgba(0, 0, 0, 0.8)',
  [`@media ${theme.devices.sideways}`]: { minHeight: 0, paddingTop: '0.5rem', paddingBottom: '0.5rem' },
});

/** The day for which excursions are shown. */
export const PortDaySubHeader = () => {
  const dispatch = useDispatch();
  const days = useSelector(cruiseItineraryFromToday);
  const chosen = useSelector(shorexSelectedIndex) ?? 0;
  // With 7 days a stored 9 becomes 6. With no days the inner minimum is -1, which the outer
  // maximum lifts to 0, so `day` is undefined and nothing is rendered.
  const index = Math.max(0, Math.min(chosen, days.length - 1));
  const day = days[index];

  useEffect(() => {
    dispatch(getPreCruiseItineraryAction());
  }, [dispatch]);

  useEffect(() => {
    // Other readers of the stored position, such as ShorexDateSelect, then get the day shown here.
    // Once the store holds the limited value the two are equal and the effect rests.
    if (index !== chosen) dispatch(setSelectedShorexIndex(index));
  }, [dispatch, index, chosen]);

  if (!day) return null;
  return (
    <ItineraryHeaderBanner>
      <ItineraryDayTimes itineraryDay={day} departureLabel={messages.departure} />
      <div>
        <Select
          transparent
          displayMargin={false}
          label={<Text message={messages.selectDate} />}
          showLabel={false}
          value={index}
          onChange={event => dispatch(setSelectedShorexIndex(Number(event.target.value)))}
          options={itineraryOptions(days)}
        />
      </div>
    </ItineraryHeaderBanner>
  );
};
