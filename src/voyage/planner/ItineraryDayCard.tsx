/*
 * Draws the card for one day of the voyage: a header over layered pictures, with the date, a row
 * for each itinerary entry, some facts and a link to the venue hours, and below it the children as
 * the card's body. The date and its entries come in as props, while the port, the ship's date, the
 * feature state and the open flag of the venue hours dialog are read from the store. The last
 * entry of the day decides the picture, the shade and whether the day looks like a land tour.
 */
import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { venueHoursModalActions } from '~/core/actions/modals';
import { updateSelectedDate } from '~/core/actions/schedule';
import { formatDate } from '~/core/helpers/dates';
import { getDressCodeText } from '~/core/helpers/dressCodes';
import { DressCodeGuide } from '~/dining/dressCode/DressCodeGuide';
import { VenueHoursModalBody } from '~/dining/hours/VenueHoursModalBody';
import { venueHoursTitle } from '~/dining/hours/venueHours';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appDresscodeByDate } from '~/state/dining/dressCode';
import { userFeatureState } from '~/state/featureState';
import { venueHours } from '~/state/modals';
import { shipDate, shipTemperature } from '~/state/ship';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import type { RootState } from '~/state/types/root';
import { cruisePortInfo } from '~/state/voyage/itinerary';
import { isUnknownAboard } from '~/state/voyage/plannedEvents';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { FullScreenDialog } from '~/widgets/dialogs/FullScreenDialog';
import { Icons } from '~/widgets/icons/Icons';
import { Temperature } from '~/widgets/info/Temperature';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { Text } from '~/widgets/Text';
import { Body3 } from '~/widgets/typography/Typography';
import { portFallbackImage, portImage } from '../ports/dayImages';
import { ItineraryDayRow } from './ItineraryDayRow';
import { DayCardBody, DayCardFrame, InlineButton, NARROW_PHONE } from './pieces';

/**
 * The shades are gradients because a CSS background accepts a plain colour in its last layer only,
 * and these lie in front of the pictures. Their partial opacity lets the picture show through
 * while the white text stays readable.
 */
const LAND_TOUR_SHADE = 'linear-gradient(rgba(30, 70, 32, 0.6), rgba(30, 70, 32, 0.6))';
const SHIP_DAY_SHADE = 'linear-gradient(80deg, rgba(2, 38, 88, 0.8), rgba(44, 94, 147, 0.8))';

const Header = styled('div')({
  display: 'grid',
  gap: '0.6rem',
  padding: '1rem',
  color: theme.white,
  textAlign: 'center',
});

/**
 * Facts that render nothing leave no DOM node, so a row without any matches :empty and drops out
 * of the header's grid together with its gap. One fact alone is centred by its auto margins, and
 * two are pushed to the edges.
 */
const Facts = styled(Body3)({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: '0.25rem 1rem',
  '&:empty': { display: 'none' },
  '& > :only-child': { margin: '0 auto' },
  '& svg': { verticalAlign: 'text-bottom' },
  [NARROW_PHONE]: { justifyContent: 'center' },
});

const ShipTemperature = () => {
  const temperature = useSelector(shipTemperature);
  return (
    temperature && (
      <span>
        <Icons.Thermometer width={18} height={18} /> <Temperature {...temperature} swapFC />
      </span>
    )
  );
};

const DressCode = ({ date }: { date: string }) => {
  const text = useSelector((state: RootState) => getDressCodeText(appDresscodeByDate(state, date)));
  const [isOpen, setIsOpen] = useState(false);
  const label = formatMessage(messages.viewDressCodeDetails);
  // The link is handed to the message as a value, so each translation decides where it stands in
  // the sentence. Its aria-label adds what the button does, which the dress code's name alone does
  // not tell.
  const link = (
    <InlineButton type="button" aria-label={`${text}, ${label}`} onClick={() => setIsOpen(true)}>
      {text}
    </InlineButton>
  );
  return (
    text && (
      <span>
        <Text message={messages.dressCodeTonight} values={{ dressCode: link }} />
        <FullScreenDialog
          open={isOpen}
          onClose={() => setIsOpen(false)}
          contentLabel={formatMessage(messages.dressCodeV2Title)}
        >
          <DressCodeGuide />
        </FullScreenDialog>
      </span>
    )
  );
};

