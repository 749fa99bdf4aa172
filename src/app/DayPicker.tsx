import { DressCodeTonight } from '~/dining/dressCode/DressCodeTonight';
import { DatePickerSubHeader } from '~/voyage/itinerary/DatePickerSubHeader';

/** The voyage's day picker with the dining feature's dress-code line. */
export const DayPicker = () => (
  <DatePickerSubHeader>
    <DressCodeTonight />
  </DatePickerSubHeader>
);
