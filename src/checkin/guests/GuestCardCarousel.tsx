/*
 * Shows the guests' check-in cards in a sideways scrolling list with page bars below. Page and
 * scroll position follow each other: choosing a bar sets the page and scrolls to its card, while
 * an observer sets the page from the card that comes to rest in the first slot. Pages and card ids
 * count from 1, guest indexes from 0. A click anywhere in a card also selects its guest in the
 * store.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { olciGuestSelection } from '~/core/actions/checkin';
import { logApp } from '~/core/log';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { PaginationBars } from '~/widgets/carousel/PaginationBars';
import { scrollToFocus } from '~/widgets/scroll/scrollToFocus';
import { GUEST_CARD_WIDTH, GuestCheckinCard } from './GuestCheckinCard';
import type { GuestCheckin } from './steps';

const DEBOUNCE_MS = 250;
const MAX_WAIT_MS = 500;

/** The space beside the page's content. */
const PAGE_MARGIN = 20;

const CardList = styled('ul')({
  display: 'flex',
  gap: '1.25rem',
  // The list runs to the edge of the screen, where the next card is cut off.
  margin: `0 -${PAGE_MARGIN}px 0 0`,
  padding: '0 0 5px',
  listStyle: 'none',
  overflowX: 'auto',
  overscrollBehaviorX: 'contain',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
  // The space after the last card lets that card scroll into the first slot too.
  '&::after': { content: '""', flex: `0 0 calc(100% - ${GUEST_CARD_WIDTH}px - 1.25rem)` },
});

/**
 * In a list 300px wide, the slot shrinks to 280px, so a strip beside the card stays free. The snap
 * stop keeps one swipe from skipping cards.
 */
const CardSlot = styled('li')({
  flex: `0 0 min(${GUEST_CARD_WIDTH}px, 100% - ${PAGE_MARGIN}px)`,
  minWidth: 0,
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
});

/** Reports the id of the card in the list's first slot, once the scrolling has stopped. */
const watchFirstSlot = (list: HTMLElement, report: (page: number) => void) => {
  let observer: IntersectionObserver | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let deadline: number | undefined;

  const reportSoon = (page: number) => {
    clearTimeout(timer);
    // Set by the first call of a burst and cleared by the report, so steady scrolling cannot put
    // the report off forever. With calls at 0, 200 and 400 ms, the last one waits min(250, 100) ms
    // and reports at 500 instead of 650.
    deadline ??= performance.now() + MAX_WAIT_MS;
    timer = setTimeout(
      () => {
        deadline = undefined;
        report(page);
      },
      Math.min(DEBOUNCE_MS, deadline - performance.now()),
    );
  };
  const observe = () => {
    observer?.disconnect();
    // The right margin cuts the observed area down to one card: in a list 360px wide it is 293 -
    // 360 = -67px. It is fixed when the observer is created, so each resize needs a new one.
    observer = new IntersectionObserver(
      entries => {
        // Cards that leave the slot are reported too, with a ratio below one half.
        const inSlot = entries.findLast(({ intersectionRatio }) => intersectionRatio >= 0.5);
        if (inSlot) reportSoon(Number(inSlot.target.id));
      },
      {
        root: list,
        rootMargin: `0px ${Math.min(0, GUEST_CARD_WIDTH - list.clientWidth)}px 0px 0px`,
        threshold: 0.5,
      },
    );
    for (const card of list.children) observer.observe(card);
  };

  observe();
  window.addEventListener('resize', observe);
  // A timer left running would still set the page after the list is gone.
  return () => {
    window.removeEventListener('resize', observe);
    observer?.disconnect();
    clearTimeout(timer);
  };
};

export const GuestCardCarousel = ({ checkIns }: { checkIns: readonly GuestCheckin[] }) => {
  const dispatch = useDispatch();
  const list = useRef<HTMLUListElement>(null);
  const [page, setPage] = useState(1);
  const count = checkIns.length;

  // Only the cards present at setup are observed, so a changed count starts the watch afresh.
  useEffect(() => (list.current && count > 0 ? watchFirstSlot(list.current, setPage) : undefined), [count]);

  const showPage = (chosen: number) => {
    setPage(chosen);
    list.current?.children[chosen - 1]?.scrollIntoView({
      behavior: 'smooth',
      block: 'nearest',
      inline: 'start',
    });
  };
  const selectGuest = (guestIndex: number) => {
    logApp('OLCI selected guest', { guestIndex });
    dispatch(olciGuestSelection(guestIndex));
  };

  return (
    <div>
      <CardList ref={list} onFocus={event => scrollToFocus(event, 'start')}>
        {checkIns.map(entry => (
          <CardSlot
            key={entry.guestIndex}
            id={String(entry.guestIndex + 1)}
            aria-label={entry.name}
            onClick={() => selectGuest(entry.guestIndex)}
          >
            <GuestCheckinCard {...entry} />
          </CardSlot>
        ))}
      </CardList>
      <PaginationBars
        count={count}
        page={page}
        onChange={showPage}
        getLabel={number => formatMessage(messages.checkInForGuest, { name: checkIns[number - 1]?.name })}
      />
    </div>
  );
};
