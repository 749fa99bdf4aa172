/*
 * Stacks the ship, the date, the title and the booking number as centred lines. The title looks
 * like a heading but is a paragraph.
 */
import type { ReactNode } from 'react';
import { CTA, H3 } from '../typography/Typography';

interface BookingHeaderProps {
  name: ReactNode;
  date: ReactNode;
  title: ReactNode;
  /**
   * Without a number its line is left out.
   */
  bookingNumber?: ReactNode;
}

const Line = ({ children }: { children: ReactNode }) => (
  <CTA color="tertiary" align="center" margin="0.25rem 0">
    {children}
  </CTA>
);

export const BookingHeader = ({ name, date, title, bookingNumber }: BookingHeaderProps) => (
  <>
    <Line>{name}</Line>
    <Line>{date}</Line>
    <H3 component="p" align="center" margin="0.8rem">
      {title}
    </H3>
    {bookingNumber && <Line>{bookingNumber}</Line>}
  </>
);
