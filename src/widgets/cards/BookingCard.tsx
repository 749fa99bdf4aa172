/*
 * Puts the header of a booking and its buttons into a bannered card, with the ribbon's label as
 * the `h2` heading.
 */
import { Children, type ReactNode } from 'react';
import { MarginBox } from '../page/MarginBox';
import { BannerCard } from './BannerCard';
import { BookingHeader } from './BookingHeader';
import { CardColumn } from './CardColumn';
import type { BannerType } from './CardRibbon';

interface BookingCardProps {
  bannerLabel: ReactNode;
  bannerType?: BannerType;
  shipName: ReactNode;
  date: ReactNode;
  title: ReactNode;
  bookingNumber?: ReactNode;
  /** The booking's action buttons. */
  children?: ReactNode;
}

/**
 * `Children.toArray` drops null, undefined and booleans, so a button left out by a condition does
 * not leave an empty box with a margin.
 */
export const BookingCard = ({
  bannerLabel,
  bannerType,
  shipName,
  children,
  ...headerProps
}: BookingCardProps) => (
  <CardColumn>
    <BannerCard banner={{ label: bannerLabel, type: bannerType }} component="h2">
      <BookingHeader name={shipName} {...headerProps} />
      {Children.toArray(children).length > 0 && <MarginBox margin="1rem 0 0">{children}</MarginBox>}
    </BannerCard>
  </CardColumn>
);
