/*
 * Builds the content of a departure's card: picture, details, an availability badge and the action
 * buttons. The tile hands all its props to both the details and the buttons, and each reads just
 * the ones it needs. Which button joins the details link follows from the entry's `context`, the
 * props and the closed day in the store. Both navigations put the departure's id in the path and
 * its date in the route state.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { getShorexCatalogImageUrl, getShorexFallbackImageUrl } from '~/core/helpers/contentUrls';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import {
  DETAILS_ACTION_ADD,
  DETAILS_ACTION_REMOVE,
  DetailsActionButtons,
} from '~/widgets/button/DetailsActionButtons';
import { SpacedColumn } from '~/widgets/cards/SpacedColumn';
import { TileImage } from '~/widgets/media/TileImage';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { TileBadge } from '~/widgets/tiles/TileBadge';
import { availabilityText, closedDay, departsOn, getDepartureAvailability } from '../departures';
import { ExcursionDetails, type ExcursionDetailsProps } from './ExcursionDetails';

/**
 * Shared by the three boxes of the tile so that their edges line up. Only the first box adds a top
 * padding.
 */
const SIDES = { right: '20px', bottom: '20px', left: '20px' };

interface ExcursionTileProps extends ExcursionDetailsProps {
  /** "Book Now" leads to the crew's form. "Details" always leads to the guests' detail screen. */
  isForCrew?: boolean;
  /**
   * Takes away "Book Now" only. An entry whose `context` asks for removal keeps its "Remove"
   * button.
   */
  hideBookButton?: boolean;
  /** Called before "Book Now" navigates; returning false stops it. */
  validateBookShorexItem?(): boolean;
  /**
   * Runs on a press of "Remove", which is offered only when `context.remove` is set.
   */
  handleRemoveShorexItem(): void;
}

function ExcursionTileActions(props: ExcursionTileProps) {
  const { excursion, isForCrew, hideBookButton, validateBookShorexItem, handleRemoveShorexItem } = props;
  const { context, departure, nameExcursion } = excursion;
  const dispatch = useDispatch();
  // On the closed day "Book Now" goes away, while the details stay within reach.
  const isClosed = departsOn(excursion, useSelector(closedDay));
  const canBook = context.purchase && !hideBookButton && !isClosed;
  // Luxon gives null for an invalid date, and the route state then carries an empty string.
  const date = departure.dateDprt.toISODate() ?? '';
  const departTime = formatUiTextTime(departure);
  // Cards in a list repeat the same button texts, so the spoken label adds the tour's name and
  // time to tell them apart.
  const aria = (label: Message) => `${formatMessage(label)}: ${nameExcursion}:${departTime}`;

  // Without a validator the optional call yields undefined, which is not `false`, so the booking
  // goes on. The crew's path is the guests' path with a prefix: `/shorex/12/book` becomes
  // `/crew/shorex/12/book`, with the same route state.
  const book = () => {
    if (validateBookShorexItem?.() === false) return;
    const state = { date, departTime };
    const pathname = `/shorex/${departure.idTourDprt}/book` as const;
    dispatch(
      navigatePush(isForCrew ? { pathname: `/crew${pathname}` as const, state } : { pathname, state }),
    );
  };

  // Removal wins over booking: an entry that allows both shows "Remove". With neither, `display`
  // is undefined, though the labels and handlers of both buttons are passed all the same.
  return (
    <DetailsActionButtons
      detailsLabel={formatMessage(messages.details)}
      detailsAria={aria(messages.details)}
      detailsOnClick={() =>
        dispatch(navigatePush({ pathname: `/shorex/${departure.idTourDprt}` as const, state: { date } }))
      }
      display={context.remove ? DETAILS_ACTION_REMOVE : canBook ? DETAILS_ACTION_ADD : undefined}
      addLabel={formatMessage(messages.bookNow)}
      addAria={aria(messages.bookNow)}
      addOnClick={book}
      removeLabel={formatMessage(messages.remove)}
      removeAria={aria(messages.remove)}
      removeOnClick={handleRemoveShorexItem}
    />
  );
}

/** One departure of a tour, as the content of a card in a list. */
export function ExcursionTile(props: ExcursionTileProps) {
  const { nbrTour, nameExcursion, departure, limitedAvailability } = props.excursion;
  // A full departure gets no "Sold out" here: its time tells the length of the waiting list.
  const places = Math.max(0, departure.countForSale ?? 0) || undefined;
  // `places` is either a positive count or undefined: 5 stays 5, while 0, a negative count and a
  // missing one all become undefined. The badge shows only if this call returns something.
  const availability = getDepartureAvailability(places, limitedAvailability);
  return (
    <SpacedColumn>
      <div>
        <TileImage
          src={getShorexCatalogImageUrl(nbrTour)}
          fallbackSrc={getShorexFallbackImageUrl(nbrTour)}
          alt={`${nameExcursion}: ${formatUiTextTime(departure)}`}
          loading="lazy"
        />
        <PaddingBox top="20px" {...SIDES}>
          <ExcursionDetails {...props} />
        </PaddingBox>
      </div>
      <div>
        {availability && (
          <PaddingBox {...SIDES}>
            <TileBadge iconTitle={formatMessage(messages.warning)} text={availabilityText(availability)} />
          </PaddingBox>
        )}
        <PaddingBox {...SIDES}>
          <ExcursionTileActions {...props} />
        </PaddingBox>
      </div>
    </SpacedColumn>
  );
}
