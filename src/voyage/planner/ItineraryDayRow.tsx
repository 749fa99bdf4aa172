/*
 * Draws one entry of a day: its place, its times, and an info button with a dialog when the port
 * has data. The port is looked up in the store by the entry's code. The dialog's open state is
 * held partly in the store and partly in the row, and a small hook joins the two, so that a tap
 * opens the dialog of that row alone.
 */
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { itineraryPortInfoModalActions } from '~/core/actions/modals';
import { arrivalOf } from '~/core/helpers/portTimes';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { itineraryPortInfoModalSelector } from '~/state/modals';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import type { RootState } from '~/state/types/root';
import { cruisePortInfo } from '~/state/voyage/itinerary';
import { styled } from '~/theme/styled';
import { FullScreenDialog } from '~/widgets/dialogs/FullScreenDialog';
import { Icons } from '~/widgets/icons/Icons';
import { Body3, H2 } from '~/widgets/typography/Typography';
import { PortInfoContent } from '../ports/PortInfoContent';
import { InlineButton } from './pieces';

const Location = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '0.5rem',
});

const InfoButton = styled(InlineButton)({ flex: 'none', lineHeight: 0 });

const Times = styled(Body3)({ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: '0 1rem' });

/**
 * A missing time renders nothing, so callers may pass on whatever the entry holds. Half past two
 * in the afternoon reads "2:30 PM".
 */
const timeText = (message: Message, moment: DateTime | null | undefined) =>
  moment && <span>{formatMessage(message, { time: moment.toFormat('h:mm a') })}</span>;

/** All rows share the store's open flag. A date can have two ports, so each row also knows whether it was tapped. */
const usePortInfoModal = () => {
  const dispatch = useDispatch();
  const isAnyOpen = useSelector(itineraryPortInfoModalSelector) ?? false;
  const [wasTapped, setWasTapped] = useState(false);
  // Both flags change together. If closing left the row's own flag set, this row would open again
  // along with the next one that is tapped.
  const setIsOpen = (isOpen: boolean) => {
    setWasTapped(isOpen);
    dispatch(itineraryPortInfoModalActions.setModalState(isOpen));
  };
  return [isAnyOpen && wasTapped, setIsOpen] as const;
};

/** One port or stretch of sea on the day card, with its times and its own description dialog. */
export const ItineraryDayRow = ({ day }: { day: DatedItineraryDay }) => {
  // An all-aboard time takes the place of the departure. A port left at 5 PM with all aboard at
  // 4:30 PM lists its arrival and 4:30 PM. The arrival is left out on the day of embarkation, and
  // the departure on the day of disembarkation.
  const { portCode, dayDescription, departureTime, allAboardTime } = day;
  const [port] = useSelector((state: RootState) => cruisePortInfo(state, portCode ?? ''));
  const [isOpen, setIsOpen] = usePortInfoModal();
  const isLandTour = day.shipDay === false;
  const location = isLandTour ? titleCase(dayDescription ?? '') : dayDescription;
  // A port can be found and still have an empty data object, which gives neither button nor
  // dialog. As a constant, this check also narrows the type of port where the dialog reads its
  // name.
  const hasInfo = port !== undefined && Object.keys(port.data).length > 0;
  const infoLabel = formatMessage(messages.viewPortInfo);
  return (
    <div>
      <Location>
        <H2 color="white" margin="0">
          {location}
        </H2>
        {hasInfo && (
          <InfoButton type="button" aria-label={infoLabel} title={infoLabel} onClick={() => setIsOpen(true)}>
            <Icons.About width={22} height={22} />
          </InfoButton>
        )}
      </Location>
      <Times color="white">
        {!day.embarkDay && timeText(messages.arrivingTime, arrivalOf(day))}
        {!day.disembarkDay && !allAboardTime && timeText(messages.departingTime, departureTime)}
        {timeText(messages.allAboardTime, allAboardTime)}
      </Times>
      {hasInfo && (
        <FullScreenDialog
          noPadding
          open={isOpen}
          onClose={() => setIsOpen(false)}
          contentLabel={port.data.name ?? infoLabel}
        >
          <PortInfoContent portInfo={port} dayInfo={{ isAtSea: day.atSea, isLandTour }} />
        </FullScreenDialog>
      )}
    </div>
  );
};
