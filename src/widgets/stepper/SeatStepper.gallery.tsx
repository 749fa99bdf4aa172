/*
 * Holds the count for a stepper, whose disabled buttons keep it between 1 and 4.
 */
import { useState } from 'react';
import { SeatStepper } from './SeatStepper';

export function UpToFour() {
  const [seats, setSeats] = useState(1);
  return (
    <SeatStepper
      label="Seats"
      value={seats}
      maxSeats={4}
      onDecrement={() => setSeats(seats - 1)}
      onIncrement={() => setSeats(seats + 1)}
    />
  );
}
