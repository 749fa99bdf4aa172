/*
 * Puts the details of a booked voyage above a countdown in one card with a ribbon. The props go
 * straight through: ribbon label, ship, date, location and booking number to the upper half,
 * countdown label and time units to the lower half. The order of the units, days before hours
 * before minutes, is fixed here.
 */
import type { ReactNode } from 'react';
import { TIME_UNIT_DAYS, TIME_UNIT_HOURS, TIME_UNIT_MINUTES } from '~/core/constants/time';
import { CountdownDisplay } from '../info/CountdownDisplay';
import { BookingHeader } from './BookingHeader';
import { CardColumn } from './CardColumn';
import { BANNER_TYPES } from './CardRibbon';
import { SplitBannerCard } from './SplitBannerCard';

interface PreCruiseCountdownCardProps {
  bannerLabel: ReactNode;
  shipName: ReactNode;
  date: ReactNode;
  location: ReactNode;
  bookingNumber?: ReactNode;
  countdownLabel: ReactNode;
  /**
   * The three numbers are passed on as given, without carrying: 25 hours does not become one day
   * and one hour here.
   */
  days: number;
  daysLabel?: string;
  hours: number;
  hoursLabel?: string;
  minutes: number;
  minutesLabel?: string;
}

/** The next voyage and how long it is until then. */
export const PreCruiseCountdownCard = (props: PreCruiseCountdownCardProps) => (
  <CardColumn>
    <SplitBannerCard
      banner={{ label: props.bannerLabel, type: BANNER_TYPES.SECONDARY }}
      component="h2"
      upper={
        <BookingHeader
          name={props.shipName}
          date={props.date}
          title={props.location}
          bookingNumber={props.bookingNumber}
        />
      }
      lower={
        <CountdownDisplay
          label={props.countdownLabel}
          timeUnits={[
            { unit: TIME_UNIT_DAYS, label: props.daysLabel, value: props.days },
            { unit: TIME_UNIT_HOURS, label: props.hoursLabel, value: props.hours },
            { unit: TIME_UNIT_MINUTES, label: props.minutesLabel, value: props.minutes },
          ]}
        />
      }
    />
  </CardColumn>
);