const VenueHours = ({ date }: { date: string }) => {
  const dispatch = useDispatch();
  // This flag belongs to the store and not to a date, so two of these links on one page would open
  // their dialogs together.
  const isOpen = useSelector(venueHours) ?? false;
  const label = venueHoursTitle();
  const open = () => {
    // VenueHoursModalBody gets no date as a prop. The date goes into the store before the flag, so
    // that the dialog is not open while an earlier date is still selected.
    dispatch(updateSelectedDate(date));
    dispatch(venueHoursModalActions.setModalState(true));
  };
  return (
    <Body3 component="div" color="white">
      <InlineButton type="button" onClick={open}>
        {label}
      </InlineButton>
      <FullScreenDialog
        open={isOpen}
        onClose={() => dispatch(venueHoursModalActions.setModalState(false))}
        contentLabel={label}
      >
        <VenueHoursModalBody />
      </FullScreenDialog>
    </Body3>
  );
};

export interface DayProps {
  /** An ISO date of the ship's calendar. */
  date: string;
  /** The itinerary's entries for that date; there are two when the ship calls at two ports. */
  days: readonly DatedItineraryDay[];
}

/** Where the ship is on a day and what to know about it, above the day's activities. */
export const ItineraryDayCard = ({ date, days, children }: DayProps & { children: ReactNode }) => {
  // An empty day gives undefined here, hence the optional chaining and the empty port code below.
  const last = days.at(-1);
  const [port] = useSelector((state: RootState) => cruisePortInfo(state, last?.portCode ?? ''));
  const isPreCruise = useSelector(userFeatureState) === 'AUTHENTICATED';
  // ISO dates have a fixed width, so comparing them as strings follows the calendar. The header
  // relies on this to offer the venue hours for today and later days.
  const today = useSelector(shipDate)?.toISODate();
  // The selector has to stay the first operand. Behind the check of shipDay it would be skipped on
  // some renders, which breaks React's order of hooks. The strict comparison makes an entry
  // without shipDay count as a day on the ship.
  const isLandTour = !useSelector(isUnknownAboard) && last?.shipDay === false;

  const pictures = [portImage(port?.data.imageUrl), portFallbackImage({ isAtSea: last?.atSea, isLandTour })];
  // The first layer is painted on top: the shade, then the port's own picture, then the fallback,
  // which is seen when the port has no picture or while it has not loaded.
  const background = [
    isLandTour ? LAND_TOUR_SHADE : SHIP_DAY_SHADE,
    ...pictures.filter(Boolean).map(coveringImage),
  ];
  // With two ports on one date, or on a land tour, this is false and the heading shows the date
  // alone.
  const whereabouts =
    !isLandTour && days.length === 1 && formatMessage(last?.atSea ? messages.atSea : messages.inPort);
  return (
    <DayCardFrame>
      <Header style={{ background: background.join(', ') }}>
        <Body3 bold color="white">
          {formatDate(date, DateTime.DATE_MED_WITH_WEEKDAY)}
          {whereabouts && ` - ${whereabouts}`}
        </Body3>
        {days.map(day => (
          <ItineraryDayRow key={`${date}-${day.portCode}-${day.arrivalTime}`} day={day} />
        ))}
        <Facts color="white">
          {!isLandTour && !isPreCruise && <DressCode date={date} />}
          {date === today && <ShipTemperature />}
        </Facts>
        {!isPreCruise && today && date >= today && <VenueHours date={date} />}
      </Header>
      <DayCardBody>{children}</DayCardBody>
    </DayCardFrame>
  );
};
