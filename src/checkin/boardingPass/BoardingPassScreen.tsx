/*
 * Loads the boarding passes of the next upcoming booking and shows them as a carousel of cards
 * that flip, or a notice when there are none. The request goes out on mount and again when the
 * booking number changes, while the passes, the waiting flag and the failure are read from the
 * store. Stored passes are shown at once, even while a request runs. The carousel itself keeps
 * only the chosen position and one flip flag, and moves the focus along with each flip.
 */
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useDispatch, useSelector } from 'react-redux';
import { getBoardingPassAction } from '~/core/actions/bookings';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { boardingPasses } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { areBoardingPassesUnknown } from '~/state/account/wallet';
import { NO_ITEMS } from '~/state/empty';
import type { BoardingPass } from '~/state/types/booking';
import { isWaitingFor } from '~/state/waiting';
import { bareButton } from '~/theme/bareButton';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Carousel } from '~/widgets/carousel/Carousel';
import { PaginationDots } from '~/widgets/carousel/PaginationDots';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Icons } from '~/widgets/icons/Icons';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { Body2 } from '~/widgets/typography/Typography';
import { BoardingPassHeader } from './BoardingPassHeader';
import { BoardingPassBack, BoardingPassFront } from './BoardingPassSides';

/**
 * The rows follow the order of the children: header and dots take the height of their content, and
 * the carousel gets the rest. Its `minmax(0, 1fr)` lets that row become smaller than its content,
 * so a long side scrolls within itself instead of stretching the page.
 */
const Layout = styled('div')({
  display: 'grid',
  gridTemplate: 'auto auto minmax(0, 1fr) / minmax(0, 1fr)',
  height: 'var(--page-height, 100dvh)',
  // In landscape the page scrolls, so that the barcode keeps its size.
  minHeight: '28rem',
});

const DotsRow = styled('div')({ position: 'relative', width: '100%', maxWidth: '32rem', margin: '0 auto' });

/**
 * Taken out of the flow, so the dots keep their place when the button comes and goes.
 */
const ViewFrontButton = styled('button')({
  ...bareButton,
  position: 'absolute',
  top: 0,
  left: '0.75rem',
  width: '44px',
  height: '44px',
  padding: '11px',
  color: theme.primary,
});

/**
 * Both sides are positioned absolutely and add no height, so the card has to bring its own and be
 * the box that they fill. The perspective gives the turn its depth.
 */
const FlipCard = styled('div')({ position: 'relative', height: '100%', perspective: '1000px' });

/**
 * The side that is turned away becomes invisible during the turn, also to screen readers. The other one is visible from the
 * start, so that it can take the focus.
 */
const Side = styled('div')<{ $turn: number }>(({ $turn }) => ({
  position: 'absolute',
  inset: 0,
  maxWidth: '32rem',
  margin: '0 auto',
  padding: `0.25rem 1.5rem calc(1rem + ${PAGE_END})`,
  overflowY: 'auto',
  touchAction: 'pan-y pinch-zoom',
  backfaceVisibility: 'hidden',
  transform: `rotateY(${$turn}deg)`,
  visibility: $turn === 0 ? 'visible' : 'hidden',
  zIndex: $turn === 0 ? 1 : 0,
  '&&:focus:not(:focus-visible)': { outline: 'none' },
  transition: $turn === 0 ? 'transform 0.5s' : 'transform 0.5s, visibility 0.5s',
}));

/** All cards show the same side, and the header describes the first pass. */
const BoardingPassCarousel = ({
  passes,
  first,
}: {
  passes: readonly BoardingPass[];
  first: BoardingPass;
}) => {
  const [chosen, setChosen] = useState(0);
  const [isFlipped, setIsFlipped] = useState(false);
  const shownSide = useRef<HTMLDivElement>(null);
  // A reload can bring fewer passes than before. With `chosen` at 2 and one pass left, the index
  // becomes 0 instead of pointing past the end. The list must not be empty, as that would give -1;
  // the screen renders the carousel only when there is a first pass.
  const index = Math.min(chosen, passes.length - 1);
  /** The pressed button disappears, so the side that comes into view takes the focus over. */
  const turn = (toBack: boolean) => {
    // The render has to be finished before the next line: only then does the ref point to the side
    // that comes into view, and only then is that side no longer inert. With an ordinary state
    // update, the ref would still hold the side that turns away.
    flushSync(() => setIsFlipped(toBack));
    // Keeps the browser from scrolling to the side while it is still turning.
    shownSide.current?.focus({ preventScroll: true });
  };
  return (
    <Layout>
      <BoardingPassHeader pass={first} />
      <DotsRow>
        {isFlipped && (
          <ViewFrontButton
            type="button"
            aria-label={formatMessage(messages.viewFront)}
            onClick={() => turn(false)}
          >
            <Icons.BackArrow />
          </ViewFrontButton>
        )}
        <PaginationDots count={passes.length} page={index + 1} onChange={page => setChosen(page - 1)} />
      </DotsRow>
      <Carousel index={index} onIndexChange={setChosen}>
        {passes.map((pass, place) => (
          <FlipCard key={pass.paxSequenceNumber ?? place}>
            <Side
              ref={place === index && !isFlipped ? shownSide : undefined}
              $turn={isFlipped ? -180 : 0}
              inert={isFlipped}
              tabIndex={-1}
            >
              <BoardingPassFront pass={pass} isFlipped={isFlipped} onFlip={() => turn(true)} />
            </Side>
            <Side
              ref={place === index && isFlipped ? shownSide : undefined}
              $turn={isFlipped ? 0 : 180}
              inert={!isFlipped}
              tabIndex={0}
            >
              <BoardingPassBack pass={pass} />
            </Side>
          </FlipCard>
        ))}
      </Carousel>
    </Layout>
  );
};

export const BoardingPassScreen = () => {
  const dispatch = useDispatch();
  // A missing list counts as an empty one, so `first` is undefined in both cases and the checks
  // below need no other test.
  const passes = useSelector(boardingPasses) ?? NO_ITEMS;
  const bookingNumber = useSelector(nextUpcomingBooking)?.bookingNumber;
  const isLoading = useSelector(isWaitingFor(getBoardingPassAction.type));
  const isUnknown = useSelector(areBoardingPassesUnknown);
  const [first] = passes;
  usePageTitle(messages.boardingPass, messages.myAccount);

  // Serves both the first request and the retry button. Its identity changes with the booking
  // number, which is what makes the effect below run again for another booking.
  const load = useCallback(() => {
    if (bookingNumber) dispatch(getBoardingPassAction(bookingNumber));
  }, [dispatch, bookingNumber]);
  // A layout effect runs before the browser paints. With a plain effect, the notice about a
  // missing pass could flash up before the request is marked as waiting.
  useLayoutEffect(load, [load]);

  // The retry is offered only with a booking number, because `load` does nothing without one.
  // Without a booking, the guest reads that there is no pass, even if the state is unknown.
  const notice =
    bookingNumber && isUnknown ? (
      <LoadFailedNotice onRetry={load} />
    ) : (
      <Body2
        component={SanitizedHtml}
        align="center"
        margin="3rem 1.5rem"
        html={formatMessage(messages.noBoardingPass)}
      />
    );
  return (
    <PageBody>
      <ScreenReaderPageTitle>
        <Text message={messages.boardingPass} />
      </ScreenReaderPageTitle>
      <LoadingOverlay display={isLoading && !first} />
      {first && <BoardingPassCarousel passes={passes} first={first} />}
      {!first && !isLoading && notice}
    </PageBody>
  );
};
