/*
 * Shows the calendar once limited to a voyage's dates and once without limits. Each example holds
 * the chosen day in its own state, and the first passes it to the panel below the calendar too.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { BlueDivider } from '../layout/BlueDivider';
import { ContentColumn } from '../page/ContentColumn';
import { Calendar } from './Calendar';
import { DaySelectPanel } from './DaySelectPanel';

/**
 * UTC has no clock changes, which would make the day difference below a fraction.
 */
const embarkation = DateTime.utc(2024, 3, 3);

export const DayOfAVoyage = () => {
  // Starts on 5 March, two days after embarkation, so `dayIndex` is 2 + 1 = 3.
  const [day, setDay] = useState<DateTime>(embarkation.plus({ days: 2 }));
  return (
    <ContentColumn>
      <Calendar
        value={day}
        onChange={setDay}
        minDate={embarkation}
        maxDate={embarkation.plus({ days: 14 })}
      />
      <BlueDivider variant="middle" />
      <DaySelectPanel
        dayIndex={day.diff(embarkation, 'days').days + 1}
        date={day}
        location="Bergen, Norway"
        onClickAcceptAndSubmit={() => setDay(embarkation)}
      />
    </ContentColumn>
  );
};

export const AnyDay = () => {
  const [day, setDay] = useState<DateTime>(embarkation);
  return (
    <ContentColumn>
      <Calendar value={day} onChange={setDay} />
    </ContentColumn>
  );
};
