/*
 * Shows a venue screen with and without a picture, in a frame 360px high. The repeated sentence
 * gives the sheet enough text to scroll over the picture.
 */
import { DateTime } from 'luxon';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { galleryPicture } from '../media/galleryPicture';
import { Body1 } from '../typography/Typography';
import { VenueHeading } from './VenueHeading';
import { VenueLayout } from './VenueLayout';
import { VenueSheet } from './VenueSheet';

/** The accessibility check does not see the backdrop, so the title needs a dark colour behind it here. */
const Screen = styled('div')({ '--page-height': '360px', background: theme.primary });

/**
 * A fixed date in UTC, so the sample does not change with the clock or time zone of the machine.
 */
const DATE = DateTime.utc(2031, 5, 4);
/**
 * Because of the cast, the compiler does not ask for fields that are left out. If the heading
 * comes to read another one, it must be added here.
 */
const PORT_DAY = {
  date: DATE,
  arrivalTime: DATE.set({ hour: 8 }),
  allAboardTime: DATE.set({ hour: 16 }),
} as DatedItineraryDay;

/**
 * Without a picture the list holds one undefined entry, a value that `VenueBackdrop` filters out.
 */
const Venue = ({ picture }: { picture?: string }) => (
  <Screen>
    <VenueLayout
      height="140px"
      pictures={[picture]}
      header={<VenueHeading isOnPicture title="Tern & Tiller" portDay={PORT_DAY} activity="Moderate" />}
    >
      <VenueSheet>
        <Body1>{'Scroll, and the picture dims and blurs. '.repeat(16)}</Body1>
        <a href="#menu">Menu</a>
      </VenueSheet>
    </VenueLayout>
  </Screen>
);

export const WithPicture = () => <Venue picture={galleryPicture(20)} />;
export const WithoutPicture = () => <Venue />;
