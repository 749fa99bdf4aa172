import type { DateTime } from 'luxon';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Text } from '../Text';
import { Body1, Body3 } from '../typography/Typography';

const Panel = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  padding: '1rem 2rem',
});

const SelectAndCloseButton = styled(Button)({ marginTop: '1rem' });

interface DaySelectPanelProps {
  /** 1 for the first day of the voyage. */
  dayIndex: number;
  date: DateTime;
  /** The port of that day, or that it is spent at sea. */
  location: string;
  onClickAcceptAndSubmit(date: DateTime): void;
}

/** Shows the day that was picked in the calendar, with a button to confirm it. */
export const DaySelectPanel = ({ dayIndex, date, location, onClickAcceptAndSubmit }: DaySelectPanelProps) => (
  <Panel>
    <Body3 color="secondary" fontWeight={600}>
      <Text message={messages.day} /> {dayIndex} - {date.toFormat('ccc MMM dd yyyy')}
    </Body3>
    <Body1 color="secondary">{location}</Body1>
    <SelectAndCloseButton
      kind={BUTTON_KINDS.PRIMARY_CTA}
      type="button"
      onClick={() => onClickAcceptAndSubmit(date)}
    >
      <Text message={messages.selectAndClose} />
    </SelectAndCloseButton>
  </Panel>
);
